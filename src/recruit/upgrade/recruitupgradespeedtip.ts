/*
 * Fits the general hurrytip to the Card Box: it supplies the item, the seconds for each and the
 * time left, and sends the chosen count to the server. The end of the advance closes the pop-up.
 */
import { setting } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { server } from '../../foundation/ports';
import { Server } from '../../net/csdefmanager';
import { hurrytip } from '../../widgets/popups/hurrytip';
import { petboxmanager } from '../petboxmanager';

/** Hurries the advance of the Card Box. */
export class recruitupgradespeedtip extends hurrytip {
  protected readonly item = setting('petbox_time_item');
  protected readonly secondsEach = setting('petbox_time_down');

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.PETBOX_ADVANCEEND, this.hide);
  }

  protected secondsLeft(): number {
    // Falls below zero once the end time has passed; it is not clamped here.
    return petboxmanager.instance.getUpgradeEndTime() - server.getNowServerTime();
  }

  protected hurry(count: number): void {
    Server.PetBox.advanceSpeed(count);
  }
}
