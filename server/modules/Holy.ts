import type { holyrecord } from '../../content/protocol/Holy';
import type { ById, Drop } from '../../content/records';
import gongfa from '../../content/tables/gongfa';
import playerlv from '../../content/tables/playerlv';
import { ADVERT } from '../../src/rules/adverts';
import { CERTAIN, CHI_STATE, CHI_STEPS, chiEffects, chiId, mergeChance, PATRONS_LUCK } from '../../src/rules/chi';
import { constants } from '../../src/rules/constants';
import { attrOf } from '../../src/rules/effects';
import { type Player, refuse, serverModule, touched } from '../frame';
import { needLevel } from '../shared/allowances';
import { ownHero, teamOf } from '../shared/heroes';
import { give, take } from '../shared/holdings';
import { chiDraw, drawOnce } from '../shared/itemdraws';
import { rowOf, rowsOf } from '../shared/tables';
import { asIds } from '../shared/values';

/** The first server id of a Chi: above the table's ids, under which each step's luck stands in the same map. */
const FIRST_ID = 1_000_000;

/** Chi: merged along its chain, and worn by heroes. */
serverModule('Holy', {
  fresh: () => ({ lastID: FIRST_ID, manuals: {} }),
  /** Whoever left the team once took his Chi with him, out of reach. */
  renew(p) {
    for (const manual of Object.values(p.my.Holy.manuals)) if (!p.my.Pet.heroes[manual.owner]?.formation) manual.owner = 0;
  },
  login(p) {
    p.push.Holy.onSetHolyDB(p.my.Holy.manuals);
    p.push.Holy.onSetFragmentDB({});
  },
  changed(p, _, patch) {
    const { changed, gone } = touched(p.my.Holy.manuals, patch.manuals);
    p.push.Holy.onUpdateHolyDB(changed);
    if (gone.length) p.push.Holy.onDelHolyDB(gone.map(Number));
  },
  power(p, _hero, { chiOwner }) {
    const worn = wornBy(p, chiOwner);
    return worn && attrOf(chiEffects(rowOf(gongfa, worn.id)!));
  },
  handOver(p, from, to) {
    const worn = wornBy(p, from);
    if (worn) wear(p, to, worn);
  },
  keeps: {
    [constants.T_HOLY]: {
      count: (p, id) => spare(p, id).length,
      give(p, id, count) {
        for (let i = 0; i < count; i++) add(p, id);
      },
      take(p, id, count) {
        for (const key of spare(p, id).slice(0, count)) delete p.my.Holy.manuals[key];
      },
      checkRoom(p, count) {
        if (composed(p).length + count > rowOf(playerlv, p.my.Player.level)!.holyCountLimit) refuse('holy_number_limit');
      },
    },
  },
  shares: {
    detail: p => ({
      holy: Object.fromEntries(composed(p).filter(([, { owner }]) => owner)),
      holyFormation: Object.fromEntries(teamOf(p).map(([id, hero]) => [hero.formation, wornBy(p, id)?.id ?? 0])),
    }),
  },
  adverts: {
    [ADVERT.CHI_LUCK](p, { target }) {
      const row = targetRow(p, target);
      if (mergeChance(row, luckFor(p, target)) === CERTAIN) refuse('holy_merge_certain');
      setLuck(p, target, luckFor(p, target) + PATRONS_LUCK, CHI_STATE.PATRONS_LUCK);
      return undefined;
    },
    [ADVERT.CHI_DRAW]: p => drawOnce(p, chiDraw),
  },
  ready: { mid: p => furnish(p, 8), full: p => furnish(p, CHI_STEPS - 1) },
  requests: {
    merge(p, materials) {
      const keys = asIds(materials);
      const { id } = ownManual(p, keys[0]);
      const row = targetRow(p, rowsOf(gongfa).find(({ needGongfaID }) => needGongfaID === id)?.ID ?? 0);
      const free = spare(p, id);
      if (keys.length !== row.gongfaNum || !keys.every(key => free.includes(key))) refuse('holy_refine_material');
      const isMade = tryMerge(p, row);
      for (const key of keys) delete p.my.Holy.manuals[key];
      p.did(constants.T_HOLY_MERGE);
      p.push.Holy.onMerge({ dropData: made(p, row, Number(isMade)) });
    },
    oneMerge(p, id) {
      const row = targetRow(p, id);
      const tries = Math.floor(spare(p, row.needGongfaID).length / row.gongfaNum) || refuse('holy_refine_material');
      const tally = { successNum: 0, failNum: 0 };
      for (let i = 0; i < tries; i++) tally[tryMerge(p, row) ? 'successNum' : 'failNum']++;
      take(p, { [row.needGongfaID]: tries * row.gongfaNum });
      p.did(constants.T_HOLY_MERGE, tries);
      p.push.Holy.onOneMerge({ dropData: made(p, row, tally.successNum), ...tally });
    },
    useHoly(p, petID, holyID) {
      mustBeOpen(p);
      if (!ownHero(p, petID).formation) refuse('insufficient_conditions'); // nobody could take it off him
      const manual = ownManual(p, holyID);
      if (manual.owner) refuse('holy_use_already');
      wear(p, petID, manual);
      p.did(constants.T_HOLY_WEAR_QUALITY, 1, rowOf(gongfa, manual.id)!.quality);
      p.push.Holy.onUseHoly({});
    },
    takeOff(p, petID, holyID) {
      const manual = ownManual(p, holyID);
      if (!petID || manual.owner !== petID) refuse('holy_use_holy');
      manual.owner = 0;
      p.push.Holy.onTakeOff({});
    },
  },
});

function mustBeOpen(p: Player): void {
  needLevel(p, 'open_lv_holy', 'insufficient_conditions');
}

// ---- the bag ----

const composed = (p: Player) => Object.entries(p.my.Holy.manuals).filter(([, { state }]) => state === CHI_STATE.COMPOSED);
/** Server ids of the copies that nobody wears. */
const spare = (p: Player, id: number): number[] => composed(p).flatMap(([key, manual]) => (manual.id === id && !manual.owner ? Number(key) : []));
const wornBy = (p: Player, hero: number): holyrecord | undefined => (hero ? Object.values(p.my.Holy.manuals).find(({ owner }) => owner === hero) : undefined);

function ownManual(p: Player, key: number): holyrecord {
  const manual = p.my.Holy.manuals[key];
  return manual?.state === CHI_STATE.COMPOSED ? manual : refuse('holy_use_holy');
}

function add(p: Player, id: number, owner = 0): void {
  if (!rowOf(gongfa, id)) refuse('common_game_config');
  p.my.Holy.manuals[++p.my.Holy.lastID] = { id, owner, state: CHI_STATE.COMPOSED };
}

/** Puts a Chi on a hero, in place of the one that he wears. Hero 0 is the bag. */
function wear(p: Player, hero: number, manual: holyrecord): void {
  const before = wornBy(p, hero);
  if (before) before.owner = 0;
  manual.owner = hero;
}

// ---- merging ----

type Step = ReturnType<typeof rowsOf<typeof gongfa.columns>>[number];

/** The row of a step that the player can merge into; refuses any other. */
function targetRow(p: Player, id: number): Step {
  mustBeOpen(p);
  const row = rowOf(gongfa, id);
  return row?.needGongfaID ? row : refuse('common_game_praram');
}

const luckFor = (p: Player, id: number): number => p.my.Holy.manuals[id]?.rate ?? 0;
function setLuck(p: Player, id: number, rate: number, state: number = p.my.Holy.manuals[id]?.state ?? CHI_STATE.LUCK): void {
  p.my.Holy.manuals[id] = { id, owner: 0, state, rate };
}

/** Rolls once. A failure adds to the luck for this step, a success uses it up. */
function tryMerge(p: Player, row: Step): boolean {
  const luck = luckFor(p, row.ID);
  const isMade = p.random() * CERTAIN < mergeChance(row, luck);
  if (!isMade) setLuck(p, row.ID, luck + row.failureAddProb);
  else if (luck) setLuck(p, row.ID, 0, CHI_STATE.LUCK);
  return isMade;
}
const made = (p: Player, row: Step, count: number): Drop[] => give(p, { [row.ID]: count });

/** Fills a ready-made account: all of the team but its last hero wear this step, and the bag holds enough to merge. */
function furnish(p: Player, step: number): void {
  for (const [hero] of teamOf(p).slice(0, -1)) add(p, chiId(step), hero);
  give(p, { [chiId(1)]: 5, [chiId(step - 1)]: 6, [chiId(step)]: 3 });
  setLuck(p, chiId(2), 1_000);
}

declare module '../frame' {
  interface Save {
    /** manuals: by server id; and the luck gathered for a step, under the step's id. */
    Holy: { lastID: number; manuals: ById<holyrecord> };
  }
}
