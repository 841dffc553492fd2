// The animated figures of heroes and foes.
import { pictures } from '../family';
import { figure, sheet } from './cutout';
import { personOf } from './people';

/** Codes of figures that borrow a hero's body. */
const BODIES: Readonly<Record<string, string>> = {
  guide: 'pet_10001',
  eft_ui_03: 'pet_10002',
  boss_08: 'pet_10112',
  role_001: 'pet_10001',
  animal_001: 'pet_10117',
};
/** The texture scale that is sharp on a phone in fights, where figures are shown at three quarters. */
const FIGURE_SCALE = 1.2;
/** The texture scale that is sharp where one hero fills half the screen. */
const LARGE_SCALE = 2.4;

export default pictures({
  /** Takes a hero's spineCode; with the suffix _large, the figure gets a finer texture. */
  figure(code) {
    const who = personOf(BODIES[code.replace(/_large$/, '')] ?? (/^(pet|monster)_/.test(code) ? code : ''));
    if (!who) return undefined;
    return code.endsWith('_large') ? sheet(figure(who.look), LARGE_SCALE, 2048) : sheet(figure(who.look), FIGURE_SCALE);
  },
});
