/*
 * Lays out the sweep panel in its own space of 692 by 216, counted from its own corner and not the
 * screen's. The upper line tells the floor and the sweeps left, the lower one holds the gains and
 * the two buttons.
 */
import { prefab } from '../../../engine/layout';
import { ADVERT } from '../../../rules/adverts';
import { button, panel, step, text } from '../../../widgets/kit';
import { advertButton, icons, redPoint } from '../../../widgets/pieces';
import type { towersweep } from './towersweep';

export default prefab<towersweep>(
  'prefab/tower/towersweep',
  {
    ground: panel({ box: [0, 0, 692, 216] }),
    text_for: text('name', { box: [28, 30, 300, 36], align: 'left', font: 24 }),
    text_sweeps: text('body', { box: [340, 30, 256, 36], align: 'right' }),
    btn_add: step({ box: [604, 18, 60, 60], text: '+' }),
    lv_gains: icons({ box: [26, 92, 196, 92] }),
    btn_ad: advertButton(ADVERT.TOWER_SWEEP, { box: [238, 98, 204, 84] }),
    btn_sweep: button('primary', { box: [458, 98, 208, 84], text: 'sweep' }),
    point: redPoint({ in: 'btn_sweep', at: [96, 36] }),
  },
  { size: [692, 216] },
);
