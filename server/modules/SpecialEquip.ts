/*
 * Keeps each hero's keepsake, which has a grade, a quality and a star, and lets the player raise
 * them or reset them for a refund. Requests first fetch the state through `keepsakeOf`, which
 * checks that the hero can wear one and creates the entry on first use. They then change that
 * object in place and pay from the matching table row. Several steps change the state before a
 * refusal can still come, so they rely on a refused request being undone. Saved entries may
 * outlive a hero's fitness, so whatever reads them for fighting or display asks `wearsOne` first.
 */
import type { Hero } from '../../content/protocol/Pet';
import type { KeepsakeState } from '../../content/protocol/SpecialEquip';
import type { ById } from '../../content/records';
import pet from '../../content/tables/pet';
import specialequiplevel from '../../content/tables/specialequiplevel';
import specialequipquality from '../../content/tables/specialequipquality';
import specialequipstar from '../../content/tables/specialequipstar';
import { isRaised, keepsakeAttr, keepsakeSkill, paidFor, UNTOUCHED } from '../../src/rules/keepsakes';
import { costsIn } from '../../src/rules/weapons';
import { type Player, refuse, serverModule, touched } from '../frame';
import { needLevel } from '../shared/allowances';
import { ownHero, teamOf } from '../shared/heroes';
import { give, take } from '../shared/holdings';
import { rowOf, setting } from '../shared/tables';
import { APOLOGY, sendMail } from './AwardCenter';

/** The heroes' keepsakes, by the hero's server id; one who is not listed has not begun. */
serverModule('SpecialEquip', {
  fresh: () => ({}),
  /** Keepsakes had passed to successors who couldn't wear them, and were out of reach. */
  renew(p) {
    for (const [id, state] of Object.entries(p.my.SpecialEquip)) {
      // If the hero is gone, so is his kind, and without it the cost can't be worked out: the
      // entry is dropped without a mail.
      const hero = p.my.Pet.heroes[id];
      if (hero && isFit(hero)) continue;
      if (hero && isRaised(state)) sendMail(p, APOLOGY, paidFor(rowsOfKind(hero.id), state));
      delete p.my.SpecialEquip[id];
    }
  },
  login: p => p.push.SpecialEquip.setSpecialEquipDB(p.my.SpecialEquip),
  changed(p, _, patch) {
    // Splits the saved changes into entries to update and entries to remove, since the client is
    // told of these by different messages.
    const { changed, gone } = touched(p.my.SpecialEquip, patch);
    if (Object.keys(changed).length) p.push.SpecialEquip.updateSpecialEquipDB(changed);
    for (const id of gone) p.push.SpecialEquip.delSpecialEquipDB(id);
  },
  power(p, hero) {
    const state = p.my.SpecialEquip[hero];
    return state && wearsOne(p, hero) ? keepsakeAttr(rowsFor(p, hero), state) : undefined;
  },
  arms(p, hero) {
    const state = wearsOne(p, hero) ? p.my.SpecialEquip[hero] : undefined;
    // Reads the star only when called, and that happens after `state` is known to exist.
    const skill = (kind: number) => keepsakeSkill(rowsFor(p, hero), kind, state!.star);
    return state && { skills: [skill(1), skill(2)] };
  },
  /** When nobody can wear it any more, its cost comes back, as after a rebirth. */
  handOver(p, from, to) {
    // `from` must still be among the heroes at this point, because a refund reads his kind.
    const state = p.my.SpecialEquip[from];
    if (!state) return;
    delete p.my.SpecialEquip[from];
    if (to && isFit(p.my.Pet.heroes[to])) p.my.SpecialEquip[to] = state;
    else if (isRaised(state)) p.push.SpecialEquip.onReborn({ dropData: give(p, paidFor(rowsOfKind(p.my.Pet.heroes[from].id), state)) });
  },
  shares: {
    detail: p => ({ specialEquipDB: Object.fromEntries(Object.entries(p.my.SpecialEquip).filter(([hero]) => wearsOne(p, Number(hero)))) }),
  },
  ready: { mid: p => furnish(p, { grade: 4, quality: 0, star: 0 }), full: p => furnish(p, { grade: 60, quality: 2, star: 3 }) },
  requests: {
    intensify(p, hero) {
      const { state, rows, cap } = keepsakeOf(p, hero);
      if (state.grade >= cap) refuse('keepsake_at_cap');
      // The grade goes up first, so the price is that of the grade being reached: the step from 0
      // to 1 pays row 1.
      take(p, costsIn(rows.grade(++state.grade)));
      p.push.SpecialEquip.onIntensify({});
    },
    brokenMirror(p, hero) {
      const { state, rows, cap } = keepsakeOf(p, hero);
      if (state.grade < cap) refuse('keepsake_below_cap');
      // Unlike a grade, a quality is paid for by the row being left: going from 0 to 1 pays row 0.
      take(p, costsIn(rows.quality(state.quality++)));
      // This comes after the payment, so at the last quality the refusal must take back both the
      // step and the price.
      if (!rows.quality(state.quality)) refuse('highest_level');
      p.push.SpecialEquip.onBrokenMirror({});
    },
    awake(p, hero) {
      const { state, rows } = keepsakeOf(p, hero);
      take(p, costsIn(rows.star(++state.star) ?? refuse('highest_level')));
      p.push.SpecialEquip.onAwake({});
    },
    reborn(p, hero) {
      needLevel(p, 'open_lv_reset_specialequip');
      const { state, rows } = keepsakeOf(p, hero);
      // `keepsakeOf` may just have created an untouched entry; without this check the player would
      // pay for a rebirth that returns nothing.
      if (!isRaised(state)) refuse('insufficient_conditions');
      take(p, { [setting('reset_specialequip_item')]: setting('reset_specialequip_item_number') });
      const dropData = give(p, paidFor(rows, state));
      delete p.my.SpecialEquip[hero];
      p.push.SpecialEquip.onReborn({ dropData });
    },
  },
});

/** Whether a hero can wear a Keepsake: his kind has one, and he has awakened far enough. */
function isFit({ id, awake = 0 }: Hero): boolean {
  const from = rowOf(pet, id)?.unlockSpecialEquipLv ?? 0;
  // The first test matters: a kind without a keepsake has 0 here, and a hero with no awakening
  // would otherwise pass as 0 >= 0.
  return from > 0 && awake >= from;
}
const wearsOne = (p: Player, id: number): boolean => isFit(ownHero(p, id));

const rowsFor = (p: Player, hero: number) => rowsOfKind(ownHero(p, hero).id);
function rowsOfKind(kind: number) {
  // Qualities and stars have rows for each kind, so kind 12 at quality 2 reads row 1202. Grades
  // share one table across the kinds.
  const first = 100 * kind;
  return {
    grade: (grade: number) => rowOf(specialequiplevel, grade),
    quality: (quality: number) => rowOf(specialequipquality, first + quality),
    star: (star: number) => rowOf(specialequipstar, first + star),
  };
}

/** A keepsake that the player may work on. cap: the highest grade of its quality. */
function keepsakeOf(p: Player, hero: number) {
  needLevel(p, 'open_lv_specialequip');
  if (!wearsOne(p, hero)) refuse('insufficient_conditions');
  // Copies the starting state, because requests change the entry in place and would otherwise
  // alter the shared constant.
  p.my.SpecialEquip[hero] ??= { ...UNTOUCHED };
  const [state, rows] = [p.my.SpecialEquip[hero], rowsFor(p, hero)];
  // A quality without a row gets cap 0, so no grade can be added to it.
  return { state, rows, cap: rows.quality(state.quality)?.maxLv ?? 0 };
}

function furnish(p: Player, state: KeepsakeState): void {
  // Each hero gets his own copy; with a shared object, raising one keepsake would raise the whole
  // team's.
  for (const [hero] of teamOf(p)) if (wearsOne(p, hero)) p.my.SpecialEquip[hero] = { ...state };
}

declare module '../frame' {
  interface Save {
    SpecialEquip: ById<KeepsakeState>;
  }
}
