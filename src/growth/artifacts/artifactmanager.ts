import type { ArtifactRecord } from '../../../content/protocol/Artifact';
import type { ArtifactExplore } from '../../../content/protocol/ArtifactCopy';
import type { ById } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { type RowOf, rowsOf } from '../../foundation/clientdb';
import { petmanager } from '../../heroes/petmanager';
import { systemmanager } from '../../main/system/systemmanager';
import { ART_TYPES } from '../../rules/arts';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { artifactdata } from './artifactdata';
import { librarymanager } from './library/librarymanager';
import type { LibraryFloorRow } from './library/wing';

export interface WornArts {
  data: artifactdata[];
  count: number;
}

/** The player's Secret Arts, and who wears them. */
export class artifactmanager extends basemanager {
  static get instance(): artifactmanager {
    return single(artifactmanager);
  }

  /** The player's Arts by server id. Records are changed in place, as screens hold them. */
  private readonly owned = new Map<number, artifactdata>();

  setArtifact(records: ById<ArtifactRecord>): void {
    this.delArtifact([...this.owned.keys()].filter(id => records[id]?.id !== this.getMyArtifactByTypeID(id)?.getBase().ID));
    this.updateArtifact(records);
  }
  updateArtifact(records: ById<ArtifactRecord>): void {
    for (const [key, record] of Object.entries(records)) {
      const art = this.getMyArtifactByTypeID(Number(key));
      if (art) art.setData(Number(key), record);
      else this.addArtifact(Number(key), record);
    }
  }
  addArtifact(svrID: number, record: ArtifactRecord): void {
    const art = this.createArtifactByID(record.id);
    if (art.getBase()) this.owned.set(svrID, art.setData(svrID, record));
  }
  delArtifact(ids: readonly number[]): void {
    for (const id of ids) this.owned.delete(id);
  }

  createArtifactByID = (id: number): artifactdata => new artifactdata(id);
  /** Finds an Art by its server id, despite the name. */
  getMyArtifactByTypeID = (svrID: number): artifactdata | null => this.owned.get(Number(svrID)) ?? null;
  /** The player's Art with this server id, else a new one of this kind. */
  getArtifact = (id: number): artifactdata => this.getMyArtifactByTypeID(id) ?? this.createArtifactByID(id);

  /** Sorts by quality, then by level: the best first unless isRising. */
  sortArtifact(list: artifactdata[], isRising = false): artifactdata[] {
    const rank = (a: artifactdata, b: artifactdata) => a.getBase().quality - b.getBase().quality || a.getEnhance() - b.getEnhance();
    return list.sort((a, b) => (isRising ? rank(a, b) : rank(b, a)) || a.getID() - b.getID());
  }
  getArtifactList = (): artifactdata[] => this.sortArtifact([...this.owned.values()]);
  /** The Arts that nobody wears. */
  getNorArtifactList = (): artifactdata[] => this.getArtifactList().filter(art => !art.getPetID());
  /** All of a set, worn or not; with a type, only its scrolls. */
  getArtifactBySuit = (suitId: number, type = 0): artifactdata[] =>
    this.getArtifactList().filter(art => art.getBase().suitId === suitId && (!type || art.getBase().type === type));

  // ---- worn ----

  /** What a hero wears, by type from 1 on, and how many that is; with a type, only that. */
  getArtifactByPetID(heroID: number, type = 0): WornArts {
    const found = [...this.owned.values()].filter(art => heroID && art.getPetID() === Number(heroID) && (!type || art.getBase().type === type));
    const data: artifactdata[] = [];
    for (const art of found) data[art.getBase().type] = art;
    return { data, count: found.length };
  }
  getArtifactBySlot = (place: number, type?: number): WornArts => this.getArtifactByPetID(petmanager.instance.getTeamPetByPos(place)?.getID() ?? 0, type);
  getWorn = (heroID: number, type: number): artifactdata | undefined => this.getArtifactByPetID(heroID).data[type];
  /** What a hero wears as a list, the Outer Scroll first. */
  getWornList = (heroID: number): artifactdata[] => Object.values(this.getArtifactByPetID(heroID).data);

  getSuits = (): RowOf<'artifactsuit'>[] => rowsOf('artifactsuit');
  /** The set that both of a hero's Arts belong to. */
  getSuitOf(heroID: number): RowOf<'artifactsuit'> | undefined {
    const { data } = this.getArtifactByPetID(heroID);
    return this.getSuits().find(({ suitId }) => ART_TYPES.every(type => data[type]?.getBase().suitId === suitId));
  }

  /** Whether a hero has a free slot while an Art is spare. Without a hero: whether anybody in the team has. */
  isRedPoint(heroID?: number): boolean {
    if (!heroID) return petmanager.instance.getTeamPetList().some(hero => this.isRedPoint(hero.getID()));
    const hasRoom = this.getArtifactByPetID(heroID).count < ART_TYPES.length;
    return hasRoom && systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.ARTIFACT_GNIUS) && [...this.owned.values()].some(art => !art.getPetID());
  }

  // ---- the Lost Library, from which they come: librarymanager keeps it, and answers for whoever asks here ----

  queryCopyDB = (): void => librarymanager.instance.queryCopyDB();
  setArtifactCopyDB = (record: ById<ArtifactExplore>): void => librarymanager.instance.setArtifactCopyDB(record);
  updateArtifactCopyDB = (record: ById<ArtifactExplore>): void => librarymanager.instance.updateArtifactCopyDB(record);
  getArtifactCopyDB = (): ById<ArtifactExplore> | undefined => librarymanager.instance.getArtifactCopyDB();
  getMapCount = (groupID: number): number => librarymanager.instance.getMapCount(groupID);
  getMapDataByDiffID = (groupID: number, floor: number): LibraryFloorRow | null => librarymanager.instance.getMapDataByDiffID(groupID, floor);
  getMapData = (groupID: number, mapID?: number | null): LibraryFloorRow | null => librarymanager.instance.getMapData(groupID, mapID);
  getExploreCount = (groupID: number): { count: number; maxCount: number } => librarymanager.instance.getExploreCount(groupID);
  getExploredPetIDs = (): number[] => librarymanager.instance.getExploredPetIDs();
  isCopyRedPoint = (): boolean => librarymanager.instance.isCopyRedPoint();
}
