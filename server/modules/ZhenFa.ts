/*
 * Keeps the formations a player has activated and the team slots that carry them, and turns both
 * into strength for the account and for a team in battle. A request checks its arguments, takes
 * its price if it has one, and writes straight into the player's saved state. The `changed` hook
 * then sends the touched entries to the client, which is why the answers to the requests
 * themselves are empty. Activation has to come first: feeding, adding stars and placing all go
 * through a lookup that refuses an inactive formation.
 */
import type { ArraySlot, ArrayState } from '../../content/protocol/ZhenFa';
import type { ById } from '../../content/records';
import zhenfa from '../../content/tables/zhenfa';
import zhenfalevel from '../../content/tables/zhenfalevel';
import zhenfastar from '../../content/tables/zhenfastar';
import { arrayBuffs } from '../../src/battle/core/battleconfig';
import { arrayValues, ELEMENTS, type Element, MAIN_SLOT, slotsBeside } from '../../src/rules/arrays';
import { attrOf, listed } from '../../src/rules/effects';
import { type Player, refuse, serverModule, touched } from '../frame';
import { needLevel } from '../shared/allowances';
import { countOf, take } from '../shared/holdings';
import { rowOf, rowsOf } from '../shared/tables';

/** Formations: each that is active strengthens all heroes, and a team carries one into battle. */
serverModule('ZhenFa', {
  fresh: () => ({ arrays: {}, slots: {} }),
  login(p) {
    p.push.ZhenFa.onSetZhenFaDB(p.my.ZhenFa.arrays);
    p.push.ZhenFa.onSetZhenFaFormationDB(p.my.ZhenFa.slots);
  },
  changed(p, _, { arrays, slots }) {
    if (arrays) p.push.ZhenFa.onUpdateZhenFaDB(touched(p.my.ZhenFa.arrays, arrays).changed);
    if (slots) p.push.ZhenFa.onUpdateZhenFaFormationDB(touched(p.my.ZhenFa.slots, slots).changed);
  },
  power: p => p.remembered('formations', () => attrOf(Object.values(p.my.ZhenFa.arrays).flatMap(array => listed(arrayValues(rowsFor(array.arrayID), array))))),
  // A slot that was never set gives no arrayID, and one that was emptied gives 0. Neither finds an
  // array, so such a team gets undefined instead of buffs.
  teamBuffs({ my }, slot) {
    const array = my.ZhenFa.arrays[my.ZhenFa.slots[slot]?.arrayID];
    return array && arrayBuffs(rowOf(zhenfa, array.arrayID)!, array.star);
  },
  shares: {
    detail({ my }) {
      const carried = Object.values(my.ZhenFa.slots).filter(({ arrayID }) => arrayID);
      return { zhenfaDB: Object.fromEntries(carried.map(({ type, arrayID }) => [type, my.ZhenFa.arrays[arrayID]])) };
    },
  },
  ready: {
    // The first formation gets level 2 and one star; the other six, with ids 2 to 7, get level 1
    // and none.
    mid: p =>
      learn(
        p,
        [2, 1, 1, 1, 1, 1, 1].map((level, i) => ({ ...begun(i + 1), level, star: i ? 0 : 1 })),
      ),
    full: p =>
      learn(
        p,
        rowsOf(zhenfa).map(({ id }) => ({ ...begun(id), level: 9, star: 4 })),
      ),
  },
  requests: {
    active(p, arrayID) {
      needLevel(p, 'open_lv_zhenfa');
      const row = rowOf(zhenfa, arrayID) ?? refuse('common_game_praram');
      if (p.my.ZhenFa.arrays[arrayID]) refuse('array_active_already');
      take(p, { [row.activateCostItem]: row.activateCostNum });
      p.my.ZhenFa.arrays[arrayID] = begun(arrayID);
      p.push.ZhenFa.onActive({});
    },
    upgrade(p, arrayID, element) {
      feed(p, arrayOf(p, arrayID), [ELEMENTS[element - 1] ?? refuse('common_game_praram')]);
      p.push.ZhenFa.onUpgrade({});
    },
    onkeyUpgrade(p, arrayID) {
      feed(p, arrayOf(p, arrayID), ELEMENTS);
      p.push.ZhenFa.onOnekeyUpgrade({});
    },
    // The price stands in the row of the star to be reached, not of the present one. Without such
    // a row the formation is at its top, and nothing is taken.
    star(p, arrayID) {
      const array = arrayOf(p, arrayID);
      const next = rowsFor(arrayID).star(array.star + 1) ?? refuse('highest_level');
      take(p, { [next.starCostItem]: next.starCostNum });
      array.star++;
      p.push.ZhenFa.onStar({});
    },
    /** Gives a Formation to a team. Of teams that fight together only one can carry it, so the others lose it. */
    formation(p, arrayID, type) {
      // Called only for its refusal of an inactive formation.
      arrayOf(p, arrayID);
      const group = slotsBeside(type);
      if (!group.length) refuse('common_game_praram');
      const { slots } = p.my.ZhenFa;
      // An emptied slot keeps its entry with arrayID 0. The new entry is written after this loop,
      // so it stands even if the group contains `type` itself.
      for (const other of group) if (slots[other]?.arrayID === arrayID) slots[other].arrayID = 0;
      slots[type] = { type, arrayID };
      p.push.ZhenFa.onFormation({});
    },
  },
});

/**
 * Table rows are numbered by formation and step: level 12 of formation 3 is row 312.
 */
const rowsFor = (arrayID: number) => ({
  level: (level: number) => rowOf(zhenfalevel, 100 * arrayID + level),
  star: (star: number) => rowOf(zhenfastar, 100 * arrayID + star),
});
/**
 * Each formation needs an array of its own, since `feed` adds to it in place.
 */
const empty = () => ELEMENTS.map(() => 0);
const begun = (arrayID: number): ArrayState => ({ arrayID, level: 0, star: 0, elements: empty() });
const arrayOf = (p: Player, arrayID: number): ArrayState => p.my.ZhenFa.arrays[arrayID] ?? refuse('array_not_active');

/** Puts into these elements as much as they lack and the bag holds. When all five are full, the level rises. */
function feed(p: Player, array: ArrayState, elements: readonly Element[]): void {
  const next = rowsFor(array.arrayID).level(array.level + 1) ?? refuse('highest_level');
  // Read anew at each call, so it sees what the loop below has put in. If 50 are needed, 20 are in
  // and the bag holds 12, then 12 go in and 18 are still lacking.
  const lacks = (k: Element) => next[`levelCostNum${k}`] - array.elements[k - 1];
  let isFed = false;
  for (const k of elements) {
    const item = next[`levelCostItem${k}`];
    const count = Math.min(lacks(k), countOf(p, item));
    if (count <= 0) continue;
    take(p, { [item]: count });
    array.elements[k - 1] += count;
    isFed = true;
  }
  if (!isFed) refuse('item_not_enough');
  // Looks at all elements, not just those fed now, so a single-element upgrade can complete the
  // level too.
  if (ELEMENTS.every(k => lacks(k) <= 0)) Object.assign(array, { level: array.level + 1, elements: empty() });
}

/** Fills a ready-made account with these Formations; the team of six carries the first. */
function learn({ my }: Player, arrays: readonly ArrayState[]): void {
  for (const array of arrays) my.ZhenFa.arrays[array.arrayID] = array;
  my.ZhenFa.slots[MAIN_SLOT] = { type: MAIN_SLOT, arrayID: arrays[0].arrayID };
}

declare module '../frame' {
  interface Save {
    ZhenFa: { arrays: ById<ArrayState>; slots: ById<ArraySlot> };
  }
}
