/*
 * Adds a hint to the shared name and password fields. Its wording is chosen by loginwithpassword
 * whenever the panel is enabled.
 */
import { prefab } from '../../engine/layout';
import { plate, text } from '../../widgets/kit';
import type { loginwithpassword } from './loginwithpassword';
import { nameParts } from './parts';

export default prefab<loginwithpassword>('prefab/login/loginwithpassword', {
  hint_ground: plate({ box: [90, 790, 490, 80] }),
  text_hint: text('body', { box: [106, 796, 458, 68], font: 23, lineHeight: 32, wrap: 'fit' }),
  ...nameParts('logIn'),
});
