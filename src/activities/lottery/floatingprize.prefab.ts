/*
 * Lays out a floating prize: a glow and an icon of the same size as the whole piece.
 */
import { prefab } from '../../engine/layout';
import { mark } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { floatingprize } from './floatingprize';

export default prefab<floatingprize>('prefab/activity/floatingprize', { light: mark('glow'), icon: icon({ size: [104, 104] }) }, { size: [104, 104] });
