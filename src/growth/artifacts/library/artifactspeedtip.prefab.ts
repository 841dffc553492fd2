import { prefab } from '../../../engine/layout';
import { ADVERT } from '../../../rules/adverts';
import { button, popup, text } from '../../../widgets/kit';
import { advertButton, counter, icon } from '../../../widgets/pieces';
import type { artifactspeedtip } from './artifactspeedtip';

export default prefab<artifactspeedtip>('prefab/artifact/artifactspeedtip', {
  ...popup({ box: [80, 390, 560, 510], title: 'speedUpExploration' }),
  icon: icon({ box: [300, 452, 120, 120] }),
  text_saved: text('num', { box: [120, 586, 480, 40], font: 26 }),
  count: counter({ box: [140, 640, 440, 68] }),
  text_advert: text('soft', { box: [112, 740, 230, 34] }),
  ad: advertButton(ADVERT.LIBRARY_RUSH, { box: [116, 784, 220, 84] }),
  btn_speed: button('primary', { box: [356, 784, 250, 84], text: 'speedUpExploration' }),
});
