/*
 * Lays out the login error pop-up without wording for message or button, since loginerrortip's
 * receive fills both and centres the message on ground.
 */
import { prefab } from '../engine/layout';
import { button, paper, popup, rich } from '../widgets/kit';
import type { loginerrortip } from './loginerrortip';

export default prefab<loginerrortip>('prefab/login/loginerrortip', {
  ...popup({ box: [80, 460, 560, 380], title: 'pleaseNote', close: false }),
  ground: paper({ box: [104, 506, 512, 208] }),
  text_msg: rich('paper', { box: [128, 530, 464, 160] }),
  btn_ok: button('primary', { box: [230, 736, 260, 80] }),
});
