/*
 * Fills the page from two independent answers of specialequipmanager: the price of the next star,
 * and the first skill change not yet reached. Without a price there is no star ahead, so the
 * second icon goes and the price bar shows its end text. Without a change the note is hidden;
 * otherwise it is fitted to its words and the well and rows take up the room.
 */
import type { Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import type { petdata } from '../../../heroes/petdata';
import { Server } from '../../../net/csdefmanager';
import type { changerows } from '../../pieces/changerows';
import type { pricebar } from '../../pieces/pricebar';
import type { c_specialequipicon } from '../c_specialequipicon';
import { byType, skillText } from '../showing';
import { specialequipmanager } from '../specialequipmanager';
import type { keepsakenote } from './keepsakenote';

/** The next star of a keepsake, and the next change of a skill that lies ahead. */
export class layer_specialequipstar extends basecomponent {
  specialequip_icon_1!: Part<c_specialequipicon>;
  specialequip_icon_2!: Part<c_specialequipicon>;
  well!: Part<Sprite>;
  changes!: Part<changerows>;
  node_skill!: Part<keepsakenote>;
  price!: Part<pricebar>;

  updateData(hero: petdata): void {
    const keepsakes = specialequipmanager.instance;
    const { star } = hero.getSpecialEquip();
    const [price, change] = [keepsakes.getStarPrice(hero), keepsakes.getNextSkillChange(hero)];
    const attrAt = (stars: number) => byType(keepsakes.getStarEffectData(hero, stars));
    this.specialequip_icon_1.setData(hero);
    this.specialequip_icon_2.setData(hero);
    this.specialequip_icon_2.setStar(star + 1);
    this.specialequip_icon_2.node.active = !!price;
    // At the last star the second argument is undefined, so no row beyond the table is looked up.
    this.changes.show(attrAt(star), price ? attrAt(star + 1) : undefined);
    this.node_skill.node.active = !!change;
    // The change can lie several stars ahead: at star 1, with skills only at stars 3 and 5, the
    // note names 3.
    if (change) this.showSkill(skillText(change), change.star);
    if (price) this.price.offer(text('starUpTab'), price, () => Server.SpecialEquip.awake(hero.getID()));
    else this.price.showEnd(text('keepsakeAllStarsEarned'));
  }

  /** What a short note leaves free goes to the rows above it. */
  private showSkill(words: string, stars: number): void {
    this.node_skill.show(text('keepsakeSkills'), words, stars);
    // Has to follow show, because the room left over depends on the words.
    const room = this.node_skill.fit();
    const above = [this.well.node, this.changes.node];
    for (const node of above) node.height += room;
    // With 20 to spare, a well of 112 grows to 132 and moves by 10, which keeps one edge in place
    // for a node that hangs by its middle.
    for (const node of [this.node_skill.node, ...above]) node.y -= room / 2;
  }
}
