/*
 * Lays out one guild in the list of those to join, 628 by 150. The two buttons and the stamp are
 * all centred on (537, 75), so guildapplycell has to show no more than one of them.
 */
import { prefab } from '../../../engine/layout';
import { button, paper, picture, stamp, text } from '../../../widgets/kit';
import type { guildapplycell } from './guildapplycell';

export default prefab<guildapplycell>(
  'prefab/guild/guildapplycell',
  {
    ground: paper({ box: [0, 0, 628, 150] }),
    img_symbol: picture('', { box: [16, 14, 96, 96] }),
    text_level: text('paper', { box: [14, 108, 100, 30], font: 22 }),
    text_name: text('paper', { box: [126, 10, 320, 38], align: 'left', font: 28 }),
    text_leader: text('paperSoft', { box: [126, 48, 330, 30], align: 'left' }),
    text_members: text('paperSoft', { box: [126, 78, 330, 30], align: 'left' }),
    text_condition: text('paperSoft', { box: [126, 108, 330, 30], align: 'left' }),
    btn_apply: button('secondary', { box: [462, 44, 150, 62], text: 'applyToGuild' }),
    btn_cancel: button('hot', { box: [462, 44, 150, 62], text: 'withdrawApplication' }),
    img_full: stamp({ box: [472, 44, 130, 62], text: 'guildFull' }),
  },
  { size: [628, 150] },
);
