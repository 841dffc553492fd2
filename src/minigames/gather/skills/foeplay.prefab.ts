// The launchers of elites and bosses. Whatever is faster than the hero is announced on the ground, long enough for him to walk out of it.
import { BULLET_WARN_TYPE } from '../gatherdefine';
import { ahead } from '../geometry';
import { allRound, animated, charging, flashing, flying, followed, inPlace, launchers, orbiting, pictured, striking, together, within } from './armoury';
import { ANGLE_SYNC_TYPE, DINGDIAN_CREATE_TYPE, FLY_CREATE_MODEL, FLY_MODEL, SECTION_FIRE_OPPO } from './fireprop';

const warned = (warnType: number, warnTime: number, width: number, height = width) => ({ isOpenWarn: true, warnType, warnTime, warnSize: { width, height } });
const AIMED = FLY_CREATE_MODEL.朝锁定目标发射;
const FANNED = FLY_CREATE_MODEL.角色朝向分布发射;

/** The circle that hits is a little smaller than the one that warns. */
const blot = animated('blot', 62);
const BLOT = { ...warned(BULLET_WARN_TYPE.圆形, 1100, 170), lifeTime: 400 };

const arrow = flying(pictured('arrow', 12, 26), {
  ...within(400),
  isAhead: true,
  ...warned(BULLET_WARN_TYPE.方形, 800, 560, 34),
  createModel: AIMED,
  firstTiggerTime: 1000,
  triggerTime: 4000,
  span: 480,
  lifeTime: 1120,
});
const hex = striking(blot, { ...within(420), ...BLOT, isAhead: true, firstTiggerTime: 1500, triggerTime: 5000 });

// ---- Three-Oar Huang ----

const charge = charging({
  ...within(560),
  isAhead: true,
  isOpenWarn: true,
  warnTime: 1100,
  firstTiggerTime: 2000,
  triggerTime: 7000,
  ramDis: 580,
  ramSpeed: 680,
});
const sweep = inPlace(flashing('sweep', 105, { ahead: 180 }), {
  ...within(300),
  ...warned(BULLET_WARN_TYPE.扇形, 1200, 310, 440),
  firstTiggerTime: 5000,
  triggerTime: 7000,
  angleSyncType: ANGLE_SYNC_TYPE.同步朝向,
  isFollow: false,
  lifeTime: 360,
});

// ---- the Master of Detention ----

/** Three blots, each where the hero is going, and a ring of them around the Master's own feet. */
const marks = together(
  striking(blot, { ...within(700), ...BLOT, isAhead: true, count: 3, interval: 800, firstTiggerTime: 1500, triggerTime: 6000 }),
  striking(blot, {
    ...BLOT,
    count: 6,
    interval: 100,
    createType: DINGDIAN_CREATE_TYPE.固定坐标,
    createPosList: allRound(6).angles.map(angle => ahead({ x: 0, y: 90 }, angle, 270)),
  }),
);
const rulers = orbiting(pictured('ruler', 30), {
  ...allRound(4),
  firstTiggerTime: 4500,
  triggerTime: 9000,
  distance: 130,
  distanceAdd: 55,
  angleSpeed: 40,
  lifeTime: 5500,
  isFollow: false,
});

// ---- Squire Snuff ----

const smoke = flying(pictured('wisp', 17, 12), {
  count: 3,
  scale: 1.25,
  angles: [-70, 0, 70],
  createModel: FANNED,
  firstTiggerTime: 1500,
  triggerTime: 6000,
  span: 150,
  lifeTime: 4500,
  isLockEntity: true,
  autofindtarget: { lockAngleSpeed: 60, lockAngleSpeedAdd: 0, isLockEntityCollider: true },
});
const parasols = flying(animated('parasol', 36, { loop: true }), {
  ...within(700),
  isAhead: true,
  ...warned(BULLET_WARN_TYPE.方形, 900, 420, 84),
  count: 2,
  interval: 700,
  createModel: AIMED,
  firstTiggerTime: 3200,
  triggerTime: 6000,
  span: 260,
  lifeTime: 6000,
  flyModel: FLY_MODEL.回弹,
  kickCount: 2,
  isViewKick: true,
  isSyncAngle: false,
});
/** The snuffer comes to rest, and bursts into cinders. */
const snuffer = followed(
  flying(pictured('snuffer', 26), {
    ...within(700),
    createModel: AIMED,
    firstTiggerTime: 5000,
    triggerTime: 6000,
    span: 190,
    maxDis: 260,
    lifeTime: 2000,
    isSyncAngle: false,
  }),
  SECTION_FIRE_OPPO.子弹销毁时触发,
  flying(pictured('cinder', 10, 8), { ...allRound(8), scale: 1.4, createModel: FANNED, span: 180, lifeTime: 3500, isCanOutBound: false }),
);

export default [
  ...launchers('fire_foe_shot', { 1: arrow, 2: smoke, 3: parasols, 4: snuffer }),
  ...launchers('fire_foe_mark', { 1: hex, 2: marks }),
  ...launchers('fire_foe_charge', { 1: charge }),
  ...launchers('fire_foe_sweep', { 1: sweep }),
  ...launchers('fire_foe_orbit', { 1: rulers }),
];
