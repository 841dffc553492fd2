import { prefab } from '../../engine/layout';
import { button, panel, paper, text, tick } from '../../widgets/kit';
import type { recruitsellconfirmtip } from './recruitsellconfirmtip';

const ground = panel({ box: [80, 440, 560, 380] });

export default prefab<recruitsellconfirmtip>('prefab/petbox/recruitsellconfirmtip', {
  panel: { ...ground, components: { ...ground.components, Button: { zoom: 1 } } },
  sheet: paper({ box: [108, 470, 504, 160] }),
  text_question: text('paper', { box: [132, 486, 456, 128], wrap: 'fit', text: 'askDeclineBetterHero' }),
  btn_skip: tick({ box: [170, 640, 400, 64], text: 'dontAskAgain' }),
  btn_cancel: button('secondary', { box: [112, 716, 236, 78], text: 'questionCancel' }),
  btn_ok: button('primary', { box: [372, 716, 236, 78], text: 'questionOk' }),
});
