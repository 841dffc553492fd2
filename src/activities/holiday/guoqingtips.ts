/*
 * Runs the main pop-up of the holiday draw and leads on to its tasks, shop and ranking. showGame
 * decides from the draw's end time which parts are visible and offers one draw or ten. Tasks and
 * ranking are events of their own, found through ids in the draw's settings, whereas the shop is
 * opened with the draw's own record.
 */
import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Button, Node, Part, Sprite } from '../../engine';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { TALLIES_A_DRAW } from '../../rules/fair';
import { activitymamanager } from '../activitymamanager';
import { fairtip } from '../fair/fairtip';
import type { drawbuttons } from '../pieces/drawbuttons';
import { hasTaskReward, isDrawing } from './holidayevent';

/** The holiday draw, and the ways to its tasks, shop and ranking. On its last day only the latter two are left. */
export class guoqingtips extends fairtip {
  img_bg!: Part<Sprite>;
  btn_task!: Part<Button>;
  btn_exchange!: Part<Button>;
  btn_rank!: Part<Button>;
  draws!: Part<drawbuttons>;
  node_closing!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    const tips = tipsmanager.instance;
    this.btn_task.onClick(() => this.openLinked('missionID', tips.showGuoQingTaskTips));
    this.btn_rank.onClick(() => this.openLinked('rankRewardID', tips.showGuoQingRankTips));
    // The shop gets the draw's record because it reads the shop's id, the points item and the coin
    // from that record's settings.
    this.btn_exchange.onClick(() => tips.showGuoQingChangeTips(this.event.control!));
  }

  protected override rules(): string {
    return this.event.extraWords('help_desc');
  }

  protected showGame(): void {
    const { event } = this;
    // The price grows in proportion: ten draws need ten times TALLIES_A_DRAW, with no discount.
    const offer = (times: number) => ({ times, need: TALLIES_A_DRAW * times });
    this.img_bg.path = event.extraWords('backGroundPic');
    // Tasks disappear together with the draw buttons; the entries to shop and ranking aren't
    // touched and stay.
    this.draws.node.active = this.btn_task.node.active = isDrawing(event);
    this.node_closing.active = !isDrawing(event);
    this.btn_task.node.child('redPoint')!.active = hasTaskReward(event);
    // The server is told only whether it is a draw of ten, so the chosen number becomes a flag: 1
    // gives false, 10 gives true.
    this.draws.show(event.extraSetting('cost_item_id'), offer(1), offer(10), times => Server.ActivityDaily.spinPointsGacha(event.id, times > 1));
  }

  /**
   * Opens the event whose id stands in the given setting. If the configuration has no record for
   * it, the button does nothing.
   */
  private openLinked(setting: string, open: (record: ActivityControl) => void): void {
    const record = activitymamanager.instance.getActivityConfigByID(this.event.extraSetting(setting));
    if (record) open(record);
  }
}
