/*
 * Lays out the current account, the login button and the hidden list of remembered accounts. What
 * concerns the account lies in node_account, so that loginandregister can hide it all at once when
 * the platform has its own accounts; btn_login stays outside and remains usable. The touch area
 * btn_account has the same box as account_field, so a tap anywhere on the field toggles the list.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { button, field, panel, picture, text, touchArea } from '../../widgets/kit';
import type { idchoose } from './idchoose';
import type { loginandregister } from './loginandregister';

export default prefab<loginandregister>('prefab/login/loginandregister', {
  node_account: node({ box: [80, 880, 560, 206] }),
  panel: panel({ in: 'node_account', box: [80, 880, 560, 206] }),
  account_title: text('soft', { in: 'node_account', box: [112, 896, 300, 30], text: 'accountField', align: 'left' }),
  account_field: field({ in: 'node_account', box: [108, 930, 504, 64] }),
  text_account: text('name', { in: 'node_account', box: [130, 940, 400, 44], align: 'left', font: 26 }),
  img_arrow: picture('ui/login/arrow', { in: 'node_account', box: [556, 946, 32, 32] }),
  btn_account: touchArea({ in: 'node_account', box: [108, 930, 504, 64] }),
  btn_register: button('secondary', { in: 'node_account', box: [190, 1008, 340, 60], text: 'newOrExistingAccount', font: 25 }),
  btn_login: button('primary', { box: [190, 1108, 340, 88], text: 'logIn', font: 38 }),
  choose: use<idchoose>('prefab/login/idchoose', { active: false }),
});
