// The heroes' pages that no screen opens: grade, awakening, bonds, the Group Portrait, dismissal and rebirth.
// They work with the server, but have no tab and no button, and nothing pays what they cost. closedview shows them.
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { registerAltarPage } from '../altar/pages';

export function install(): void {
  registerAltarPage(S.ALTAR_PET_REMOVE, 'prefab/altar/petremove');
  registerAltarPage(S.ALTAR_PET_REBIRTH, 'prefab/altar/petrebirth');
}
