/*
 * Lays out the daily check-in: progress and chests on the well, three cards below, and the button
 * at the foot. The button and text_done overlap, and guilddonatetip shows one of them.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { button, numbered, popup, text, well } from '../../../widgets/kit';
import { boxBar } from '../../../widgets/pieces';
import type { donatenode } from './donatenode';
import type { guilddonatetip } from './guilddonatetip';

export default prefab<guilddonatetip>('prefab/guild/guilddonatetip', {
  ...popup({ box: [14, 190, 692, 900], title: 'guildCheckIn' }),
  well: well({ box: [32, 248, 656, 186] }),
  text_point: text('body', { box: [52, 260, 310, 36], align: 'left' }),
  text_count: text('soft', { box: [366, 260, 302, 36], align: 'right', font: 22 }),
  boxes: boxBar({ box: [52, 312, 628, 106] }),
  nodeList: numbered(3, i => use<donatenode>('prefab/guild/donatenode', { box: [32 + 222 * i, 456, 212, 440] })),
  text_given: text('body', { box: [110, 916, 500, 36] }),
  btn_sign: button('primary', { box: [200, 970, 320, 88], text: 'guildCheckIn' }),
  text_done: text('soft', { box: [60, 990, 600, 40], text: 'guildCheckInDone', font: 24 }),
});
