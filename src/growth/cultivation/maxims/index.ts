// Maxims: a hero follows one, which makes him stronger and may help him in battle.
import { buffRefs } from '../../../battle/core/tables';
import { registerGear } from '../../../battle/ports';
import { registerRecord } from '../../../foundation/clientdb';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { registerHeroEntry } from '../../../heroes/entries';
import type { petdata } from '../../../heroes/petdata';
import { registerHeroRedPoint, registerPower } from '../../../heroes/ports';
import { constants } from '../../../rules/constants';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { heartlawmanager } from './heartlawmanager';

const BUFFS_COME = 40;
/** From this quality on, the tile of a Maxim shines. */
const SPLENDID = 7;

/**
 * Gives undefined when the hero follows no Maxim, so the uses below check the result or fall back
 * on a default.
 */
const maximOf = (hero: petdata) => heartlawmanager.instance.getObjByPetId(hero.getID());

/**
 * The hooks below take effect only once this has run. Their callbacks look up the manager and the
 * hero's Maxim when they are called, so they show the present state and not that at the time of
 * installing.
 */
export function install(): void {
  registerRecord(constants.T_HEARTLAW, id => heartlawmanager.instance.createObjByID(id), {
    tell: (curHeartlaw, pos) => tipsmanager.instance.showHeartLawInfoTip({ curHeartlaw, pos }),
  });
  registerPower('worn', hero => heartlawmanager.instance.getAttr(hero));
  // A hero without a Maxim passes undefined to buffRefs instead of failing here.
  registerGear(BUFFS_COME, ({ svrID }) => ({ buffs: buffRefs(heartlawmanager.instance.getObjByPetId(svrID)?.base.battleBuff) }));
  registerHeroRedPoint(hero => heartlawmanager.instance.isRedPoint(hero));
  registerHeroEntry('heartlaw', {
    isOpen: hero => heartlawmanager.instance.isOpenByPet(hero),
    show(icon, hero) {
      const maxim = maximOf(hero);
      if (maxim) icon.setItem(maxim);
      icon.hideOwnerUI();
    },
    // A hero who follows a Maxim is taken to the page where its Points are raised; one without
    // gets the choice of a Maxim instead.
    touch(petData) {
      if (maximOf(petData)) scenemanager.instance.changeViewBySysID(S.HEARTLAW_MAIN_VIEW, { petData, sysId: S.HEARTLAW_CONTENT_INSIGHT });
      else tipsmanager.instance.showHeartLawSelectTip({ petData });
    },
    isRedPoint: hero => heartlawmanager.instance.isRedPoint(hero),
    // No Maxim counts as quality 0 and so does not shine; quality 6 stays plain and 7 shines.
    isSplendid: hero => (maximOf(hero)?.base.quality ?? 0) >= SPLENDID,
  });
}
