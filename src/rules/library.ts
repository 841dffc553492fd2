// The Lost Library: how long an exploration lasts, and who may go on one.
import { cell } from './effects';
import { clamp } from './maths';

/** Seconds until an exploration of this length is over. */
export const exploreLeft = ({ guardTime }: { guardTime?: number }, length: number, now: number): number =>
  clamp(Math.floor(length - (now - (guardTime ?? now))), 0, length);

/** Ids of the foes of a row of artifactmapdata: its teams in their order, each by place. */
export const foeTeams = (map: object): Record<number, number>[] =>
  ['first', 'second', 'three']
    .map(team => [1, 2, 3, 4, 5, 6].map(place => [place, cell(map, `${team}Station${place}`)]).filter(([, id]) => id))
    .filter(places => places.length)
    .map(places => Object.fromEntries(places));

// ---- conditions: rows of activetaskcondition ----

export const ANY_CAMP = 4;
export interface Explorer {
  quality: number;
  camp: number;
}
const FOUR = [1, 2, 3, 4];

/** One camp for each place in the party. */
export const campsAsked = (condition: object): number[] => FOUR.map(n => cell(condition, `needRace${n}`)).filter(Boolean);
export const qualitiesAsked = (condition: object) =>
  FOUR.map(n => ({ quality: cell(condition, `needQuality${n}`), count: cell(condition, `qualityNum${n}`) })).filter(({ count }) => count);

/** How far a party meets a condition. Each hero, the least first, counts for one quality and one camp: his own, if that is wanted. */
export function checkParty(condition: object, party: readonly Explorer[]) {
  const camps = campsAsked(condition).map(camp => ({ camp, isMet: false }));
  const qualities = qualitiesAsked(condition).map(asked => ({ ...asked, placed: 0 }));
  for (const hero of [...party].sort((a, b) => a.quality - b.quality)) {
    const free = camps.filter(({ isMet }) => !isMet);
    const place = free.find(({ camp }) => camp === hero.camp) ?? free.find(({ camp }) => camp === ANY_CAMP);
    const rank = qualities.find(({ quality, count, placed }) => placed < count && hero.quality >= quality);
    if (place) place.isMet = true;
    if (rank) rank.placed++;
  }
  return { camps, qualities, isMet: camps.every(({ isMet }) => isMet) && qualities.every(({ count, placed }) => placed === count) };
}

/** Takes the candidates in their order, each who fills a camp and a quality that are still wanted. */
export function pickParty<T extends Explorer>(condition: object, candidates: readonly T[]): T[] {
  const camps = campsAsked(condition).sort((a, b) => a - b);
  const qualities = qualitiesAsked(condition).sort((a, b) => a.quality - b.quality);
  return candidates.filter(hero => {
    const place = camps.findIndex(camp => camp === ANY_CAMP || camp === hero.camp);
    const rank = qualities.find(({ quality, count }) => count && hero.quality >= quality);
    if (place < 0 || !rank) return false;
    camps.splice(place, 1);
    rank.count--;
    return true;
  });
}
