import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { type TextName, text } from '../../foundation/clientdb';
import type { EventType } from '../../rules/events';
import { activitydata } from '../activitydata';
import { activitymamanager } from '../activitymamanager';
import type { countdown } from './countdown';
import { eventtip } from './eventpage';

/** The pop-up of an event that stands alone: its name, its banner, its clock. When the event has ended, a cover lies over the rest. */
export abstract class bannertip<P = object, R = object, X = object> extends eventtip<P, R, X> {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  img_top!: Part<Sprite>;
  text_desc!: Part<Label>;
  img_time!: Part<Sprite>;
  time!: Part<countdown>;
  node_over!: Part<Node>;

  /** The type of event that is shown unless the pop-up is opened with another. */
  protected abstract readonly tp: EventType;
  /** The words on the banner. */
  protected abstract readonly about: TextName;
  /** The words before its clock, where they are not the usual ones. */
  protected readonly clockTitle?: TextName;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.event ??= new activitydata(activitymamanager.instance.getActivityActID(this.tp) ?? 0);
  }
  override receive(record?: Pick<ActivityControl, 'activity'>): void {
    if (record?.activity) this.event = new activitydata(record.activity);
  }

  updateView(): void {
    const { control, name } = this.event;
    this.img_time.node.active = this.time.showEvent(control, this.clockTitle);
    this.node_over.active = !control;
    if (!control) return;
    this.text_title.text = name;
    this.img_top.path = `ui/${control.picture_resources}`;
    this.text_desc.text = text(this.about);
    this.showBody();
  }

  /** Draws from the store; only while the event runs. */
  protected abstract showBody(): void;
}
