// The part of the roster that knows who is in the Group Portrait, and what that adds. Nothing in the game puts anybody into it.
import { clientdb, type RowOf, setting } from '../foundation/clientdb';
import { player } from '../foundation/ports';
import type { attrdata } from '../rules/attributes';
import { attrOf, type ByType, cell, type Effect, sumOf } from '../rules/effects';
import { sumBy } from '../rules/maths';
import type { petdata } from './petdata';
import { petroster } from './petroster';

type PortraitRow = RowOf<'petpanorama'>;

const rowOf = (kind: number) => clientdb.instance.getBaseVoById_not_Clone('petpanorama', kind);
function effectsIn(row: PortraitRow): Effect[] {
  const effects: Effect[] = [];
  for (let n = 1; cell(row, `value${n}`); n++) effects.push({ type: cell(row, `extravalue${n}`), value: cell(row, `value${n}`) });
  return effects;
}

/** The roster's lookups for the Group Portrait. Wherever a camp is asked for, 0 means all of them. */
export class petcollection extends petroster {
  /** The heroes in the Group Portrait, by their kind. */
  private readonly _petPanoramaList = new Map<number, petdata[]>();

  /** Keeps a hero in the portrait while his awakening is high enough. check: his quality must reach that number, too. */
  updatePetPanorama(hero: petdata, check = false): void {
    const row = rowOf(hero.getBaseID());
    if (!row || (check && hero.getQuality() < row.needawake)) return;
    const others = this._petPanoramaList.get(row.petnumber)?.filter(other => other !== hero) ?? [];
    this._petPanoramaList.set(row.petnumber, hero.getAwake() >= row.needawake ? [...others, hero] : others);
  }
  removePetPanorama(hero: petdata): void {
    this._petPanoramaList.delete(hero.getBaseID());
  }

  isActivePetPanorama = (kind: number): boolean => !!this._petPanoramaList.get(kind)?.length;
  getPetPanoramaActiveCount = (camp = 0): number => this.collected(camp).length;
  getPetPanoramaAttr = (camp = 0): attrdata => attrOf(this.counted(camp).flatMap(effectsIn));
  getPetPanoramaAttrTypeValue(camp = 0): ByType {
    const effects = this.counted(camp).flatMap(effectsIn);
    return sumOf(...effects.filter(({ type, value }) => type > 0 && value > 0).map(({ type, value }) => ({ [type]: value })));
  }
  /** Levels that the portrait adds to every hero's cap. */
  getPetPanoramaAddLevel = (camp = 0): number => sumBy(this.counted(camp), row => row.limitlevel);

  private collected(camp: number): PortraitRow[] {
    const rows = [...this._petPanoramaList.keys()].filter(this.isActivePetPanorama).map(kind => rowOf(kind)!);
    return rows.filter(row => !camp || row.camp === camp);
  }
  /** The collected rows that count: none below the portrait's opening level. */
  private counted = (camp: number): PortraitRow[] => (player.getLevel() >= setting('open_lv_panorama') ? this.collected(camp) : []);
}
