// Refining: step by step to the end of a quality, and on into the next.
import type { Label, Part, Skeleton, Sprite } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { countOf, text } from '../../foundation/clientdb';
import { qualityColour } from '../../foundation/qualitycolour';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { nextQualityOf } from '../../rules/gear';
import { SHOP } from '../../rules/shops';
import { effectLines } from '../../widgets/effectwords';
import type { c_icon } from '../../widgets/icons/c_icon';
import { isCovered, tellShort } from '../../widgets/obtain/paying';
import { shops } from '../ports';
import { prices } from './costs';
import type { equipdata } from './equipdata';
import { equipmanager, MASTERY } from './equipmanager';
import { growthpage } from './equippage';
import type { masterystrip } from './masterystrip';

/** From this quality on, missing stones are bought here. */
const BUYS_FROM = 3;

export class layer_purify extends growthpage {
  icon_now!: Part<c_icon>;
  icon_next!: Part<c_icon>;
  text_now!: Part<Label>;
  caption_next!: Part<Label>;
  text_next!: Part<Label>;
  img_arrow!: Part<Sprite>;
  mastery!: Part<masterystrip>;
  eft_refined!: Part<Skeleton>;

  private shown?: equipdata;
  /** The steps of the shown piece before the one that was asked for; a refused step leaves no mark. */
  private before = 0;

  override onLoad(): void {
    super.onLoad();
    this.keepAsked(() => shops.getGoods(SHOP.TOWER) || shops.query(SHOP.TOWER));
    this.eft_refined.node.active = false;
    this.eft_refined.onComplete(() => {
      this.eft_refined.node.active = false;
      this.showSteps();
      if (this.piece.getAdvance() > this.before) this.icon_now.showEquipUpQuality(this.piece.getAdvance());
    });
  }

  /** Redraws the page; the steps of a piece that is being refined wait until the light over it has gone out. */
  protected refresh(): void {
    this.showCosts();
    if (!this.eft_refined.node.active || this.shown !== this.piece) this.showSteps();
  }

  private showCosts(): void {
    this.showPrice(prices.refine(this.piece));
    this.btn_grow.text = text(this.missing && this.isRich ? 'buyMissingMaterials' : 'refine');
    this.mastery.show(this.place, MASTERY.REFINE);
  }
  private get isRich(): boolean {
    return this.piece.getQuality() >= BUYS_FROM && !!shops.getGoods(SHOP.TOWER);
  }

  private showSteps(): void {
    const { piece } = this;
    this.shown = piece;
    const steps = piece.getAdvance() + 1;
    const isLast = steps >= piece.getMaxAdvanceLevel();
    show(this.icon_now, piece);
    this.text_now.text = effectLines(piece.getAdvanceValue()).join('\n');
    for (const part of [this.img_arrow, this.icon_next, this.caption_next, this.text_next]) part.node.active = piece.getMaxAdvanceLevel() > 0;
    if (!piece.getMaxAdvanceLevel()) return;
    const { ID } = piece.getBase();
    const next = equipmanager.instance.createEquipByID(isLast ? nextQualityOf(ID) : ID);
    next.setData(0, { enhance: piece.getEnhance(), star: piece.getStarLevel(), advance: isLast ? 0 : steps });
    show(this.icon_next, next);
    // the next quality starts its refining anew, so the last step shows no next values
    this.text_next.node.active = !isLast || !next.getMaxAdvanceLevel();
    this.text_next.text = effectLines(piece.getAdvanceValue(steps)).join('\n');
  }

  protected grow(): void {
    const { missing } = this;
    if (!missing) {
      this.before = this.piece.getAdvance();
      this.eft_refined.node.active = true;
      this.eft_refined.play('wait');
      this.ask(() => Server.Equip.advance(this.piece.getID()));
      return;
    }
    if (!this.buyMissing()) tellShort(missing.itemId);
  }

  /** Offers to buy, in one go, all missing materials that the shop sells; false: it sells none of them. */
  private buyMissing(): boolean {
    const goods = this.isRich ? (shops.getGoods(SHOP.TOWER) ?? []) : [];
    const wanted = this.price
      .filter(cost => !isCovered(cost))
      .flatMap(({ itemId, need }) => goods.filter(entry => entry.objID === itemId).map(entry => ({ ...entry, needNum: need - countOf(itemId) })));
    if (!wanted.length) return false;
    audiomanager.instance.playUIWarningEffect();
    tipsmanager.instance.showEquipOneBuyTip(SHOP.TOWER, wanted);
    return true;
  }
}

function show(icon: c_icon, piece: equipdata): void {
  icon.setItem(piece);
  icon.setNoClicking();
  const colour = qualityColour(piece.getQuality(), 'paper');
  icon.showNameBottom(2, colour, undefined, 0, 20);
}
