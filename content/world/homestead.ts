// The buildings of the Homestead, in the order of their places: from which level each stands, and what its first level yields.
import { constants } from '../../src/rules/constants';
import type { Text } from '../schema';
import { CLEAR_TEA } from './maxims';
import { MONEY } from './money';
import { minutes } from './teams';

/** An amount that is a function follows the player level for which a building's level is made. */
export const HOMESTEAD: readonly { name: Text; opens: number; item: number; amount: number | ((level: number) => number) }[] = [
  { name: ['稻田', 'Rice Field'], opens: 38, item: MONEY.COINS, amount: level => minutes(10, level)[1] },
  { name: ['采石场', 'Quarry'], opens: 38, item: MONEY.WHETSTONES, amount: 100 },
  { name: ['灯草滩', 'Rush Bed'], opens: 42, item: MONEY.FAVOURS, amount: 30 },
  { name: ['鸽舍', 'Dovecote'], opens: 46, item: MONEY.RUSH_SLIPS, amount: 2 },
  { name: ['纸坊', 'Paper Shed'], opens: 52, item: constants.ITEM_JUNIOR_CALL, amount: 2 },
  { name: ['许愿树', 'Wishing Tree'], opens: 58, item: MONEY.INGOTS, amount: 5 },
  { name: ['茶园', 'Tea Garden'], opens: 66, item: CLEAR_TEA, amount: 22 },
  { name: ['铁匠铺', 'Smithy'], opens: 76, item: constants.ITEM_DIG, amount: 3 },
  { name: ['抄书房', 'Copy Room'], opens: 86, item: MONEY.PAGES, amount: 200 },
];
