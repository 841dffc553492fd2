// The player's idle income: idle time, timed boxes, quick battles. The server keeps the count; this one works out what is so between its messages.
import { vipmanager } from '../../commerce/prestige/vipmanager';
import { basemanager, single } from '../../foundation/basemanager';
import { setting, text } from '../../foundation/clientdb';
import { UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { server } from '../../foundation/ports';
import { formatclock } from '../../foundation/timewords';
import { total } from '../../rules/maths';
import { HOUR } from '../../rules/time';

export interface BoxTime {
  /** Time left, or that the box is ready. */
  timeStr: string;
  /** 1: a box is ready. */
  status: 0 | 1;
  curTime: number;
  maxTime: number;
  /** Progress of the wait for this box, 0 to 1. */
  share: number;
}

export class handupmanager extends basemanager {
  static get instance(): handupmanager {
    return single(handupmanager);
  }

  /** When the idle time began, in server seconds. */
  private _startTime = 0;
  /** When the wait for the first box began, in server seconds. */
  private boxSince = 0;
  /** Boxes taken, 0 to 3. */
  private _boxStatus = 0;
  private _speedRewardTimes = 0;
  private _freeTimes = 0;
  /** How long each of the three boxes takes, one after the other. */
  private readonly boxTimes = [setting('mapdataBox1_Time'), setting('mapdataBox2_Time'), setting('mapdataBox3_Time')];

  /** Called about once a second: what is shown of the times goes on. */
  onHookTimer(): void {
    emit(UI_EVT.ONHOOK_UPDATE_TIME);
  }

  setOnHookTime(startTime: number): void {
    this._startTime = startTime;
  }
  /** Idle time is paid up to a limit, which rises with prestige. */
  getOnHookTime = (): number => Math.min(server.getNowServerTime() - this._startTime, this.getMaxOnHookTime());
  getMaxOnHookTime = (): number => HOUR * vipmanager.instance.getCountByType('mapdataOutTime');

  /** The idle time as hh:mm. */
  getOnHookTimeDate(): string {
    return formatclock(this.getOnHookTime()).slice(0, -':00'.length);
  }

  /** The countdown of the next box. */
  getBoxTimeDate(): BoxTime {
    const { _boxStatus: taken } = this;
    const curTime = this.getBoxTime();
    const wait = this.boxTimes[taken];
    if (wait === undefined) return { timeStr: formatclock(curTime), status: 0, curTime, maxTime: curTime, share: 1 };
    const before = total(this.boxTimes.slice(0, taken));
    const left = wait - (curTime - before);
    if (left <= 0) return { timeStr: text('idleGainsReady'), status: 1, curTime, maxTime: curTime, share: 1 };
    return { timeStr: formatclock(left), status: 0, curTime, maxTime: wait, share: 1 - left / wait };
  }
  setBoxTime(time: number): void {
    this.boxSince = server.getNowServerTime() - time;
  }
  getBoxTime = (): number => server.getNowServerTime() - this.boxSince;
  setBoxStatus(taken: number): void {
    this._boxStatus = taken;
  }
  getBoxStatus = (): number => this._boxStatus;

  // ---- quick battles ----

  /** Sets the number of quick battles bought today. */
  setSpeedRewardTimes(times: number): void {
    this._speedRewardTimes = times;
  }
  getSpeedRewardTimes = (): number => this._speedRewardTimes;
  getSpeedRewardMaxTimes = (): number => vipmanager.instance.getCountByType('mapdataBuyTimes');
  /** Sets the number of free quick battles left today. */
  setFreeTimes(times: number): void {
    this._freeTimes = times;
  }
  getFreeTimes = (): number => this._freeTimes;
}
