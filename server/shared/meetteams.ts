// Where anybody stands in the Grand Meet: his score, and the three teams that it lets him field.
import type { LineUp } from '../../content/records';
import control from '../../content/tables/control';
import { constants } from '../../src/rules/constants';
import { firstLineUp, MEET_SLOTS, MEET_START, scoreForSlot } from '../../src/rules/contests';
import type { Player } from '../frame';
import { teamOf } from './heroes';
import { lineUpPower } from './lineups';
import { neighbourLineUp } from './neighbours';
import type { Person } from './people';
import { type Contest, type Season, scoreOf } from './ranks';
import { rowsOf, setting } from './tables';

export const MEET: Contest = { name: 'meet', fromLevel: setting('serverpvp_open_lv'), base: MEET_START, par: () => 700, step: 10 };

const OPENS_AT = new Map(MEET_SLOTS.map(slot => [slot, scoreForSlot(slot, name => rowsOf(control).find(row => row.name === name)?.value)]));

export const meetSeason = (p: Player): Season => p.world.OnlineBattle.season;
export const meetScore = (p: Player, who: Person): number => scoreOf(MEET, meetSeason(p), who, p.now);
/** The player's own score. */
export const ownScore = (p: Player): number => MEET_START + (meetSeason(p).scores[p.id] ?? 0);
export const openSlots = (score: number): number[] => MEET_SLOTS.filter(slot => OPENS_AT.get(slot)! <= score);

/** A player's teams in the Grand Meet; his team of six if he has never saved a line-up. */
export function teamsOfPlayer(p: Player): LineUp {
  const { lineUp } = p.my.OnlineBattle;
  return Object.values(lineUp).some(({ petID }) => petID) ? lineUp : firstLineUp(teamOf(p).map(([id]) => id));
}

/** Anybody's teams in the Grand Meet. A neighbour fills every slot that his score has opened. */
export const teamsOf = (p: Player, who: Person): LineUp => (who.player ? teamsOfPlayer(who.player) : neighbourLineUp(openSlots(meetScore(p, who))));

export const powerOfTeams = (p: Player): number => p.remembered('power in the Meet', () => lineUpPower(p, teamsOfPlayer(p)));

/** The same person, with the power of his three teams as `power`. */
export function inTheMeet(p: Player, who: Person): Person {
  const { id, player, name, level } = who;
  const power = player ? powerOfTeams(player) : (who.power * openSlots(meetScore(p, who)).length) / constants.PET_ARRAY_NUM;
  return { id, player, name, level, power: Math.round(power) };
}
