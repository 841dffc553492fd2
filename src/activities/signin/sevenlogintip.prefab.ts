/*
 * Lays out the pop-up of login days, a list of day tiles above the sheet for the chosen day.
 */
import { prefab } from '../../engine/layout';
import { bannerParts, giftSheet, giftTiles } from '../pieces/parts';
import type { sevenlogintip } from './sevenlogintip';

export default prefab<sevenlogintip>('prefab/activity/sevenlogintip', bannerParts([150, 1060], { node_day: giftTiles(420, 346), sheet: giftSheet(780) }));
