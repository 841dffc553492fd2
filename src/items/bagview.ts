// The bag screen: all the player's items, and a figure who gives hints.
import { type Label, type Node, type Part, tween } from '../engine';
import type { basetopview } from '../foundation/basetopview';
import { baseview } from '../foundation/baseview';
import { text } from '../foundation/clientdb';
import { getRandomNum } from '../foundation/dice';
import { NET_EVT } from '../foundation/eventdef';
import { tipsmanager } from '../foundation/tipsmanager';
import { showFigure } from '../heroes/figure';
import { SYS_VIEW_ENUM } from '../rules/systems';
import type { hvlistview } from '../widgets/lists/hvlistview';
import type { iconinfotip } from '../widgets/popups/iconinfotip';
import { bagcell } from './bagcell';
import type { itemdata } from './itemdata';
import { itemmanager } from './itemmanager';
import { useItem } from './using';

const HINTS = ['bagHintOpenChests', 'bagHintLeavePills', 'bagHintMergeShards', 'bagHintTapItem', 'bagHintCallingCard'] as const;
const HINT_SECONDS = 10;
/** The figure who gives the hints: Chai Mi. */
const KEEPER = 'pet_10034';
/** For each event of using a restoring item, the text that confirms it. */
const USED = [
  [NET_EVT.ITEM_USE_HP, 'staminaIsBack'],
  [NET_EVT.ITEM_USE_MP, 'vigourIsBack'],
  [NET_EVT.ITEM_USE_WP, 'raidAttemptsAdded'],
] as const;

export class bagview extends baseview {
  node_top!: Part<basetopview>;
  node_spine!: Part<Node>;
  img_tipBg!: Part<Node>;
  text_tip!: Part<Label>;
  lv_content!: Part<hvlistview>;
  node_none!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.BAG);
    showFigure(this.node_spine, KEEPER, 0.86);
    for (const [name, words] of USED) this.addEvt(name, ({ count }: { count: number }) => tipsmanager.instance.flyMsg(text(words, count)));
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    this.showHint();
    this.schedule(() => this.showHint(), HINT_SECONDS);
  }

  updateView(): void {
    // what has been used up is counted as 0 until the server deletes it
    const items = itemmanager.instance
      .getBagItemList()
      .filter(item => item.getCount() > 0)
      .sort((a, b) => {
        const [left, right] = [a.getBase(), b.getBase()];
        return left.sort - right.sort || left.ID - right.ID || right.quality - left.quality;
      });
    this.lv_content.show(items, bagcell, (cell, item) => cell.setData(item, () => this.tellAbout(item)));
    this.node_none.active = !items.length;
  }

  private tellAbout(item: itemdata): void {
    tipsmanager.instance.showIconInfoTip(item, true, undefined, node => {
      const tip = node.components.find(component => 'setBagItemUseCallFunc' in component) as iconinfotip;
      tip.setBagItemUseCallFunc((id, quick) => useItem(id, quick === 1));
    });
  }

  /** Shows a random hint; the bubble pops up anew for each. */
  private showHint(): void {
    this.text_tip.text = text(HINTS[getRandomNum(0, HINTS.length - 1)]!);
    this.img_tipBg.setScale(0.01);
    tween(this.img_tipBg).to(0.5, { scale: 1 }, { easing: 'backOut' }).start();
  }
}
