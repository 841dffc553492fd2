// The pop-up of the stages' reward boxes: the next ones with their contents, and which of them can be opened.
import type { Button, Part, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { fitToList } from '../../widgets/popups/fittolist';
import { levelmanager } from './levelmanager';
import { levelrewardcell } from './levelrewardcell';

export class levelrewardtip extends basetip {
  btn_close!: Part<Button>;
  ground!: Part<Sprite>;
  lv_cell_ts!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.refresh);
  }

  private refresh(): void {
    const boxes = levelmanager.instance.getMapRewardTenData();
    this.lv_cell_ts.show(boxes, levelrewardcell, (cell, box, index) => cell.setData(index, box));
    fitToList(this, this.lv_cell_ts, { ground: [this.ground.node] });
    if (!boxes.length) this.close();
  }
}
