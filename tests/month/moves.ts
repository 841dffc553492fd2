// The moves that habits are made of. A move yields one thing to touch after the other, and goes on when its screen is on top again.
import type { Node } from '../../src/engine';
import type { Client } from '../client';

export interface Touch {
  /** What to touch; without it he only waits a moment. */
  thing?: Node;
  /** He says yes to the question that follows. */
  agrees?: boolean;
  /** Whether an animation comes first, so that he has to wait for the result. */
  isSlow?: boolean;
  /** What he does on the screen that opens, in place of his habit there. */
  there?: Habit;
}
/** What a move can know of the player and his screen. */
export interface Mind {
  readonly eyes: Client['eyes'];
  /** How often the game has changed by his doing. */
  readonly deeds: number;
  /** How often he has lost a fight. */
  readonly defeats: number;
  /** How many screens he has opened, without those that open by themselves. */
  readonly screensOpened: number;
  readonly isEvening: boolean;
  /** Red points that were still there after he had followed them. */
  readonly stillLit: Set<string>;
}
type Moves = Generator<Touch, void>;
/** A move. A name stands for touching that node once, if it is there. */
export type Move = string | ((he: Mind) => Moves);
export type Habit = readonly Move[];

/** The most repetitions of any move. */
const MOST = 60;
/** Matches buttons that show another page or hero; he deals with the current one first. */
const LEADS_AWAY = /\/(tab|slot|btn_day|btn_group|corehero)/;

export function* perform(he: Mind, habit: Habit): Moves {
  for (const move of habit) {
    if (typeof move !== 'string') yield* move(he);
    else for (const thing of he.eyes.things(move).slice(0, 1)) yield { thing };
  }
}

/** Repeats a habit at most `most` times, as long as it brings something and he loses no fight. */
export const upTo = (most: number, ...habit: Habit): Move =>
  function* (he) {
    for (let round = 0; round < most; round++) {
      const { deeds, defeats } = he;
      yield* perform(he, habit);
      if (he.deeds === deeds || he.defeats > defeats) return;
    }
  };
export const again = (...habit: Habit): Move => upTo(MOST, ...habit);

/** Does a move, but stops as soon as it has brought something. */
export const untilDone = (move: Move): Move =>
  function* (he) {
    const { deeds } = he;
    for (const touch of perform(he, [move])) {
      yield touch;
      if (he.deeds > deeds) return;
    }
  };

/** Repeats a move until he has lost `defeats` fights. */
export const tries = (defeats: number, move: Move): Move =>
  function* (he) {
    for (let left = defeats; left > 0; left--) {
      const before = he.defeats;
      yield* perform(he, [again(move)]);
      if (he.defeats === before) return;
    }
  };

export const times = (count: number, ...habit: Habit): Move =>
  function* (he) {
    for (let round = 0; round < count; round++) yield* perform(he, habit);
  };

/** Waits for so many moments, or until `isOver`. */
export const pause = (moments: number, isOver = (_he: Mind) => false): Move =>
  function* (he) {
    for (let left = moments; left > 0 && !isOver(he); left--) yield {};
  };

/** Touches in turn all of that name that he wants, and after each does the rest. */
const eachThat = (isWanted: (he: Mind, thing: Node) => boolean, name: string, ...habit: Habit): Move =>
  function* (he) {
    for (let nth = 0; nth < MOST; nth++) {
      const things = he.eyes.things(name);
      const thing = things[nth];
      if (!thing) return;
      if (!isWanted(he, thing)) continue;
      yield { thing };
      // one that has gone makes room for the next
      if (!habit.length && he.eyes.things(name).length === things.length - 1) nth--;
      yield* perform(he, habit);
    }
  };
export const each = (name: string, ...habit: Habit): Move => eachThat(() => true, name, ...habit);
export const eachWith = (part: string, name: string, ...habit: Habit): Move => eachThat(({ eyes }, thing) => eyes.shows(thing, part), name, ...habit);
export const eachWithout = (part: string, name: string, ...habit: Habit): Move => eachThat(({ eyes }, thing) => !eyes.shows(thing, part), name, ...habit);
export const eachReading = (label: string, words: RegExp, name: string, ...habit: Habit): Move =>
  eachThat((he, thing) => readsIn(he, thing, label, words), name, ...habit);
export const eachLit = (name: string, ...habit: Habit): Move => eachWith('redPoint', name, ...habit);

/** The button of each of these cells. He knows them by name, since their order changes when one is sold out. */
export const inEach = (cells: string, button: string): Move =>
  function* (he) {
    yield* perform(
      he,
      he.eyes.things(cells).map(({ name }) => `${name}/${button}`),
    );
  };

/** The button of the first cell in which a label reads so. */
export const inCell = (cell: string, label: string, words: RegExp, button: string): Move =>
  function* (he) {
    const found = he.eyes.things(cell).find(one => readsIn(he, one, label, words));
    for (const thing of found ? he.eyes.things(button, found).slice(0, 1) : []) yield { thing };
  };

/** Does a habit for one stretch of a list after the other, since a long list holds only the rows that are visible. */
export const allAlong = (name: string, ...habit: Habit): Move =>
  function* (he) {
    for (let list: Node | undefined; (list = he.eyes.things(name)[0]); yield {}) {
      yield* perform(he, habit);
      if (!list.isValid || !he.eyes.scrollOn(list)) return;
    }
  };

export const last = (name: string): Move =>
  function* (he) {
    for (const thing of he.eyes.things(name).slice(-1)) yield { thing };
  };

const changed = (move: Move, change: Partial<Touch>): Move =>
  function* (he) {
    for (const touch of perform(he, [move])) yield { ...touch, ...change };
  };
export const yes = (move: Move): Move => changed(move, { agrees: true });
export const slowly = (move: Move): Move => changed(move, { isSlow: true });

/** Opens a hub and does this there. When a way back leads past the hub, he opens it again and goes on. */
export const through = (hub: string, ...habit: Habit): Move =>
  function* (he) {
    const touches = perform(he, habit);
    let isUnderWay = true;
    function* goOn(): Moves {
      for (let next = touches.next(); !next.done; next = touches.next()) {
        isUnderWay = true;
        yield next.value;
      }
      isUnderWay = false;
    }
    while (isUnderWay) {
      isUnderWay = false;
      yield* perform(he, [changed(hub, { there: [goOn] })]);
    }
  };

export const when = (isSo: (he: Mind) => boolean, ...habit: Habit): Move =>
  function* (he) {
    if (isSo(he)) yield* perform(he, habit);
  };
export const sees = (name: string) => (he: Mind) => he.eyes.things(name).length > 0;
export const lacks = (name: string) => (he: Mind) => !sees(name)(he);
const readsIn = ({ eyes }: Mind, cell: Node | undefined, label: string, words: RegExp) => eyes.things(label, cell).some(thing => words.test(eyes.words(thing)));
export const reads = (label: string, words: RegExp) => (he: Mind) => readsIn(he, undefined, label, words);
export const isEvening = (he: Mind) => he.isEvening;

/** Follows every red point, and does this on each page. */
export const redPoints = (onEachPage: Habit = [], withBars = false): Move =>
  function* (he) {
    const [pages, followed] = [new Set<string>(), new Set<string>()];
    /** A red point that leads to a deed is right, and so is one that leads to a fight which he loses. */
    const effects = () => he.deeds + he.defeats;
    const touchedAt = new Map<string, number>();
    for (let round = 0; round < MOST; round++) {
      yield* perform(he, onEachPage);
      const points = he.eyes.points(withBars).filter(({ id }) => !followed.has(id) && !pages.has(id));
      const point = points.find(({ name }) => !LEADS_AWAY.test(name)) ?? points[0];
      if (!point) break;
      const { deeds, screensOpened } = he;
      touchedAt.set(point.id, effects());
      yield { thing: point.thing };
      if (LEADS_AWAY.test(point.name)) {
        pages.add(point.id);
        followed.clear();
      }
      // a chest that has paid on the spot may hold more
      else if (he.deeds === deeds || he.screensOpened > screensOpened) followed.add(point.id);
    }
    for (const { id, name } of he.eyes.points(withBars)) if (touchedAt.get(id) === effects()) he.stillLit.add(name);
  };
