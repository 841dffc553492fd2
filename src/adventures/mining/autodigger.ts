import { privilegemanager } from '../../commerce/privileges/privilegemanager';
import { platform } from '../../engine';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { recordIn } from '../../foundation/formats';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { MINING_AUTO_STOP_MSG, PRIVILEGE_PACK_ID } from '../../rules/constants';
import { miningmanager } from './miningmanager';

/** Milliseconds for which a dug-up thing is shown before it is dealt with. */
const LOOK = 500;

/** Automatic digging: digs, deals with what has come up, and repeats. It goes on whatever screen is shown. */
export class autodigger extends basemanager {
  static get instance(): autodigger {
    return single(autodigger);
  }

  private isAuto = false;
  private timer = 0;

  getIsAuto = (): boolean => this.isAuto;
  getAutoMiningIsActive = (): boolean => privilegemanager.instance.getPrivilegeIsActive(PRIVILEGE_PACK_ID.MINING);

  start(): void {
    this.isAuto = true;
    this.startNextRoundDig();
  }
  /** reason: one of MINING_AUTO_STOP_MSG. */
  stop(reason: number = MINING_AUTO_STOP_MSG.MANUAL): void {
    if (!this.isAuto) return;
    this.isAuto = false;
    platform.clearTimeout(this.timer);
    emit(NET_EVT.MINING_AUTO_STOP, reason);
  }

  private startNextRoundDig(): void {
    if (!this.getAutoMiningIsActive()) {
      this.stop(MINING_AUTO_STOP_MSG.NO_PRIVILEGE);
      return;
    }
    emit(NET_EVT.MINING_AUTO_START);
    this.after(miningmanager.instance.getOnceDigTime(), () => this.automaticMining());
  }

  private automaticMining(): void {
    const mine = miningmanager.instance;
    if (mine.getLastOutPutID()) this.outPutDeal();
    else if (mine.canDig())
      this.ask(
        () => Server.Dig.dig(),
        () => this.after(LOOK, () => this.outPutDeal()),
      );
    else this.stop(MINING_AUTO_STOP_MSG.NO_ITEM);
  }

  private outPutDeal(): void {
    const mine = miningmanager.instance;
    const [id, row] = [mine.getLastOutPutID(), mine.getOutputRow()];
    const deal = (request: 'takeReward' | 'collect' | 'sell' | 'put') =>
      this.ask(
        () => Server.Dig[request](id),
        () => this.startNextRoundDig(),
      );
    if (!row) deal('takeReward');
    else if (mine.isOutputNewFind()) deal('collect');
    else if (!mine.isOutputOre() || row.quality < this.getKeptQuality()) deal('sell');
    else if (mine.getNullFurnaceID()) deal('put');
    else this.stop(MINING_AUTO_STOP_MSG.NO_FURNACE);
  }

  /** Sends a request and then runs `next`. A refusal or a lost connection stops the digging. */
  private ask(request: () => void, next: () => void): void {
    askServer({}, request, isAnswered => (isAnswered && this.isAuto ? next() : this.stop()));
  }

  /** Runs a step after a delay, unless the account has changed meanwhile: the timer outlives this manager. */
  private after(milliseconds: number, step: () => void): void {
    platform.clearTimeout(this.timer);
    this.timer = platform.setTimeout(() => this === autodigger.instance && step(), milliseconds);
  }

  // ---- which ores are kept ----

  /** The choices for which ores to keep, the lowest quality first. */
  getAutoConfig(): { quality: number; text: number }[] {
    const numbers = (name: 'shenbing_auto_mining_quality' | 'shenbing_auto_mining_name') =>
      String(clientdb.instance.getCtrlCfgBtName(name)?.value ?? '')
        .split(';')
        .map(Number);
    const names = numbers('shenbing_auto_mining_name');
    return numbers('shenbing_auto_mining_quality')
      .map((quality, i) => ({ quality, text: names[i] }))
      .filter(choice => choice.quality > 0 && choice.text > 0)
      .sort((a, b) => a.quality - b.quality);
  }

  getKeptQuality = (): number => Number(storedSettings().quality) || 1;
  setKeptQuality(quality: number): void {
    localstoragemanager.instance.setItem(D.AUTO_MINING_CFG, JSON.stringify({ ...storedSettings(), quality }));
  }
}

const storedSettings = () => recordIn<{ quality: unknown }>(localstoragemanager.instance.getItem(D.AUTO_MINING_CFG));
