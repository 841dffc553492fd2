import { privilegemanager } from '../../commerce/privileges/privilegemanager';
import { platform } from '../../engine';
import { single } from '../../foundation/basemanager';
import { clientdb } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { recordIn } from '../../foundation/formats';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { MINING_AUTO_STOP_MSG, PRIVILEGE_PACK_ID } from '../../rules/constants';
import { minestore } from './minestore';
import { miningitemdata } from './miningitemdata';

/** Milliseconds for which a dug-up thing is shown before it is dealt with. */
const LOOK = 500;

/**
 * The mine, and digging by itself: digs, deals with what has come up, and repeats, whatever screen is shown.
 * Each reply about the dug-up thing begins the next round.
 */
export class miningmanager extends minestore {
  static get instance(): miningmanager {
    return single(miningmanager);
  }

  private isAuto = false;
  private timer = 0;

  createObjByTypeID = (id: number): miningitemdata => new miningitemdata(id);
  /** The mine lights no red point of its own. */
  isRedPoint = (): boolean => false;

  getIsAuto = (): boolean => this.isAuto;
  getAutoMiningIsActive = (): boolean => privilegemanager.instance.getPrivilegeIsActive(PRIVILEGE_PACK_ID.MINING);

  /** reason: why it stops, one of MINING_AUTO_STOP_MSG. */
  setIsAuto(isAuto: boolean, reason: number = MINING_AUTO_STOP_MSG.MANUAL): void {
    this.isAuto = isAuto;
    this.startNextRoundDig();
    if (!isAuto) emit(NET_EVT.MINING_AUTO_STOP, reason);
  }

  startNextRoundDig(): void {
    platform.clearTimeout(this.timer);
    if (!this.isAuto) return;
    if (!this.getAutoMiningIsActive()) {
      this.setIsAuto(false, MINING_AUTO_STOP_MSG.NO_PRIVILEGE);
      return;
    }
    emit(NET_EVT.MINING_AUTO_START);
    this.after(this.getOnceDigTime(), () => this.automaticMining());
  }

  automaticMining(): void {
    if (!this.isAuto || this.getLastOutPutID()) return;
    if (this.canDig()) this.ask(() => Server.Dig.dig());
    else this.setIsAuto(false, MINING_AUTO_STOP_MSG.NO_ITEM);
  }

  /** Deals with the dug-up thing as soon as the player has seen it. */
  outPutDealSoon(): void {
    this.after(LOOK, () => this.outPutDeal());
  }

  outPutDeal(): void {
    if (!this.isAuto) return;
    const [id, row] = [this.getLastOutPutID(), this.getOutputRow()];
    if (!id) this.startNextRoundDig();
    else if (!row) this.ask(() => Server.Dig.takeReward(id));
    else if (this.isOutputNewFind()) this.ask(() => Server.Dig.collect(id));
    else if (!this.isOutputOre() || row.quality < this.getKeptQuality()) this.ask(() => Server.Dig.sell(id));
    else if (this.getNullFurnaceID()) this.ask(() => Server.Dig.put(id));
    else this.setIsAuto(false, MINING_AUTO_STOP_MSG.NO_FURNACE);
  }

  /** Sends a request of the automatic digging, which a refusal or a lost connection ends. */
  private ask(request: () => void): void {
    askServer({}, request, isAnswered => isAnswered || !this.isAuto || this.setIsAuto(false));
  }

  /** Runs a step after a delay, unless the account has changed meanwhile: the timer outlives this manager. */
  private after(milliseconds: number, step: () => void): void {
    platform.clearTimeout(this.timer);
    this.timer = platform.setTimeout(() => this === miningmanager.instance && step(), milliseconds);
  }

  // ---- which ores are kept ----

  /** The choices for which ores to keep. */
  getAutoConfig(): { quality: number; text: number }[] {
    const numbers = (name: 'shenbing_auto_mining_quality' | 'shenbing_auto_mining_name') =>
      String(clientdb.instance.getCtrlCfgBtName(name)?.value ?? '')
        .split(';')
        .map(Number);
    const names = numbers('shenbing_auto_mining_name');
    return numbers('shenbing_auto_mining_quality')
      .map((quality, i) => ({ quality, text: names[i] }))
      .filter(choice => choice.quality > 0 && choice.text > 0);
  }

  getKeptQuality = (): number => Number(storedSettings().quality) || 1;
  setKeptQuality(quality: number): void {
    localstoragemanager.instance.setItem(D.AUTO_MINING_CFG, JSON.stringify({ ...storedSettings(), quality }));
  }
}

const storedSettings = () => recordIn<{ quality: unknown }>(localstoragemanager.instance.getItem(D.AUTO_MINING_CFG));
