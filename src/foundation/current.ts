// Keeps the screen true: what components draw and ask for is drawn and asked for anew when the server has sent something (see keepDrawn of basecomponent).
import { type Component, clock, finger, guarded, type Node, ScrollView, screen } from '../engine';
import { calendarAt } from '../rules/time';
import { server } from './ports';

/** The idle screen is parked beyond this x while another view is open. */
const PARKED = -50_000;

/** What components want done again after something has happened: once a frame at most, the outer ones first, and only while they can be seen. */
class renewal {
  private readonly wishes = new Map<Component, { run: () => void; seen: number }>();
  private count = 0;
  private done = 0;

  /** Whether something has happened that doesn't show yet. */
  get isBehind(): boolean {
    return this.done !== this.count;
  }

  /** Notes that something has happened. */
  happened = (): void => void this.count++;

  /** Runs this now, or once a result there has been played, and anew whenever something has happened; in place of the component's earlier wish. */
  keep(component: Component, run: () => void): void {
    const isHeld = isStillAround(component.node);
    this.wishes.set(component, { run, seen: isHeld ? -1 : this.count });
    if (!isHeld) run.call(component);
  }
  /** Runs it now, unless a result plays there: then it comes by itself. */
  runNow(component: Component): void {
    const wish = this.wishes.get(component);
    if (wish) this.keep(component, wish.run);
  }
  forget(component: Component): void {
    this.wishes.delete(component);
  }

  catchUp(): void {
    this.done = this.count;
    const due: [depth: number, component: Component][] = [];
    for (const [component, { seen }] of this.wishes) {
      const depth = seen === this.count || !component.isOn ? 0 : depthInSight(component.node);
      if (depth) due.push([depth, component]);
    }
    for (const [, component] of due.sort(([a], [b]) => a - b)) {
      // an outer one may have filled it or taken it away
      const wish = this.wishes.get(component);
      if (!wish || wish.seen === this.count || !component.isOn || !component.isValid) continue;
      wish.seen = this.count;
      guarded(() => wish.run.call(component));
    }
  }
}

const isStillAt = (node: Node): boolean => node.components.some(component => (component as { keepsStill?(): boolean }).keepsStill?.());
const isStillAround = (node: Node | null): boolean => !!node && (isStillAt(node) || isStillAround(node.parent));

/** How deep in the scene this node stands; 0 while nobody can see it, or while a result plays around it. */
function depthInSight(node: Node): number {
  let depth = 1;
  for (let above: Node | null = node; above; above = above.parent, depth++) if (!above.opacity || above.x < PARKED || isStillAt(above)) return 0;
  return depth;
}

export const drawings = new renewal();
export const questions = new renewal();

/** The server has sent something that may be seen. */
export const newsCame = drawings.happened;
// what ends at a list has to find its end anew in a window of another height
screen.changed.add(newsCame);
/** A new day has begun, or the player is back after a lost connection. */
export function allIsNew(): void {
  drawings.happened();
  questions.happened();
}

/** More seconds than this between two frames: the game was in the background, and all that grows with time stands behind. */
const ABSENCE = 2;
let [second, day] = [0, 0];
function watchTime(): void {
  const now = server.getNowServerTime();
  if (now === second) return;
  if (now - second > ABSENCE) newsCame();
  second = now;
  const today = calendarAt(now).day;
  if (today !== day) allIsNew();
  day = today;
}

/** The most seconds to wait for the rest of an answer: while visitors come without end, there is always one on its way. */
const PATIENCE = 0.2;
let waited = 0;

clock.addSystem(25, dt => {
  watchTime();
  const isAwaited = server.isArriving() && waited < PATIENCE;
  // the frame in which an answer began doesn't count, or a long one would use up the whole wait
  waited = isAwaited ? waited + dt : 0;
  // a screen that is touched or scrolled keeps still; and an answer is drawn when all of it is there, or its result would be seen before it is played
  if (finger.isDown || ScrollView.isAnyMoving() || isAwaited) return;
  questions.catchUp();
  drawings.catchUp();
});
