// The extra rows of the lottery and the donations: boxes for a score, and the pay of ranks.
import type { ScoreRow } from '../../../content/events/lottery';
import { goodsOf } from '../../rules/eventgoods';
import { REWARD_ROW } from '../../rules/fair';
import type { GoodsList } from '../../widgets/icons/goods';
import type { RankBracket } from '../pieces/rankboard';

export const boxRows = <R extends ScoreRow>(rows: readonly R[]): R[] => rows.filter(row => row.rewardType === REWARD_ROW.BOX);

export const rankRows = (rows: readonly ScoreRow[]): RankBracket[] =>
  rows.filter(row => row.rewardType === REWARD_ROW.RANK).map(row => ({ from: row.param1, to: row.param2, goods: goodsOf(row) }));

/** A score box, with the player's progress towards it. */
export interface ScoreBox {
  number: number;
  have: number;
  need: number;
  goods: GoodsList;
  isTaken: boolean;
}
export const canOpen = ({ have, need, isTaken }: ScoreBox): boolean => have >= need && !isTaken;

/** What tokenlotteryscoretip lists. */
export const PREVIEW = { BOXES: 1, RANKS: 2, BEAST_BOXES: 3, ROAD_BOXES: 4 } as const;
