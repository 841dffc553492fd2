// Pieces for the layouts about weapons.
import type { Spec } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { C } from '../../rules/colours';
import { mark, paper, picture, sign, text, type Words } from '../../widgets/kit';
import type { weaponstand } from './weaponstand';

/** The stand stays in the middle of a tall screen, the panel at its foot. */
export const seam = [200, 590] as const;

/** A weapon on show, with its middle at x, y. */
export const stand = (x = 360, y = 380, scale = 1): Spec<weaponstand> =>
  use<weaponstand>('prefab/shenbing/weaponstand', { box: [x - 172, y - 225, 344, 450], scale });

/** The weapon before and after a step; when there is no next step, a single stand. */
export const comparison = () => ({
  stand: stand(),
  node_pair: node({ box: [80, 220, 560, 330] }),
  node_left: use<weaponstand>('prefab/shenbing/weaponstand', { in: 'node_pair', at: [-150, 0], scale: 0.72 }),
  node_right: use<weaponstand>('prefab/shenbing/weaponstand', { in: 'node_pair', at: [150, 0], scale: 0.72 }),
  arrow: sign('plain_arrow', { in: 'node_pair', at: [0, 40], angle: 90 }),
});

/** "Level: 3/20 → 4/20" at the head of a page. */
export const levelLine = (y = 686) => ({
  node_lv: node({ box: [60, y, 600, 44] }),
  text_curlv: text('name', { in: 'node_lv', box: [60, y, 330, 44], align: 'right', font: 28 }),
  arrow_lv: picture('ui/common/common_1012', { in: 'node_lv', box: [408, y + 7, 30, 30], angle: 90 }),
  text_nextlv: text('gain', { in: 'node_lv', box: [456, y, 180, 44], align: 'left', font: 28 }),
  text_maxlv: text('name', { box: [60, y, 600, 44], font: 28 }),
});

export const heading = (words: Words, x: number, y: number, width = 300) =>
  text('soft', { box: [x, y, width, 32], align: 'left', text: words, color: C.gold, font: 22 });

/** A weapon's skill on paper, 96 high unless said otherwise. */
export const skillSheet = (x: number, y: number, width: number, height = 96) =>
  node({
    box: [x, y, width, height],
    inner: {
      sheet: paper({ size: [width, height] }),
      text_skillname: text('paper', { at: [0, height / 2 - 28], size: [width - 44, 34], align: 'left' }),
      text_skilldesc: text('paperSoft', { at: [0, -19], size: [width - 44, height - 52], align: 'left', wrap: 'fit', font: 21, lineHeight: 24 }),
    },
  });

/** The backdrop and title of a pop-up about a new or improved weapon, below the message about power. A touch anywhere closes such a pop-up. */
export const limelight = (title: Words) => ({
  rays: mark('rays', { box: [80, 200, 560, 560] }),
  title: text('title', { box: [60, 236, 600, 70], text: title, font: 54 }),
  stand: stand(360, 540),
});
