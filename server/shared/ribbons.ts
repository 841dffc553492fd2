// The Grand Meet's Ribbons. They gather by the hour from a player's first visit, the faster the higher his score.
import { RIBBON_PERIOD, ribbonYield } from '../../src/rules/contests';
import { type Player, refuse } from '../frame';
import { ownScore } from './meetteams';
import { setting } from './tables';

/** The Ribbons gathered by now, in fractions of 1 / RIBBON_PERIOD. */
function gatheredNow(p: Player): number {
  const { gathered, gatheredAt } = p.my.OnlineBattle;
  const seconds = gatheredAt && Math.max(0, p.now - gatheredAt);
  return Math.min(setting('serverpvp_reward_num_origin_max') * RIBBON_PERIOD, gathered + seconds * ribbonYield(ownScore(p)));
}
/** The whole Ribbons that wait for the player. */
export const ribbonsOf = (p: Player): number => Math.floor(gatheredNow(p) / RIBBON_PERIOD);

/** Saves the Ribbons gathered so far. Call it before the score changes, since they gathered at the old score's rate. */
export function bookRibbons(p: Player): void {
  const me = p.my.OnlineBattle;
  if (me.joinedAt) Object.assign(me, { gathered: gatheredNow(p), gatheredAt: Math.max(me.gatheredAt, p.now) });
}

/** Takes all whole Ribbons and says how many they were; refuses when there are none. */
export function takeRibbons(p: Player): number {
  bookRibbons(p);
  const whole = ribbonsOf(p) || refuse('meet_no_ribbons');
  p.my.OnlineBattle.gathered -= whole * RIBBON_PERIOD;
  return whole;
}
