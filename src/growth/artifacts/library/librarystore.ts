import type { ArtifactExplore } from '../../../../content/protocol/ArtifactCopy';
import type { ById } from '../../../../content/records';
import { basemanager } from '../../../foundation/basemanager';
import { clientdb, rowsOf } from '../../../foundation/clientdb';
import { Server } from '../../../net/csdefmanager';
import { wing } from './wing';

/** How far the player is in each wing of the Lost Library. Screens reach it as artifactmanager. */
export abstract class librarystore extends basemanager {
  private _artifactCopyDB: ById<ArtifactExplore> = {};

  queryCopyDB(): void {
    Server.ArtifactCopy.query();
  }
  setArtifactCopyDB(record: ById<ArtifactExplore>): void {
    this._artifactCopyDB = record;
  }
  /** An update, too, brings all wings. */
  updateArtifactCopyDB = (record: ById<ArtifactExplore>): void => this.setArtifactCopyDB(record);

  /** A snapshot of a wing: get a new one after every server reply. */
  getWing = (groupID: number): wing => new wing(clientdb.instance.getBaseVoById_not_Clone('artifactmap', groupID)!, this._artifactCopyDB[groupID] ?? {});
  getWings = (): wing[] => rowsOf('artifactmap').map(({ id }) => this.getWing(id));

  /** Server ids of the heroes who are away. */
  getExploredPetIDs = (): number[] => Object.values(this._artifactCopyDB).flatMap(({ guardData = [] }) => guardData.map(Number));
  isCopyRedPoint = (): boolean => this.getWings().some(one => one.isWaiting());
}
