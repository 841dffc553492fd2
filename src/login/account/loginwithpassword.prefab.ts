import { prefab } from '../../engine/layout';
import { edit } from '../../engine/specs';
import { C } from '../../rules/colours';
import { button, closeButton, field, panel } from '../../widgets/kit';
import type { loginwithpassword } from './loginwithpassword';

const hand = { font: 26, color: C.light, hintColor: C.lightSoft, maxLength: 32 };

export default prefab<loginwithpassword>('prefab/login/loginwithpassword', {
  panel: panel({ box: [80, 880, 560, 206] }),
  field_name: field({ box: [108, 908, 504, 68] }),
  edit_name: edit({ box: [130, 918, 460, 48], hint: 500343, ...hand }),
  field_password: field({ box: [108, 990, 504, 68] }),
  edit_password: edit({ box: [130, 1000, 460, 48], hint: 500344, password: true, ...hand }),
  btn_close: closeButton({ box: [602, 852, 64, 64] }),
  btn_login: button('primary', { box: [190, 1108, 340, 88], text: 500342, font: 38 }),
});
