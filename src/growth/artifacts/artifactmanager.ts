import type { ArtifactRecord } from '../../../content/protocol/Artifact';
import type { ById } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { systemmanager } from '../../main/system/systemmanager';
import { ART_TYPES } from '../../rules/arts';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { artifactdata } from './artifactdata';

/** The player's Secret Arts, and who wears them. */
export class artifactmanager extends basemanager {
  static get instance(): artifactmanager {
    return single(artifactmanager);
  }

  /** By server id. Screens keep a record and see it change. */
  private readonly owned = new Map<number, artifactdata>();

  setArtifact(records: ById<ArtifactRecord>): void {
    this.delArtifact([...this.owned.keys()].filter(id => records[id]?.id !== this.getArtifact(id)?.getBase().ID));
    this.updateArtifact(records);
  }
  updateArtifact(records: ById<ArtifactRecord>): void {
    for (const [key, record] of Object.entries(records)) {
      const art = this.getArtifact(Number(key)) ?? this.createArtifactByID(record.id);
      if (art.getBase()) this.owned.set(Number(key), art.setData(Number(key), record));
    }
  }
  delArtifact(ids: readonly number[]): void {
    for (const id of ids) this.owned.delete(id);
  }

  createArtifactByID = (id: number): artifactdata => new artifactdata(id);
  getArtifact = (svrID: number): artifactdata | undefined => this.owned.get(svrID);

  /** By quality, then by level: the best first unless isRising. */
  sortArtifact(list: artifactdata[], isRising = false): artifactdata[] {
    const rank = (a: artifactdata, b: artifactdata) => a.getBase().quality - b.getBase().quality || a.getEnhance() - b.getEnhance();
    return list.sort((a, b) => (isRising ? rank(a, b) : rank(b, a)) || a.getID() - b.getID());
  }
  getArtifactList = (): artifactdata[] => this.sortArtifact([...this.owned.values()]);
  /** Those that nobody wears. */
  getNorArtifactList = (): artifactdata[] => this.getArtifactList().filter(art => !art.getPetID());
  getArtifactBySuit = (suitId: number, type: number): artifactdata[] =>
    this.getArtifactList().filter(art => art.getBase().suitId === suitId && art.getBase().type === type);

  // ---- worn ----

  /** What a hero wears, the Outer Scroll first. */
  getArtifactByPetID = (heroID: number): artifactdata[] =>
    [...this.owned.values()].filter(art => heroID && art.getPetID() === heroID).sort((a, b) => a.getBase().type - b.getBase().type);
  getWorn = (heroID: number, type: number): artifactdata | undefined => this.getArtifactByPetID(heroID).find(art => art.getBase().type === type);

  getSuits = (): RowOf<'artifactsuit'>[] => Object.values(clientdb.instance.getData('artifactsuit'));
  /** The set that both of a hero's Arts belong to. */
  getSuitOf(heroID: number): RowOf<'artifactsuit'> | undefined {
    const [outer, inner] = this.getArtifactByPetID(heroID).map(art => art.getBase().suitId);
    return this.getSuits().find(({ suitId }) => suitId === outer && suitId === inner);
  }

  /** He has a free place, and something is spare. */
  isRedPoint(heroID: number): boolean {
    const hasRoom = this.getArtifactByPetID(heroID).length < ART_TYPES.length;
    return hasRoom && systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.ARTIFACT_GNIUS) && [...this.owned.values()].some(art => !art.getPetID());
  }
}
