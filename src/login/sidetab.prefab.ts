/*
 * Lays out a tab of 176 by 62, filled entirely by its button.
 */
import { prefab } from '../engine/layout';
import { tab } from '../widgets/kit';
import type { sidetab } from './sidetab';

export default prefab<sidetab>('prefab/login/sidetab', { btn_tab: tab({ box: [0, 0, 176, 62] }) }, { size: [176, 62] });
