/*
 * Fills one row of the box list and sends the claim for it. setData stores the box, and the click
 * handler, attached once on load, reads it only when clicked, so a row given another box claims
 * the one it shows.
 */
import type { Button, Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { c_icon } from '../../widgets/icons/c_icon';
import { showDrop } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { BOX, type StageBox } from './levelmanager';

/** One box: the stage that opens it, and what it holds. */
export class levelrewardcell extends basecomponent {
  label_condition!: Part<Label>;
  label_unreward!: Part<Label>;
  btn_get!: Part<Button>;
  content!: Part<hvlistview>;

  private box!: StageBox;

  override onLoad(): void {
    super.onLoad();
    this.btn_get.onClick(() => askForGoods(this.btn_get, () => Server.NorCopy.takeSceneBox(1, this.box.mapNum, this.box.sceneNum)));
  }

  /**
   * Whatever is not READY gets the label instead of the button; boxes already taken don't come
   * here, as levelmanager leaves them out of the list.
   */
  setData(_index: number, box: StageBox): void {
    this.box = box;
    const isReady = box.rewardBoxStatu === BOX.READY;
    this.label_condition.text = text('claimOnReachingStage', box.mapdataID);
    this.btn_get.node.active = isReady;
    this.label_unreward.node.active = !isReady;
    // Two parallel lists are joined by index, and a missing count becomes 0: icons [7, 9] with
    // counts [5] give five of 7 and none of 9.
    const drops = box.boxRewardShowIcon.map((objectID, i) => ({ objectID, objectCount: box.boxRewardShowCount[i] ?? 0 }));
    this.content.show(drops, c_icon, showDrop);
  }
}
