import type { Hero } from '../../content/protocol/Pet';
import type { ById } from '../../content/records';
import { heroes } from '../../content/world/heroes';
import { constants } from '../../src/rules/constants';
import { visitor } from '../../src/rules/fighters';
import { type Player, refuse, serverModule, touched } from '../frame';

/** Opened the door on the first evening. */
const FIRST_HERO = 10001;

/** The player's heroes by server id, and the shards of those who may still come. */
serverModule('Pet', {
  order: -5,
  fresh(p) {
    const first = { ...newHero(p, FIRST_HERO, 1), formation: 1, formation_p: constants.G_DEFUALT_BATTLE_POS_TAB[0] };
    return { lastID: 1, heroes: { 1: first }, shards: {}, album: [FIRST_HERO] };
  },
  login(p) {
    p.push.Pet.onSetPetDB(p.my.Pet.heroes);
    p.push.Pet.onSetFragmentDB(p.my.Pet.shards);
    p.push.Pet.onSetAlbumDB(p.my.Pet.album);
  },
  changed(p, fields, patch) {
    const { changed, gone } = touched(p.my.Pet.heroes, patch.heroes);
    if (Object.keys(changed).length) p.push.Pet.onUpdatePetDB(changed);
    if (gone.length) p.push.Pet.onDelPet(gone.map(Number));
    const shards = touched(p.my.Pet.shards, patch.shards);
    if (Object.keys(shards.changed).length) p.push.Pet.onUpdateFragmentDB(shards.changed);
    for (const id of shards.gone) p.push.Pet.onDelFragment(Number(id));
    if (fields.album) p.push.Pet.onUpdateAlbumDB(fields.album);
  },
  keeps: {
    [constants.T_PET]: {
      count: (p, id) => Object.values(p.my.Pet.heroes).filter(hero => hero.id === id).length,
      give(p, id, count) {
        let petID = 0;
        for (let i = 0; i < count; i++) petID = addHero(p, newHero(p, id));
        return { petID };
      },
      // Which one of them goes is for the player to say.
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
  shares: {
    detail: p => ({ pet: Object.fromEntries(Object.entries(p.my.Pet.heroes).filter(([, hero]) => hero.formation)) }),
  },
});

/** A hero of a kind who comes at the player's level, in the quality of his birth unless said otherwise. */
export function newHero(p: Player, id: number, quality?: number): Hero {
  const kind = heroes.find(hero => hero.id === id) ?? refuse('common_game_config');
  return { ...visitor(kind, p.my.Player.level, quality ?? kind.quality, true, p.random), state: 1 };
}

/** Takes a hero in and answers his server id. */
export function addHero(p: Player, hero: Hero): number {
  const { heroes, album } = p.my.Pet;
  const id = ++p.my.Pet.lastID;
  heroes[id] = hero;
  if (!album.includes(hero.id)) album.push(hero.id);
  return id;
}

declare module '../frame' {
  interface Save {
    /** album: the kinds that he has had. */
    Pet: { lastID: number; heroes: ById<Hero>; shards: ById<number>; album: number[] };
  }
}
