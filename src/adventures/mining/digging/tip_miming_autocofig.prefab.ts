/*
 * Lays out the pop-up that sets up automatic digging: a dropdown, a note on what is sold, and a
 * confirm button.
 */
import { prefab } from '../../../engine/layout';
import { button, popup, text } from '../../../widgets/kit';
import { dropdown } from '../../../widgets/pieces';
import type { tip_miming_autocofig } from './tip_miming_autocofig';

/**
 * The page opens this pop-up by its path, which is spelled differently from the class name given
 * in the options.
 */
export default prefab<tip_miming_autocofig>(
  'prefab/mining/tip_mining_autoconfig',
  {
    ...popup({ box: [60, 440, 600, 370], title: 'autoDigTitle' }),
    text_condition: text('body', { box: [100, 520, 250, 52], align: 'right', text: 'oresToKeep' }),
    text_tip: text('soft', { box: [90, 600, 540, 56], text: 'oreBelowQualityIsSold' }),
    btn_confirm: button('primary', { box: [220, 690, 280, 84], text: 'confirmAutoDig' }),
    ts_dropdown: dropdown({ box: [376, 520, 220, 52] }),
  },
  { name: 'tip_miming_autocofig' },
);
