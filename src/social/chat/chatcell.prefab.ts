import { prefab } from '../../engine/layout';
import { bubble, text } from '../../widgets/kit';
import { face } from '../../widgets/pieces';
import type { chatcell } from './chatcell';

// the code puts the parts in their places: they depend on the words and on who speaks
export default prefab<chatcell>(
  'prefab/chat/chatcell',
  {
    head: face({ size: [80, 80] }),
    text_name: text('body', { size: [290, 30], font: 22 }),
    text_time: text('soft', { size: [220, 30], font: 20 }),
    img_other: bubble({ size: [100, 60], tail: 'left' }),
    img_own: bubble({ size: [100, 60], tail: 'right' }),
    text_message: text('paper', { size: [492, 34], align: 'left', wrap: true, lineHeight: 34, anchor: [0, 1] }),
  },
  { size: [644, 120] },
);
