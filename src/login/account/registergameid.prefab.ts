/*
 * Lays out three fields: nameParts puts name and password in rows -1 and 0, leaving row 1 for the
 * repeated password.
 */
import { prefab } from '../../engine/layout';
import { editAt, fieldAt, nameParts } from './parts';
import type { registergameid } from './registergameid';

export default prefab<registergameid>('prefab/login/registergameid', {
  ...nameParts('registerAccount', 3),
  field_repeat: fieldAt(1),
  edit_repeat: editAt(1, 'enterPasswordAgain', true),
});
