/*
 * Lays out a veil and two identical waiting spines, of which loadingtip's onLoad keeps just one
 * active, chosen by IS_CHANGE_IMG.
 */
import { prefab } from '../engine/layout';
import { spine } from '../engine/specs';
import { veil } from '../widgets/kit';
import type { loadingtip } from './loadingtip';

export default prefab<loadingtip>('prefab/tips/loadingtip', {
  imgBg: veil({ opacity: 120 }),
  load: spine('spine/ui_waiting/ui_waiting', { animation: 'wait' }),
  load_1: spine('spine/ui_waiting/ui_waiting', { animation: 'wait' }),
});
