/*
 * Lays out the question before a hero is sent away: icon and text on a paper, a tick for not
 * asking again, and the two answers side by side, with refusal as the primary button.
 */
import { prefab } from '../../engine/layout';
import { button, panel, paper, text, tick } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { recruitsellconfirmtip } from './recruitsellconfirmtip';

/**
 * Held in a constant so that the Button can be added below without losing the components from
 * panel().
 */
const ground = panel({ box: [80, 440, 560, 380] });

export default prefab<recruitsellconfirmtip>('prefab/petbox/recruitsellconfirmtip', {
  panel: { ...ground, components: { ...ground.components, Button: { zoom: 1 } } },
  sheet: paper({ box: [108, 470, 504, 160] }),
  icon: icon({ box: [124, 501, 98, 98] }),
  text_question: text('paper', { box: [236, 486, 360, 128], wrap: 'fit' }),
  btn_skip: tick({ box: [170, 640, 400, 64], text: 'dontAskAgain' }),
  btn_cancel: button('primary', { box: [112, 716, 236, 78], text: 'questionCancel' }),
  btn_ok: button('secondary', { box: [372, 716, 236, 78], text: 'questionOk' }),
});
