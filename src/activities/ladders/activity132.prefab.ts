/*
 * Lays out the page that activity132 draws, using sheetPage with 'inn'.
 */
import { prefab } from '../../engine/layout';
import { sheetPage } from '../pieces/parts';
import type { activity132 } from './pickpages';

export default prefab<activity132>('prefab/activity/activity132', sheetPage('inn'));
