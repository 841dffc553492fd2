/*
 * Fits the shared hurry tip to the Core: it supplies the item, the seconds each one saves and the
 * time left, and sends the chosen count to the server.
 */
import { setting } from '../../../foundation/clientdb';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { hurrytip } from '../../../widgets/popups/hurrytip';
import { dantianmanager } from './dantianmanager';

/** Hurries the Core's next point. */
export class dantianspeeditemtip extends hurrytip {
  protected readonly item = setting('dantian_acc_item');
  protected readonly secondsEach = setting('dantian_acc_time');

  /**
   * Read from the manager at each call, because overTime keeps falling; it is 0 while no point is
   * awaited.
   */
  protected secondsLeft(): number {
    return dantianmanager.instance.backpack.overTime;
  }

  protected hurry(count: number): void {
    askServer(dantianmanager.instance, () => Server.DanTian.callSpeed(count));
  }
}
