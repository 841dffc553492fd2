import { prefab } from '../../engine/layout';
import type { loginwithpassword } from './loginwithpassword';
import { nameParts } from './parts';

export default prefab<loginwithpassword>('prefab/login/loginwithpassword', nameParts(500342));
