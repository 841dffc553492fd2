// The pop-up for choosing a language; a change restarts the game.
import { Button, type Node, type Part, Sprite } from '../engine';
import { basetip } from '../foundation/basetip';
import { textOf } from '../foundation/clientdb';
import { LanCfg } from '../foundation/landef';
import { lanmanager } from '../foundation/lanmanager';
import { configEnum } from '../foundation/urlconfig';

/**
 * Fills the list once, in onLoad, with one cell for each language code in the game's
 * configuration. The current language gets gold paper and the tick.
 */
export class lantip extends basetip {
  btn_close!: Part<Button>;
  node_list!: Part<Node>;
  /** Template of a language, hidden in the layout. */
  node_cell!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.btn_close.onClick(() => this.close());
    // Without a configuration or its lan list, the pop-up opens with no cells.
    (configEnum.getGameConfig()?.lan ?? []).forEach((code, i) => {
      const cell = this.node_cell.node.clone();
      cell.active = true;
      // The layout's cell is 88 high, so the cells follow each other at 104: the third stands 208
      // below the template.
      cell.y = this.node_cell.node.y - i * (cell.height + 16);
      this.node_list.addChild(cell);
      const isCurrent = code === lanmanager.instance.lanCode;
      cell.get(Sprite)!.path = isCurrent ? 'ui/kit/paper_gold' : 'ui/kit/paper';
      cell.find('mark')!.active = isCurrent;
      // Each configured code needs its entry in LanCfg, which gives the text of its name.
      cell.get(Button)!.text = textOf(LanCfg[code].textID);
      cell.get(Button)!.onClick(() => lanmanager.instance.changeLan(code));
    });
  }
}
