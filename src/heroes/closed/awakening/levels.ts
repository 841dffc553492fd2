import { clientdb } from '../../../foundation/clientdb';
import { awakeGains, raised } from '../../../rules/training';
import type { petdata } from '../../petdata';

/** The frame type of a skill that awakening brings. */
export const AWAKENED_FRAME = 2;

/** A copy of the hero one awakening level higher, or (-1) lower. */
export function awakenedBy(hero: petdata, step: 1 | -1): petdata {
  const awake = hero.getAwake() + step;
  const level = clientdb.instance.getStarLv(hero.getBaseID(), Math.max(awake, hero.getAwake())) ?? {};
  return hero.copyWith({ awake, baseAttr: raised(hero.getSvrData()!.baseAttr, awakeGains(level), step) });
}
