// Whether a hero's bond holds, and what it is worth.
import { clientdb, setting } from '../foundation/clientdb';
import { cell } from '../rules/effects';
import type { petdata } from './petdata';

const TOP_QUALITY = 8;

export const memberOf = (members: readonly petdata[], kind: number): petdata | undefined => members.find(member => member.getBaseID() === kind);
/** Whether all these kinds of heroes are among the members; 0 is an empty place. */
export const areTogether = (kinds: readonly number[], members: readonly petdata[]): boolean => kinds.every(kind => !kind || memberOf(members, kind));
export const bornQuality = (kind: number): number => clientdb.instance.getBaseVoById_not_Clone('pet', kind)?.quality ?? TOP_QUALITY;

export const isDestinyActive = (hero: petdata, index: number, members: readonly petdata[]): boolean =>
  hero.getAwake() >= setting('lock_pet_destiny_lv') && areTogether(hero.getAllGroup()[index].pet1, members);

/** A bond's quality, which is the lowest of those who share it, and its effects. While it doesn't hold, partners count with their base quality. */
export function getDestinyQuality(hero: petdata, index: number, members: readonly petdata[]): { quality: number; eftType: number[]; eftValue: number[] } {
  const db = clientdb.instance;
  const { isActive, pet1 } = hero.getAllGroup()[index];
  const partners = pet1.filter(Boolean).map(kind => (isActive ? memberOf(members, kind)!.getQuality() : bornQuality(kind)));
  const quality = Math.min(TOP_QUALITY, hero.getQuality(), ...partners);
  const row = db.getBaseVoById_not_Clone('petdestiny', hero.getBaseID()) ?? {};
  const effects = [1, 2].flatMap(n => db.getBaseVoById_not_Clone('petdestinyeffect', cell(row, `effect${index + 1}_${n}`)) ?? []);
  return { quality, eftType: effects.map(({ type }) => type), eftValue: effects.map(effect => cell(effect, `value${quality}`)) };
}
