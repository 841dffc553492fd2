/*
 * Takes in the server's answers about letters: the list goes to playerdata and is announced by an
 * event, while an answer to a claim just shows what was received.
 */
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { playerdata } from '../../main/player/playerdata';
import { handler } from '../../net/csdefmanager';

/** Answers of the award centre. After every change the server sends the whole list again. */
export class AwardCenter extends handler implements Handles<'AwardCenter'> {
  onGetData({ data }: Reply<'AwardCenter', 'onGetData'>): void {
    // Stored before the event goes out, so that a listener that reads playerdata finds the new
    // list.
    playerdata.instance.setAwardCenterDB(data.awardCenterDB);
    emit(NET_EVT.AWARD_CENTER_GETDATA);
  }

  onTakeAward({ data }: Reply<'AwardCenter', 'onTakeAward'>): void {
    // With dropData absent or empty, no tip appears.
    if (data.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData);
  }
  onOneTakeAward(reply: Reply<'AwardCenter', 'onOneTakeAward'>): void {
    this.onTakeAward(reply);
  }
}
