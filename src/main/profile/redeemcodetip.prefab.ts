/*
 * Lays out the gift code pop-up: popup() gives the frame and title, and the parts spread after it
 * bear the names by which redeemcodetip reaches them.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { button, edit, field, popup } from '../../widgets/kit';
import type { redeemcodetip } from './redeemcodetip';

export default prefab<redeemcodetip>('prefab/playerinfo/redeemcodetip', {
  ...popup({ box: [80, 460, 560, 320], title: 'giftCode' }),
  field: field({ box: [112, 540, 496, 78] }),
  edit_code: edit({ box: [138, 554, 444, 50], font: 29, color: C.light, hintColor: C.lightSoft, hint: 'enterGiftCode', maxLength: 32 }),
  btn_ok: button('primary', { box: [220, 656, 280, 84], text: 'redeemCode' }),
});
