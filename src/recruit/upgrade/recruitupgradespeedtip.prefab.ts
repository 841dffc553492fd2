import { prefab } from '../../engine/layout';
import { button, field, paper, popup, step, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { recruitupgradespeedtip } from './recruitupgradespeedtip';

export default prefab<recruitupgradespeedtip>('prefab/petbox/recruitupgradespeedtip', {
  ...popup({ box: [80, 420, 560, 470], title: 402049 }),
  sheet: paper({ box: [108, 480, 504, 178] }),
  icon: icon({ box: [134, 512, 112, 112] }),
  text_time: text('paper', { box: [262, 546, 334, 44], align: 'left' }),
  btn_minus: step({ box: [134, 680, 64, 64], text: '-1' }),
  ground_count: field({ box: [214, 684, 184, 58] }),
  text_count: text('num', { box: [218, 692, 176, 42], font: 28 }),
  btn_plus: step({ box: [414, 680, 64, 64], text: '+1' }),
  btn_max: button('secondary', { box: [494, 684, 104, 58], text: 402073 }),
  btn_ok: button('primary', { box: [220, 776, 280, 84], text: 402042 }),
});
