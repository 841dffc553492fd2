import type { ArtifactExplore } from '../../../../content/protocol/ArtifactCopy';
import type { ById } from '../../../../content/records';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb } from '../../../foundation/clientdb';
import { GAME_AD_DEF, NET_EVT } from '../../../foundation/eventdef';
import { wing } from './wing';

/** After these a wing may have changed. */
export const WING_EVENTS = [
  NET_EVT.ARTIFACT_COPY_QUERY,
  NET_EVT.ARTIFACT_COPY_GUARD,
  NET_EVT.ARTIFACT_COPY_REWARD,
  NET_EVT.ARTIFACT_ADD_SPEED,
  GAME_AD_DEF.AD_ARTIFACTCOPY_SPEED,
];

/** How far the player is in each wing of the Lost Library. */
export class librarymanager extends basemanager {
  static get instance(): librarymanager {
    return single(librarymanager);
  }

  private _artifactCopyDB: ById<ArtifactExplore> = {};

  /** Every message of the server brings all wings. */
  setArtifactCopyDB(record: ById<ArtifactExplore>): void {
    this._artifactCopyDB = record;
  }

  /** A wing as it is now: ask again after the server has spoken. */
  getWing = (groupID: number): wing => new wing(clientdb.instance.getBaseVoById_not_Clone('artifactmap', groupID)!, this._artifactCopyDB[groupID] ?? {});
  getWings = (): wing[] => Object.values(clientdb.instance.getData('artifactmap')).map(({ id }) => this.getWing(id));

  /** Server ids of the heroes who are away. */
  getExploredPetIDs = (): number[] => Object.values(this._artifactCopyDB).flatMap(({ guardData = [] }) => guardData.map(Number));
  isCopyRedPoint = (): boolean => this.getWings().some(one => one.isWaiting());
}
