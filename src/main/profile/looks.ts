// The faces and frames that the player can choose from, and how the locked ones are unlocked.
import { clientdb, type RowOf, rowsOf, text } from '../../foundation/clientdb';
import { petmanager } from '../../heroes/petmanager';
import { isUnlocked, UNLOCKED_BY } from '../../rules/looks';
import { playerdata } from '../player/playerdata';

export interface LookChoice {
  ID: number;
  isLock: boolean;
  /** How to unlock it; '' when the player has it. */
  lockMsg: string;
}
export function faces(): LookChoice[] {
  const reached = {
    level: playerdata.instance.getLevel(),
    prestige: playerdata.instance.getMyVipLevel(),
    heroes: petmanager.instance.getAlbumDB(),
  };
  return rowsOf('face').map(row => {
    const isLock = !isUnlocked(row, reached);
    return { ID: row.ID, isLock, lockMsg: isLock ? howToUnlock(row) : '' };
  });
}
function howToUnlock({ unlockType, unlockNum }: RowOf<'face'>): string {
  const db = clientdb.instance;
  if (unlockType === UNLOCKED_BY.PRESTIGE) return text('lookOpensAtPrestige', unlockNum);
  if (unlockType === UNLOCKED_BY.HERO) return text('lookOpensWithHero', db.getBaseVoById_not_Clone('pet', unlockNum)?.name);
  return text('opensAt', db.getRealmAt(unlockNum) || unlockNum);
}

/** All frames; the server says which of them the player owns. */
export function frames(): LookChoice[] {
  const owned = playerdata.instance.getFaceFrameDB() ?? [];
  return rowsOf('faceframe').map(({ ID, desc }) => {
    const isLock = !owned.includes(ID);
    return { ID, isLock, lockMsg: isLock ? desc : '' };
  });
}
