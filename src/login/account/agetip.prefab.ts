/*
 * Lays out a scrolling text on a pop-up without a close button. The text starts with height 0;
 * agetip measures it once it is filled in and sizes the scrolled content to match.
 */
import { prefab } from '../../engine/layout';
import { scroll } from '../../engine/specs';
import { paper, popup, rich } from '../../widgets/kit';
import { tapToContinue } from '../../widgets/pieces';
import type { agetip } from './agetip';

export default prefab<agetip>('prefab/login/agetip', {
  ...popup({ box: [40, 150, 640, 980], title: 'ageNotice', close: false }),
  ground: paper({ box: [62, 206, 596, 900], hill: true }),
  lv_scroll: scroll({ box: [84, 226, 552, 860] }),
  text_show: rich('paper', { in: 'lv_scroll', box: [84, 232, 552, 0], font: 24 }),
  hint: tapToContinue(1210),
});
