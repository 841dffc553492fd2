import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { delayTime } from '../../foundation/nodes';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { TURN } from './blessingcell2';
import { flopRecord, keepFlopRecord } from './floors';

/** Keeps the floor on which the player stands, and what he has turned there. */
export class Flop extends handler implements Handles<'Flop'> {
  onQuery({ data }: Reply<'Flop', 'onQuery'>): void {
    keepFlopRecord(data);
    emit(NET_EVT.ACTIVITY_BLESSING_QUERY, data);
  }
  onNext({ data }: Reply<'Flop', 'onNext'>): void {
    keepFlopRecord(data);
    emit(NET_EVT.ACTIVITY_BLESSING_NEXTFLOOR, data);
  }
  onChoose({ data }: Reply<'Flop', 'onChoose'>): void {
    flopRecord(data.actId)!.choice = data.choice;
    emit(NET_EVT.ACTIVITY_BLESSING_OPTIONAL);
  }
  /** The reward isn't shown here: the pop-up does that when the card has turned. */
  onFlop({ data: { actId, position, prize, isJackpot, dropData } }: Reply<'Flop', 'onFlop'>): void {
    const { objectID, objectCount: objectNum } = dropData?.[0] ?? {};
    const record = flopRecord(actId); // none yet when the answer comes again after a reload
    if (record) record.flopped[position] = prize;
    emit(NET_EVT.ACTIVITY_BLESSING_FLOP, { index: position, objectID, objectNum, isChoice: !!isJackpot });
    delayTime(TURN, () => tipsmanager.instance.showGetRewardTip(dropData));
  }
}
