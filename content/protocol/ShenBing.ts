/*
 * Defines the calls that raise weapons, hand them to heroes and set stones into them. Weapons and
 * stones live in two separate maps, and a set stone shows in both: by position in the weapon's
 * stone and as part of useNum. The rows in an update are complete records, not Partial ones.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, json, module } from '../schema';

/** owner: hero, 0 idle; stone: kind by slot position. */
export interface Weapon {
  weaponID: number;
  protoID: number;
  level: number;
  /**
   * breakLv, quenchLv and starLv may be absent although level never is, so each needs a fallback
   * when read.
   */
  breakLv?: number;
  quenchLv?: number;
  starLv?: number;
  owner: number;
  islock: number;
  stone: ById<number>;
}
/** stoneNum: all of the kind, useNum: set into weapons. */
export interface CastStone {
  stoneID: number;
  /**
   * Includes the stones already set, so the free ones are stoneNum - useNum: 5 of a kind with 2
   * set leaves 3.
   */
  stoneNum: number;
  useNum: number;
}

/**
 * onUnMosaic and onUnMount have a capital M that the calls lack, so these names can't be formed by
 * raising the first letter alone.
 */
const ShenBing = module(
  67,
  {
    mount: [int('weaponID', 0), int('owner', 0)],
    reset: [int('weaponID', 0)],
    upgrade: [int('weaponID', 0)],
    break: [int('weaponID', 0)],
    quench: [int('weaponID', 0), json<ById<number>>('materials')],
    star: [int('weaponID', 0), json<ById<number>>('materials')],
    compose: [json<ById<number>>('stoneIDs')],
    mosaic: [int('weaponID', 0), int('stoneID', 0), int('pos', 0)],
    unmosaic: [int('weaponID', 0), int('pos', 0)],
    lock: [int('weaponID', 0)],
    unmount: [int('weaponID', 0)],
    oneKeyCompose: [],
  },
  {
    onSetShenBingDB: data<ById<Weapon>>(),
    onUpdateShenBingDB: data<ById<Weapon>>(),
    onDelShenBingDB: data<number[]>(),
    onSetCastStoneDB: data<ById<CastStone>>(),
    onUpdateCastStoneDB: data<ById<CastStone>>(),
    onMount: data<Done>(),
    onReset: data<Dropped>(),
    onUpgrade: data<Done>(),
    onBreak: data<Done>(),
    onQuench: data<Done>(),
    onStar: data<Done>(),
    onCompose: data<Dropped>(),
    onMosaic: data<Done>(),
    onUnMosaic: data<Done>(),
    onLock: data<Done>(),
    onUnMount: data<Done>(),
    onOneKeyCompose: data<Dropped>(),
  },
);
export default ShenBing;
declare module '../schema' {
  interface Protocol {
    ShenBing: typeof ShenBing;
  }
}
