/*
 * Lays out one row of the list of agencies: name and power at the top, rewards below them, the
 * face at the left and the button at the right. head, text_name and btn_go must keep these names,
 * as agencyrow uses them.
 */
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { button, paper, text } from '../../../widgets/kit';
import { face, icons } from '../../../widgets/pieces';
import type { bountylistcell } from './bountylistcell';

const size = [628, 154] as const;

export default prefab<bountylistcell>(
  'prefab/bounty/bountylistcell',
  {
    ground: paper({ size }),
    head: face({ box: [16, 32, 90, 90] }),
    text_name: text('paper', { box: [120, 10, 270, 36], align: 'left' }),
    text_power: text('paper', { box: [396, 12, 214, 32], align: 'right', font: 22, color: C.shortInk }),
    lv_reward: icons({ box: [120, 54, 362, 84] }),
    btn_go: button('hot', { box: [492, 66, 122, 60], text: 'robEscort' }),
  },
  { size },
);
