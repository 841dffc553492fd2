// Rows of rankings for layouts: prefab<mycell>('prefab/x/mycell', { ...rivalRowParts, btn_ok: button('hot', { box: ROW_BUTTON }) }, { size: RIVAL_ROW }).
import type { Place, Spec } from '../../engine/layout';
import { use } from '../../engine/specs';
import { C } from '../../rules/colours';
import { paper, text } from '../kit';
import { face } from '../pieces';
import type { rankplace } from './rankplace';
import type { rivalrow } from './rivalrow';

export const RIVAL_ROW = [628, 116] as const;
/** Where a row's button stands. */
export const ROW_BUTTON = [462, 28, 150, 60] as const;

/** A place in a ranking, 96 by 88: this.place.show(rank). */
export const rankPlace = (o: Place): Spec<rankplace> => use<rankplace>('prefab/common/rankplace', o);
/** A row without buttons by itself, as the player's own at the foot of a list. */
export const rivalRow = (o: Place): Spec<rivalrow> => use<rivalrow>('prefab/common/rivalrow', o);

/** The parts of a ranking's row. width: of the texts; the default leaves room for a button. A row without a place begins with the face. */
export function rivalParts(width = 254, hasPlace = true) {
  const left = hasPlace ? 106 : 22;
  return {
    ground: paper({ box: [0, 0, ...RIVAL_ROW] }),
    ground_own: paper({ box: [0, 0, ...RIVAL_ROW], gold: true, active: false }),
    place: rankPlace({ box: [8, 14, 96, 88], active: hasPlace }),
    head: face({ box: [left, 16, 84, 84] }),
    text_name: text('paper', { box: [left + 96, 11, width, 32], align: 'left' }),
    text_line: text('paper', { box: [left + 96, 43, width, 30], align: 'left', font: 22, color: C.shortInk }),
    text_note: text('paperSoft', { box: [left + 96, 74, width, 30], align: 'left', font: 21 }),
  };
}
export const rivalRowParts = rivalParts();
