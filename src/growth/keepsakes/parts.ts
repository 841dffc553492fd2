// Pieces for the layouts about keepsakes.
import type { Spec } from '../../engine/layout';
import { use } from '../../engine/specs';
import { C } from '../../rules/colours';
import { mark, panel, sign, text, type Words } from '../../widgets/kit';
import { tapToClose } from '../../widgets/pieces';
import { changeRows } from '../pieces/steps';
import type { c_specialequipicon } from './c_specialequipicon';

/** The pages stand in the growth screen's panel, which grows between their rows and their price. */
export const seam = 1070;

/** A large keepsake, with the middle of its frame at x, y. */
const keepsake = (x: number, y: number): Spec<c_specialequipicon> =>
  use<c_specialequipicon>('prefab/common/c_specialequipicon', { box: [x - 90, y - 70, 180, 200] });

/** The keepsake as it is, left of the hero; and as it will be, on his right. */
export const [NOW, NEXT] = [keepsake(124, 330), keepsake(596, 330)];

/** The head of a pop-up about a step: the keepsake before and after. A touch anywhere closes it. */
export const stepResult = (title: Words) => ({
  rays: mark('rays', { box: [290, 220, 400, 400] }),
  title: text('title', { box: [40, 244, 640, 70], text: title, font: 48 }),
  specialequip_icon_1: keepsake(230, 420),
  arrow: sign('plain_arrow', { box: [338, 398, 44, 44], angle: 90 }),
  specialequip_icon_2: keepsake(490, 420),
  panel: panel({ box: [40, 580, 640, 380], curls: true }),
  changes: changeRows({ box: [80, 610, 560, 200], count: 4 }),
  text_more: text('name', { box: [80, 820, 560, 110], wrap: 'fit', font: 23, color: C.goldHi }),
  hint_close: tapToClose(980),
});
