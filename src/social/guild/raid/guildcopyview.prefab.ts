/*
 * Lays out the raid screen from top to bottom: the boss's name and level, the figure between two
 * arrows, the best damage, and a panel with the chests, possible rewards and buttons. Parts drawn
 * later lie over earlier ones, so the scene and shade come first and the effects of a sweep near
 * the end.
 */
import { prefab } from '../../../engine/layout';
import { node, spine } from '../../../engine/specs';
import { ADVERT } from '../../../rules/adverts';
import { arrow, button, disc, inkPlate, mark, panel, scene, shade, text } from '../../../widgets/kit';
import { advertButton, rewards, titleBar } from '../../../widgets/pieces';
import type { guildcopyview } from './guildcopyview';
import { chestBar } from './parts';

/**
 * Boxes count from the corner of the screen, also for the buttons inside node_buttons. That node
 * exists so that one switch hides all three buttons during a sweep; text_round then appears in
 * their place, and so starts inactive, as node_hurt does. Nodes of size 0 are points: node_figure
 * at 746 stands on the middle of the shadow, which runs from 716 to 776.
 */
export default prefab<guildcopyview>(
  'prefab/guild/guildcopyview',
  {
    img_bg: scene('ember'),
    shade: shade('top'),
    name_ink: inkPlate({ box: [140, 116, 440, 72] }),
    text_name: text('proper', { box: [176, 124, 368, 54], font: 40 }),
    text_level: text('name', { box: [160, 190, 400, 34], font: 23 }),

    glow: mark('glow', { box: [60, 300, 600, 480] }),
    shadow: mark('shadow', { box: [200, 716, 320, 60] }),
    node_figure: node({ box: [360, 746, 0, 0] }),
    btn_left: arrow({ box: [16, 540, 72, 72], left: true }),
    btn_right: arrow({ box: [632, 540, 72, 72] }),
    btn_rank: disc({ box: [26, 250, 72, 72], icon: 'ui/sign/podium_winner', text: 'rankings' }),
    btn_formation: disc({ box: [26, 376, 72, 72], icon: 'ui/sign/three_friends', text: 'guildRaidLineUp' }),
    best_ink: inkPlate({ box: [110, 776, 500, 48] }),
    text_best: text('name', { box: [140, 782, 440, 36], font: 24 }),

    panel: panel({ box: [14, 850, 692, 414] }),
    chests: chestBar({ box: [64, 866, 600, 72] }),
    text_rewards: text('head', { box: [44, 950, 220, 46], align: 'left', text: 'guildRaidRewards', font: 32 }),
    text_fights: text('body', { box: [44, 1006, 220, 64], align: 'left', wrap: 'fit' }),
    lv_drops: rewards({ box: [280, 944, 404, 146], columns: 3, isCentred: true }),
    node_buttons: node({ box: [14, 1110, 692, 140] }),
    btn_ad: advertButton(ADVERT.GUILD_RAID_FIGHT, { in: 'node_buttons', box: [42, 1138, 184, 88] }),
    btn_sweep: button('secondary', { in: 'node_buttons', box: [238, 1138, 184, 88], text: 'sweep' }),
    btn_challenge: button('hot', { in: 'node_buttons', box: [434, 1134, 248, 96], text: 'challengeOpponent' }),
    text_round: text('power', { box: [160, 1156, 400, 50], active: false }),
    node_hurt: spine('spine/ui_hurt/ui_hurt', { box: [360, 580, 0, 0], scale: 1.6, active: false }),
    node_fallen: node({ box: [360, 560, 0, 0] }),
    node_top: titleBar(),
  },
  { seam: [240, 840] },
);
