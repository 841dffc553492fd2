// Robots: the first opponents of the Arena. Each is as strong as a player of his level, with heroes who fit his place in the ranks.
import { fighter, JOBS, type Job, powerOf } from '../../src/rules/fighters';
import { gearQualityAt } from '../../src/rules/neighbours';
import type { Text } from '../schema';
import { heroes } from './heroes';
import { MANNERS, TRADES } from './names';
import { played } from './neighbours';
import { FOE_TABLES, foeId, foeRow } from './road';
import { range } from './words';

const COUNT = 200;
/** The rank of the weakest robot, who is some levels below a player who has just reached the Arena. */
const LAST_RANK = 5000;
const DENSE = 50;
/** The rank of the ith robot. The first ranks are all taken; further down, the gaps between robots grow. */
const rankOf = (i: number) => (i <= DENSE ? i : Math.round(DENSE * (LAST_RANK / DENSE) ** ((i - DENSE) / (COUNT - DENSE))));
/** The level of whoever holds a rank. */
const levelAtRank = (rank: number) => Math.round(150 - 15.5 * Math.log(rank));

/** The job on each place of a robot's team; fixed, so that one row of strength serves all robots of a level. */
const JOBS_BY_PLACE: readonly Job[] = ['brawler', 'guardian', 'colossus', 'archer', 'healer', 'adept'];
const PLACES = range(JOBS_BY_PLACE.length);
const LOWEST = levelAtRank(LAST_RANK) - 3;

export const robotStrength = range(150 - LOWEST + 1, LOWEST).flatMap(level =>
  PLACES.map(place => {
    const job = JOBS_BY_PLACE[place - 1];
    const { atk, hp, def } = fighter(level);
    const [strikes, bears] = JOBS[job].factors;
    return foeRow(foeId(FOE_TABLES.robots, level, place), heroes.find(who => who.job === job)!, level, { atk: atk * strikes, hp: hp * bears, def });
  }),
);

const heroAt = (place: number, i: number) => {
  const kinds = heroes.filter(({ job, voice }) => job === JOBS_BY_PLACE[place - 1] && voice);
  return kinds[(7 * i + place) % kinds.length];
};
const name = (i: number): Text => {
  const [manner, trade] = [MANNERS[(7 * i) % MANNERS.length], TRADES[(i + Math.floor(i / TRADES.length)) % TRADES.length]];
  return played([manner[0] + trade[0], manner[1] + trade[1]]);
};
const GEAR_SLOTS = 4 * PLACES.length;

export const robots = range(COUNT).map(i => {
  const ID = rankOf(i);
  const level = levelAtRank(ID);
  const gear = gearQualityAt(level);
  const team = PLACES.map(place => heroAt(place, i));
  return {
    ID,
    rank: ID,
    name: name(i),
    level,
    face: heroes.indexOf(team[i % team.length]) + 1,
    fight: Math.round(6 * powerOf(fighter(level))),
    station1: team[0].id,
    station2: team[1].id,
    station3: team[2].id,
    station4: team[3].id,
    station5: team[4].id,
    station6: team[5].id,
    petLevel: PLACES.map(() => level),
    equip: range(GEAR_SLOTS).map(slot => 30000 + 10 * gear + ((slot - 1) % 4) + 1),
    equipLevel: range(GEAR_SLOTS).map(() => level),
    monsterIdTop: PLACES.map(place => foeId(FOE_TABLES.robots, level, place)),
    monsterIdBottom: PLACES.map(place => foeId(FOE_TABLES.robots, level - 3, place)),
    monsterDetailBottomRate: 900,
  };
});
