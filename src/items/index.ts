// The bag, and the gear that the places of the team wear.
import { buffRefs } from '../battle/core/tables';
import { registerGear, registerRivalGear } from '../battle/ports';
import { registerRecord, setting, text } from '../foundation/clientdb';
import { commondefine as D } from '../foundation/commondefine';
import { player } from '../foundation/ports';
import { scenemanager } from '../foundation/scenemanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { type HeroEntryName, registerHeroEntry } from '../heroes/entries';
import { registerHeroRedPoint, registerPower, summons } from '../heroes/ports';
import { registerSystem, systemmanager } from '../main/system/systemmanager';
import { GEAR_KINDS } from '../rules/gear';
import { SYS_VIEW_ENUM as S } from '../rules/systems';
import { equipmanager } from './equipment/equipmanager';
import { itemmanager } from './itemmanager';

/** The order of the souls' battle buffs: after those of Secret Arts and weapons. */
const SOULS = 30;
/** The second tab: where gear is enhanced. */
const ENHANCE_TAB = 2;

/**
 * Registers the bag and the gear with the modules that ask for them; nothing here takes effect
 * before this is called. Each callback fetches its manager when it runs, so no manager is needed
 * during the installation itself.
 */
export function install(): void {
  registerRecord(D.T_ITEM, id => itemmanager.instance.getItem(id));
  registerRecord(D.T_EQUIP, id => equipmanager.instance.createEquipByID(id));
  summons.fill({ getNeedSummonItemList: () => itemmanager.instance.getNeedSummonItemList() });
  // The summoning system is checked first: while it is closed, enough shards raise no red point.
  registerSystem(S.PET_LIST, { isRedPoint: () => systemmanager.instance.isOpenSys(S.SUMMON) && itemmanager.instance.isMergeSummonItem() });

  registerPower('worn', (_hero, { gear }) => equipmanager.instance.getAttr(gear));
  registerGear(SOULS, hero => ({ buffs: equipmanager.instance.getSoulBuffList(hero.equipSlot).flatMap(buffRefs) }));
  // A rival's pieces are plain entries, so their type is looked up by item id. Only pieces whose
  // owner is this hero's place in the team count. A piece without a soul level is taken as level
  // 0, and an unknown item as type 0.
  registerRivalGear(SOULS, ({ equip = {} }, { teamPos }) => ({
    buffs: Object.values(equip)
      .filter(piece => piece.owner === teamPos)
      .flatMap(({ id, soulLevel = 0 }) =>
        buffRefs(equipmanager.instance.getEnemySoulBuffList(equipmanager.instance.getEquipItem(id)?.type ?? 0, soulLevel) ?? ''),
      ),
  }));
  registerHeroRedPoint(hero => equipmanager.instance.getEquipListByPos(hero.getTeamPos()).some(piece => equipmanager.instance.isRedPointByEquip(piece)));
  // Each turn of the loop has its own `type`, so the callbacks of equip1, equip2 and so on keep
  // asking for their own kind of gear.
  for (let type = 1; type <= GEAR_KINDS; type++) {
    // Looks the piece up anew at each call, so an entry follows a change of gear without being
    // registered again.
    const pieceAt = (place: number) => equipmanager.instance.getEquipByPosIndex(place, type);
    registerHeroEntry(`equip${type}` as HeroEntryName, {
      show(icon, _hero, place) {
        const piece = pieceAt(place);
        if (piece) icon.setItem(piece);
      },
      // The level comes first, so a player below it gets the message even on an empty slot;
      // reaching the level exactly is enough. At a sufficient level an empty slot does nothing.
      touch(_hero, place) {
        const opensAt = setting('open_lv_equip_upgrade');
        if (player.getLevel() < opensAt) tipsmanager.instance.flyMsg(text('enhancingGearOpensAt', opensAt));
        else if (pieceAt(place)) scenemanager.instance.changeViewBySysID(S.EQUIP_GENIUS, { pos: place, index: type, pageIdx: ENHANCE_TAB });
      },
      // The double negation turns a missing piece into a plain false, so an empty slot has no red
      // point.
      isRedPoint(_hero, place) {
        const piece = pieceAt(place);
        return !!piece && equipmanager.instance.isRedPointByEquip(piece);
      },
    });
  }
}
