/*
 * Keeps a player's Arts as records under server ids of their own, from the roll of their
 * attributes to wearing, enhancing, locking and salvage. New Arts come from add and levels rise
 * through raise, which rolls the minor attributes that a level opens. Requests alter the saved
 * records in place, and `changed` tells the client which of them were changed or have gone. An Art
 * that is worn or locked is not counted or used up as material, and salvage refuses it.
 */
import type { ArtifactRecord } from '../../content/protocol/Artifact';
import type { ById } from '../../content/records';
import artifact from '../../content/tables/artifact';
import artifacteffect from '../../content/tables/artifacteffect';
import artifacteffecttype from '../../content/tables/artifacteffecttype';
import artifactlevel from '../../content/tables/artifactlevel';
import artifactsuit from '../../content/tables/artifactsuit';
import control from '../../content/tables/control';
import item from '../../content/tables/item';
import { artId } from '../../content/world/arts';
import { range } from '../../content/world/words';
import { ART_TYPES, ATTR_SLOTS, artEffect, BOOKS, enhanceCost, LOCKED, MINOR_SLOTS, minorLevels, salvagePages } from '../../src/rules/arts';
import { weighted } from '../../src/rules/chance';
import { constants } from '../../src/rules/constants';
import { attrOf, cell, type Effect } from '../../src/rules/effects';
import { sumBy } from '../../src/rules/maths';
import { type Player, refuse, serverModule, touched } from '../frame';
import { needLevel } from '../shared/allowances';
import { ownHero, teamOf } from '../shared/heroes';
import { countOf, give, take } from '../shared/holdings';
import { rowOf, rowsOf } from '../shared/tables';
import { asIds } from '../shared/values';

/** The first server id of an Art: above the item ids of books, which share a list with Arts in a salvage request. */
const FIRST_ID = 1_000_000;
const MINOR_LEVELS = minorLevels(rowOf(control, 'artifact_lock_secondAttr_lv')?.value);

type Art = ArtifactRecord & { enhance: number };

/** Secret Arts: worn two a hero, enhanced, locked and salvaged. */
serverModule('Artifact', {
  // The counter is raised before use, so the first Art gets 1,000,001.
  fresh: () => ({ lastID: FIRST_ID, arts: {} }),
  login: p => p.push.Artifact.onSetArtifactDB(p.my.Artifact.arts),
  changed(p, _, patch) {
    const { changed, gone } = touched(p.my.Artifact.arts, patch.arts);
    p.push.Artifact.onUpdateArtifactDB(changed);
    if (gone.length) p.push.Artifact.onDelArtifactDB(gone.map(Number));
  },
  power: (p, hero) => attrOf(wornBy(p, hero).flatMap(effectsOn)),
  arms(p, hero) {
    const [first, second] = wornBy(p, hero).map(art => rowFor(art).suitId);
    // Two Arts of one suit bring its buff. With a single Art `second` is undefined and differs;
    // with none both are undefined, which no row of artifactsuit matches.
    return { buffs: first === second ? rowsOf(artifactsuit).find(({ suitId }) => suitId === first)?.buffId : undefined };
  },
  handOver(p, from, to) {
    for (const art of wornBy(p, from)) wear(p, to, art);
  },
  keeps: {
    [constants.T_ARTIFACT]: {
      count: (p, id) => spare(p, id).length,
      give(p, id, count) {
        for (let i = 0; i < count; i++) add(p, id);
      },
      take(p, id, count) {
        // Works on the same list as `count`. If fewer are spare than asked for, those few go and
        // nothing is refused here.
        for (const key of spare(p, id).slice(0, count)) delete p.my.Artifact.arts[key];
      },
    },
  },
  shares: { detail: p => ({ artifact: Object.fromEntries(Object.entries(p.my.Artifact.arts).filter(([, { petID }]) => petID)) }) },
  ready: { mid: p => furnish(p, { wearers: 3, quality: 4, level: 9 }), full: p => furnish(p, { wearers: 6, quality: 7, level: 99 }) },
  requests: {
    enhance(p, id) {
      const art = ownArt(p, id);
      const next = rowOf(artifactlevel, art.enhance + 1) ?? refuse('artifact_level_max');
      const { coins, pages } = enhanceCost(next, rowFor(art).quality);
      // The price comes before the raise, so a refusal here leaves the Art at its old level.
      take(p, { [constants.ITEM_GOLD]: coins, [constants.ITEM_ARTIFACT]: pages });
      raise(p, art, next.level);
      p.push.Artifact.onEnhance({});
    },
    useArtifact(p, petID, id) {
      ownHero(p, petID);
      wear(p, petID, ownArt(p, id));
      p.push.Artifact.onUseArtifact({});
    },
    takeOff(p, id) {
      ownArt(p, id).petID = 0;
      p.push.Artifact.onTakeOff({});
    },
    decompose(p, materials) {
      // Needed because books don't pass through ownArt, which checks the level for Arts.
      mustBeOpen(p);
      const ids = asIds(materials);
      if (!ids.length) refuse('common_game_praram');
      const pages = sumBy(ids, id => (BOOKS.includes(id) ? salvageBooks(p, id) : salvageArt(p, id)));
      p.push.Artifact.onDecompose({ dropData: give(p, { [constants.ITEM_ARTIFACT]: pages }) });
    },
    lock(p, ids) {
      // Every Art is looked up before the first is altered, so an unknown id refuses the request
      // with no lock changed. The locks are flipped one by one: a locked and an open Art swap
      // states.
      for (const art of asIds(ids).map(id => ownArt(p, id))) art.state = art.state === LOCKED ? 0 : LOCKED;
      p.push.Artifact.onLock({});
    },
  },
});

function mustBeOpen(p: Player): void {
  needLevel(p, 'artifact_open_lv', 'insufficient_conditions');
}
function ownArt(p: Player, id: number): Art {
  mustBeOpen(p);
  return p.my.Artifact.arts[id] ?? refuse('artifact_found_not');
}

/**
 * Takes the id of the table, not the server id, and needs no more than that, so add can ask before
 * the Art exists.
 */
const rowFor = ({ id }: { id: number }) => rowOf(artifact, id) ?? refuse('common_game_config');
const isKept = ({ petID, state }: Art): boolean => petID > 0 || state === LOCKED;
/** Server ids of the copies that may be used up. */
const spare = (p: Player, id: number): string[] => Object.entries(p.my.Artifact.arts).flatMap(([key, art]) => (art.id === id && !isKept(art) ? key : []));

// ---- wearing ----

const wornBy = (p: Player, hero: number): Art[] => Object.values(p.my.Artifact.arts).filter(({ petID }) => hero && petID === hero);

/** Puts an Art on a hero, in place of the one of its type that he wears. Hero 0 is the bag. */
function wear(p: Player, hero: number, art: Art): void {
  // This has to come before the assignment below: an Art that the hero wears already is taken off
  // here and put back there. For hero 0 wornBy finds nothing, so the bag holds any number of one
  // type.
  for (const before of wornBy(p, hero)) if (rowFor(before).type === rowFor(art).type) before.petID = 0;
  art.petID = hero;
}

// ---- attributes ----

const effectsOn = (art: Art): Effect[] =>
  ATTR_SLOTS.flatMap(slot => rowOf(artifacteffect, art[slot]) ?? []).map(row => artEffect(row, rowFor(art).quality, art.enhance));

/** Rolls an attribute by the weights of row `among` of artifacteffecttype, leaving out those that the Art has. */
function rollAttribute(p: Player, among: number, taken: readonly number[] = []): number {
  const row = rowOf(artifacteffecttype, among)!;
  // Columns without an id are dropped, so the zeros that `taken` holds for empty slots do no harm.
  // At least one attribute has to be left to choose from.
  const choices = range(19)
    .map(n => ({ id: cell(row, `type${n}`), weight: cell(row, `prob${n}`) }))
    .filter(({ id }) => id && !taken.includes(id));
  return weighted(choices, ({ weight }) => weight, p.random).id;
}

function add(p: Player, id: number): Art {
  const key = ++p.my.Artifact.lastID;
  const mainAttr = rollAttribute(p, rowFor({ id }).mainEffect);
  p.my.Artifact.arts[key] = { id, enhance: 1, state: 0, petID: 0, mainAttr, minorAttr1: 0, minorAttr2: 0, minorAttr3: 0, minorAttr4: 0 };
  return p.my.Artifact.arts[key];
}

/** Raises an Art to a level, and rolls the minor attributes that open on the way. */
function raise(p: Player, art: Art, level: number): void {
  art.enhance = level;
  MINOR_SLOTS.forEach((slot, i) => {
    // A filled slot is left as it is, so raising again rerolls nothing. If slots opened at levels
    // 3, 6 and 9, a jump from 1 to 6 would fill the first two.
    if (art[slot] || level < MINOR_LEVELS[i]) return;
    // Read afresh for each slot, so that an attribute rolled a moment ago in this call is excluded
    // too.
    const taken = MINOR_SLOTS.map(other => art[other]);
    art[slot] = rollAttribute(p, cell(rowFor(art), `secondEffect${i + 1}`), taken);
  });
}

// ---- salvage: each function returns the Pages gained ----

function salvageArt(p: Player, id: number): number {
  const art = ownArt(p, id);
  if (isKept(art)) refuse('artifact_is_kept');
  const pages = salvagePages(rowFor(art), art.enhance, rowsOf(artifactlevel));
  delete p.my.Artifact.arts[id];
  return pages;
}
/** Salvages all copies of a book. */
function salvageBooks(p: Player, id: number): number {
  const count = countOf(p, id) || refuse('item_not_enough');
  take(p, { [id]: count });
  // `effect` holds the Pages of one copy: 3 copies at 10 make 30.
  return count * rowOf(item, id)!.effect;
}

/** Fills a ready-made account: the first heroes wear a set each; a few spare scrolls lie in the bag, the first of them locked. */
function furnish(p: Player, { wearers, quality, level }: { wearers: number; quality: number; level: number }): void {
  for (const [i, [hero]] of teamOf(p).slice(0, wearers).entries()) {
    for (const art of ART_TYPES.map(type => add(p, artId(i + 1, type, quality)))) {
      raise(p, art, level);
      wear(p, hero, art);
    }
  }
  give(p, { [constants.ITEM_ARTIFACT]: 500 * level });
  add(p, artId(1, 1, quality)).state = LOCKED;
  for (const suit of range(5)) give(p, { [artId(suit, 1, 3)]: 1, [artId(suit, 2, quality - 1)]: 1 });
}

declare module '../frame' {
  interface Save {
    /**
     * `arts` goes by server id, while the `id` inside a record is the row in the artifact table.
     */
    Artifact: { lastID: number; arts: ById<Art> };
  }
}
