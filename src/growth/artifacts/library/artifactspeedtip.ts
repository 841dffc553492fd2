/*
 * Fills in what the shared hurry pop-up leaves open for explorations: the item to spend, the time
 * each one takes off, the time still left and the request to send. receive has to run first, since
 * secondsLeft and hurry both find the wing by the id it stores.
 */
import type { Label, Part } from '../../../engine';
import { setting, text } from '../../../foundation/clientdb';
import { formatclock } from '../../../foundation/timewords';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { ADVERT } from '../../../rules/adverts';
import { type advertbutton, offerOf } from '../../../widgets/advertbutton';
import { hurrytip } from '../../../widgets/popups/hurrytip';
import { librarymanager } from './librarymanager';

/** Brings an exploration back sooner, for Rush Slips or an advert. */
export class artifactspeedtip extends hurrytip {
  text_advert!: Part<Label>;
  ad!: Part<advertbutton>;

  protected readonly item = setting('petbox_time_item');
  protected readonly secondsEach = setting('petbox_time_down');
  protected override readonly saved = 'explorationTimeSaved';
  private groupID = 0;

  override receive({ groupID }: { groupID: number; leftTime: number }): void {
    this.groupID = groupID;
    // Without an offer the text names a saving of 0.
    this.text_advert.text = text('savesTime', formatclock(offerOf(ADVERT.LIBRARY_RUSH)?.row.parm1[0] ?? 0));
    this.ad.onClaim(claim => {
      // The claim carries the wing's id, and the pop-up closes without waiting for the outcome.
      claim(groupID);
      this.hide();
    });
  }

  protected secondsLeft(): number {
    // Asks for a new wing at each call, so the time follows the latest server record and clock,
    // not the leftTime handed to receive.
    return librarymanager.instance.getWing(this.groupID).timeLeft;
  }

  protected hurry(count: number): void {
    askServer(librarymanager.instance, () => Server.ArtifactCopy.speedUp(this.groupID, count));
  }
}
