// Where the fighters of the turn-based battle stand, and in how many teams. Its other numbers, which the server shares, are in src/rules/battle.ts.
import { G_BATTLE_MODE_TAB, G_BATTLE_TYPE_TAB } from '../rules/battle';

const B = G_BATTLE_TYPE_TAB;

/** Battle positions on each side. */
export const G_BATTLE_POS_MAX_COUNT = 6;
/** The parts of a fighter. */
export const PART_TYPE = { DISPLAY: 0, ATTR: 1, SKILL: 2, BUFF: 3, AI: 4 } as const;

export function G_GetBattleMode(type: number): number {
  if (type === B.BattleOnline) return G_BATTLE_MODE_TAB.MULTIP_TEAM;
  if (type === B.BattleArtifact) return G_BATTLE_MODE_TAB.ENEMY_MULTIP_TEAM;
  if (type === B.BattleBounty) return G_BATTLE_MODE_TAB.TURN_TEAM;
  return G_BATTLE_MODE_TAB.SINGLE_TEAM;
}

type Places = readonly (readonly [x: number, y: number])[];
// biome-ignore format: one row, one line
const OURS: Places = [[-130, 160], [-130, -70], [-130, -300], [-265, 60], [-265, -170], [-265, -400]];
const ENEMIES: Places = OURS.map(([x, y]) => [-x, y]);
const BOSS: Places = OURS.map(() => [290, -260]);
// biome-ignore format: as above
const IDLE_OURS: Places = [[-145, 30], [145, 30], [-270, 130], [270, 130], [-270, -70], [270, -70]];
// biome-ignore format: as above
const IDLE_ENEMIES: Places = [[35, 30], [130, 30], [265, -70], [265, 130], [130, 30], [265, -70]];

/** Where the fighters stand: our side, then the enemy's, battle positions 1 to 6. */
export function G_GetBattlePetPostion(type: number): readonly [ours: Places, enemies: Places] {
  if (type === B.BattleAuto) return [IDLE_OURS, IDLE_ENEMIES];
  return [OURS, type === B.BattleWorldBoss || type === B.BattleZhenFaCopy ? BOSS : ENEMIES];
}
