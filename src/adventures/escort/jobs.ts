// A job as the screens read it, and what several of them show of it.
import type { BountyTask } from '../../../content/protocol/Bounty';
import { clientdb } from '../../foundation/clientdb';
import { termsOf } from '../../rules/escorts';
import type { c_icon } from '../../widgets/icons/c_icon';

/** roleID: whose job it is. isRob: the player holds a cart of that agency. */
export type bountytask = BountyTask & { roleID: number; isRob?: boolean };

export const HORSE = { BAY: 'ui/escortagency/escortagency_001', GOLD: 'ui/escortagency/escortagency_002', GREY: 'ui/escortagency/escortagency_003' };
export const FLAG = { ROBBED: 'ui/escortagency/escortagency_004', UNDER_WAY: 'ui/escortagency/escortagency_005', EXPELLED: 'ui/escortagency/escortagency_006' };

export function jobOf({ taskId, star }: Pick<BountyTask, 'taskId' | 'star'>) {
  const row = clientdb.instance.getBaseVoById_not_Clone('biaojuactivetask', taskId)!;
  return { name: row.name, desc: row.desc, frame: `ui/bounty/cart_${Math.ceil(star / 3)}`, ...termsOf(row, star) };
}

export const horseOf = (count: number): string => (count <= 1 ? HORSE.BAY : count === 2 ? HORSE.GREY : HORSE.GOLD);

/** The heroes who are with a cart; tiles without one are hidden. */
export function showTeam(tiles: readonly c_icon[], team: BountyTask['team']): void {
  tiles.forEach((tile, i) => {
    tile.node.active = i < team.length;
    if (!tile.node.active) return;
    const row = { ...clientdb.instance.getBaseVoById_not_Clone('pet', team[i].baseId), quality: team[i].quality };
    tile.setItem({ getBase: () => row });
    tile.setNoClicking();
  });
}
