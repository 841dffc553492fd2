/*
 * Receives the server's messages about the mine, stores the pushed records in miningmanager and
 * announces the answers as events to whatever screen listens. The answers that deal with a find,
 * by keeping, smelting, selling or claiming it, also prompt the manager to start the next round.
 * The answers themselves do not write the record, so the manager must already hold the pushed data
 * when they arrive.
 */
import type { Dropped } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { AudioConfig } from '../../foundation/audioconfig';
import { NET_EVT } from '../../foundation/eventdef';
import { type EventName, emit } from '../../foundation/eventmanager';
import { tellGrowth } from '../../growth/pieces/grown';
import { handOver } from '../../main/gains';
import { handler } from '../../net/csdefmanager';
import { miningmanager } from './miningmanager';

/** The server's answers about the mine. */
export class Dig extends handler implements Handles<'Dig'> {
  onSetDigDB({ data }: Reply<'Dig', 'onSetDigDB'>): void {
    const mine = miningmanager.instance;
    mine.setData(data);
    // automatic digging ends with the connection
    if (mine.getIsAuto()) mine.setIsAuto(false);
  }
  onUpdateDigDB({ data }: Reply<'Dig', 'onUpdateDigDB'>): void {
    // A merge: fields that the push leaves out keep their value, whereas setData starts again from
    // the empty record.
    miningmanager.instance.updateData(data);
  }
  onSetFurnaceDB({ data }: Reply<'Dig', 'onSetFurnaceDB'>): void {
    miningmanager.instance.setFurnaceDB(data);
  }
  onUpdateFurnaceDB({ data }: Reply<'Dig', 'onUpdateFurnaceDB'>): void {
    miningmanager.instance.updateFurnaceDB(data);
  }

  onDig(): void {
    // The event goes first, so that the page ends its waiting state and draws the find before the
    // manager deals with it.
    emit(NET_EVT.MINING_DIG);
    miningmanager.instance.outPutDealSoon();
  }
  onCollect({ data }: Reply<'Dig', 'onCollect'>): void {
    // updateData merges new firstIds without adding up the sets, so the bonus is computed here,
    // ahead of the announcement, for listeners to read the new total.
    miningmanager.instance.updateCollectiuonAttr();
    tellGrowth(NET_EVT.MINING_COLLECT, { data }, AudioConfig.UI_HuoDeWuPin2);
    miningmanager.instance.startNextRoundDig();
  }
  onPut({ data }: Reply<'Dig', 'onPut'>): void {
    emit(NET_EVT.MINING_PUT, { data });
    miningmanager.instance.startNextRoundDig();
  }
  onSell({ data }: Reply<'Dig', 'onSell'>): void {
    // Announced before the next round is prompted, so gained reads getIsAuto as it stood when the
    // answer came.
    this.gained(NET_EVT.MINING_SELL, data);
    miningmanager.instance.startNextRoundDig();
  }
  onTakeReward({ data }: Reply<'Dig', 'onTakeReward'>): void {
    this.gained(NET_EVT.MINING_TAKE, data);
    miningmanager.instance.startNextRoundDig();
  }
  onAccelSmelt(): void {
    emit(NET_EVT.MINING_SMELT_SPEED);
  }
  onComplSmelt({ data }: Reply<'Dig', 'onComplSmelt'>): void {
    handOver(NET_EVT.MINING_SMELT_COMPLETE, data);
  }
  onOpenIron({ data }: Reply<'Dig', 'onOpenIron'>): void {
    handOver(NET_EVT.MINING_OPEN_IRON, data);
  }
  onChangePosition({ data }: Reply<'Dig', 'onChangePosition'>): void {
    emit(NET_EVT.MINING_CHANGE_POS, data);
  }
  /** What automatic digging earns is shown nowhere but in the mine. */
  private gained(event: EventName, data: Dropped): void {
    if (miningmanager.instance.getIsAuto()) emit(event, data);
    else handOver(event, data);
  }
  // nothing to do for these two: the pushes before them carry all changes
  onSmelt(): void {}
  onPurchase(): void {}
}

/** A module without messages. */
export class Mine extends handler {}
