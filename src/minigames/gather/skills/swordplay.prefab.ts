// The hero's launchers: the ten levels of his flying swords, the three skills that he may pick, and his pet's claw.
import { allRound, animated, flashing, flying, followed, inPlace, launchers, orbiting, pictured, striking, together, type Volley, within } from './armoury';
import { BULLET_PARENT_TYPE, FIND_TARGET_TYPE, FLY_CREATE_MODEL, FLY_MODEL, SECTION_FIRE_OPPO } from './fireprop';

/** Milliseconds of a beat. Swords fly at every beat, all else at every third. */
const BEAT = 800;
const BAR = 3 * BEAT;
/** The weapons' range, about as far as the hero sees. It is the same for all, since a volley that waits for a foe holds up those after it. */
const IN_SIGHT = within(600);
const AIMED = { ...IN_SIGHT, createModel: FLY_CREATE_MODEL.朝锁定目标发射 };
const SWORDS = { ...AIMED, triggerTime: BEAT, span: 760, lifeTime: 850, interval: 130 };
const PIERCING = { ...SWORDS, count: 2, flyModel: FLY_MODEL.穿透, hitCount: 3 };
/** The first swords let a foe come well into view. */
const CLOSE = within(400);

const sword = pictured('sword', 24, 24);
const longsword = pictured('longsword', 28, 40);
const goldsword = pictured('goldsword', 32, 40);

const orbit = (count: number) => orbiting(pictured('blade', 36), { ...allRound(count), distance: 140, angleSpeed: 300, lifeTime: BAR });
const returning = flying(animated('crescent', 52, { loop: true }), { ...AIMED, flyModel: FLY_MODEL.回收, recoveryFlyDis: 420, span: 560, isSyncAngle: false });
const ricochet = flying(pictured('dart', 22, 14), {
  ...AIMED,
  count: 2,
  interval: 300,
  span: 700,
  lifeTime: 2200,
  flyModel: FLY_MODEL.弹射,
  hitCount: 4,
  isLockEntity: true,
  autofindtarget: { findTargetType: FIND_TARGET_TYPE.离当前子弹最近, lockAngleSpeed: 560, lockAngleSpeedAdd: 0 },
});
const ring = inPlace(flashing('ring', 200), { lifeTime: 420, repel: 60, parentType: BULLET_PARENT_TYPE.地图底层 });
const rain = (count: number) => striking(animated('rain', 62), { ...IN_SIGHT, count, interval: 1600 / count, lifeTime: 480 });
const homing = flying(pictured('swallow', 24), {
  count: 6,
  interval: 110,
  span: 480,
  lifeTime: 2600,
  isLockEntity: true,
  autofindtarget: { findTargetType: FIND_TARGET_TYPE.离当前子弹最近, lockAngleSpeed: 160, lockAngleSpeedAdd: 420 },
});

/** The volleys of one bar of three beats. Piercing swords open it and bring the others with them; the last volley is the swords of the two other beats. */
const bar = (blade: typeof sword, ...others: Volley[]) =>
  together(flying(blade, { ...PIERCING, triggerTime: BAR }), ...others, flying(blade, { ...PIERCING, firstTiggerTime: BEAT, fireCount: 2 }));

export default [
  ...launchers('fire_yujianshu_1', {
    1001: flying(sword, { ...SWORDS, ...CLOSE }),
    1002: flying(sword, { ...SWORDS, ...CLOSE, count: 2 }),
    1003: flying(longsword, { ...PIERCING, ...CLOSE }),
    1004: bar(longsword, orbit(2)),
    1005: bar(longsword, orbit(2), returning),
    1006: bar(longsword, orbit(3), returning, ricochet),
    1007: bar(longsword, orbit(3), ring, ricochet),
    1008: bar(longsword, orbit(3), ring, ricochet, rain(6)),
    1009: bar(longsword, orbit(3), ring, ricochet, rain(6), homing),
    1010: bar(goldsword, orbit(4), ring, returning, ricochet, rain(8), homing),
  }),

  ...launchers('fire_toss', {
    1: followed(
      flying(pictured('lantern', 26), { ...AIMED, triggerTime: 3000, span: 420, lifeTime: 1400, isSyncAngle: false }),
      SECTION_FIRE_OPPO.子弹销毁时触发,
      inPlace(flashing('burst', 120), { lifeTime: 400, isFollow: false }),
    ),
    2: flying(pictured('coin', 22), { count: 2, triggerTime: 3000, span: 560, lifeTime: 4000, flyModel: FLY_MODEL.回弹, isViewKick: true, isSyncAngle: false }),
  }),
  ...launchers('fire_claw', {
    1: flying(animated('crescent', 52, { loop: true }), { ...AIMED, ...within(360), scale: 0.5, triggerTime: 1600, span: 560, lifeTime: 700 }),
  }),
  ...launchers('fire_ward', {
    1: inPlace(flashing('ward', 130, { loop: true }), { triggerTime: 6000, lifeTime: 3000, hurtDelay: 500, parentType: BULLET_PARENT_TYPE.地图底层 }),
  }),
];
