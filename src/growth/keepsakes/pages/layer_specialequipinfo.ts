/*
 * Shows one hero's keepsake with the effects of its grade and stars and a list of notes.
 * updateData does all the filling and remembers the hero. The attributes button, wired once in
 * onLoad, needs that remembered hero, so updateData has to run before a tap.
 */
import type { Button, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { petdata } from '../../../heroes/petdata';
import type { Effect } from '../../../rules/effects';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import type { attrlines } from '../../pieces/attrlines';
import type { c_specialequipicon } from '../c_specialequipicon';
import { skillText } from '../showing';
import { specialequipmanager } from '../specialequipmanager';
import { keepsakenote } from './keepsakenote';

/** What a keepsake gives, and what its stars will change. */
export class layer_specialequipinfo extends basecomponent {
  specialequip_icon_1!: Part<c_specialequipicon>;
  btn_attrs!: Part<Button>;
  attrs_grade!: Part<attrlines>;
  attrs_star!: Part<attrlines>;
  notes!: Part<hvlistview>;

  private hero!: petdata;

  override onLoad(): void {
    super.onLoad();
    // Reads the field at the tap, so one handler serves whichever hero is shown.
    this.btn_attrs.onClick(() => tipsmanager.instance.showTip('prefab/specialequip/specialequipattrtip', this.hero));
  }

  updateData(hero: petdata): void {
    const keepsakes = specialequipmanager.instance;
    // An empty list becomes a single line of words, so a column is never blank.
    const orNone = (effects: Effect[]) => (effects.length ? effects : [text('noKeepsakeBonusesYet')]);
    // Must be compared before the next line overwrites the field. It is true on the first call,
    // when no hero is stored yet.
    const isNew = hero !== this.hero;
    this.hero = hero;
    this.specialequip_icon_1.setData(hero);
    this.attrs_grade.show(orNone(keepsakes.getGradeEffectData(hero)));
    this.attrs_star.show(orNone(keepsakes.getStarEffectData(hero)));
    // a star that changes two skills tells of both in one note
    const changes = keepsakes.getActiveSkillCfg(hero).filter(({ star }, i, all) => all[i + 1]?.star !== star);
    // The filter above drops an entry if the next one has the same star: of stars 1, 3, 3, 5 it
    // keeps the first, third and fourth. Equal stars must therefore stand side by side. The
    // description closes the list, so there is a note even without any change of skill.
    const notes = [
      ...changes.map(change => ({ head: text('keepsakeSkills'), words: skillText(change), stars: change.star })),
      { head: text('aboutKeepsake'), words: hero.getBase().specialEquip_desc, stars: 0 },
    ];
    this.notes.show(notes, keepsakenote, (note, { head, words, stars }) => note.show(head, words, stars), isNew);
  }
}
