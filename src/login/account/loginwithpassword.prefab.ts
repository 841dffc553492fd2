import { prefab } from '../../engine/layout';
import { plate, text } from '../../widgets/kit';
import type { loginwithpassword } from './loginwithpassword';
import { nameParts } from './parts';

export default prefab<loginwithpassword>('prefab/login/loginwithpassword', {
  hint_ground: plate({ box: [130, 830, 460, 44] }),
  text_hint: text('body', { box: [146, 834, 428, 36], text: 'newNameMakesAccount', font: 23 }),
  ...nameParts('logIn'),
});
