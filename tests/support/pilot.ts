// A bot that plays the Night Run like a fair human: a few times a second he looks at the screen, and steers away from danger. Runs inside the client.
import { Collider, clock, finger, type Node } from '../../src/engine';
import { wholeBetween } from '../../src/minigames/gather/chance';
import { world } from '../../src/minigames/gather/gathercomponent';
import { BULLET_WARN_TYPE, COLLIDER_TYPE } from '../../src/minigames/gather/gatherdefine';
import { gathermanager } from '../../src/minigames/gather/gathermanager';
import { ahead, distance, type Point } from '../../src/minigames/gather/geometry';
import { firewarn } from '../../src/minigames/gather/skills/firewarn';

/** Seconds from one decision to the next. */
const REACTION = 0.4;
/** How many seconds ahead he thinks, each time. */
const FORESIGHT = [0.4, 0.9];
/** Human limits: how many monsters he watches at once, every which look he misses, and by how many degrees his thumb may be off. */
const WATCHED = 4;
const BLINKS = 5;
const SHAKE = 20;
/** Seconds from what he sees to his move of the stick. */
const LAG = 0.25;
const THUMB = { x: 0, y: -300 };
const DIRECTIONS = Array.from({ length: 12 }, (_, i) => i * 30);

/** The danger of standing at a place, so many seconds from now. */
type Dread = (place: Point, seconds: number) => number;

const seen = new WeakMap<Node, Point & { time: number }>();
let heading = 0;

/** The danger of a body, which he expects to go on moving as it has since his last look. */
function body(collider: Collider, weight: number): Dread {
  const { node } = collider;
  const last = seen.get(node);
  const since = clock.time - (last?.time ?? 0);
  const [vx, vy] = last && since < 1 ? [(node.x - last.x) / since, (node.y - last.y) / since] : [0, 0];
  seen.set(node, { x: node.x, y: node.y, time: clock.time });
  return (place, seconds) => {
    const gap = distance(place, { x: node.x + vx * seconds, y: node.y + collider.offsetY + vy * seconds }) - collider.radius - 26;
    return weight * Math.exp(-Math.max(gap, 0) / 55);
  };
}

/** The danger of a warning: the deeper inside the red shape, the worse. */
function warning({ node, node_1, warnType }: firewarn): Dread {
  const { width, height } = node_1.node;
  return place => {
    const { x, y } = node.fromParent(place.x, place.y);
    const inside = warnType === BULLET_WARN_TYPE.圆形 ? width / 2 - Math.hypot(x, y) : Math.min(x, width - x, height / 2 - Math.abs(y));
    return Math.max(0, inside + 50) / 25;
  };
}

function dreads(hero: Point): Dread[] {
  const foes = world.enemysystem!.enemyList.filter(foe => foe.isCanFound).sort((a, b) => distance(a.node, hero) - distance(b.node, hero));
  const shots = world.bulletsystem!.bulletList.flatMap(shot => (shot.node.active && shot.get(Collider)) || []);
  return [
    ...foes.slice(0, WATCHED).map(foe => body(foe.circleCollider, 1)),
    ...shots.filter(shot => shot.group === COLLIDER_TYPE.ENEMY_BULLET).map(shot => body(shot, 1.5)),
    ...world.gathercontrol!.node_eftBtm.children.flatMap(node => node.get(firewarn) ?? []).map(warning),
    // his swords only reach a boss who is near
    ...foes.filter(foe => foe.enemyData.isBoss).map(boss => (place: Point) => Math.max(0, distance(place, boss.node) - 300) / 600),
  ];
}

function steer(): void {
  const hero = world.rolesystem?.getMyRole();
  if (!hero || !world.mapsystem || gathermanager.instance.pause || wholeBetween(1, BLINKS) === 1) return;
  const all = dreads(hero.node);
  const cost = (angle: number) =>
    FORESIGHT.reduce((sum, seconds) => {
      const place = ahead(hero.centerWorldPos, angle, hero.moveSpeed * seconds);
      return all.reduce((total, dread) => total + dread(place, seconds), sum);
    }, 0);
  // where nothing threatens he walks in a wide circle
  const ranked = DIRECTIONS.map(turn => ({ angle: heading + 12 + turn, cost: cost(heading + 12 + turn) + (turn ? 0.03 : 0) }));
  heading = ranked.reduce((best, one) => (one.cost < best.cost ? one : best)).angle % 360;
  clock.scheduleOnce(() => pull(heading + wholeBetween(-SHAKE, SHAKE)), LAG, world.gatherview);
}

function pull(angle: number): void {
  if (gathermanager.instance.pause) return;
  if (!world.gatherview!.isControlOpen) finger.down(THUMB.x, THUMB.y);
  const { x, y } = ahead(THUMB, angle, 80);
  finger.move(x, y);
}

export const pilot = {
  /** Lets the pilot steer until the run's view closes. */
  takeOver(): void {
    heading = 0;
    clock.schedule(steer, REACTION, world.gatherview);
  },
  /** Turns the stick steadily and never looks. */
  circle(secondsATurn: number): void {
    const begun = clock.time;
    clock.schedule(() => pull((360 * (clock.time - begun)) / secondsATurn), 0.1, world.gatherview);
  },
  /** Makes the hero invulnerable, for screenshots. */
  spare(): void {
    world.rolesystem!.getMyRole()!.attrPart.getAddAttr().ATTR_3 = 1e6;
  },
  /** How the run stands. */
  status() {
    const run = gathermanager.instance;
    const { curHp = 0, hp = 1 } = world.rolesystem?.getMyRole()?.attrPart ?? {};
    const { time, killCount, isWin, level } = run.getGameOverInfo();
    return { time, killCount, isWin, level, isOver: run.isGameOver, isPaused: run.pause, life: curHp / hp, foes: world.enemysystem?.enemyNum ?? 0 };
  },
};
