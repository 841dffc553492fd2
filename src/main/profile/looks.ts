// The faces and frames that the player can choose from, and how the locked ones are unlocked.
import { clientdb, rowsOf, text } from '../../foundation/clientdb';
import { petmanager } from '../../heroes/petmanager';
import { playerdata } from '../player/playerdata';

export interface look {
  ID: number;
  isLock: boolean;
  /** How to unlock it; '' when the player has it. */
  lockMsg: string;
}
/** The values of the column unlockType in table face. */
const BY = { LEVEL: 1, PRESTIGE: 2, HERO: 3 };

export function faces(): look[] {
  return rowsOf('face').map(({ ID, unlockType, unlockNum }) => {
    const lockMsg = missing(unlockType, unlockNum);
    return { ID, isLock: !!lockMsg, lockMsg };
  });
}
function missing(unlockType: number, needed: number): string {
  const db = clientdb.instance;
  if (unlockType === BY.LEVEL && needed > playerdata.instance.getLevel()) {
    const row = db.getBaseVoById_not_Clone('playerlv', needed);
    return text('opensAt', row ? db.getPetStageName(row.stage, row.floor) : needed);
  }
  if (unlockType === BY.PRESTIGE && needed > playerdata.instance.getMyVipLevel()) return text('lookOpensAtPrestige', needed);
  if (unlockType === BY.HERO && !petmanager.instance.getAlbumDB().includes(needed))
    return text('lookOpensWithHero', db.getBaseVoById_not_Clone('pet', needed)?.name);
  return '';
}

/** All frames; the server says which of them the player owns. */
export function frames(): look[] {
  const owned = playerdata.instance.getFaceFrameDB() ?? [];
  return rowsOf('faceframe').map(({ ID, desc }) => {
    const isLock = !owned.includes(ID);
    return { ID, isLock, lockMsg: isLock ? desc : '' };
  });
}
