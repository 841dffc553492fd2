/*
 * Lays out the page that activity131 draws, using sheetPage with 'gate'.
 */
import { prefab } from '../../engine/layout';
import { sheetPage } from '../pieces/parts';
import type { activity131 } from './pickpages';

export default prefab<activity131>('prefab/activity/activity131', sheetPage('gate'));
