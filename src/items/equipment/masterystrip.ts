// A strip with the mastery of a place's four pieces on one way of growing; it leads to the masteries' pop-up.
import type { Button, Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { inLine, rowEffects } from '../../widgets/effectwords';
import { equipmanager } from './equipmanager';

/**
 * Text keys in the order of the kinds, which count from 1: kind 2 reads index 1, refineMastery.
 */
const NAMES = ['enhanceMastery', 'refineMastery', 'starMastery'] as const;

export class masterystrip extends basecomponent {
  text_name!: Part<Label>;
  text_effects!: Part<Label>;
  btn_more!: Part<Button>;

  /**
   * The place and kind shown last. They are kept for the button, whose listener is set once and
   * reads them at each press.
   */
  private place = 1;
  private kind = 1;

  override onLoad(): void {
    super.onLoad();
    this.btn_more.onClick(() => tipsmanager.instance.showEquipMasterTip(this.place, this.kind));
  }

  /** kind 1 Enhance, 2 Refine, 3 Star. */
  show(place: number, kind: 1 | 2 | 3): void {
    this.place = place;
    this.kind = kind;
    const gear = equipmanager.instance;
    const level = gear.getEquipMasterLevelByEquipList(gear.getEquipListByPos(place), kind);
    // The lookups are taken off the manager without being called and later run as members of this
    // map, so they must not rely on `this` being the manager unless they are bound to it, as arrow
    // fields are.
    const rows = { 1: gear.getEquipLvMasterDataByLevel, 2: gear.getEquipQualityMasterDataByLevel, 3: gear.getEquipStarMasterDataByLevel };
    this.text_name.text = text(NAMES[kind - 1]!) + text('gearLevelOf', level);
    // When the row yields no effects, the line tells the player what to do instead of staying
    // blank.
    this.text_effects.text = inLine(rowEffects(rows[kind](level))) || text('enhanceAllFourPieces');
  }
}
