// Checks that many features share: the player's level, what his Prestige allows, and the price of one more try.
import type { Tunable } from '../../content/tables/control';
import costcount from '../../content/tables/costcount';
import vip from '../../content/tables/vip';
import { constants } from '../../src/rules/constants';
import { type Player, refuse } from '../frame';
import { vipLevel } from '../modules/Topup';
import { take } from './holdings';
import { rowsOf, setting } from './tables';

export const hasLevel = (p: Player, opens: Tunable): boolean => p.my.Player.level >= setting(opens);

export function needLevel(p: Player, opens: Tunable, refusal = 'role_common_level'): void {
  if (!hasLevel(p, opens)) refuse(refusal);
}

/** The player's row of table vip. */
export const vipOf = (p: Player) => rowsOf(vip)[vipLevel(p)];

/** The Ingots that the nth purchase of a kind (COST_COUNT_TYPE) costs. The price of the last row stays for all later ones. */
export const priceOf = (costType: number, nth: number): number => rowsOf(costcount).findLast(row => row.costType === costType && row.count <= nth)?.cost ?? 0;

export function payIngots(p: Player, price: number): void {
  if (price) take(p, { [constants.ITEM_DIAMOND]: price }, 'mall_buy_object_diamond');
}
