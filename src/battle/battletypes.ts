// What a mode says about its battles. The mode registers it in its install(); nothing here lists the modes.
import type { LineUp } from '../../content/records';
import type { TextName } from '../foundation/clientdb';
import { Registry } from '../rules/registry';
import type { basesoldier } from './core/basesoldier';
import type { Team } from './core/battleconfig';
import type { BattleRules } from './core/battlecore';
import type { HpMoment } from './core/moments';
import type { soldiercfg } from './core/soldiercfg';
import type { BattleCondition } from './result/conditionline';

/** What battleStart was called with. */
export interface BattleStart {
  type: number;
  /** What the mode hands over about the enemy. */
  // biome-ignore lint/suspicious/noExplicitAny: each mode has its own
  enemyData: any;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  sceneParam: any;
  /** The saved line-up (FORMATION_TYP) that fights; 0: the team of six. */
  formationType: number;
}

/** What the server is told about our side when the battle is over. */
export interface BattleReport {
  power: number;
  /** The attributes: one record for a line-up of several teams, else one for each place in the team. */
  attrs: Record<string, unknown>;
  checkList: Record<number, unknown>;
}

/** A line-up that fights in place of the team of six. */
export interface BattleLineUp {
  slots: LineUp;
  /** The line-up is a single team: its attributes are reported place by place, and not as one sum. */
  isOneTeam?: boolean;
}

export interface BattleType {
  /** The line-up that the mode keeps itself. A saved one that battleStart names comes first; without either, the team of six fights. */
  lineup?(start: BattleStart): BattleLineUp | undefined;
  /** Our teams, when they are not the player's own. */
  ours?(start: BattleStart): soldiercfg[][];
  /** The enemy's teams; done may be called later, when their tables are loaded. */
  enemies(start: BattleStart, done: (teams: Team[]) => void): void;
  /** Called when both sides are known, before the screen opens. */
  ready?(start: BattleStart, ours: readonly Team[], enemies: readonly Team[]): void;
  /** The row of table background; without one, a road is chosen. */
  background?(start: BattleStart): number;
  /** What the server is told of the place before a fight, where the type alone doesn't say whether it is open: { tower: 2 }. */
  place?(start: BattleStart): Record<string, number>;
  /** The server is not asked for the attributes of the team. */
  isOffline?: boolean;
  /** What the panel on top says: a text and its number. */
  stage?(start: BattleStart): [words: TextName, value: number];
  /** Tells the server of a victory; its answer goes to battleResultCbk. */
  win(report: BattleReport, start: BattleStart): void;
  /** Tells the server of a defeat. Without this a defeat isn't reported: the defeat pop-up opens at once. */
  lose?(report: BattleReport, start: BattleStart): void;
  /** Pop-up of a victory, and of a defeat where it isn't the usual one. */
  resultTip?: { win?: string; lose?: string };
  /** The screen that leads to these fights: the advice after a defeat leaves it out. */
  screen?: number;
  /** What the usual pop-up of a victory says besides the rewards: conditions that were met or not, or a line in place of everything. */
  spoils?(): { line?: TextName; conditions?: readonly BattleCondition[] };
  /** Whether the next fight can follow automatically; undefined: that is never offered. */
  hasNext?(won: boolean, start: BattleStart): boolean | undefined;
  /** Called when the result pop-up is open. */
  onResult?(): void;
  /** Leads back from the result: opens the mode's screen, or with continue goes on to the next fight. */
  leave(options: { continue?: boolean }, start: BattleStart): void;

  /** The mode's rules for fighters who act by the count of attacks. */
  rules?: BattleRules;
  /** Layout of a panel on the battle screen: one of panels/, or the mode's own. */
  panel?: string;
  /** The player on the other side, for panels that show both. */
  rival?(start: BattleStart): { name: string; roleID?: number; face?: number; frame?: number } | undefined;
  onRound?(round: number): void;
  /** Called when a fighter's hit points change; isDead: he fell by it. */
  onHp?(change: HpMoment): void;
  onOver?(soldiers: readonly basesoldier[], won: boolean): void;
  onDuel?(ours: number, enemies: number): void;
}

const types = new Registry<number, BattleType>(); // lasts: features register here

export function registerBattleType(id: number, type: BattleType) {
  types.set(id, type);
}
export function battleTypeOf(id: number): BattleType {
  const type = types.get(id);
  if (!type) throw new Error(`no mode has registered battles of type ${id}`);
  return type;
}
