/*
 * Lays out one card as two sides in the same place, the face and the back button. blessingcell2
 * shows one side at a time and swaps them halfway through a turn, when the card is at its
 * narrowest.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { mark, picture, pictureButton, text } from '../../widgets/kit';
import { icon, redPoint } from '../../widgets/pieces';
import type { blessingcell2 } from './blessingcell2';

/**
 * Shared by both sides so that they coincide. blessingcell1 spaces cards by 120 and 164, which
 * leaves gaps of 8 and 12.
 */
const CARD = [0, 0, 112, 152] as const;

/**
 * The ribbon and the red point hang in node_face, so they vanish with it when the card lies face
 * down.
 */
export default prefab<blessingcell2>(
  'prefab/activity/blessingcell2',
  {
    img_light: mark('glow', { size: [220, 260] }),
    node_face: node({ box: CARD }),
    ground: picture('ui/fair/card_face', { in: 'node_face', box: CARD }),
    icon: icon({ in: 'node_face', box: [12, 12, 88, 88] }),
    text_name: text('tiny', { in: 'node_face', box: [2, 102, 108, 46], wrap: 'fit', lineHeight: 21 }),
    node_mark: node({
      in: 'node_face',
      at: [0, 74],
      inner: { ribbon: picture('ui/fair/card_ribbon', { size: [116, 30] }), words: text('tiny', { size: [108, 28], text: 'topPrize' }) },
    }),
    point: redPoint({ in: 'node_face', at: [46, 64] }),
    btn_back: pictureButton('ui/fair/card_back', { box: CARD }),
  },
  { size: [112, 152] },
);
