// The closed pages' training of heroes: grade, awakening, bonds. Each hero records his first state and what was spent, so that no refund exceeds it.
import type { Bond, Hero } from '../../content/protocol/Pet';
import type { ById } from '../../content/records';
import control from '../../content/tables/control';
import pet from '../../content/tables/pet';
import petgrade from '../../content/tables/petgrade';
import petgradelocklv from '../../content/tables/petgradelocklv';
import petstarlockgrade from '../../content/tables/petstarlockgrade';
import petstarlv from '../../content/tables/petstarlv';
import { constants } from '../../src/rules/constants';
import { cell, sumOf } from '../../src/rules/effects';
import * as rules from '../../src/rules/training';
import { modules, type Player, refuse } from '../frame';
import { handOver, ownHero, removeHero } from './heroes';
import { take } from './holdings';
import { rowOf, rowsOf, setting } from './tables';
import { asIds } from './values';

/** No hero ever gets beyond the first big grade. */
const BIG_GRADE = 0;
/** How many others each bond needs. */
const PARTNERS = [1, 2, 2, 3];
const NEWBIES = (rowsOf(control).find(row => row.name === 'newbie_pet_id')?.value ?? '').split(';').map(Number);

const asGoods = (materials: readonly rules.Material[]): ById<number> => sumOf(...materials.map(({ itemId, need }) => ({ [itemId]: need })));

/** Takes the goods and records them for a refund. Call it before the hero changes. */
function spend(p: Player, hero: Hero, goods: ById<number>): void {
  take(p, goods);
  const { grade, awake, baseAttr, trained = { grade, awake, baseAttr: { ...baseAttr }, spent: {} } } = hero;
  hero.trained = { ...trained, spent: sumOf(trained.spent, goods) };
}
export const spentOn = (hero: Hero): ById<number> => ({ ...hero.trained?.spent });

/** A hero who may be used up or dismissed. Refuses one who stands in a line-up, or whose Keepsake has grown. */
export function freeHero(p: Player, id: number): Hero {
  const hero = ownHero(p, id);
  const placed = [...modules.values()].flatMap(module => module.lineUps?.(p) ?? []).flatMap(lineUp => Object.values(lineUp));
  if (hero.formation || placed.some(({ petID }) => petID === id)) refuse('pet_decompose_formation');
  if (Object.values(p.my.SpecialEquip[id] ?? {}).some(Boolean)) refuse('keepsake_has_grown');
  return hero;
}

// ---- growing ----

/** Raises a hero's grade by one step. One who came with a realm beyond the eight points has no step left. */
export function advanceGrade(p: Player, hero: Hero): void {
  const { grade, quality } = hero;
  const step = rowsOf(petgrade).find(row => row.gradeType === BIG_GRADE && row.gradeTime === grade + 1) ?? refuse('pet_advance_grade_max');
  const lock = rowsOf(petgradelocklv).find(row => row.gradeLv === BIG_GRADE)!;
  if (hero.level < cell(lock, `lockLv${quality}`)) refuse('pet_advance_grade_level');
  if (hero.awake < rules.awakeNeeded(rowsOf(petstarlockgrade), quality, BIG_GRADE)) refuse('insufficient_conditions');
  spend(p, hero, asGoods(rules.gradePrice(step, quality)));
  hero.grade = grade === rules.LAST_POINT ? 0 : grade + 1;
  hero.baseAttr = rules.raised(hero.baseAttr, rules.gradeGains(step, quality));
}

/** Awakens a hero. The other heroes and the cards must be exactly what the level asks for. Returns what had been spent on those heroes. */
export function awaken(p: Player, id: number, otherIDs: readonly number[], cards: readonly [id: number, count: number][]): ById<number> {
  const hero = ownHero(p, id);
  const level = rowsOf(petstarlv).find(row => row.petId === hero.id && row.awake === hero.awake + 1) ?? refuse('pet_max_awake_level');
  if (otherIDs.includes(id)) refuse('pet_awake_pet');
  const others = otherIDs.map(other => freeHero(p, other));
  const materials = rules.awakeMaterials(level);

  // each offer tells which materials it counts as
  const offers = [
    ...others.map(other => ({ left: 1, fits: (material: number) => rules.countsAs(material, candidate(other), hero.quality) })),
    ...cards.map(([card, left]) => ({ left, fits: (material: number) => rules.cardsFor(material).includes(card) })),
  ];
  for (let { itemId, need } of materials.filter(({ itemId }) => rules.isChosen(itemId))) {
    for (const offer of offers.filter(({ fits }) => fits(itemId))) {
      const used = Math.min(need, offer.left);
      offer.left -= used;
      need -= used;
    }
    if (need) refuse('pet_awake_pet');
  }
  if (offers.some(({ left }) => left)) refuse('common_game_praram');

  spend(p, hero, sumOf(asGoods(materials.filter(({ itemId }) => !rules.isChosen(itemId))), Object.fromEntries(cards)));
  hero.awake++;
  hero.baseAttr = rules.raised(hero.baseAttr, rules.awakeGains(level));
  const returned = sumOf(...others.map(spentOn));
  for (const other of otherIDs) removeHero(p, other);
  return returned;
}
const candidate = ({ id, quality }: Hero): rules.Candidate => ({ kind: id, quality, camp: rowOf(pet, id)!.camp, isNewbie: NEWBIES.includes(id) });

// ---- bonds ----

/** Opens a hero's next bond and returns its number. */
export function openBond(p: Player, hero: Hero): number {
  const bonds = hero.destiny ?? [];
  const number = rules.BONDS.at(bonds.length) ?? refuse('highest_level');
  if (hero.awake < Math.max(setting('lock_pet_destiny_lv'), setting(`petStarLv_Destiny_open${number}`))) refuse('insufficient_conditions');
  hero.destiny = [...bonds, { pet1: drawPartners(p, hero, number), pet2: [] }];
  return number;
}

/** Draws new partners for these bonds. They wait beside the old ones until the player keeps them. */
export function redrawBonds(p: Player, hero: Hero, sent: unknown): void {
  const bonds = chosenBonds(hero, sent);
  spend(p, hero, { [setting('pet_Destiny_item')]: bonds.length });
  for (const [number, bond] of bonds) bond.pet2 = drawPartners(p, hero, number);
}

export function keepBonds(hero: Hero, sent: unknown): void {
  for (const [, bond] of chosenBonds(hero, sent)) {
    if (!bond.pet2.length) refuse('common_game_praram');
    Object.assign(bond, { pet1: [...bond.pet2], pet2: [] });
  }
}

function chosenBonds(hero: Hero, sent: unknown): [number, Bond][] {
  const numbers = asIds(sent, rules.BONDS.length);
  if (!numbers.length) refuse('common_game_praram');
  return numbers.map(number => [number, hero.destiny?.[number - 1] ?? refuse('common_game_praram')]);
}

function drawPartners(p: Player, hero: Hero, number: number): number[] {
  const kinds = rowsOf(pet).flatMap(({ ID, isInPetList, expItem }) => (isInPetList && !expItem && ID !== hero.id ? ID : []));
  return Array.from({ length: PARTNERS[number - 1] }, () => kinds.splice(Math.floor(p.random() * kinds.length), 1)[0]);
}

// ---- the Farewell Pavilion ----

/** What a hero leaves when he is dismissed; refuses one who may not go. */
export function farewellOf(p: Player, id: number): ById<number> {
  const hero = freeHero(p, id);
  const { expItem, starSpirit } = rowOf(pet, hero.id)!;
  if (hero.quality >= rules.LEAVES_BELOW) refuse('pet_decompose_quality');
  if (expItem || NEWBIES.includes(hero.id) || hero.level > 1) refuse('insufficient_conditions');
  return sumOf({ [constants.ITEM_SPIRIT]: rules.partingGift(starSpirit, hero.quality) }, spentOn(hero));
}

/** Resets a hero to how he came, and takes off what he wore, which he may no longer be fit for. */
export function startOver(p: Player, id: number): void {
  const hero = ownHero(p, id);
  const { grade, awake, baseAttr } = hero.trained ?? refuse('hero_has_not_grown');
  take(p, { [constants.ITEM_DIAMOND]: setting('reborn_pet_diamond_expend') });
  Object.assign(hero, { grade, awake, baseAttr: { ...baseAttr } });
  delete hero.trained;
  delete hero.destiny;
  handOver(p, id, 0);
}
