// Checks that many features share: the player's level, what his Prestige allows, and the price of one more try.
import type { Tunable } from '../../content/tables/control';
import costcount from '../../content/tables/costcount';
import vip from '../../content/tables/vip';
import { constants } from '../../src/rules/constants';
import { nthCost } from '../../src/rules/shops';
import { type Player, refuse } from '../frame';
import { vipLevel } from '../modules/Topup';
import { take } from './holdings';
import { rowsOf, setting } from './tables';

/** Whether something is open to him. Nothing is before he has given his name: others, in whose lists he may get, couldn't be shown him. */
export function hasLevel(p: Player, opens: Tunable): boolean {
  const { roleName, level } = p.my.Player;
  return roleName !== '' && level >= setting(opens);
}

export function needLevel(p: Player, opens: Tunable, refusal = 'role_common_level'): void {
  if (!hasLevel(p, opens)) refuse(refusal);
}

/** The player's row of table vip. */
export const vipOf = (p: Player) => rowsOf(vip)[vipLevel(p)];

/** The Ingots that the nth purchase of a kind (COST_COUNT_TYPE) costs. */
export const priceOf = (costType: number, nth: number): number =>
  nthCost(
    rowsOf(costcount).filter(row => row.costType === costType),
    nth,
  );

/**
 * How many of the tries that he has left were bought, today or before: those of the day are used first. They are still his in the morning, beside the new ones.
 * Midnight saves them as `kept`, since tomorrow's count alone won't tell how many of them are left.
 */
export const boughtLeft = (left: number, ofTheDay: number, bought: number): number => Math.min(left, Math.max(bought, left - ofTheDay));

export function payIngots(p: Player, price: number): void {
  if (price) take(p, { [constants.ITEM_DIAMOND]: price }, 'mall_buy_object_diamond');
}
