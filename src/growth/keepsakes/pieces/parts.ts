// A keepsake's tile, for layouts.
import type { Place, Spec } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { picture, text, touchArea } from '../../../widgets/kit';
import { starRow } from '../../pieces/parts';
import type { c_specialequipicon2 } from './c_specialequipicon2';

export const SMALL = 90;
/** A small keepsake, as large as the tiles of a hero's other things. */
export const smallKeepsake = (o: Place): Spec<c_specialequipicon2> => use<c_specialequipicon2>('prefab/common/c_specialequipicon2', o);

/** The parts of a keepsake's tile, with the corner of its frame at x, y. */
export function keepsakeParts(x: number, y: number, edge: number, starStep: number) {
  const rim = Math.round(edge / 24);
  const inside = [x + rim, y + rim, edge - 2 * rim, edge - 2 * rim] as const;
  return {
    img_ground: picture('', { box: inside }),
    img_icon: picture('', { box: inside }),
    img_iconFrame: picture('', { box: [x, y, edge, edge] }),
    text_level: text('tiny', { box: [x + 2 * rim, y + rim, edge - 2 * rim, 26], align: 'left' }),
    img_starFrame: starRow({ box: [x + edge / 2, y + edge - 12, 0, 0] }, starStep),
    btn_icon: touchArea({ box: [x, y, edge, edge] }),
  };
}
