/*
 * Lays out the pop-up that cuts an exploration short: shared hurry parts, a titled frame, and two
 * buttons side by side, the advert on the left with its saving written above and the confirm
 * button on the right.
 */
import { prefab } from '../../../engine/layout';
import { ADVERT } from '../../../rules/adverts';
import { button, popup, text } from '../../../widgets/kit';
import { advertButton } from '../../../widgets/pieces';
import { hurryParts } from '../../../widgets/popups/parts';
import type { artifactspeedtip } from './artifactspeedtip';

export default prefab<artifactspeedtip>('prefab/artifact/artifactspeedtip', {
  ...hurryParts,
  ...popup({ box: [80, 400, 560, 510], title: 'speedUpExploration' }),
  text_advert: text('soft', { box: [112, 750, 230, 34] }),
  ad: advertButton(ADVERT.LIBRARY_RUSH, { box: [116, 794, 220, 84] }),
  btn_ok: button('primary', { box: [356, 794, 250, 84], text: 'speedUpExploration' }),
});
