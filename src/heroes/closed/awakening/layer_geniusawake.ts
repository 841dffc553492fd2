/*
 * Shows what the next awakening of a hero brings and costs, and sends the request. updateData
 * takes a hero and starts an empty choice; updateView then reads the next level, cuts the choice
 * down to what is still there and fills the stand, the sheet and the slots. Materials are of two
 * kinds: plain goods, counted from the stock, and those the player picks in a tip, counted from
 * the choice. Both kinds must be complete before the request is sent.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, countOf, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { uihelper } from '../../../foundation/uihelper';
import type { c_specialequipicon2 } from '../../../growth/keepsakes/pieces/c_specialequipicon2';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { awakeMaterials, isChosen, type Material } from '../../../rules/training';
import type { c_costitem } from '../../../widgets/icons/c_costitem';
import type { c_skillicon } from '../../../widgets/icons/c_skillicon';
import { checkPrice } from '../../../widgets/obtain/paying';
import { showFigure } from '../../figure';
import type { HeroGrowthPage } from '../../growth/funcsview';
import type { petdata } from '../../petdata';
import { petmanager } from '../../petmanager';
import type { awakestars } from '../awakestars';
import { compareHeroes, type comparison } from '../comparison';
import { showGlow } from '../glow';
import { awakechoice } from './awakechoice';
import { AWAKENED_FRAME, awakenedBy } from './levels';

/** The slots share this width. */
const SLOTS_WIDTH = 640;

/** Awakens a hero by one level, for goods and for the heroes and Stand-in Cards that the player chooses. */
export class layer_geniusawake extends basecomponent implements HeroGrowthPage {
  node_spine!: Part<Node>;
  stars_now!: Part<awakestars>;
  img_arrow!: Part<Sprite>;
  stars_next!: Part<awakestars>;
  attrs!: Part<comparison>;
  node_skills!: Part<Node>;
  skill_now!: Part<c_skillicon>;
  skill_next!: Part<c_skillicon>;
  text_skill!: Part<Label>;
  icon_keepsake!: Part<c_specialequipicon2>;
  node_price!: Part<Node>;
  slot!: Part<c_costitem[]>;
  btn_awake!: Part<Button>;
  text_full!: Part<Label>;

  private hero!: petdata;
  private materials: Material[] = [];
  /**
   * Made anew by each updateData, so picks do not pass from one hero to another, nor outlast an
   * awakening.
   */
  private choice!: awakechoice;

  override onLoad(): void {
    super.onLoad();
    this.icon_keepsake.hideMsg();
    this.btn_awake.onClick(() => this.onAwakeClicked());
    this.addEvt(NET_EVT.PET_AWAKE, () => tipsmanager.instance.showAwakeSuccessTip(this.hero));
  }

  updateData(hero: petdata): void {
    this.hero = hero;
    this.choice = new awakechoice(hero);
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    const { hero } = this;
    const level = hero.getNextAwakeLevel();
    this.materials = awakeMaterials(level ?? {});
    // Has to run before showSlots, which counts the picks: heroes or cards that have been used up
    // elsewhere must not fill a slot.
    this.choice.prune(this.materials);
    this.text_full.node.active = !level;
    this.node_price.active = !!level;
    showFigure(this.node_spine, hero);
    // At the last level there is no next one, so undefined is passed and only the present state is
    // shown.
    this.showChange(level && awakenedBy(hero, 1));
    this.showSkill(!level);
    this.showSlots();
  }

  private showChange(next?: petdata): void {
    const { hero } = this;
    const [now, cap] = [petmanager.instance.getCurUnLockGradeLv(hero), petmanager.instance.getNextUnLockGradeLv(hero)];
    // The realm cap gets a second value only if it really rises; with 100 now and 100 next, the
    // row shows just 100.
    this.attrs.show([{ name: text('realmCap'), now, next: next && cap > now ? cap : undefined }, ...compareHeroes(hero, next)]);
    this.stars_now.show(hero.getQuality(), hero.getAwake());
    // The left plate mirrors the right one about the middle, and moves to the middle when it
    // stands alone.
    this.stars_now.node.x = next ? -this.stars_next.node.x : 0;
    this.img_arrow.node.active = this.stars_next.node.active = !!next;
    if (next) this.stars_next.show(hero.getQuality(), next.getAwake());
  }

  /** Shows the skill that awakening will improve; else the keepsake that the next level unlocks; else a line of text. */
  private showSkill(isFull: boolean): void {
    const { hero } = this;
    const { skillList, desc } = clientdb.instance.getAwakeViewShowSkillByPetData(hero);
    const hasSkill = !!skillList[1];
    // The keepsake shows just one level ahead of its unlocking: one that unlocks at level 6 shows
    // while the hero is at 5.
    const hasKeepsake = !hasSkill && hero.getBase().unlockSpecialEquipLv === hero.getAwake() + 1;
    this.node_skills.active = hasSkill;
    this.icon_keepsake.node.active = hasKeepsake;
    this.text_skill.text = hasSkill || hasKeepsake || isFull ? '' : desc || text('nextAwakeningRaisesAttributes');
    if (hasKeepsake) this.icon_keepsake.setData(hero);
    if (!hasSkill) return;
    // The first two entries of the list are the skill now and the skill after. One without
    // awakening data gets level 0 and frame 0.
    [this.skill_now, this.skill_next].forEach((icon, i) => {
      const level = skillList[i]?.awakeData;
      icon.setData(hero, skillList[i]?.skillData, level?.awake ?? 0, level ? AWAKENED_FRAME : 0);
    });
    this.skill_next.showGray(true);
  }

  // ---- materials ----

  private countIn = ({ itemId }: Material, slot: number): number => (isChosen(itemId) ? this.choice.countIn(slot) : countOf(itemId));
  private get isComplete(): boolean {
    return this.materials.every((material, slot) => this.countIn(material, slot) >= material.need);
  }

  private showSlots(): void {
    const { materials } = this;
    // Worked out on a trial choice of its own, so the red points tell what could be filled and not
    // what has been.
    const canFill = awakechoice.canFill(this.hero, materials);
    this.slot.forEach((cell, slot) => {
      const material = materials[slot];
      cell.node.active = !!material;
      if (!material) return;
      const have = this.countIn(material, slot);
      // Each slot gets an equal share of the width, centred on 0: three slots stand at about -213,
      // 0 and 213, a single one at 0.
      cell.node.x = (SLOTS_WIDTH / materials.length) * (slot - (materials.length - 1) / 2);
      cell.setData({ ...material, have });
      if (isChosen(material.itemId) && !have) cell.icon_ts.showWanted();
      // Plain goods get null here, since there is nothing to pick for them.
      cell.setCallBack(isChosen(material.itemId) ? () => this.choose(material, slot) : null);
      uihelper.instance.addRedPoint(cell.node, { x: 46, y: 78 }, 1, point => (point.active = canFill[slot]));
    });
    showGlow(this.btn_awake.node, this.isComplete);
  }

  private choose({ itemId, need }: Material, slot: number): void {
    // The tip gets this very object and reads its picks from it, so the callback must write to the
    // same one, even if updateData has since made another.
    const { choice } = this;
    tipsmanager.instance.showAwakeItemPreview(itemId, this.hero, need, choice, slot, list => {
      choice.set(slot, list);
      // The picks are stored in any case; only the redraw depends on the page still being valid.
      if (this.isValid) this.redraw();
    });
  }

  private onAwakeClicked(): void {
    // Plain goods are checked first, by checkPrice, which ends the attempt if it fails. The test
    // of isComplete after it then catches slots that lack picks.
    if (!checkPrice(this.materials.filter(({ itemId }) => !isChosen(itemId)))) return;
    if (!this.isComplete) tipsmanager.instance.refuse(text('notEnoughToAwaken'));
    else
      askForGoods(
        this.btn_awake,
        () => Server.Pet.awake(this.hero.getID(), this.choice.payload),
        () => this.updateData(this.hero),
      );
  }
}
