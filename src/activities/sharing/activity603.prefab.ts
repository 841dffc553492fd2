/*
 * Lays out its page wholly from the shared sheet, as 'lamp'.
 */
import { prefab } from '../../engine/layout';
import { sheetPage } from '../pieces/parts';
import type { activity603 } from './platformpages';

export default prefab<activity603>('prefab/activity/activity603', sheetPage('lamp'));
