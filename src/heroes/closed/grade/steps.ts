// The steps of a hero's grade, as the table has them.
import { clientdb, type RowOf } from '../../../foundation/clientdb';
import { gradeGains, raised } from '../../../rules/training';
import type { petdata } from '../../petdata';

/** The row of a grade step, counted from 1; the ninth is the breakthrough. */
export const stepOf = (hero: petdata, step: number): RowOf<'petgrade'> | undefined => clientdb.instance.getGradeNeed(hero.getBigGrade(), step);

/** A copy of the hero with the gains of a step, or (times -1) without them. */
export const withStep = (hero: petdata, step: RowOf<'petgrade'>, times = 1): petdata =>
  hero.copyWith({ grade: hero.getGrade() + times, baseAttr: raised(hero.getSvrData()!.baseAttr, gradeGains(step, hero.getQuality()), times) });
