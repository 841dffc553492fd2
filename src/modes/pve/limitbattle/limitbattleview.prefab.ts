/*
 * Lays out the raid screen: the stage list along the top, the captain's large figure in the middle
 * with the stage's name, and a foot panel with the rewards on the left and the first player to
 * clear the stage on the right.
 */
import { eventClock } from '../../../activities/pieces/parts';
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { backdrop, panel, shade, stamp, text } from '../../../widgets/kit';
import { face, icons, list, titleBar } from '../../../widgets/pieces';
import { fightButton, onInk, standing } from '../pieces/parts';
import type { limitbattleview } from './limitbattleview';

/**
 * The pair of head and text_name shares the right half of the panel with text_nobody, from about x
 * 364 to 682, so limitbattleview fills only one of the two at a time. head and img_kill start
 * inactive until it has drawn a stage.
 */
export default prefab<limitbattleview>(
  'prefab/limitbattle/limitbattleview',
  {
    img_bg: backdrop('ui/limitbattle/siege'),
    boss: standing({ x: 360, y: 820, scale: 1.45 }),
    img_kill: stamp({ box: [400, 690, 190, 84], text: 'timedRaidBossBeaten', active: false }),
    night: shade('top', 320),
    lv_stages: list('prefab/common/rewardcell', { box: [40, 104, 640, 150], horizontal: true }),
    text_stage: onInk('proper', { box: [110, 846, 500, 64], font: 30 }),
    btn_battle: fightButton('battleTimedRaid'),
    foot: panel({ box: [14, 1050, 692, 216] }),
    text_rewards: text('name', { box: [42, 1080, 260, 36], align: 'left', text: 'timedRaidRewards' }),
    lv_reward: icons({ box: [40, 1142, 300, 92] }),
    text_first: text('name', { box: [366, 1080, 310, 36], align: 'left', text: 'firstToClearTimedRaid' }),
    head: face({ box: [364, 1146, 84, 84], active: false }),
    text_name: text('body', { box: [458, 1150, 224, 76], align: 'left', wrap: 'fit', color: C.goldHi }),
    text_nobody: text('soft', { box: [366, 1150, 316, 76], align: 'left', wrap: 'fit', text: 'timedRaidNotClearedYet' }),
    node_top: titleBar(),
    text_time: eventClock({ box: [420, 30, 290, 32] }),
  },
  { seam: [280, 1040] },
);
