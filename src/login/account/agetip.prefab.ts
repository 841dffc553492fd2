import { prefab } from '../../engine/layout';
import { scroll } from '../../engine/specs';
import { paper, popup, rich, text } from '../../widgets/kit';
import type { agetip } from './agetip';

export default prefab<agetip>('prefab/login/agetip', {
  ...popup({ box: [40, 150, 640, 980], title: 'ageNotice', close: false }),
  ground: paper({ box: [62, 206, 596, 900], hill: true }),
  lv_scroll: scroll({ box: [84, 226, 552, 860] }),
  text_show: rich('paper', { in: 'lv_scroll', box: [84, 232, 552, 0], font: 24 }),
  hint: text('soft', { box: [60, 1216, 600, 36], text: 'tapScreenToContinue' }),
});
