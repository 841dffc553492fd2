/*
 * Lays out the login scene with two backgrounds that exclude each other: the picture img_bg and
 * the group spine_bg. loginscene hides both in onLoad and activates one when the channel's
 * configuration is known, which is also when img_bg gets its path. node_view hosts the views and
 * takes the tap that retries a failed login.
 */
import { prefab } from '../engine/layout';
import { node, spine, sprite, use } from '../engine/specs';
import { backdrop, button, hanging, text, touchArea, WHOLE } from '../widgets/kit';
import type { gamelogo } from './gamelogo';
import type { loginscene } from './loginscene';

/**
 * The path of landing equals ANIMATED in loginscene, the one background for which spine_bg is
 * shown.
 */
export default prefab<loginscene>('scene/loginscene', {
  img_bg: backdrop(''),
  spine_bg: node({ box: [0, 0, 720, 1280] }),
  landing: backdrop('ui/loginbg/startup_005', { in: 'spine_bg' }),
  shadow: sprite('ui/login/shadow', { in: 'spine_bg', box: [256, 898, 140, 34] }),
  wanderer: spine('spine/pet_10001/pet_10001', { in: 'spine_bg', box: [318, 914, 0, 0], animation: 'wait' }),
  fireflies: spine('spine/effect_ui_hd/effect_ui_hd', { in: 'spine_bg', box: [400, 900, 0, 0], animation: 'wait' }),
  lantern_far: hanging({ seconds: 1.7 }, sprite('ui/login/lantern', { in: 'spine_bg', box: [515, -16, 126, 133], anchor: [0.5, 1] })),
  lantern_near: hanging({ seconds: 2.1 }, sprite('ui/login/lantern', { in: 'spine_bg', box: [562, -5, 180, 190], anchor: [0.5, 1] })),

  img_logo: use<gamelogo>('prefab/login/gamelogo'),
  node_view: touchArea({ size: WHOLE }),
  node_tip: node({ box: [0, 0, 720, 1280] }),
  btn_changeUrl: button('secondary', { box: [540, 14, 166, 54], text: ' ', hold: 'top' }),
  text_svr: text('tiny', { in: 'btn_changeUrl', box: [546, 22, 154, 34] }),
});
