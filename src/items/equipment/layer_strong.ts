// Enhancing: one press raises all four pieces of the place, on to their next mastery.
import type { Label, Part } from '../../engine';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { effectText } from '../../widgets/effectwords';
import { tellShort } from '../../widgets/obtain/paying';
import { prices } from './costs';
import { equipmanager, MASTERY } from './equipmanager';
import { growthpage } from './equippage';
import type { masterystrip } from './masterystrip';

export class layer_strong extends growthpage {
  text_level!: Part<Label>;
  text_nextLevel!: Part<Label>;
  text_value!: Part<Label>;
  text_nextValue!: Part<Label>;
  mastery!: Part<masterystrip>;
  /**
   * Comes from the shared foot, under the costs' node.
   */
  text_caption!: Part<Label>;

  protected refresh(): void {
    const { piece } = this;
    const level = piece.getLevel();
    const { effectType1 } = piece.getBase();
    this.text_level.text = `${text('gearLevelNow')}${level}`;
    this.text_nextLevel.text = `${text('gearNextLevel')}${level + 1}`;
    this.text_value.text = text('gearAttributesNow') + effectText(effectType1, piece.getEffectValue());
    this.text_nextValue.text = text('gearNextAttributes') + effectText(effectType1, piece.getEffectValue(level + 1));
    this.mastery.show(this.place, MASTERY.ENHANCE);
    // Names the level at which the press will end, so it has to be written anew whenever the place
    // or its mastery changes.
    this.text_caption.text = text('enhanceCostPerLevel', this.nextStop);
    // The price is that of the shown piece, but it goes away only when the whole place is at the
    // cap: a finished piece may be on show while another can still grow.
    this.showPrice(this.isAtCap ? null : prices.enhance(piece));
  }
  /** The level at which a press ends, if there are goods enough: the next mastery's. */
  private get nextStop(): number {
    const gear = equipmanager.instance;
    const mastery = gear.getEquipMasterLevelByEquipList(gear.getEquipListByPos(this.place), MASTERY.ENHANCE);
    // Without a row for the next mastery, or with a level of 0 in it, infinity leaves the gear's
    // own maximum to decide. If the next mastery asked for level 40 and the maximum were 35, the
    // press would end at 35.
    return Math.min(gear.getEquipLvMasterDataByLevel(mastery + 1)?.equipLevel || Number.POSITIVE_INFINITY, gear.getEquipMaxLevel());
  }
  private get isAtCap(): boolean {
    const gear = equipmanager.instance;
    // An empty list passes this check too, so a place without gear counts as being at the cap.
    return gear.getEquipListByPos(this.place).every(piece => piece.getLevel() >= gear.getEquipMaxLevel());
  }

  /**
   * Missing materials are reported before the cap is looked at. The request carries the ids of
   * every piece in the place, not just the shown one.
   */
  protected grow(): void {
    const { missing } = this;
    if (missing) tellShort(missing.itemId);
    else if (this.isAtCap) tipsmanager.instance.refuse(text('gearFullyEnhanced'));
    else this.ask(() => Server.Equip.oneKeyEnhance(equipmanager.instance.getEquipListByPos(this.place).map(piece => piece.getID())));
  }
}
