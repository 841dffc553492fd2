/*
 * Lays out a contest's card with two groups that take turns: node_open with rank, power and
 * season, and node_shut with the padlock and the opening level. Switching a group's node switches
 * its children along with it. The touch area belongs to neither group, so it is there in both
 * states.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { clock, picture, sign, text, touchArea } from '../../../widgets/kit';
import { redPoint } from '../../../widgets/pieces';
import { card } from '../../pve/pieces/parts';
import type { contestdoor } from './contestdoor';

/**
 * Picture and touch area share this box. The prefab's size below and the door boxes in
 * arenamainview's prefab repeat its width and height.
 */
const CARD = [0, 0, 692, 368] as const;

export default prefab<contestdoor>(
  'prefab/arena/contestdoor',
  {
    img_picture: card('', CARD),
    text_name: text('title', { box: [30, 16, 360, 80], align: 'left', font: 60 }),
    node_open: node(),
    label_rank: text('name', { in: 'node_open', box: [32, 102, 90, 36], align: 'left', text: 'rankLabel' }),
    text_rank: text('num', { in: 'node_open', box: [124, 102, 160, 36], align: 'left', font: 29 }),
    label_power: text('name', { in: 'node_open', box: [32, 144, 90, 36], align: 'left', text: 'powerLabel' }),
    text_power: text('num', { in: 'node_open', box: [124, 144, 160, 36], align: 'left', font: 29 }),
    text_time: clock({ in: 'node_open', box: [58, 318, 440, 34], active: false }),
    arrow: picture('ui/kit/next', { in: 'node_open', box: [612, 24, 64, 64] }),
    node_shut: node({ active: false }),
    lock: sign('padlock', { in: 'node_shut', box: [28, 104, 44, 44] }),
    text_opens: text('name', { in: 'node_shut', box: [80, 108, 320, 36], align: 'left' }),
    point: redPoint({ at: [332, 172] }),
    btn_enter: touchArea({ box: CARD }),
  },
  { size: [692, 368] },
);
