/*
 * Draws a skill, a pickup or an empty place on one card. Both public methods go through draw,
 * which resets the whole card, and then add what is particular to their case. A card can therefore
 * be shown again with other content and keeps nothing of the old.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, text } from '../../../foundation/clientdb';
import { C } from '../../../rules/colours';
import { SKILL_TYPE } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import type { OwnedSkill, SkillOffer } from '../skills/gatherskillpool';
import type { gatherskillslot } from './gatherskillslot';
import { offerIcon, rowIcon, skillIcon } from './skillicons';

/** Indexes into img_bg. */
const GROUND = { normal: 0, passive: 1, maxed: 2, empty: 3 };

/** A skill at one of its levels, on a card. The small card has no room for its description. */
export class gatherskillcard extends basecomponent {
  btn_card!: Part<Button>;
  img_bg!: Part<Node[]>;
  icon!: Part<gatherskillslot>;
  text_name!: Part<Label>;
  text_level!: Part<Label>;
  text_desc!: Part<Label>;
  node_new!: Part<Node>;
  /** The skills that go well with an offer. */
  related!: Part<gatherskillslot[]>;

  /** Shows a skill; without one the card is an empty place. */
  show(skill?: OwnedSkill): void {
    if (!skill) {
      this.draw(GROUND.empty);
      return;
    }
    const isMaxed = skill.level === skill.maxLevel;
    // Passive wins over maxed for the ground: a passive skill at its highest level keeps the
    // passive ground, and only the level text and its colour tell that it is maxed.
    this.draw(skill.type === SKILL_TYPE.bei_dong ? GROUND.passive : isMaxed ? GROUND.maxed : GROUND.normal, rowIcon(skill), skill.name, skill.desc);
    this.text_level.text = isMaxed ? text('nightRunMaxLevel') : text('nightRunLevel', skill.level);
    this.text_level.color = isMaxed ? C.shortInk : C.textSoft;
  }

  showOffer(offer: SkillOffer): void {
    const { id, level, maxLevel, aboutSkill } = offer;
    // An offer without a skill type is a pickup, and its id is looked up in another table. It
    // returns early, so it has no level, no new mark and no related skills.
    if (offer.type === SKILL_TYPE.NONE) {
      const pickup = clientdb.instance.getBaseVoById('gatherfightitem', id)!;
      this.draw(GROUND.passive, offerIcon(offer), pickup.name, pickup.instruction);
      return;
    }
    // The offer's maxLevel is added to the row because show compares the level with it. This call
    // must come first: draw, inside it, switches off the new mark and the related slots set below.
    this.show({ ...clientdb.instance.getSkillCfg(id, level)!, maxLevel });
    this.node_new.active = level === 1;
    const shown = aboutSkill.slice(0, this.related.length);
    for (const [i, other] of shown.entries()) {
      const slot = this.related[i];
      slot.node.active = true;
      // Centres the row of slots around 0. With three shown and a width of 60, x is -60, 0 and 60;
      // with two it is -30 and 30.
      slot.node.x = (i - (shown.length - 1) / 2) * slot.node.width;
      slot.show(skillIcon(other), gathermanager.instance.skillPool.getMySkillLv(other));
    }
  }

  private draw(ground: number, picture = '', name = '', desc = ''): void {
    for (const [i, node] of this.img_bg.entries()) node.active = i === ground;
    for (const slot of this.related) slot.node.active = false;
    // An empty place has its button disabled too; myskill gives even cards without a skill a click
    // handler.
    this.btn_card.enabled = this.icon.node.active = ground !== GROUND.empty;
    this.icon.show(picture);
    this.text_name.text = name;
    this.text_desc.text = desc;
    this.text_level.text = '';
    this.node_new.active = false;
  }
}
