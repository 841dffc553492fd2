// What client and server both reckon with in the events that give and sell.

export const FREE_DIGS = 3;
/** How many times the Coins of a free dig a paid one brings. */
export const PAID_DIG = 3;
export const JAR_DAYS = 30;
export const SIGN_CYCLE = 30;
/** Lots in the pack that a player fills himself. */
export const PICKS = 4;
/** The channels on which sharing the game is offered and paid: Vantor and Vantor_H5. */
export const SHARING_CHANNELS: readonly number[] = [2000001, 2000006];
/** The column reward_type of sharing: for each day or the first time, and for a number in all. */
export const SHARE_REWARD = { FIRST: 0, TOTAL: 1 };

/** Least seconds between two check-ins. */
const SIGN_PAUSE = 86_340;

/** checkNormal: all check-ins; normalTime: the last one; dayAward: the extras of this cycle that are claimed. */
export interface CheckIns {
  checkNormal: number;
  normalTime: number;
  dayAward: number[];
}
/** Whether today's check-in is still to be made, and how many days of the cycle are ticked. A full cycle stays until the next can begin. */
export function signState({ checkNormal = 0, normalTime = 0 }: Partial<CheckIns>, now: number): { isOpen: boolean; signed: number } {
  const isOpen = now - normalTime > SIGN_PAUSE;
  return { isOpen, signed: checkNormal % SIGN_CYCLE || (isOpen || !checkNormal ? 0 : SIGN_CYCLE) };
}

/** Columns of a row that not everybody sees: the prestige and the level from which it is listed. */
export interface ListedRow {
  vipLevel?: number;
  userLv?: number;
}
/** Whether a player sees a row: either his prestige or his level is enough. A row that names neither is never listed. */
export const isListedFor = ({ vipLevel = Infinity, userLv = Infinity }: ListedRow, prestige: number, level: number): boolean =>
  prestige >= vipLevel || level >= userLv;

/** The top-up days that count for the next claim of a row: each claim asks for the row's amount once more. */
export const topupDays = (topup: Readonly<Record<number, number>>, amount: number, claimed: number): number =>
  Object.values(topup).filter(paid => paid >= amount * (claimed + 1)).length;
