/*
 * Shows one group of events as a single button with a name, a picture and a red point. The list
 * calls show with the group's records, and a tap opens the tip for the first of them. A cell can
 * be shown again with another group, so it remembers how far it has been lowered.
 */
import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { activitymamanager } from '../activitymamanager';

/** A group in a list of any style; all of it is the button. */
export class activitylistcell extends basecomponent {
  btn_group!: Part<Button>;
  img_frame!: Part<Sprite>;
  text_name!: Part<Label>;
  point!: Part<Node>;

  private first!: ActivityControl;
  /**
   * The shift already applied to the button's y.
   */
  private lowered = 0;

  override onLoad(): void {
    super.onLoad();
    // The record is read at the tap, so one handler serves whichever group was shown last.
    this.btn_group.onClick(() => tipsmanager.instance.showActivityTipByTP(this.first));
  }

  show(group: readonly ActivityControl[], lowered: number): void {
    // The group must not be empty: the next line reads fields of its first record and would throw.
    [this.first] = group;
    const { groupID, groupName = '', secGroupFrame } = this.first;
    const { node } = this.btn_group;
    node.name = `btn_group${groupID}`;
    // Undoes the old shift and applies the new one, so repeated calls don't add up. From 0 to 50,
    // y falls by 50; showing 50 again changes nothing; going back to 0 raises it by 50.
    node.y += this.lowered - lowered;
    this.lowered = lowered;
    this.img_frame.path = secGroupFrame ? `ui/${secGroupFrame}` : '';
    this.text_name.text = clientdb.instance.getConfigTextByID(groupName);
    // The name and picture come from the first record, but the red point is asked for the whole
    // group.
    this.point.active = activitymamanager.instance.isPrizeIn(group);
  }
}
