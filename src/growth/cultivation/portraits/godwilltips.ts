/*
 * Fills a pop-up from one offer row and sends the exchange for it. receive stores the offer and
 * draws what stays the same, then hands showCounts to keepDrawn for the amounts. Nothing in
 * exchange closes the pop-up, so the player can go on trading with the same offer.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basetip } from '../../../foundation/basetip';
import { clientdb, countOf, type RowOf, text } from '../../../foundation/clientdb';
import { uihelper } from '../../../foundation/uihelper';
import { showFigure } from '../../../heroes/figure';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { C } from '../../../rules/colours';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { checkPrice } from '../../../widgets/obtain/paying';

/** Exchanges Pigment for the shards of one hero, and stays open for the next exchange. */
export class godwilltips extends basetip {
  btn_close!: Part<Button>;
  node_spine!: Part<Node>;
  text_name!: Part<Label>;
  img_quality!: Part<Sprite>;
  icon!: Part<c_icon>;
  text_shards!: Part<Label>;
  img_cost!: Part<Sprite>;
  text_cost!: Part<Label>;
  btn_exchange!: Part<Button>;

  /**
   * Set by receive and read by the hero and shardID getters, showCounts and exchange, so none of
   * them may run before receive.
   */
  private offer!: RowOf<'petchallenge'>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_exchange.onClick(this.exchange, this);
  }

  override receive(offer: RowOf<'petchallenge'>): void {
    this.offer = offer;
    const { name, quality, spineCode } = this.hero;
    this.text_name.text = name;
    this.img_quality.path = uihelper.instance.getPetIconByQuality(quality);
    this.img_cost.path = uihelper.instance.getIconResByID(offer.needItem);
    this.icon.setItemId(this.shardID);
    this.icon.setCount(offer.rewardNum);
    showFigure(this.node_spine, spineCode, 1);
    this.keepDrawn(this.showCounts);
  }

  /**
   * The row is taken to exist: an offer whose lockPetID has no pet row would already fail while
   * receive takes the hero apart.
   */
  private get hero(): RowOf<'pet'> {
    return clientdb.instance.getBaseVoById_not_Clone('pet', this.offer.lockPetID)!;
  }
  private get shardID(): number {
    return uihelper.instance.convertPetIDToStoneID(this.offer.lockPetID);
  }

  /**
   * Holding exactly the price counts as enough: with a price of 50, holding 49 gives C.short and
   * holding 50 gives C.light.
   */
  private showCounts(): void {
    const { needItem, itemNum } = this.offer;
    const held = countOf(needItem);
    this.text_shards.text = `${text('portraitShards', countOf(this.shardID))}/${this.hero.soulNum}`;
    this.text_cost.text = `${intToString(held)}/${itemNum}`;
    this.text_cost.color = held < itemNum ? C.short : C.light;
  }

  /**
   * The request goes out only if checkPrice accepts the price, and it carries just the hero's id,
   * not the price or the reward.
   */
  private exchange(): void {
    const { needItem, itemNum, lockPetID } = this.offer;
    if (checkPrice([{ itemId: needItem, need: itemNum }])) askForGoods(this.btn_exchange, () => Server.GodWill.challenge(lockPetID));
  }
}
