/*
 * Presents the prizes of a holiday draw in two stages. setData first plays an effect while the
 * pop-up can't be closed by a touch; after a delay it reveals the content, places the prizes and
 * sets up the button for another draw. One prize and several share the layout, which is made
 * smaller for the single one.
 */
import type { Button, Node, Part } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import type { dropentry } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import type { drawbutton } from '../../recruit/summon/drawbutton';
import { TALLIES_A_DRAW } from '../../rules/fair';
import { showReward } from '../../widgets/icons/rewardcell';
import { activitydata } from '../activitydata';
import { sparkle } from '../fair/sparkle';
import type { prizecell } from '../pieces/prizecell';

/**
 * Each prize comes paired with the points won along with it.
 */
export type HolidayPrize = readonly [prize: dropentry, points: dropentry];

/**
 * The distance between neighbouring columns and rows; PLACES counts in these steps.
 */
const STEP = { x: 150, y: 200 };
/** The positions of ten prizes, in rows of three, four and three. A single prize stands in the middle. */
const PLACES = [3, 4, 3].flatMap((count, row) => Array.from({ length: count }, (_, i) => [i - (count - 1) / 2, 1 - row]));

/** How much lower the panel is for a single prize. */
const SPARE = 380;

/** The result of a holiday draw, with a button to draw again. */
export class guoqingrewardtip extends basetip {
  node_eft!: Part<Node>;
  node_content!: Part<Node>;
  prize!: Part<prizecell[]>;
  btn_leave!: Part<Button>;
  btn_again!: Part<drawbutton>;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_leave);
  }

  setData(prizes: readonly HolidayPrize[], activity: number): void {
    if (!prizes.length) return;
    // Any result of more than one prize is treated as a draw of ten.
    const isTen = prizes.length > 1;
    const itemId = new activitydata(activity).extraSetting('cost_item_id');
    // the pop-up can't be closed before the prizes have shown
    this.setCanTouchMask(false);
    audiomanager.instance.playEffect(AudioConfig.UI_LunPanChouJiang);
    sparkle(this.node_eft, 'eft_ui_14', isTen ? 2.4 : 1.6);
    // The content waits for the effect, 1 second for ten prizes and 0.5 for one. Only then may a
    // touch close the pop-up again.
    this.scheduleOnce(
      () => {
        this.setCanTouchMask(true);
        this.node_content.active = true;
        this.showPrizes(prizes);
        this.offerAgain(activity, itemId, isTen);
      },
      isTen ? 1 : 0.5,
    );
  }

  /** Takes the empty rows away from around a single prize. */
  private shrink(): void {
    // Everything on either side of the panel's middle moves 190 towards it, half of SPARE. The
    // panel itself has a difference of 0 and stays, and its height falls from 680 to 300, so its
    // edges move by the same 190 and the gaps around it remain.
    const panel = this.node_content.child('panel')!;
    for (const node of this.node_content.children) node.y -= (Math.sign(node.y - panel.y) * SPARE) / 2;
    panel.height -= SPARE;
  }

  private showPrizes(prizes: readonly HolidayPrize[]): void {
    // This has to come before the cells are placed: they are children of the same node, and
    // shrinking would shift them as well.
    if (prizes.length === 1) this.shrink();
    audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin2);
    // The slice leaves the cells beyond the number of prizes inactive.
    this.prize.slice(0, prizes.length).forEach((cell, i) => {
      const [prize, points] = prizes[i];
      // For ten prizes, index 0 gives column -1 and row 1, so x is -150 and y is 200 above the
      // base value. Index 3 opens the row of four with column -1.5 and row 0, so x is -225.
      const [column, row] = prizes.length > 1 ? PLACES[i] : [0, 0];
      cell.node.active = true;
      cell.node.setPosition(STEP.x * column, this.node_eft.y - 10 + STEP.y * row);
      showReward(cell, prize);
      cell.text_note.text = text('labelled', text('eventPoints'), points.objectCount);
      // The value rises by 0.08 from cell to cell, from 0 for the first to 0.72 for the tenth.
      cell.appear(0.08 * i);
    });
  }

  /**
   * Offers the same kind of draw as the one just shown, so the request's flag, the label and the
   * price all follow from isTen. Ten draws cost ten times TALLIES_A_DRAW.
   */
  private offerAgain(activity: number, itemId: number, isTen: boolean): void {
    const times = isTen ? 10 : 1;
    const again = () => {
      askForGoods({}, () => Server.ActivityDaily.spinPointsGacha(activity, isTen));
      this.close();
    };
    this.btn_again.setDraw(text('drawAgain', times), again);
    this.btn_again.showPrice({ itemId, need: TALLIES_A_DRAW * times });
  }
}
