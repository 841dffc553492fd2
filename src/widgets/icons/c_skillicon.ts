/*
 * Draws one skill of a hero and answers taps on it. setData stores the hero and the skill and
 * draws the type, the picture and the stars. A tap reads the stored fields: it hands the hero to
 * the callback if there is one, else it opens the skill's tip.
 */
import { Button, type Label, type Part, type Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { iconrecord } from '../../foundation/basedata';
import { clientdb, type RowOf, text } from '../../foundation/clientdb';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { tipsmanager } from '../../foundation/tipsmanager';
import { showRow } from './iconparts';

/**
 * The skill type that is labelled as basic; every other type gets the ultimate mark.
 */
const BASIC = 1;
const STAR = { step: 20, x: 0, y: -44, path: 'ui/common3/common3_1405' };

/** One skill of a hero: its picture, whether it is the basic one, its stars. A touch tells what it does. */
export class c_skillicon extends basecomponent {
  img_frame!: Part<Sprite>;
  img_icon!: Part<Sprite>;
  img_type!: Part<Sprite>;
  label_type!: Part<Label>;

  private hero: iconrecord | null = null;
  private skill: RowOf<'skillnew'> | null = null;
  private needAwakeLv?: number;
  private frameType?: number;
  private callback: ((hero: iconrecord | null) => void) | null = null;

  override onLoad(): void {
    super.onLoad();
    this.node.get(Button)!.onClick(this.onClick, this);
  }

  /** The hero may be a record or a row. needAwakeLv: the awakening that opens the skill. */
  setData(hero: iconrecord | { ID: number }, skill?: RowOf<'skillnew'> | null, needAwakeLv?: number, frameType?: number): void {
    // Only a record has getBase; a row is exchanged for its record by ID.
    this.hero = 'getBase' in hero ? hero : clientdb.instance.getDataByID(hero.ID);
    this.skill = skill ?? null;
    // Without a skill nothing is redrawn, and since the field is now null, a tap opens no tip.
    if (!skill) return;
    this.needAwakeLv = needAwakeLv;
    this.frameType = frameType;
    this.img_type.node.active = true;
    // The sum is the last digit of the picture's name: type 1 gives common3_036, the one the
    // prefab starts with.
    replaceSpriteFrame(this.img_type.node, `ui/common3/common3_03${5 + skill.type}`);
    this.label_type.text = text(skill.type === BASIC ? 'basicSkillMark' : 'ultimateMark');
    replaceSpriteFrame(this.img_icon.node, `icon/skillicon/${skill.code}/spriteFrame`);
    showRow(this.node, 'img_star', skill.showStar, (star, i) => {
      // Centres the row: three stars stand at x -20, 0 and 20, two at -10 and 10.
      star.setPosition(STAR.step * i - (STAR.step / 2) * (skill.showStar - 1) + STAR.x, STAR.y);
      replaceSpriteFrame(star, STAR.path);
    });
  }

  showGray(isGray: boolean): void {
    this.img_icon.gray = isGray;
  }

  /**
   * Called without a callback it drops an earlier one, so that taps open the skill's tip again.
   */
  enableIconClick(callback?: ((hero: iconrecord | null) => void) | null): void {
    this.callback = callback ?? null;
    this.node.get(Button)!.interactable = true;
  }

  private onClick(): void {
    if (this.callback) this.callback(this.hero);
    else if (this.skill) tipsmanager.instance.showSkillMsg(this.node, this.hero!, this.skill, this.needAwakeLv, this.frameType);
  }
}
