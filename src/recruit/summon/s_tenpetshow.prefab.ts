/*
 * Lays out the pop-up that introduces a hero: his entrance, then his message and a button that
 * repeats his voice.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { disc, touchArea, WHOLE } from '../../widgets/kit';
import { tapToContinue } from '../../widgets/pieces';
import type { heroentrance } from './heroentrance';
import type { heromessage } from './heromessage';
import type { s_tenpetshow } from './s_tenpetshow';

/**
 * panel_click covers the whole pop-up, so a tap anywhere cuts the entrance short, until
 * s_tenpetshow switches it off.
 */
export default prefab<s_tenpetshow>('prefab/summon/s_tenpetshow', {
  entrance: use<heroentrance>('prefab/summon/heroentrance', { box: [300, 860, 0, 0] }),
  node_msg: use<heromessage>('prefab/summon/heromessage', { box: [478, 360, 230, 300] }),
  btn_say: disc({ box: [604, 736, 72, 72], icon: 'ui/sign/talk' }),
  text_close: tapToContinue(1014),
  panel_click: touchArea({ size: WHOLE }),
});
