// Fights on the real battle screen for tests and the benchmark. Runs inside the client.
import { battlecontrol } from '../../src/battle/battlecontrol';
import { battlemanager } from '../../src/battle/battlemanager';
import { type BattleStart, type BattleType, battleTypeOf } from '../../src/battle/battletypes';
import type { Team } from '../../src/battle/core/battleconfig';
import { battlecore } from '../../src/battle/core/battlecore';
import { dice } from '../../src/battle/core/dice';
import { friendlyfight } from '../../src/battle/rivalbattle';
import { worldBoss } from '../../src/battle/specialteams';
import { type TestFighter, testbattle } from '../../src/battle/testbattle';
import { assets, platform, type SkeletonData, scene } from '../../src/engine';
import { clientdb } from '../../src/foundation/clientdb';
import { NET_EVT } from '../../src/foundation/eventdef';
import { eventmanager } from '../../src/foundation/eventmanager';
import { player } from '../../src/foundation/ports';
import { Server } from '../../src/net/csdefmanager';
import { attrdata } from '../../src/rules/attributes';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';

/** What a fight has to do without. */
export type Lack = 'nothing' | 'figure' | 'clip' | 'event' | 'effect' | 'sound';

const load = assets.load;
const without = <T>(record: Readonly<Record<string, T>>, name: string) => Object.fromEntries(Object.entries(record).filter(([key]) => key !== name));

/** Makes this kind of thing missing from whatever is loaded from now on. */
function lose(lack: Lack) {
  const fighters = /^spine\/pet_/;
  const isGone = (kind: string, path: string) =>
    lack === 'sound'
      ? kind === 'AudioClip'
      : kind === 'SkeletonData' && ((lack === 'figure' && fighters.test(path)) || (lack === 'effect' && !fighters.test(path)));
  /** The same figure without its attack clip, or with clips that have no events. */
  const crippled = (data: SkeletonData): SkeletonData => {
    const { clips, also, ...rest } = data.figure;
    const left = lack === 'clip' ? without(clips, 'atk') : Object.fromEntries(Object.entries(clips).map(([name, clip]) => [name, { ...clip, events: [] }]));
    return Object.create(data, { figure: { value: { ...rest, clips: left, also: lack === 'clip' ? {} : also } } });
  };
  assets.load = (kind, path, done) => {
    if (isGone(kind, path)) platform.setTimeout(() => done(new Error(`no bundle holds ${kind} ${path}`), null), 0);
    else if (kind === 'SkeletonData' && (lack === 'clip' || lack === 'event'))
      load.call(assets, kind, path, (error, data) => done(error, data && (crippled(data as SkeletonData) as never)));
    else load.call(assets, kind, path, done as never);
  };
}

function team(draw: dice, first: number, size = 6): TestFighter[] {
  const kinds = Object.values(clientdb.instance.getData('pet') ?? {});
  return Array.from({ length: size }, (_, i) => {
    const attr = Object.assign(new attrdata(), {
      _hp: 6000,
      _atk: draw.getRandomNum(2000, 5000),
      _def1: 100,
      _def2: 100,
      _speed: draw.getRandomNum(80, 120),
      _ang: 3,
      _crit: 1000,
    });
    return { petID: draw.pick(kinds).ID, level: 50, awake: 0, teamPos: i + 1, battlePos: first + i, buff: '', attr };
  });
}

/** Whether the last blow has been shown on the screen. */
export const isDecided = (): boolean => Reflect.get(scene.current.getInChildren(battlecontrol)!, 'isDecided');

/** The friendly fight's own rules, which playBy changes. */
const friendly = { ...friendlyfight };

/** Lets a mode be played by other rules than its own. */
function playBy(type: number, rules: BattleType): void {
  const own = battleTypeOf(type);
  for (const name of Object.keys(own)) Reflect.deleteProperty(own, name);
  Object.assign(own, rules);
}

/** Begins a fight between random teams. */
export function beginFight(seed: number, lack: Lack = 'nothing'): void {
  lose(lack);
  const manager = battlemanager.instance;
  manager.newSeed = () => seed;
  const draw = new dice(seed);
  if (!manager.battleStart(G_BATTLE_TYPE_TAB.BattleTest, { ourList: team(draw, 1), enemyList: team(draw, 101) }))
    throw new Error(`the battle before number ${seed} still holds the client`);
}
/** Begins a fight with several teams a side: waves, matches, or duels of one against one. more: further settings of its mode. */
export function beginLongFight(seed: number, type: number, teams: { ours: number; enemies: number; size?: number }, more: Partial<BattleType> = {}): void {
  const draw = new dice(seed);
  const start: BattleStart = { type, enemyData: null, sceneParam: null, formationType: 0 };
  const some = <T>(count: number, make: () => readonly T[]) => Array.from({ length: count }, make).flat();
  const ours = some(teams.ours, () => testbattle.ours!({ ...start, enemyData: { ourList: team(draw, 1, teams.size) } }));
  const enemies = some(teams.enemies, () => {
    let made: readonly Team[] = [];
    testbattle.enemies({ ...start, enemyData: { enemyList: team(draw, 101, teams.size) } }, list => (made = list));
    return made;
  });
  const win = () => battlemanager.instance.battleResultCbk(type, { battleResult: 1 });
  playBy(type, { ...testbattle, ours: () => ours, enemies: (_start, done) => done(enemies), win, ...more });
  battlemanager.instance.newSeed = () => seed;
  battlemanager.instance.battleStart(type);
}
/** Begins a fight against one boss who has lost some of his HP already. */
export const beginBossFight = (seed: number, hp: number, curHp: number): void =>
  beginLongFight(
    seed,
    G_BATTLE_TYPE_TAB.BattleWorldBoss,
    { ours: 1, enemies: 0 },
    {
      panel: 'prefab/battle/bossbar',
      enemies: (_start, done) => done(worldBoss({ petID: 10105, attack: 2000, hp, curHp })),
    },
  );
/** Begins a duel in which our hero falls by his own first blow: the enemy's buff gives some of it back. */
export function beginLastBlow(): void {
  const one = (battlePos: number, attr: Partial<attrdata>, buff = ''): TestFighter => ({
    petID: 10001,
    level: 1,
    awake: 0,
    teamPos: 1,
    battlePos,
    buff,
    attr: Object.assign(new attrdata(), attr),
  });
  const sides = { ourList: [one(1, { _hp: 1, _atk: 1000, _speed: 2 })], enemyList: [one(101, { _hp: 1e6, _speed: 1 }, '12106+1')] };
  battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleTest, sides);
}
/** Begins a friendly fight against another player or a robot. more: further settings of its mode. */
export function beginFriendlyFight(roleID: number, more: Partial<BattleType> = {}): void {
  playBy(G_BATTLE_TYPE_TAB.BattlePlayer, { ...friendly, ...more });
  const fight = (detail: object) => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattlePlayer, detail);
  if (clientdb.instance.getBaseVoById('robot', roleID)) fight({ baseInfo: { roleID } });
  else {
    const id = eventmanager.getInstance().on(
      NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO,
      ({ data }: { data: object }) => {
        eventmanager.getInstance().off(id);
        fight(data);
      },
      battlemanager.instance,
    );
    Server.Player.queryRoleDetailInfo(roleID);
  }
}
/** The enemies of the battle under way: their kinds, hit points and normal skills. */
export const enemies = () =>
  battlemanager.instance
    .getBattleConfig()
    .enemyFightList.flatMap(team =>
      Object.values(team ?? {}).flatMap(fighter => (fighter ? { petID: fighter.petID, hp: fighter.attr._hp, skill: fighter.norSkill?.getId() } : [])),
    );
/** Both sides of the battle under way, and their Formations' buffs. */
export const sides = () => battlemanager.instance.getBattleConfig();
export const me = () => player.getRoleID();
/** The outcome of the battle under way, as the core alone computes it. */
export const decided = (seed: number): boolean => new battlecore(battlemanager.instance.getBattleConfig(), seed).run();
