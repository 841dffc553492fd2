// The floors of cards as the pop-up and the red point read them.
import type { FloorRow } from '../../../content/events/blessing';
import type { FlopRecord } from '../../../content/protocol/Flop';
import { goodsOf } from '../../rules/eventgoods';
import { JACKPOT } from '../../rules/fair';
import { activitymamanager } from '../activitymamanager';

export interface BlessingPrize {
  objectID: number;
  objectNum: number;
}
/** A card without a prize lies face down, unless isChoice marks it as the place for choosing the jackpot. */
export interface BlessingCard {
  prize?: BlessingPrize;
  isChoice?: boolean;
}

export const flopRecord = (activity: number): FlopRecord | undefined => activitymamanager.instance.getValue<FlopRecord>(`flopDB${activity}`);
export const keepFlopRecord = (record: FlopRecord): void => activitymamanager.instance.setValue(`flopDB${record.actId}`, record);

const asPrize = ([id, objectNum]: readonly [number | string, number]): BlessingPrize => ({ objectID: Number(id), objectNum });

export const jackpotOf = ({ choice = {} }: FlopRecord): BlessingPrize | undefined => Object.entries(choice).map(asPrize)[0];
export const choicesOn = ({ selectItem1, selectNum1 }: FloorRow): BlessingPrize[] =>
  selectItem1.map((id, i) => asPrize([id, selectNum1[i]])).filter(({ objectNum }) => objectNum > 0);

/** The cards of the floor on which the player stands, by their position. */
export function cardsOn(floor: FloorRow, record: FlopRecord): BlessingCard[] {
  const fixed = goodsOf(floor, 'fixItem', 'fixNum').map(asPrize);
  const jackpot = jackpotOf(record);
  if (!jackpot) return [{ isChoice: true }, ...fixed.map(prize => ({ prize }))];
  return Array.from({ length: fixed.length + 1 }, (_, i) => {
    const held = record.flopped[i + 1];
    return held === JACKPOT ? { prize: jackpot, isChoice: true } : { prize: fixed[held - 1] };
  });
}
