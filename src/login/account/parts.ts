// What the layouts of the account panels share.
import { C } from '../../rules/colours';
import { button, closeButton, edit, field, panel, type Words } from '../../widgets/kit';

const hand = { font: 26, color: C.light, hintColor: C.lightSoft, maxLength: 32 };
/** Where the first field stands in a panel of two, and how far the next one is. */
const [FIRST, STEP] = [908, 82];

export const fieldAt = (row: number) => field({ box: [108, FIRST + STEP * row, 504, 68] });
export const editAt = (row: number, hint: Words, password = false) => edit({ box: [130, FIRST + STEP * row + 10, 460, 48], hint, password, ...hand });

/** All parts of a namepanel. It ends with row 1, and so grows upwards when it has more fields. */
export function nameParts(action: Words, fields = 2) {
  const top = 2 - fields;
  return {
    panel: panel({ box: [80, 880 + STEP * top, 560, 42 + STEP * fields] }),
    field_name: fieldAt(top),
    edit_name: editAt(top, 'enterAccount'),
    field_password: fieldAt(top + 1),
    edit_password: editAt(top + 1, 'enterPassword', true),
    btn_close: closeButton({ box: [602, 852 + STEP * top, 64, 64] }),
    btn_login: button('primary', { box: [190, 1108, 340, 88], text: action, font: 38 }),
  };
}
