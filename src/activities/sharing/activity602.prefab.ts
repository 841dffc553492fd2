/*
 * Lays out its page wholly from the shared sheet, as 'board'.
 */
import { prefab } from '../../engine/layout';
import { sheetPage } from '../pieces/parts';
import type { activity602 } from './platformpages';

export default prefab<activity602>('prefab/activity/activity602', sheetPage('board'));
