import { prefab } from '../engine/layout';
import { spine } from '../engine/specs';
import { picture } from '../widgets/kit';
import type { loadingtip } from './loadingtip';

export default prefab<loadingtip>('prefab/tips/loadingtip', {
  imgBg: picture('ui/kit/veil', { box: [0, -160, 720, 1600], opacity: 120 }),
  load: spine('spine/ui_waiting/ui_waiting', { animation: 'wait' }),
  load_1: spine('spine/ui_waiting/ui_waiting', { animation: 'wait' }),
});
