import { clientdb } from '../../../foundation/clientdb';
import { awakeGains, raised } from '../../../rules/training';
import type { petdata } from '../../petdata';

/** The frame type of a skill that awakening brings. */
export const AWAKENED_FRAME = 2;

/** He as he will be one awakening level on, or (-1) as he was one level ago. */
export function awakenedBy(hero: petdata, step: 1 | -1): petdata {
  const awake = hero.getAwake() + step;
  const level = clientdb.instance.getStarLv(hero.getBaseID(), Math.max(awake, hero.getAwake())) ?? {};
  return hero.copyWith({ awake, baseAttr: raised(hero.getSvrData()!.baseAttr, awakeGains(level), step) });
}
