// The bases of an event's screens: a page in a group, and a pop-up of its own.

import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { baseview } from '../../foundation/baseview';
import type { EventName } from '../../foundation/eventmanager';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitydata } from '../activitydata';

/**
 * Base of an event's page, which keeps no state but its event. Its group redraws it when it is shown, after purchases, and when the server resends its events.
 */
export abstract class eventpage<P = object, R = object, X = object> extends baseview {
  protected event!: activitydata<P, R, X>;

  setViewInfo({ activity }: ActivityControl): void {
    this.event = new activitydata(activity);
  }

  /** Draws the whole page from the store. An event that has ended has no rows. */
  abstract updateView(): void;

  protected redrawOn(...events: EventName[]): void {
    this.addEvt(events, this.updateView);
  }
}

/** A page that is a list of rows. */
export abstract class listpage<P = object, R = object, X = object> extends eventpage<P, R, X> {
  lv_cell!: Part<hvlistview>;

  /** The event that tells that one of this page's requests has been answered. */
  protected abstract readonly reply: EventName;

  override onLoad(): void {
    super.onLoad();
    this.redrawOn(this.reply);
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

  protected redrawOn(...events: EventName[]): void {
    this.addEvt(events, this.updateView);
  }
}
