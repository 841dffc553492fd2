// The bases of an event's screens: a page in a group, and a pop-up of its own.
import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { baseview } from '../../foundation/baseview';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitydata } from '../activitydata';

/** Base of an event's page, which keeps no state but its event. */
export abstract class eventpage<P = object, R = object, X = object> extends baseview {
  protected event!: activitydata<P, R, X>;
  /** What is to be done each time that the page has been drawn. */
  whenDrawn = (): unknown => undefined;

  setViewInfo({ activity }: ActivityControl): void {
    this.event = new activitydata(activity);
  }

  override start(): void {
    super.start();
    this.keepDrawn(() => {
      this.updateView();
      this.whenDrawn();
    });
  }

  /** Draws the whole page from the store. An event that has ended has no rows. */
  abstract updateView(): void;
}

/** A page that is a list of rows. */
export abstract class listpage<P = object, R = object, X = object> extends eventpage<P, R, X> {
  lv_cell!: Part<hvlistview>;

  private first?: number;

  /** Puts the first row that can be claimed at the top, or row 0 without one; but not again while that is the same row, so that the player can scroll. */
  protected scrollTo(first: number): void {
    if (first === this.first) return;
    this.first = first;
    this.lv_cell.scrollToItem(Math.max(0, first));
  }
}

/** A pop-up that is opened with its event's control record. */
export abstract class eventtip<P = object, R = object, X = object> extends basetip {
  protected event!: activitydata<P, R, X>;

  override receive({ activity }: ActivityControl): void {
    this.event = new activitydata(activity);
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
  }

  abstract updateView(): void;
}
