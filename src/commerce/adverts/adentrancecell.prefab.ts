/*
 * Lays out a small card with an icon, a name and a count. The Button sits on the root beside
 * adentrancecell, so the card itself takes the tap.
 */
import { prefab } from '../../engine/layout';
import { paper, picture, text } from '../../widgets/kit';
import type { adentrancecell } from './adentrancecell';

export default prefab<adentrancecell>(
  'prefab/tips/adentrancecell',
  {
    ground: paper({ box: [0, 0, 152, 170] }),
    img_icon: picture('', { box: [38, 10, 76, 76] }),
    text_name: text('paper', { box: [6, 88, 140, 44], font: 22 }),
    text_left: text('paperSoft', { box: [6, 130, 140, 30] }),
  },
  { size: [152, 170], components: { Button: {}, adentrancecell: {} } },
);
