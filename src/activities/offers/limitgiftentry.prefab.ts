/*
 * Lays out the timed gifts' button, which starts inactive until the entry finds an offer; the
 * countdown lies in the button and so shows and hides with it.
 */
import { prefab } from '../../engine/layout';
import { comp } from '../../engine/specs';
import { disc, text } from '../../widgets/kit';
import type { countdown } from '../pieces/countdown';
import type { limitgiftentry } from './limitgiftentry';

export default prefab<limitgiftentry>(
  'prefab/activity/limitgiftentry',
  {
    btn_limitgift: disc({ box: [116, 372, 60, 60], icon: 'ui/event/icon_1023', active: false, hold: 'top' }),
    text_limittime: comp<countdown>('countdown', {}, text('tiny', { in: 'btn_limitgift', box: [96, 434, 100, 30] })),
  },
  { seam: [420, 900] },
);
