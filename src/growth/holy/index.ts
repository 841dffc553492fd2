// Chi ("holy manuals"): merged along a chain, worn one to a hero, and seen as an aura around him.
import { registerGear } from '../../battle/ports';
import { registerRecord, setting, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { tipsmanager } from '../../foundation/tipsmanager';
import { registerHeroEntry } from '../../heroes/entries';
import type { petdata } from '../../heroes/petdata';
import { registerHeroRedPoint, registerPower } from '../../heroes/ports';
import { manuals } from '../../items/ports';
import { registerSystem, systemmanager } from '../../main/system/systemmanager';
import { CHAIN } from '../../rules/chi';
import { attrOf } from '../../rules/effects';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { animationOf, playEffect } from '../../widgets/effects';
import { holymanager } from './holymanager';

const isOpen = () => systemmanager.instance.isOpenSys(S.HOLY_GENIUS);
/**
 * Undefined if the hero wears no Chi of the chain; the callers below all allow for that.
 */
const wornBy = (hero: petdata) => holymanager.instance.getHolyByPetID(hero.getID(), CHAIN);
/**
 * Includes the test whether the system is open, so the red points below need no isOpen of their
 * own.
 */
const canWear = (hero: petdata) => holymanager.instance.isTypeHolyCanWear(hero);

export function install(): void {
  registerRecord(D.T_HOLY, id => holymanager.instance.createHolyByID(id), { isAlike: true });
  // Called without a part, so either a possible merge or a waiting draw lights it.
  registerSystem(S.HOLY_GENIUS, { hub: S.EVERYDAY, isRedPoint: () => holymanager.instance.isRedPoint() });
  manuals.fill({
    isHolyBagFull: coming => holymanager.instance.isHolyBagFull(coming),
    // Infinity where the level's row sets no limit, and negative if the player holds more than the
    // limit: 100 allowed and 103 held gives -3.
    getFreeRoom: () => holymanager.instance.getHolyMaxNum() - holymanager.instance.getHolyNum(),
  });

  // Joins the effects of all the Chi that the owner wears, whatever their kind. An owner of 0
  // matches nobody and so adds nothing.
  registerPower('worn', (_hero, { chiOwner }) => attrOf(Object.values(holymanager.instance.getHolyByPetID(chiOwner)).flatMap(chi => chi.getEffects())));
  // Goes from the place in the team to its hero and on to his Chi. An empty place becomes hero 0,
  // who wears nothing, so holyID is undefined.
  registerGear(0, ({ holySlot }) => ({ holyID: holymanager.instance.getHolyBySlot(holySlot)[CHAIN]?.getBase().ID }));
  registerHeroRedPoint(canWear);
  registerHeroEntry('holy', {
    show(icon, hero) {
      const worn = wornBy(hero);
      if (worn) icon.setItem(worn);
    },
    // The lock is tested first: while the system is closed, a tap only names the level at which it
    // opens, even if the hero wears a Chi.
    touch(hero) {
      const worn = wornBy(hero);
      if (!isOpen()) tipsmanager.instance.flyMsg(text('opensAtLevel', setting('open_lv_holy')));
      else if (worn) tipsmanager.instance.showHolyInfoTip(hero, worn);
      else tipsmanager.instance.showSelectHolyView(hero.getID(), CHAIN);
    },
    isRedPoint: canWear,
    // Without a Chi, or with one whose row has no spine, there is no aura. Otherwise the effect
    // starts only when add is called with the holder.
    adorn(hero) {
      const code = wornBy(hero)?.getBase().spine;
      return code ? { code, add: holder => void playEffect({ path: animationOf(code), clip: 'wait', loop: true, scale: 1.5, in: holder }) } : undefined;
    },
  });
}
