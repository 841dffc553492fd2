// The Star Up page: fifteen stars, each with a bonus of its own.
import type { Button, Label, Node, Part } from '../../engine';
import { clientdb, setting, text } from '../../foundation/clientdb';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { tellShort } from '../../widgets/obtain/paying';
import { cell_risestar } from './cell_risestar';
import { prices } from './costs';
import { equipmanager, MASTERY } from './equipmanager';
import { growthpage } from './equippage';
import { showStars } from './stars';

export class layer_risestar extends growthpage {
  node_stars!: Part<Node>;
  text_none!: Part<Label>;
  lv_star!: Part<hvlistview>;
  btn_master!: Part<Button>;

  /** The piece and star to which the list was last scrolled. */
  private at = '';

  override onLoad(): void {
    super.onLoad();
    // The place is read when the button is pressed, so this one listener also serves places that
    // the page turns to later.
    this.btn_master.onClick(() => tipsmanager.instance.showEquipMasterTip(this.place, MASTERY.STAR));
  }

  protected refresh(): void {
    const { piece } = this;
    // Level 7 lights two marks in the second colour: (7 - 1) % 5 + 1 = 2, and 7 / 5 rounds up to
    // 2.
    showStars(this.node_stars, piece.getStarLevel());
    this.text_none.node.active = !piece.getStarLevel();
    const set = equipmanager.instance.getEquipListByPos(this.place);
    this.btn_master.text = text('starMastery') + text('gearLevelOf', equipmanager.instance.getEquipMasterLevelByEquipList(set, MASTERY.STAR));
    const rows = Object.values(clientdb.instance.getEquipStarlv() ?? {});
    this.lv_star.show(rows, cell_risestar, (cell, row) => cell.setData(piece, row, row.ID));
    // the next star comes into sight
    const at = `${piece.getID()}:${piece.getStarLevel()}`;
    // The list moves only when the piece or its star level has changed; any other refresh leaves
    // it where the player scrolled it. Items count from 0, so with rows in order of level, level 7
    // scrolls to item 6, the star just reached, and the next one follows it. Level 0 would give -1
    // and is held at 0.
    if (this.at !== at) this.lv_star.scrollToItem(Math.max(0, piece.getStarLevel() - 1));
    this.at = at;
    // At the highest star there is nothing left to pay for, so no price is worked out.
    this.showPrice(piece.isMaxStarLevel() ? null : prices.star(piece), this.isOldEnough);
  }
  private get isOldEnough(): boolean {
    return player.getLevel() >= setting('equip_star_level');
  }

  /**
   * Refusals come in a fixed order: the player's level, then the highest star, then missing
   * materials. The inner choice asks for the level again, so a player below it is told of the
   * level even if the piece has all its stars.
   */
  protected grow(): void {
    const { missing } = this;
    if (!this.isOldEnough || this.piece.isMaxStarLevel()) tipsmanager.instance.refuse(text(this.isOldEnough ? 'gearAllStarsReached' : 'levelTooLowToStarUp'));
    else if (missing) tellShort(missing.itemId);
    else this.ask(() => Server.Equip.star(this.piece.getID()));
  }
}
