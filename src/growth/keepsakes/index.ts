// Keepsakes ("special equipment"): each great hero's own, raised by grades, breakthroughs and stars, which also change his skills.
import { scenemanager } from '../../foundation/scenemanager';
import { registerAltarPage } from '../../heroes/altar/pages';
import { registerHeroEntry } from '../../heroes/entries';
import type { petdata } from '../../heroes/petdata';
import { keepsakes, registerHeroRedPoint, registerPower } from '../../heroes/ports';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { specialequipmanager } from './specialequipmanager';

/** The third tab of the growth screen. */
const KEEPSAKE_TAB = 3;
/** From this star on, the tile of a keepsake shines. */
const SPLENDID = 5;

const isRedPoint = (hero: petdata) => specialequipmanager.instance.isRedPoint(hero);

export function install(): void {
  keepsakes.fill({
    getSpecialEquip: hero => specialequipmanager.instance.getSpecialEquip(hero),
    getNorSkillID: hero => specialequipmanager.instance.getNorSkillID(hero),
    getBigSkillID: hero => specialequipmanager.instance.getBigSkillID(hero),
    getSkillIDByBaseID: (kind, skill, state) => specialequipmanager.instance.getSkillIDByBaseID(kind, skill, state),
  });
  registerPower('own', hero => specialequipmanager.instance.getAttr(hero));
  registerAltarPage(S.ALTAR_SPECIALEQUIP_REBIRTH, 'prefab/altar/specialequiprebirth');

  registerHeroRedPoint(isRedPoint);
  registerHeroEntry('special', {
    isOpen: hero => specialequipmanager.instance.isOpen(hero),
    touch: (_hero, place) => scenemanager.instance.changeViewBySysID(S.PET_GENIUS, { idex: place - 1, pageIdx: KEEPSAKE_TAB, params: S.TEAM }),
    isRedPoint,
    isSplendid: hero => hero.getSpecialEquip().star >= SPLENDID,
    page: { tab: S.SPECIAL_EQUIP, layout: 'prefab/specialequip/specialequipview' },
  });
}
