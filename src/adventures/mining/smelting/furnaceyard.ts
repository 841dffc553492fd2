/*
 * Draws the player's furnaces from miningmanager and offers the ways to shorten the current
 * smelting. onLoad wires the buttons, links the small furnaces for dragging and registers the
 * drawing; updateView then hands each tile its record. The speed-up handlers take the furnace from
 * ts_curSmelter, so they act on whatever the last drawing put there.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { ADVERT } from '../../../rules/adverts';
import { FURNACE_STATE } from '../../../rules/constants';
import { type advertbutton, offerOf } from '../../../widgets/advertbutton';
import { checkPrice } from '../../../widgets/obtain/paying';
import { miningmanager } from '../miningmanager';
import type { c_smelter } from './c_smelter';
import type { SmeltResult } from './tip_mining_smeltcomplete';

/** The row of furnaces, and a large view of the one that is melting, with its time and the ways to hurry it. */
export class furnaceyard extends basecomponent {
  ts_curSmelter!: Part<c_smelter>;
  smelter!: Part<c_smelter[]>;
  node_melting!: Part<Node>;
  text_time1!: Part<Label>;
  btn_speed!: Part<Button>;
  btn_ad_speed!: Part<advertbutton>;
  /** What the advert saves. */
  text_saves!: Part<Label>;
  text_idle!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    // The furnace is looked up at the moment of the claim, because another may be melting by then.
    this.btn_ad_speed.onClaim(claim => claim(this.ts_curSmelter.getData().furnaceID));
    this.text_saves.text = text('savesTime', formatclock(offerOf(ADVERT.FURNACE_RUSH)?.row.parm1[0] ?? 0));
    this.btn_speed.onClick(() => {
      // One item is enough to open the pop-up, where the number to spend is chosen.
      const [{ itemId }] = clientdb.instance.getSmelterTimeSpeedItemAndValue();
      if (checkPrice([{ itemId, need: 1 }])) tipsmanager.instance.showSmelterInfo(this.ts_curSmelter.getData());
    });
    // Each furnace gets the whole row, itself included; c_smelter ignores a drop on its own place.
    for (const smelter of this.smelter) smelter.onTouch(this.smelter);
    this.addEvt(NET_EVT.MINING_SMELT_COMPLETE, (result: SmeltResult) => tipsmanager.instance.showTip('prefab/mining/tip_mining_smeltcomplete', result));
    this.keepDrawn(this.updateView);
    this.eachSecond(this.redraw);
  }

  /**
   * Needs at least one furnace in the list, as the first one stands in when none is melting. Tiles
   * beyond the end of the list are hidden and keep their old record, or none.
   */
  private updateView(): void {
    const mine = miningmanager.instance;
    const furnaces = mine.getFurnaceList();
    const melting = mine.getFurnaceIn(FURNACE_STATE.MELTING);
    this.smelter.forEach((smelter, i) => {
      smelter.node.active = i < furnaces.length;
      if (furnaces[i]) smelter.setData(furnaces[i]);
    });
    this.ts_curSmelter.setData(melting ?? furnaces[0]);
    this.node_melting.active = !!melting;
    this.text_idle.node.active = !melting;
    // With nothing melting, the words depend on whether the first furnace still holds an ore: a
    // materialID of 0 reads as empty.
    this.text_idle.text = text(furnaces[0].materialID ? 'smelted' : 'furnaceEmpty');
    // Worked out again at each drawing, which is what makes the clock count down.
    if (melting) this.text_time1.text = formatclock(mine.getToCompleteTime(melting), 3);
  }
}
