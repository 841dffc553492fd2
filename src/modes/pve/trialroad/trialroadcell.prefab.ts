/*
 * Lays out the card of one chapter: title and sweep rewards on the left, the keeper near the
 * middle, stars and box at the top right. The lower right holds three things over one another, the
 * sweep button, the words for a chapter not cleared and the conditions that open it. trialroadcell
 * switches them by the chapter's state, so they must not be shown together.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { button, picture, pictureButton, plate, sign, stamp, text, touchArea } from '../../../widgets/kit';
import { icons, redPoint } from '../../../widgets/pieces';
import { card, standing } from '../pieces/parts';
import type { trialroadcell } from './trialroadcell';

/**
 * Later parts lie over earlier ones. btn_open covers the whole card, so it stands before btn_box
 * and btn_sweep; placed after them, it would take their clicks.
 */
export default prefab<trialroadcell>(
  'prefab/trialroad/trialroadcell',
  {
    img_bg: card('ui/trialroad/trialroad_001', [0, 0, 692, 250]),
    keeper: standing({ x: 420, y: 226, scale: 0.7 }),
    btn_open: touchArea({ box: [0, 0, 692, 250] }),
    text_mapTitle: text('title', { box: [28, 14, 230, 52], align: 'left', font: 40 }),
    node_new: node({ box: [262, 24, 72, 34], inner: { ground: plate({ size: [72, 34] }), words: text('gain', { size: [60, 28], text: 'newBadge' }) } }),
    text_name: text('name', { box: [30, 66, 310, 30], align: 'left', font: 23 }),
    text_rewardTitle: text('tiny', { box: [30, 118, 260, 28], align: 'left', text: 'trialSweepRewards', color: C.haze }),
    lv_item: icons({ box: [28, 150, 180, 80] }),
    star: picture('ui/common3/common3_1405', { box: [488, 32, 32, 32] }),
    text_starValue: text('num', { box: [522, 32, 76, 32], align: 'left' }),
    btn_box: pictureButton('ui/common/common_021', { box: [598, 14, 76, 72] }),
    point: redPoint({ in: 'btn_box', at: [30, 28] }),
    node_pass: stamp({ box: [536, 96, 134, 56], text: 'trialAllStars' }),
    btn_sweep: button('secondary', { box: [520, 162, 152, 70], text: 'sweepTrials' }),
    text_unPass: text('name', { box: [510, 182, 168, 34], text: 'trialNotCleared' }),
    node_unLock: node({ box: [330, 110, 346, 124] }),
    lock: sign('padlock', { in: 'node_unLock', box: [474, 104, 52, 52] }),
    text_unLockCondition_1: text('name', { in: 'node_unLock', box: [320, 162, 356, 32], font: 22 }),
    text_unLockCondition_2: text('name', { in: 'node_unLock', box: [320, 196, 356, 32], font: 22 }),
  },
  { size: [692, 250] },
);
