import type { ArtifactExplore } from '../../../../content/protocol/ArtifactCopy';
import type { ById } from '../../../../content/records';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, rowsOf } from '../../../foundation/clientdb';
import { Server } from '../../../net/csdefmanager';
import { queryServer } from '../../../net/waiting';
import { BOOKS } from '../../../rules/arts';
import { pays } from '../../../rules/eventgoods';
import { floorsOf, type LibraryFloorRow, wing } from './wing';

/** How far the player is in each wing of the Lost Library. */
export class librarymanager extends basemanager {
  static get instance(): librarymanager {
    return single(librarymanager);
  }

  /** Missing until the server has answered. */
  private _artifactCopyDB?: ById<ArtifactExplore>;

  queryCopyDB(): void {
    queryServer(() => Server.ArtifactCopy.query());
  }
  setArtifactCopyDB(record: ById<ArtifactExplore>): void {
    this._artifactCopyDB = record;
  }
  /** An update, too, brings all wings. */
  updateArtifactCopyDB = (record: ById<ArtifactExplore>): void => this.setArtifactCopyDB(record);

  getArtifactCopyDB = (): ById<ArtifactExplore> | undefined => this._artifactCopyDB;

  getMapCount = (groupID: number): number => floorsOf(groupID).length;
  getMapDataByDiffID = (groupID: number, floor: number): LibraryFloorRow | null => floorsOf(groupID).find(({ difficulty }) => difficulty === floor) ?? null;
  /** A floor by its id; without one, the wing's first. */
  getMapData = (groupID: number, mapID?: number | null): LibraryFloorRow | null =>
    mapID ? (floorsOf(groupID).find(({ id }) => id === mapID) ?? null) : this.getMapDataByDiffID(groupID, 1);
  getExploreCount = (groupID: number): { count: number; maxCount: number } => this.getWing(groupID).getExploreCount();

  /** A snapshot of a wing: get a new one after every server reply. */
  getWing = (groupID: number): wing => new wing(clientdb.instance.getBaseVoById_not_Clone('artifactmap', groupID)!, this._artifactCopyDB?.[groupID] ?? {});
  getWings = (): wing[] => rowsOf('artifactmap').map(({ id }) => this.getWing(id));

  /** Whether a thing is to be had here now: the Books lie only on floors that are still to be won. */
  brings = (item: number): boolean =>
    !BOOKS.includes(item) ||
    this.getWings().some(({ row, cleared }) => floorsOf(row.id).some(floor => floor.id > (cleared?.id ?? 0) && pays(item, floor, 'rewardId', 'rewardCount')));

  /** Server ids of the heroes who are away. */
  getExploredPetIDs = (): number[] => Object.values(this._artifactCopyDB ?? {}).flatMap(({ guardData = [] }) => guardData.map(Number));
  isCopyRedPoint = (): boolean => Object.keys(this._artifactCopyDB ?? {}).some(id => this.getWing(Number(id)).isWaiting());
}
