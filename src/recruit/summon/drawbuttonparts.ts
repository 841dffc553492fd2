/*
 * Builds the parts shared by the draw buttons: a price plate on top, the button under it, and a
 * red point. The caller picks just the face.
 */
import type { Parts } from '../../engine/layout';
import { button, type Face, picture, plate, text } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import type { drawbutton } from './drawbutton';

export const SIZE = [320, 136] as const;
/** One draw is teal, ten are gold. */
export function drawButtonParts(face: Face): Parts<drawbutton> {
  // The kit nests the label inside the button. It is lifted out as label_draw, the name drawbutton
  // uses, yet still placed in btn_draw.
  const draw = button(face, { box: [0, 48, 320, 88], font: 34 });
  const { Label, ...inner } = draw.inner!;
  const parts = {
    ground: plate({ box: [70, 0, 180, 46] }),
    img_cost: picture('', { box: [84, 2, 42, 42] }),
    text_count: text('num', { box: [130, 6, 116, 34], align: 'left' }),
    btn_draw: { ...draw, inner },
    label_draw: { ...Label!, place: { ...Label!.place, in: 'btn_draw' } },
    redPoint: redPoint({ box: [304, 54, 0, 0] }),
  };
  return parts;
}
