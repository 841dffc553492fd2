/*
 * Draws the pane, its rewards and the draw buttons from the event's record, and sends draws and
 * claims to the server. A draw's drops come back as an event, which opens the result pop-up first;
 * until that pop-up's callback runs, keepsStill asks for the page to be left as it is, and then a
 * redraw wipes the new tiles clear. The grid itself is read from the event each time, and only the
 * state of the reveal is kept here.
 */
import type { GridRow } from '../../../content/events/grid';
import type { TileDrop } from '../../../content/protocol/ActivityDaily';
import type { Label, Node, Part } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { coveredTiles, type GridRecord } from '../../rules/fair';
import type { boxbar } from '../../widgets/boxbar';
import { fairtip } from '../fair/fairtip';
import { sparkle } from '../fair/sparkle';
import type { drawbuttons } from '../pieces/drawbuttons';
import type { activityrewardtip121 } from './activityrewardtip121';
import { boxRewards, costOf, type GridReward, gridOf, lineRewards, linesDone, sizeOf } from './gridevent';
import type { gridpane } from './gridpane';

/** Wipe the Pane, the grid draw. The pane changes only when the player has seen what he has drawn. */
export class activitytip121 extends fairtip<GridRecord, GridRow> {
  pane!: Part<gridpane>;
  text_lines!: Part<Label>;
  boxes!: Part<boxbar>;
  draws!: Part<drawbuttons>;
  node_done!: Part<Node>;

  private isRevealing = false;
  /** The pop-up that shows what was drawn. It may never come: its layout can be lost with the connection. */
  private result?: Node;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.ACTIVITY_ACTTP121_DRAW, this.onDraw);
  }
  override keepsStill(): boolean {
    // The flag alone would not do, since only the result's callback clears it and a lost layout
    // would leave it set for good. The page therefore holds still only while a tip is opening or
    // the result's node is still valid.
    return (this.isRevealing && (tipsmanager.instance.isOpening || !!this.result?.isValid)) || super.keepsStill();
  }

  protected override rules(): string {
    return this.event.extraWords('help_desc');
  }

  protected showGame(): void {
    const { event } = this;
    const done = linesDone(event);
    // Must come before showTiles and showRewards, which fill the nodes that it creates.
    this.pane.build(...sizeOf(event));
    this.pane.showTiles(gridOf(event));
    this.pane.showRewards(lineRewards(event), id => this.claim(id));
    this.text_lines.text = `${text('linesDone')} ${done}/${lineRewards(event).length}`;
    // In a box's row param1 is the number of full lines needed, param3 the item and param4 its
    // count.
    const boxes = boxRewards(event).map(box => ({ ...box, need: box.param1, good: [box.param3, box.param4] as const }));
    this.boxes.show(done, boxes, box => this.onBoxClick(box));
    this.showDraws();
  }

  /** Shows the draw buttons. When fewer tiles are left than a multiple draw takes, only those are charged. */
  private showDraws(): void {
    const { event } = this;
    const left = coveredTiles(gridOf(event)).length;
    const one = { times: 1, need: costOf(event, 'cost_item_num_once') };
    const many = { times: event.extraSetting('reward_num_repeat'), need: costOf(event, 'cost_item_repeat') };
    // With 3 tiles left, a single cost of 10 and a multiple draw of 5, the second button offers 3
    // draws for 30.
    const rest = { times: left, need: left * one.need };
    this.draws.node.active = left > 0;
    this.node_done.active = !left;
    // The server is told only 0 for a single draw or 1 for a multiple one, so the offer for the
    // remaining tiles goes out as a multiple draw without its number.
    this.draws.show(event.extraSetting('cost_item_id'), one, left < many.times ? rest : many, times =>
      Server.ActivityDaily.draw_Tp121(event.id, Number(times > 1)),
    );
    // With one tile left the second offer would be the same single draw again, so its button is
    // hidden.
    this.draws.btn_many.node.active = left > 1;
  }

  private onDraw({ dropData }: { dropData: TileDrop[] }): void {
    this.isRevealing = true;
    const callFunc = () => {
      // Cleared before the redraw, because keepsStill could otherwise hold back the very drawing
      // that reveals the tiles.
      this.isRevealing = false;
      // The page may have been closed while the result was showing.
      if (!this.isValid) return;
      audiomanager.instance.playEffect('audio/ui/fair_wipe');
      this.redraw();
      // Relies on the redraw having gone through showDraws, which turns node_done on when no
      // covered tile is left.
      if (this.node_done.active) sparkle(this.pane.node, 'eft_ui_13', 1.4);
    };
    tipsmanager.instance.showTip<activityrewardtip121>('prefab/activity/activityrewardtip121', { dropData, callFunc }, node => (this.result = node));
  }

  private onBoxClick({ ID, isTaken, isReached, param3, param4 }: GridReward): void {
    // Taken is tested first: a claimed box still counts as reached and would otherwise be claimed
    // again.
    if (isTaken) tipsmanager.instance.refuse(text('alreadyClaimed'));
    else if (isReached) this.claim(ID);
    else tipsmanager.instance.showRewardPreviewTip(text('notReachedYet'), [{ id: param3, count: param4 }]);
  }

  /**
   * Serves lines and boxes alike; the request tells them apart by the row's ID alone.
   */
  private claim(id: number): void {
    askForGoods(`line of the pane ${id}`, () => Server.ActivityDaily.getReward_Tp121(this.event.id, id));
  }
}
