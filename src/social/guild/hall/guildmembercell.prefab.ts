/*
 * Lays out a member's row in two nodes: node_person with the face, name and figures, and below it
 * node_actions with four buttons for officers. The split lets guildmembercell hide the lower node
 * and shrink the row without touching the parts one by one. Boxes count from the corner of the
 * whole cell, also for parts inside one of the nodes.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, paper, plate, text } from '../../../widgets/kit';
import { face } from '../../../widgets/pieces';
import type { guildmembercell } from './guildmembercell';

/**
 * Three buttons share this place at the right of the row, so no two of them should show together;
 * setData in guildmembercell decides which one does.
 */
const ACTION = { in: 'node_person', box: [470, 34, 142, 60] } as const;
/**
 * Places button i in the bar: a step of 152 for a width of 148 leaves gaps of 4. The last, i = 3,
 * starts at 12 + 456 = 468 and ends at 616, within the cell's 628.
 */
const inBar = (i: number) => ({ in: 'node_actions', box: [12 + 152 * i, 130, 148, 58], font: 22 }) as const;

// laid out with its bar of actions open
export default prefab<guildmembercell>(
  'prefab/guild/guildmembercell',
  {
    ground: paper({ box: [0, 0, 628, 204] }),
    node_person: node({ box: [0, 0, 628, 128] }),
    head: face({ in: 'node_person', box: [16, 20, 88, 88] }),
    text_name: text('paper', { in: 'node_person', box: [118, 12, 236, 36], align: 'left', anchor: [0, 0.5] }),
    img_office: { ...plate({ in: 'node_person', box: [360, 14, 96, 32] }), inner: { Label: text('tiny', { size: [84, 28] }) } },
    text_power: text('paperSoft', { in: 'node_person', box: [118, 50, 230, 30], align: 'left' }),
    text_online: text('paperSoft', { in: 'node_person', box: [326, 50, 136, 30], align: 'right', font: 21 }),
    text_given: text('paperSoft', { in: 'node_person', box: [118, 82, 340, 30], align: 'left' }),
    btn_appoint: button('secondary', { ...ACTION, text: 'appointMember' }),
    btn_impeach: button('secondary', { ...ACTION, text: 'impeachLeader' }),
    btn_quit: button('hot', { ...ACTION }),
    node_actions: node({ box: [0, 128, 628, 76] }),
    btn_promote: button('secondary', { ...inBar(0), text: 'makeDeputy' }),
    btn_demote: button('secondary', { ...inBar(1), text: 'demoteMember' }),
    btn_transfer: button('secondary', { ...inBar(2), text: 'handOverLead' }),
    btn_kick: button('hot', { ...inBar(3), text: 'kickMember' }),
  },
  { size: [628, 204] },
);
