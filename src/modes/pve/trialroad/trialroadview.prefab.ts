/*
 * Lays out the screen of chapters: a tall list of chapter cells above a foot panel. The foot holds
 * the progress, the star count beside its picture, the free sweeps and the advert button, which is
 * tied to ADVERT.TRIAL_SWEEP.
 */
import { prefab } from '../../../engine/layout';
import { ADVERT } from '../../../rules/adverts';
import { cardGround, panel, picture, scene, text } from '../../../widgets/kit';
import { advertButton, list, titleBar } from '../../../widgets/pieces';
import type { trialroadview } from './trialroadview';

export default prefab<trialroadview>('prefab/trialroad/trialroadview', {
  img_bg: scene('jade'),
  ground: cardGround(),
  lv: list('prefab/trialroad/trialroadcell', { box: [14, 100, 692, 1030], gap: 10 }),
  foot: panel({ box: [14, 1138, 692, 128] }),
  text_provalue: text('body', { box: [42, 1160, 400, 36], align: 'left' }),
  star: picture('ui/common3/common3_1405', { box: [42, 1206, 36, 36] }),
  text_starvalue: text('num', { box: [84, 1206, 90, 36], align: 'left' }),
  text_timesvalue: text('body', { box: [186, 1206, 260, 36], align: 'left' }),
  btn_ad: advertButton(ADVERT.TRIAL_SWEEP, { box: [466, 1162, 214, 84] }),
  node_top: titleBar(),
});
