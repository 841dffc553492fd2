// Which faces and frames a player can wear: rows of the tables face and faceframe.

/** What unlocks a look: column unlockType. */
export const UNLOCKED_BY = { NOTHING: 0, LEVEL: 1, PRESTIGE: 2, HERO: 3 } as const;

interface Look {
  unlockType: number;
  unlockNum: number;
}
interface Reached {
  level: number;
  prestige: number;
  /** The kinds of all heroes whom the player has met. */
  heroes: readonly number[];
}

export function isUnlocked({ unlockType, unlockNum }: Look, { level, prestige, heroes }: Reached): boolean {
  if (unlockType === UNLOCKED_BY.LEVEL) return level >= unlockNum;
  if (unlockType === UNLOCKED_BY.PRESTIGE) return prestige >= unlockNum;
  return unlockType !== UNLOCKED_BY.HERO || heroes.includes(unlockNum);
}
