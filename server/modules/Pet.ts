import type { Hero } from '../../content/protocol/Pet';
import type { ById, Drop } from '../../content/records';
import control from '../../content/tables/control';
import item from '../../content/tables/item';
import pet from '../../content/tables/pet';
import petnewid from '../../content/tables/petnewid';
import { fromShards, fromWildShards } from '../../content/world/draws';
import { guestsAt } from '../../content/world/guests';
import { heroes as kinds } from '../../content/world/heroes';
import { TOP_BOX } from '../../src/rules/cardbox';
import { constants } from '../../src/rules/constants';
import { sumOf } from '../../src/rules/effects';
import { diceOf } from '../../src/rules/neighbours';
import { writeAttributes } from '../../src/rules/power';
import { modules, type Player, refuse, serverModule, touched } from '../frame';
import { beginFight } from '../shared/fights';
import { addHero, fieldedTeam, heroPower, newHero, ownHero, removeHero, teamOf } from '../shared/heroes';
import { give, pairs, take } from '../shared/holdings';
import { rowOf, rowsOf, setting } from '../shared/tables';
import * as training from '../shared/training';
import { asCounts, asId, asIds, asPairs, asRecord, asWhole } from '../shared/values';
import { receive, roomFor } from '../shared/visitors';

/** The hero with whom every player starts. */
const FIRST_HERO = 10001;
const [PURPLE, ORANGE, PRISM] = [4, 5, 8];
/** The most heroes summoned by one request: those of a kind that the player owns all wait at the door, to be compared one by one. */
const CALLED_AT_ONCE = 50;
const PLACES = constants.PET_ARRAY_NUM;
/** The mode of a request to the Farewell Pavilion: only show the refund, or do it. */
const [PREVIEW, DO_IT] = [0, 1];

/** The player's heroes by server id, his team, and the shards that summon heroes. */
serverModule('Pet', {
  order: -5,
  fresh(p) {
    const first = { ...newHero(p, FIRST_HERO, 1), formation: 1, formation_p: constants.G_DEFUALT_BATTLE_POS_TAB[0] };
    return { lastID: 1, heroes: { 1: first }, shards: {}, album: [FIRST_HERO] };
  },
  login(p) {
    p.push.Pet.onSetPetDB(withPower(p, p.my.Pet.heroes));
    p.push.Pet.onSetFragmentDB(p.my.Pet.shards);
    p.push.Pet.onSetAlbumDB(p.my.Pet.album);
  },
  changed(p, fields, patch) {
    const { changed, gone } = touched(p.my.Pet.heroes, patch.heroes);
    if (Object.keys(changed).length) p.push.Pet.onUpdatePetDB(withPower(p, changed));
    if (gone.length) p.push.Pet.onDelPet(gone.map(Number));
    const shards = touched(p.my.Pet.shards, patch.shards);
    if (Object.keys(shards.changed).length) p.push.Pet.onUpdateFragmentDB(shards.changed);
    for (const id of shards.gone) p.push.Pet.onDelFragment(Number(id));
    if (fields.album) p.push.Pet.onUpdateAlbumDB(fields.album);
  },
  /** The new hero takes the old one's places in the team and in battle. */
  handOver(p, from, to) {
    const old = p.my.Pet.heroes[from];
    const next = p.my.Pet.heroes[to];
    if (next) Object.assign(next, { formation: old.formation, formation_p: old.formation_p });
    Object.assign(old, { formation: 0, formation_p: 0 });
  },
  keeps: {
    [constants.T_PET]: {
      count: (p, id) => Object.values(p.my.Pet.heroes).filter(hero => hero.id === id).length,
      give(p, id, count) {
        let petID = 0;
        for (let i = 0; i < count; i++) petID = receive(p, fromShards(id, drawerOf(p)));
        return { petID };
      },
      // Heroes can't be taken by kind: the player must choose which one goes.
      take: () => refuse('common_game_praram'),
      checkRoom(p, count) {
        if (roomFor(p) < count) refuse('pet_number_limit');
      },
    },
    // A hero of a promised quality (tables/petnewid.ts). Once given, he is an ordinary hero of his kind.
    [constants.T_NEWPET]: {
      count: () => 0,
      give(p, id, count) {
        const { petBaseId, newQuality: quality } = rowOf(petnewid, id)!;
        const kind = kinds.find(kind => kind.id === petBaseId)!;
        let petID = 0;
        for (let i = 0; i < count; i++) petID = receive(p, { kind, quality });
        return { petID };
      },
      take: () => refuse('common_game_praram'),
    },
    [constants.T_SPIRITE]: {
      count: (p, id) => p.my.Pet.shards[id] ?? 0,
      give(p, id, count) {
        p.my.Pet.shards[id] = (p.my.Pet.shards[id] ?? 0) + count;
      },
      take(p, id, count) {
        p.my.Pet.shards[id] -= count;
        if (!p.my.Pet.shards[id]) delete p.my.Pet.shards[id];
      },
    },
  },
  ready: {
    /** A team of three camps, and everybody who comes to a Card Box of level 11: Orange and Purple by turns. */
    mid(p) {
      settleIn(p, [10022, 10035, 10023, 10046, 10052, 10034], guestsAt(11), i => (i < 6 || (i % 2 && i < 40) ? ORANGE : PURPLE));
      Object.assign(p.my.Pet.shards, { 20030: 86, 20024: 37, 20019: 41, 20008: 12 });
      holdWildShards(p, { 49804: 28, 49805: 35 });
    },
    /** A team of six Moon heroes, and one of every other kind, all Prism. */
    full(p) {
      settleIn(p, [10071, 10062, 10063, 10070, 10059, 10066], guestsAt(TOP_BOX), () => PRISM);
      Object.assign(p.my.Pet.shards, { 20077: 132, 20078: 79 });
      holdWildShards(p, { 49806: 64, 49807: 112, 49808: 31 });
    },
  },
  requests: {
    /** Puts a hero on one place of the team, with a place in battle. */
    joinFormation(p, battlePlace, place, id) {
      const hero = ownHero(p, id);
      const others = teamOf(p).filter(([, other]) => other.formation !== place);
      const [replacedID, replaced] = teamOf(p).find(([, other]) => other.formation === place) ?? [];
      if (!isPlace(place) || !isPlace(battlePlace)) refuse('common_game_praram');
      if (p.my.Player.level < OPENS[place - 1]) refuse('formation_join_active');
      if (hero.formation || others.some(([, other]) => other.id === hero.id)) refuse('formation_join_dup');
      if (others.some(([, other]) => other.formation_p === battlePlace)) refuse('formation_adjust_slot_dup');
      if (replaced) {
        Object.assign(replaced, { formation: 0, formation_p: 0 });
        modules.get('Holy')!.handOver!(p, replacedID!, id); // Chi stays at the place, as gear does: nobody outside the team can take it off
      }
      Object.assign(hero, { formation: place, formation_p: battlePlace });
      p.push.Pet.onJoinFormation({});
    },
    /** Sets the places in battle of the whole team. */
    adjustFormation(p, sent) {
      const team = teamOf(p);
      const places = new Map(asPairs(sent, place => asWhole(place, 1, PLACES)));
      if (!places.size) refuse('formation_adjust_slot_zero');
      if (places.size !== team.length || !team.every(([id]) => places.has(id))) refuse('formation_adjust_pet_invalid');
      if (new Set(places.values()).size < team.length) refuse('formation_adjust_slot_dup');
      for (const [id, hero] of team) hero.formation_p = places.get(id)!;
      p.push.Pet.onAdjustFormation({});
    },
    /** Summons a hero for his shards, or a random one for Wild Shards. */
    summon(p, stoneID) {
      if (!needOf(stoneID)) refuse('common_game_praram');
      p.push.Pet.onSummon({ dropData: summon(p, [stoneID]) });
    },
    allSummon(p) {
      const held = [...Object.entries(p.my.Pet.shards), ...Object.entries(p.my.Item)].map(([id, count]) => [Number(id), count]);
      const calls = held.flatMap(([id, count]) => (needOf(id) ? Array<number>(Math.floor(count / needOf(id))).fill(id) : []));
      if (!calls.length) refuse('pet_summon_stone');
      p.push.Pet.onAllSummon({ dropData: summon(p, calls) });
    },
    advanceGrade(p, id) {
      training.advanceGrade(p, ownHero(p, id));
      p.push.Pet.onAdvanceGrade({});
    },
    awake(p, id, others) {
      const sent = asRecord(others);
      const dropData = give(p, training.awaken(p, id, asIds(sent.pet ?? []), asCounts(sent.item ?? [])));
      p.push.Pet.onAwake(dropData.length ? { dropData } : {});
    },
    lockDestiny: (p, id) => p.push.Pet.onLockDestiny({ index: training.openBond(p, ownHero(p, id)) }),
    randomDestiny(p, id, numbers) {
      training.redrawBonds(p, ownHero(p, id), numbers);
      p.push.Pet.onRandomDestiny({});
    },
    saveDestiny(p, id, numbers) {
      training.keepBonds(ownHero(p, id), numbers);
      p.push.Pet.onSaveDestiny({});
    },
    decompose(p, type, sent) {
      const ids = asIds(sent);
      if (!ids.length) refuse('common_game_praram');
      const goods = sumOf(...ids.map(id => training.farewellOf(p, id)));
      if (asWhole(type, PREVIEW, DO_IT) === PREVIEW) {
        p.push.Pet.onDecompose({ type, dropData: pairs(goods).map(([objectID, objectCount]) => ({ objectID, objectCount })) });
        return;
      }
      for (const id of ids) removeHero(p, id);
      p.push.Pet.onDecompose({ type, dropData: give(p, goods) });
    },
    reborn(p, type, sent) {
      const petID = asId(sent);
      const itemArr = training.spentOn(training.freeHero(p, petID));
      if (asWhole(type, PREVIEW, DO_IT) === PREVIEW) {
        p.push.Pet.onReborn({ type, petID, itemArr });
        return;
      }
      training.startOver(p, petID);
      p.push.Pet.onReborn({ type, petID, dropData: give(p, itemArr) });
    },
    /** Begins a fight. Answers the attributes that the team goes into it with, halo included, by kind of hero. */
    queryTeamAttr(p, battleType, place) {
      beginFight(p, battleType, place);
      p.push.Pet.onQueryTeamAttr(Object.fromEntries(fieldedTeam(p, battleType).map(([, { id }, attr]) => [id, writeAttributes(attr)])));
    },
  },
});

const isPlace = (place: number): boolean => place >= 1 && place <= PLACES;
/** Player levels that open the places of the team. */
const OPENS = (rowsOf(control).find(row => row.name === 'formation_enable')?.value ?? '').split(',').map(Number);

const withPower = (p: Player, heroes: ById<Hero>): ById<Hero> =>
  Object.fromEntries(Object.entries(heroes).map(([id, hero]) => [id, { ...hero, power: heroPower(p, Number(id)) }]));

const drawerOf = (p: Player) => ({ level: p.my.Player.level, boxLevel: p.my.PetBox.boxLevel, random: p.random });

/** The kind of hero whose shards these are; undefined for anything else. */
const kindOf = (id: number) => (Math.floor(id / 10000) === constants.T_SPIRITE ? rowOf(pet, id - 10000) : undefined);

/** How many of these shards or Wild Shards bring a hero; 0 for what brings none. */
const needOf = (id: number): number => kindOf(id)?.soulNum ?? rowOf(item, id)?.compoundCostNum ?? 0;

/** Pays shards for one hero after the other, as far as there is room; the rest of the shards stays. */
function summon(p: Player, calls: readonly number[]): Drop[] {
  if (p.my.Player.level < setting('open_lv_recruit')) refuse('insufficient_conditions');
  if (roomFor(p) < 1) refuse('pet_summon_max');
  return calls.slice(0, Math.min(roomFor(p), CALLED_AT_ONCE)).map(id => {
    take(p, { [id]: needOf(id) }, 'pet_summon_stone');
    const kind = kindOf(id);
    const guest = kind ? fromShards(kind.ID, drawerOf(p)) : fromWildShards(rowOf(item, id)!.quality, drawerOf(p));
    return { objectID: guest.kind.id, objectCount: 1, petID: receive(p, guest) };
  });
}

/** Sets a ready-made account's Wild Shards: its usual plenty of each item would make hundreds of heroes. */
function holdWildShards(p: Player, counts: ById<number>): void {
  for (const { ID } of rowsOf(item)) if (needOf(ID)) delete p.my.Item[ID];
  Object.assign(p.my.Item, counts);
}

/** Gives a ready-made account its heroes, rolled alike on every server: the team, then one of each other kind. The first hero is raised to match. */
function settleIn(p: Player, team: readonly number[], all: readonly { id: number }[], qualityOf: (index: number) => number): void {
  const ids = new Set([...team, ...all.map(({ id }) => id)]);
  for (const [i, id] of [...ids].entries()) {
    const place = i < PLACES ? i + 1 : 0;
    const hero = { ...newHero(p, id, qualityOf(i), diceOf(id, 'ready')), formation: place, formation_p: place };
    if (id === FIRST_HERO) p.my.Pet.heroes[1] = hero;
    else addHero(p, hero);
  }
}

declare module '../frame' {
  interface Save {
    /** album: the kinds that he has had. */
    Pet: { lastID: number; heroes: ById<Hero>; shards: ById<number>; album: number[] };
  }
}
