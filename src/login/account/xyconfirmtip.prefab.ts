import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { button, paper, popup, rich, text, touchArea } from '../../widgets/kit';
import type { xyconfirm } from './xyconfirm';

const link = (words: number) => ({ inner: { Label: text('paper', { size: [260, 44], text: words, color: C.red, font: 24 }) } });

export default prefab<xyconfirm>(
  'prefab/login/xyconfirmtip',
  {
    ...popup({ box: [80, 430, 560, 440], title: 500355, close: false }),
    ground: paper({ box: [104, 476, 512, 270] }),
    text_msg: rich('paper', { box: [128, 498, 464, 160], text: 500354 }),
    btn_3: { ...touchArea({ box: [112, 684, 250, 52] }), ...link(500338) },
    btn_4: { ...touchArea({ box: [358, 684, 250, 52] }), ...link(500339) },
    btn_1: button('secondary', { box: [112, 768, 220, 76], text: 500356 }),
    btn_2: button('primary', { box: [348, 768, 260, 76], text: 500336 }),
  },
  { name: 'xyconfirm' },
);
