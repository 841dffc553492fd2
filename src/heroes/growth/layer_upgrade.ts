// A hero's page with his attributes, skills and story.
import type { Label, Part } from '../../engine';
import { intInFull } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, text } from '../../foundation/clientdb';
import { inPercent } from '../../foundation/numbers';
import type { attrdata } from '../../rules/attributes';
import type { c_skillicon } from '../../widgets/icons/c_skillicon';
import type { petdata } from '../petdata';
import type { HeroGrowthPage } from './funcsview';

/** The base damage of a critical hit, in 1/10000. */
const CRIT_HURT = 15000;

export class layer_upgrade extends basecomponent implements HeroGrowthPage {
  label_job!: Part<Label>;
  label_hp!: Part<Label>;
  label_atk!: Part<Label>;
  label_def1!: Part<Label>;
  label_def2!: Part<Label>;
  label_speed!: Part<Label>;
  label_addhurt!: Part<Label>;
  label_subhurt!: Part<Label>;
  label_exact!: Part<Label>;
  label_dodge!: Part<Label>;
  label_crit!: Part<Label>;
  label_uncrit!: Part<Label>;
  label_critHurt!: Part<Label>;
  label_critHurtSub!: Part<Label>;
  skill1!: Part<c_skillicon>;
  skill2!: Part<c_skillicon>;
  label_skill1!: Part<Label>;
  label_skill2!: Part<Label>;
  text_skill1!: Part<Label>;
  text_skill2!: Part<Label>;
  label_name!: Part<Label>;
  text_story!: Part<Label>;

  /**
   * The attributes are summed inside the callback, so each run of it reads the hero anew instead
   * of repeating the sums from the first drawing.
   */
  updateData(hero: petdata): void {
    this.keepDrawn(() => this.show(hero, hero.getSumAttr()));
  }

  /**
   * Fills every label from the hero's base row and the given sums. It writes all of them on each
   * call, so nothing of a hero shown before stays behind.
   */
  show(hero: petdata, a: Readonly<attrdata>): void {
    const row = hero.getBase();
    this.label_job.text = text('heroRole') + row.petJob;
    // Whole numbers, written in full, unlike the rates further down.
    const values: [Label, number][] = [
      [this.label_hp, a._hp],
      [this.label_atk, a._atk],
      [this.label_def1, a._def1],
      [this.label_def2, a._def2],
      [this.label_speed, a._speed],
    ];
    for (const [label, value] of values) label.text = intInFull(value);
    // These are in 1/10000. Only critical damage has a base that the attributes leave out: a bonus
    // of 2000 is shown as 15000 + 2000 = 17000, which is 170 percent.
    const rates: [Label, number][] = [
      [this.label_addhurt, a._addhurt],
      [this.label_subhurt, a._subhurt],
      [this.label_exact, a._exact],
      [this.label_dodge, a._dodge],
      [this.label_crit, a._crit],
      [this.label_uncrit, a._uncrit],
      [this.label_critHurt, CRIT_HURT + a._critHurt],
      [this.label_critHurtSub, a._critHurtSub],
    ];
    for (const [label, rate] of rates) label.text = inPercent(rate);

    // The const assertion keeps each row a tuple, so that icon, labels and skill keep their own
    // types when taken apart.
    for (const [icon, name, words, skill] of [
      [this.skill1, this.label_skill1, this.text_skill1, hero.getNorSkill()],
      [this.skill2, this.label_skill2, this.text_skill2, hero.getBigSkill()],
    ] as const) {
      // The record may be missing. Name and description then become empty rather than keeping the
      // words of an earlier skill.
      const shown = clientdb.instance.getBaseVoById('skillnew', skill.getId());
      icon.setData(hero, shown, 0);
      name.text = shown?.name ?? '';
      words.text = shown?.descr ?? '';
    }
    this.label_name.text = row.name;
    this.text_story.text = row.instruction;
  }
}
