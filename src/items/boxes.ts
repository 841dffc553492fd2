// Checks that there is room for what comes out of a chest: heroes, gear, Chi.
import { clientdb } from '../foundation/clientdb';
import { petmanager } from '../heroes/petmanager';
import { total } from '../rules/maths';
import { equipmanager } from './equipment/equipmanager';
import type { itemdata } from './itemdata';
import { manuals } from './ports';

const AT_ONCE = 10;

/** The bags in the order in which they are checked: their columns in table reward, and their room. */
const BAGS = [
  {
    ids: 'pet',
    counts: 'petNum',
    isFull: (n: number) => petmanager.instance.isPetBagFull(n),
    free: () => room(petmanager.instance.getPetsMaxNum(), petmanager.instance.getPetsNum()),
  },
  {
    ids: 'equip',
    counts: 'equipNum',
    isFull: (n: number) => equipmanager.instance.isEquipBagFull(n),
    free: () => room(equipmanager.instance.getEquipMaxNum(), equipmanager.instance.getEquipNum()),
  },
  { ids: 'holy', counts: 'holyNum', isFull: (n: number) => manuals.isHolyBagFull(n), free: () => manuals.getFreeRoom() },
] as const;
const room = (most: number | undefined, taken: number): number => (most === undefined ? Number.POSITIVE_INFINITY : most - taken);

/** Room that one chest needs in each bag: for all of its rewards, or for the largest when one is chosen. */
function needs(chest: itemdata): number[] {
  const { reward, rewardChoosable } = chest.getBase();
  return BAGS.map(({ ids, counts }) => {
    const each = (reward ?? []).map(id => {
      const row = clientdb.instance.getBaseVoById_not_Clone('reward', id);
      return Math.max(0, ...(row?.[ids] ?? []).map((_, i) => row![counts][i] ?? 0));
    });
    return rewardChoosable ? Math.max(0, ...each) : total(each);
  });
}

/** Whether a bag lacks room for the chest's contents; that bag tells the player. */
export function checkIsBagFull(chest: itemdata): boolean {
  return needs(chest).some((need, i) => need > 0 && BAGS[i]!.isFull(need));
}

/** How many of the wanted number of chests can be opened at once. */
export function getMaxOpenCount(chest: itemdata, wanted: number): number {
  const fits = needs(chest).flatMap((need, i) => (need > 0 ? [Math.floor(Math.min(need * wanted, BAGS[i]!.free()) / need)] : []));
  return Math.min(AT_ONCE, wanted, ...fits);
}
