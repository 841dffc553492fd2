/*
 * Fills a treasure's tile from the manager's record and the player's shard count, and lines up
 * such tiles as a set.
 */
import type { Label, Node, Part, ProgressBar } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { countOf } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { c_icon } from '../../widgets/icons/c_icon';
import { treasuremanager } from './treasuremanager';

/** A treasure in a list: its stars or, until it is active, how far its shards have come. */
export class treasurecell extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  bar_shards!: Part<ProgressBar>;
  text_shards!: Part<Label>;
  node_ready!: Part<Node>;
  point!: Part<Node>;

  /** isPicture: the cell takes no taps. */
  setData(id: number, isPicture = false): void {
    const treasure = treasuremanager.instance.getTreasureByTypeID(id);
    const { name, chipId, compoundNum } = treasure.getBase();
    // For a picture this is false whatever the manager says, which keeps the highlight, the ready
    // band and the point off.
    const canGrow = !isPicture && treasuremanager.instance.canGrow(id);
    const { icon } = this;
    icon.setItem(treasure);
    icon.initStarUI();
    icon.setAniChecked(canGrow);
    // Grey is left for a treasure that is neither active nor able to grow.
    if (treasure.isActive() || canGrow) icon.ungray();
    else icon.gray();
    if (isPicture) icon.setNoClicking();
    else icon.enableIconClick(() => tipsmanager.instance.showTreasureTip(treasure, true));
    this.text_name.text = name;
    this.bar_shards.node.active = !isPicture && !treasure.isActive();
    // Spare shards must not overfill the bar: 30 of 20 would be 1.5 and is capped at 1, while the
    // text still reads 30/20.
    this.bar_shards.progress = Math.min(1, countOf(chipId) / compoundNum);
    this.text_shards.text = `${countOf(chipId)}/${compoundNum}`;
    // An active treasure that can grow gets the point without this band, whose words are about
    // merging.
    this.node_ready.active = canGrow && !treasure.isActive();
    this.point.active = canGrow;
  }
}

/** The members of a set in these cells, as one centred row. */
export function showMembers(cells: readonly treasurecell[], ids: readonly number[], isPicture = false): void {
  const PITCH = 150;
  cells.forEach((cell, i) => {
    cell.node.active = i < ids.length;
    // Three members stand at -150, 0 and 150, two at -75 and 75.
    cell.node.x = PITCH * (i - (ids.length - 1) / 2);
    if (cell.node.active) cell.setData(ids[i], isPicture);
  });
}
