// The effects that carry a skill to its targets, by the kind in the skill's row (efttype). The hits land even when an effect fails to load.
import { type Node, tween } from '../engine';
import { clientdb } from '../foundation/clientdb';
import { getAngle } from '../foundation/nodes';
import { SOLDIER_SIDE } from '../rules/battle';
import { animationOf, playEffect } from '../widgets/effects';
import { G_GetBattlePetPostion } from './battleglobaldefine';
import type { battlesoldier } from './battlesoldier';

/** What a skill's row says about its effect. */
export interface SkillLook {
  type: number;
  efttype: number;
  /** 1: shown on the caster's side only, 2: on the other, else everywhere. */
  target: number;
  processEftRes: string;
  processEftKey: string;
  processscaling: number;
  /** The effect's event at which the hit lands; without one it lands at the effect's end. */
  atkEvt: string;
  /** Seconds that a projectile flies. */
  fly: number;
}
export interface SkillShot {
  look: SkillLook;
  attacker: battlesoldier;
  targets: readonly battlesoldier[];
  /** The layer for effects that belong to no fighter. */
  field: Node;
  speed: number;
  battleType: number;
  /** Lands the hits up to this index. */
  land(index: number): void;
  /** Counts the running effects: one begins (1) or is gone (-1). */
  inFlight(change: number): void;
}
interface Spot {
  in: Node;
  x: number;
  y: number;
  angle?: number;
}
interface Kind {
  /** One picture for each target; otherwise one for all. */
  each?: boolean;
  /** The effect flies to the target: to the point that his row names (aims), or to his centre. */
  flies?: boolean;
  aims?: boolean;
  /** The effect isn't mirrored for the enemy's side. */
  plain?: boolean;
  at(shot: SkillShot, target: battlesoldier): Spot;
}

const middle = (of: battlesoldier) => of.getEftShowPosByAnchor(0.5, 0.5);
/** A point of the field beside a fighter's middle, as his row names it. */
function beside(of: battlesoldier, point: 'nProcessxy' | 'sProcessxy' | 'topHurtEftxy' | 'topHurtEftxy1' | 'topHurtEftxy2') {
  const [x = 0, y = 0] = clientdb.instance.getBaseVoById_not_Clone('pet', of.soldier.soldierCfg.petID)?.[point] ?? [];
  const at = of.getCenterPos();
  return { x: at.x + x * of.side, y: at.y + y };
}
/** Where a projectile leaves the one who casts, and where it hits. */
const hand = ({ look, attacker }: SkillShot) => beside(attacker, look.type === 1 ? 'nProcessxy' : 'sProcessxy');
const mark = ({ look }: SkillShot, target: battlesoldier) =>
  beside(target, look.type === 1 ? 'topHurtEftxy' : look.type === 2 ? 'topHurtEftxy1' : 'topHurtEftxy2');

const KINDS: Readonly<Record<number, Kind>> = {
  0: {
    each: true,
    at: ({ attacker }, target) => ({ in: attacker.node_topEft, ...middle(attacker), angle: getAngle(attacker.getCenterPos(), target.getCenterPos()) }),
  },
  1: { each: true, at: (_shot, target) => ({ in: target.node_topEft, ...middle(target) }) },
  2: {
    each: true,
    flies: true,
    aims: true,
    plain: true,
    at: (shot, target) => ({ in: shot.field, ...hand(shot), angle: getAngle(hand(shot), mark(shot, target)) }),
  },
  3: { at: ({ attacker }) => ({ in: attacker.node_topEft, x: middle(attacker).x + 64 * attacker.side, y: middle(attacker).y }) },
  4: { at: ({ field }) => ({ in: field, x: 0, y: 0 }) },
  5: {
    at({ field, battleType }, target) {
      const places = G_GetBattlePetPostion(battleType)[target.side === SOLDIER_SIDE.OUR ? 0 : 1];
      return { in: field, x: (places[1][0] + places[4][0]) / 2, y: (places[1][1] + places[4][1]) / 2 };
    },
  },
  6: { at: ({ attacker, field }) => ({ in: field, x: attacker.node.x + 32 * attacker.side, y: attacker.node.y + 50 }) },
  8: { each: true, flies: true, plain: true, at: ({ attacker, field }) => ({ in: field, ...attacker.getCenterPos() }) },
};

const isShown = ({ look, attacker }: SkillShot, target: battlesoldier) =>
  look.target === 1 ? target.side === attacker.side : look.target !== 2 || target.side !== attacker.side;

/** Shows a skill and lands its hits in their order. */
export function showSkill(shot: SkillShot) {
  const { look, attacker, targets, speed } = shot;
  const kind = KINDS[look.efttype];
  const last = targets.length - 1;
  if (!kind || !look.processEftRes) return shot.land(last);

  const show = (target: battlesoldier, index: number) => {
    if (!isShown(shot, target)) return shot.land(index);
    const land = () => shot.land(index);
    const { in: layer, x, y, angle } = kind.at(shot, target);
    shot.inFlight(1);
    const picture = playEffect({
      path: animationOf(look.processEftRes),
      clip: look.processEftKey,
      in: layer,
      x,
      y,
      angle,
      scale: [look.processscaling * (kind.plain ? 1 : attacker.side), look.processscaling],
      speed,
      loop: kind.flies,
      onEvent: name => look.atkEvt && name === look.atkEvt && land(),
      onDone() {
        land();
        shot.inFlight(-1);
      },
    });
    if (!kind.flies) return;
    tween(picture)
      .to(look.fly / speed, kind.aims ? mark(shot, target) : target.getCenterPos())
      .call(() => {
        picture.destroy();
        land();
        shot.inFlight(-1);
      })
      .start();
  };
  if (kind.each) targets.forEach(show);
  else show(targets.find(target => target.side !== attacker.side) ?? targets[0], last);
}
