// What the draws give: things, shards of heroes, sometimes a hero.
import { chances } from '../../src/rules/cardbox';
import { pick } from '../../src/rules/chance';
import { idle } from '../../src/rules/pacing';
import { type Guest, guestsAt } from './guests';
import { heroes } from './heroes';
import { MONEY } from './money';

export type Prize = { id: number; count: number } | Guest;
/** Chances in percent: of a shard by Plain and Friend Card, of a hero and of Favours by Calling Card, and of a Gold Card's better quality. */
export const ODDS = { shard: 20, hero: 1, favours: 9, twoBetter: 10 } as const;

interface Drawer {
  level: number;
  boxLevel: number;
  random: () => number;
}

export const shard = (hero: { id: number }) => hero.id + 10000;
const minutesOfCoins = (level: number, minutes: number) => ({ id: MONEY.COINS, count: Math.round(minutes * idle(level).coins) });
const HONES = [45505, 45510, 45515, 45520];
const honeAt = (level: number) => HONES[Math.min(HONES.length - 1, Math.floor(level / 40))];

/** The quality that comes most often, and the best that still comes one time in twenty. */
const usualQuality = (boxLevel: number) => chances(boxLevel).indexOf(Math.max(...chances(boxLevel))) + 1;
const goodQuality = (boxLevel: number) => chances(boxLevel).findLastIndex(chance => chance >= 500) + 1;
/** A Gold Card brings one quality above the usual, now and then two. */
const goldQuality = ({ boxLevel, random }: Drawer) => Math.min(8, usualQuality(boxLevel) + (100 * random() < ODDS.twoBetter ? 2 : 1));

/** Plain Card: Whetstones, Coins, sometimes a shard of a plain kind. */
export function plainDraw({ level, random }: Drawer): Prize {
  const x = 100 * random();
  if (x < ODDS.shard) return { id: shard(pick(guestsAt(1), random)), count: 1 };
  return x < 60 ? { id: MONEY.WHETSTONES, count: 20 + level } : minutesOfCoins(level, 10);
}

/** Calling Card: mostly a shard, sometimes Favours, very rarely a hero. */
export function cardDraw({ boxLevel, random }: Drawer): Prize {
  const x = 100 * random();
  const kind = pick(guestsAt(boxLevel), random);
  if (x < ODDS.hero) return { kind, quality: goodQuality(boxLevel) };
  return x < 100 - ODDS.favours ? { id: shard(kind), count: 1 } : { id: MONEY.FAVOURS, count: 20 };
}
/** Ten Calling Cards at once give two more. */
export const TEN_CARDS_GIVE = 12;

/** Friend Card: Coins, stones for refining, sometimes a shard. */
export function friendDraw({ level, boxLevel, random }: Drawer): Prize {
  const x = 100 * random();
  if (x < ODDS.shard) return { id: shard(pick(guestsAt(boxLevel), random)), count: 1 };
  return x < 60 ? { id: honeAt(level), count: 2 } : minutesOfCoins(level, 10);
}

/** Gold Card: a hero of the chosen camp. */
export function campDraw(camp: number, drawer: Drawer): Guest {
  return {
    kind: pick(
      heroes.filter(hero => hero.camp === camp && hero.voice),
      drawer.random,
    ),
    quality: goldQuality(drawer),
  };
}

/** The hero that his shards summon, in the quality that a Gold Card would bring. */
export const fromShards = (id: number, drawer: Drawer): Guest => ({ kind: heroes.find(hero => hero.id === id)!, quality: goldQuality(drawer) });

/** The hero that Wild Shards summon: of their quality, and of any kind that the Card Box has unlocked. */
export const fromWildShards = (quality: number, { boxLevel, random }: Drawer): Guest => ({ kind: pick(guestsAt(boxLevel), random), quality });
