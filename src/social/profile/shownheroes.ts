// The heroes of another player's record, each with what he wears there.
import type { RoleDetail } from '../../../content/protocol/Player';
import type { iconrecord } from '../../foundation/basedata';
import { clientdb } from '../../foundation/clientdb';
import type { petdata } from '../../heroes/petdata';
import { strangersHero } from '../../heroes/strangers';
import { equipdata } from '../../items/equipment/equipdata';

export interface ShownHero {
  hero: petdata;
  /** The hero's place in the team, or his slot in a line-up of three teams. */
  index: number;
  /** The hero's gear and Chi, both by their type. */
  equipList: Readonly<Record<number, equipdata | undefined>>;
  holyList: Readonly<Record<number, iconrecord | undefined>>;
  /** The picture of his fabled weapon. */
  painting?: string;
}

/** The heroes of a player's record, in the order of their places. */
export function shownHeroes(detail: RoleDetail): ShownHero[] {
  const slots = Object.entries(detail.onlineBattleFormationDB ?? {});
  const shown = Object.entries(detail.pet ?? {}).map(([key, row]) => {
    const svrID = Number(key);
    const [slot, entry] = slots.find(([, { petID }]) => Number(petID) === svrID) ?? [];
    return {
      hero: strangersHero(svrID, row, detail.specialEquipDB?.[key]),
      index: Number(slot ?? row.formation),
      equipList: gearOf(detail, entry?.equipSlot ?? row.formation),
      holyList: manualsOf(detail, svrID, entry?.holySlot),
      painting: paintingOf(detail, svrID),
    };
  });
  return shown.sort((a, b) => a.index - b.index);
}

function gearOf({ equip = {} }: RoleDetail, place: number): ShownHero['equipList'] {
  const worn = Object.entries(equip).filter(([, { owner }]) => place > 0 && owner === place);
  return Object.fromEntries(
    worn.map(([key, row]) => {
      const piece = new equipdata(row.id);
      piece.setData(key, row);
      return [piece.getType(), piece];
    }),
  );
}

/** The Chi that a hero wears: in a line-up the one at his slot, else his own. */
function manualsOf({ holy = {}, holyFormation }: RoleDetail, svrID: number, holySlot?: number): ShownHero['holyList'] {
  const lent = holySlot === undefined ? undefined : Number(holyFormation?.[holySlot] ?? 0);
  const manual = Object.values(holy).find(({ id, owner }) => (lent === undefined ? owner === svrID : id === lent));
  const record = manual && clientdb.instance.getDataByID(manual.id);
  return record ? { [record.getBase().type]: record } : {};
}

function paintingOf({ shenbingDB }: RoleDetail, svrID: number): string | undefined {
  const { baseID = 0, starLevel = 0 } = shenbingDB?.[svrID] ?? {};
  return baseID ? clientdb.instance.getBaseVoById_not_Clone('shenbingstarlevel', baseID, starLevel)?.painting : undefined;
}
