/*
 * Lays out the pop-up for drawn prizes: rays of light, a panel with a title plate across its upper
 * edge, a centred horizontal list of prize cells and the line about tapping to continue.
 */
import { prefab } from '../../engine/layout';
import { spine } from '../../engine/specs';
import { panel, titlePlate } from '../../widgets/kit';
import { list, tapToContinue } from '../../widgets/pieces';
import type { activityrewardtip121 } from './activityrewardtip121';

export default prefab<activityrewardtip121>('prefab/activity/activityrewardtip121', {
  rays: spine('spine/ui_backlight/ui_backlight', { animation: 'wait', at: [0, 150], scale: 2.4 }),
  panel: panel({ box: [20, 490, 680, 270], curls: true }),
  text_title: titlePlate({ box: [180, 454, 360, 72], text: 'youDrew' }),
  lv_item: list('prefab/activity/prizecell', { box: [38, 552, 644, 180], horizontal: true, isCentred: true }),
  text_continue: tapToContinue(783),
});
