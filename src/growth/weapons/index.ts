// Fabled weapons ("shenbing"): one to a hero, raised in four ways, set with stones, and seen beside him in the fight.
import { buffRefs } from '../../battle/core/tables';
import { type FightGear, registerGear, registerRivalGear } from '../../battle/ports';
import { registerRecord, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { createDrawShenbing } from '../../foundation/spinemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { registerAltarPage } from '../../heroes/altar/pages';
import { registerHeroEntry } from '../../heroes/entries';
import type { petdata } from '../../heroes/petdata';
import { registerHeroRedPoint, registerPower } from '../../heroes/ports';
import { systemmanager } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { TEMPER_LEVELS } from '../../rules/weapons';
import type { shenbingdata } from './shenbingdata';
import { shenbingmanager } from './shenbingmanager';
import { stonemanager } from './stonemanager';

/** The order for registerGear: a weapon's buff comes after that of the suit, and before the souls. */
const WEAPON = 20;

/**
 * Asked at each call, so that the entry and its red point follow the system's opening during play.
 */
const isOpen = () => systemmanager.instance.isOpenSys(S.SHENBING_MAIN_VIEW);
const wornBy = (hero: petdata) => shenbingmanager.instance.getObjByPetId(hero.getID());
/**
 * The system test comes first, so a closed system shows no red point, whatever the manager would
 * say.
 */
const isRedPoint = (hero: petdata) => isOpen() && shenbingmanager.instance.isRedPoint(hero.getID());
/**
 * What a weapon brings into a fight: buffs from its star, and the id and star of its look. No
 * weapon gives undefined, so callers need not test first.
 */
const inBattle = (weapon?: shenbingdata): FightGear | undefined =>
  weapon && { buffs: weapon.starBuffList.flatMap(buffRefs), shenbingcfg: { shenbingId: weapon.baseID, starLv: weapon.starLevel } };

/**
 * Loading the module registers nothing by itself; other parts learn of weapons only through this
 * call.
 */
export function install(): void {
  registerRecord(D.T_SHENBING, id => shenbingmanager.instance.createObjByID(id), {
    tell: curShenbing => tipsmanager.instance.showShenBingInfoTip({ curShenbing, petData: null }),
  });
  // The id may be a server id or a table id: an owned stone is tried first, and only then is one
  // made from the table.
  registerRecord(D.T_STONE, id => stonemanager.instance.getObjBySvrId(id) ?? stonemanager.instance.createObjByID(id), { isAlike: true });
  registerAltarPage(S.ALTAR_SHENBING_RESET, 'prefab/altar/layer_shenbing_reset');

  registerPower('own', hero => shenbingmanager.instance.getAttr(hero));
  registerGear(WEAPON, ({ svrID }) => inBattle(shenbingmanager.instance.getObjByPetId(svrID)));
  // A rival's weapons are not in the manager, so one is built from his record, looked up by the
  // hero's server id. Only the base id and star are copied, as inBattle reads no more.
  registerRivalGear(WEAPON, ({ shenbingDB }, { svrID }) => {
    const worn = shenbingDB?.[svrID];
    const weapon = worn && shenbingmanager.instance.createObjByID(worn.baseID);
    // A record without a star counts as star 0.
    if (weapon) weapon.starLevel = worn.starLevel ?? 0;
    return inBattle(weapon);
  });

  registerHeroRedPoint(isRedPoint);
  registerHeroEntry('shenbing', {
    isOpen,
    show(icon, hero) {
      const worn = wornBy(hero);
      // An unarmed hero leaves the icon as it was.
      if (!worn) return;
      icon.setItem(worn);
      icon.hideOwnerUI();
    },
    // Three cases: a worn weapon opens its details, an unarmed hero gets the choice of weapons if
    // the player has any, and otherwise the touch is refused with a message.
    touch(petData) {
      const curShenbing = wornBy(petData);
      if (curShenbing) tipsmanager.instance.showShenBingInfoTip({ curShenbing, petData, fromType: 1 });
      else if (shenbingmanager.instance.getShenBingNum()) tipsmanager.instance.showShenBingSelectTip({ petData });
      else tipsmanager.instance.refuse(text('noWeaponToSpare'));
    },
    isRedPoint,
    // An unarmed hero counts as temper level 0.
    isSplendid: hero => (wornBy(hero)?.quenchLevel ?? 0) >= TEMPER_LEVELS,
    adorn(hero) {
      const code = wornBy(hero)?.getBase().painting;
      // Without a weapon or a painting there is no adornment. The void drops the result, so that
      // add returns nothing.
      return code ? { code, add: holder => void holder.addChild(createDrawShenbing(code)).setPosition(-130, 250) } : undefined;
    },
  });
}
