// Layouts that pop-ups of several features have in common.
import { button, field, paper, popup, step, text } from '../kit';
import { icon } from '../pieces';

/** All parts of a hurrytip. */
export const hurryParts = {
  ...popup({ box: [80, 400, 560, 470], title: 'speedUp' }),
  ground: paper({ box: [108, 456, 504, 188] }),
  icon: icon({ box: [308, 474, 104, 104] }),
  text_time: text('paper', { box: [128, 588, 464, 40] }),
  btn_less: step({ box: [116, 664, 68, 68], text: '−' }),
  field: field({ box: [194, 668, 200, 60] }),
  text_count: text('num', { box: [202, 676, 184, 44], font: 28 }),
  btn_more: step({ box: [404, 664, 68, 68], text: '+' }),
  btn_max: button('secondary', { box: [484, 668, 124, 60], text: 'speedUpMax' }),
  btn_ok: button('primary', { box: [230, 760, 260, 80], text: 'useSpeedUp' }),
};
