/*
 * Lays out the pop-up for a hero's summed attributes: a line with style and role on top, and the
 * list of attrsection cells below; img_style has no picture until attrfulltip sets it.
 */
import { prefab } from '../../engine/layout';
import { picture, popup, text } from '../kit';
import { list } from '../pieces';
import type { attrfulltip } from './attrfulltip';

export default prefab<attrfulltip>('prefab/tips/attrfulltip', {
  ...popup({ box: [40, 300, 640, 660], title: 'attributes' }),
  style: text('body', { box: [76, 350, 90, 36], align: 'left', text: 'heroStyle' }),
  img_style: picture('', { box: [168, 350, 36, 36] }),
  text_hurt: text('body', { box: [366, 350, 280, 36], align: 'left' }),
  sv_attr: list('prefab/tips/attrsection', { box: [62, 396, 596, 544] }),
});
