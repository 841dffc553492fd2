/*
 * Draws the hall of adverts from the records in adrewardmanager and sends the claim of a box to
 * the server. The goods of the three offers are filled in once at the start, as they come from
 * fixed rows. Boxes and places depend on the player's progress, so they are drawn by updateView(),
 * which can run again at any time.
 */
import type { Button, Label, Node, Part, ProgressBar } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { scenemanager } from '../../foundation/scenemanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { PRIVILEGE_PACK_ID } from '../../rules/constants';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { c_icon } from '../../widgets/icons/c_icon';
import { showGoods } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { adentrancecell } from './adentrancecell';
import { adrewardmanager } from './adrewardmanager';

/** The hall of adverts: boxes for the day's number of uses, three gifts of its own, and the places that offer more. */
export class adviewtip extends basetip {
  btn_close!: Part<Button>;
  btn_privilege!: Part<Button>;
  bar_times!: Part<ProgressBar>;
  text_times!: Part<Label>;
  box!: Part<c_icon[]>;
  point!: Part<Node[]>;
  text_need!: Part<Label[]>;
  lv_offer!: Part<hvlistview[]>;
  lv_places!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_privilege.node.active = !D.IS_IOS_CHECK;
    this.btn_privilege.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PRIVILEGE, { index: PRIVILEGE_PACK_ID.NORMAL }));
  }

  override start(): void {
    super.start();
    const store = adrewardmanager.instance;
    this.keepDrawn(this.updateView);
    // No more rows are taken than there are lists. Item ids and amounts pair up by index: parm1
    // [5, 7] with parm2 [1, 2] gives [5, 1] and [7, 2].
    for (const [i, { parm1, parm2 }] of store.getAdTimesRewardCfg().slice(0, this.lv_offer.length).entries()) {
      showGoods(
        this.lv_offer[i],
        parm1.map((id, k) => [id, parm2[k]]),
      );
    }
  }

  updateView(): void {
    this.showBoxes();
    // only places that a row of obtainway leads to
    const places = adrewardmanager.instance.getAdentranceCfg().filter(({ wayNum }) => clientdb.instance.getBaseVoById_not_Clone('obtainway', wayNum));
    this.lv_places.show(places, adentrancecell, (cell, place) => cell.setData(place));
  }

  private showBoxes(): void {
    const rows = adrewardmanager.instance.getAdprogressCfg();
    const { list, adTimes } = adrewardmanager.instance.getAdTimesRewardDB();
    const times = Number(adTimes);
    // The last row's number fills the bar: 6 uses of 12 give 0.5, and further uses stay at 1.
    // Without rows the divisor is 1, which avoids a division by nothing.
    this.bar_times.progress = Math.min(1, times / (rows.at(-1)?.progress ?? 1));
    this.text_times.text = String(times);
    this.box.forEach((box, i) => {
      // Box i shows row i, so the table needs a row for each of the three boxes.
      const { ID, progress, item1, itemNum1 } = rows[i];
      const isTaken = list.includes(ID);
      // A box that needs 5 uses is ready from the fifth use on, until its ID is in the list of
      // those taken.
      const isReady = !isTaken && progress <= times;
      box.setItemId(item1);
      box.setCount(itemNum1);
      // Both cases are set, because the same icons are drawn again and would otherwise keep their
      // former look.
      if (isTaken) box.gray();
      else box.ungray();
      // Set again at each drawing, as a box becomes ready or is taken in the meantime; one that
      // isn't ready gets null in place of an action.
      box.enableIconClick(isReady ? () => askForGoods(box, () => Server.AdReward.getAdTimesReward(ID)) : null);
      this.point[i].active = isReady;
      this.text_need[i].text = String(progress);
    });
  }
}
