/*
 * Fills the pop-up from the hero as he is after the breakthrough, so the state before is worked
 * backwards from him. The names and level caps come from his big grade and the one below it, and
 * the gains from a comparison with a copy.
 */
import type { Label, Part } from '../../../engine';
import { intInFull } from '../../../foundation/amounts';
import { text } from '../../../foundation/clientdb';
import { LAST_POINT } from '../../../rules/training';
import type { petdata } from '../../petdata';
import { petmanager } from '../../petmanager';
import { compareHeroes } from '../comparison';
import { successtip } from '../successtip';
import { stepOf, withStep } from './steps';

/** The pop-up that shows what a breakthrough of the grade has brought. */
export class gradesuccesstip extends successtip {
  text_before!: Part<Label>;
  text_after!: Part<Label>;
  text_gain!: Part<Label[]>;

  protected showGains(hero: petdata): void {
    const bigGrade = hero.getBigGrade();
    const { name } = hero.getBase();
    const cap = (grade: number) => text('newLevelCap') + petmanager.instance.getMaxLvByGradeLv(hero.getQuality(), grade);
    // The first big grade has no +0: at 1 the texts go from the bare name to +1, at 3 from +2 to
    // +3.
    this.text_before.text = `${name}${bigGrade > 1 ? `+${bigGrade - 1}` : ''}\n${cap(bigGrade - 1)}`;
    this.text_after.text = `${name}+${bigGrade}\n${cap(bigGrade)}`;
    // The rows fill the four labels by index; a row without a next value would read +0.
    compareHeroes(withStep(hero, stepOf(hero, LAST_POINT + 1)!, -1), hero).forEach(({ name, now, next = now }, i) => {
      this.text_gain[i].text = `${name} +${intInFull(next - now)}`;
    });
  }
}
