import { prefab } from '../../engine/layout';
import { edit } from '../../engine/specs';
import { C } from '../../rules/colours';
import { button, field, popup } from '../../widgets/kit';
import type { redeemcodetip } from './redeemcodetip';

export default prefab<redeemcodetip>('prefab/playerinfo/redeemcodetip', {
  ...popup({ box: [80, 460, 560, 320], title: 203964 }),
  field: field({ box: [112, 540, 496, 78] }),
  edit_code: edit({ box: [138, 554, 444, 50], font: 29, color: C.light, hintColor: C.lightSoft, hint: 145001, maxLength: 32 }),
  btn_ok: button('primary', { box: [220, 656, 280, 84], text: 590007 }),
});
