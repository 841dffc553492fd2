/*
 * Brings the server's replies about Arts to the client: the three DB replies change what
 * artifactmanager holds, while replies to a player's action only show tips or pass their data on
 * to listeners.
 */
import type { Handles, Reply } from '../../../content/schema';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { tellGrowth } from '../pieces/grown';
import { artifactmanager } from './artifactmanager';

/** The server's answers about Secret Arts. */
export class Artifact extends handler implements Handles<'Artifact'> {
  onSetArtifactDB({ data }: Reply<'Artifact', 'onSetArtifactDB'>): void {
    // A full list: Arts missing from it, or now of another kind under the same id, are dropped;
    // the rest keep their objects.
    artifactmanager.instance.setArtifact(data);
  }
  onUpdateArtifactDB({ data }: Reply<'Artifact', 'onUpdateArtifactDB'>): void {
    // Arts absent from data stay as they are.
    artifactmanager.instance.updateArtifact(data);
  }
  onDelArtifactDB({ data }: Reply<'Artifact', 'onDelArtifactDB'>): void {
    // Deleted before the event, so that listeners no longer find these ids in artifactmanager.
    artifactmanager.instance.delArtifact(data);
    emit(NET_EVT.ARTIFACT_DEL, data);
  }
  onEnhance({ data }: Reply<'Artifact', 'onEnhance'>): void {
    tellGrowth(NET_EVT.ARTIFACT_UPLV, data);
  }
  onUseArtifact({ data }: Reply<'Artifact', 'onUseArtifact'>): void {
    tipsmanager.instance.flyMsg(text('secretArtEquipped'));
    tellGrowth(NET_EVT.ARTIFACT_USE, data, 'audio/ui/scroll_wear');
  }
  onTakeOff({ data }: Reply<'Artifact', 'onTakeOff'>): void {
    tipsmanager.instance.flyMsg(text('removed'));
    tellGrowth(NET_EVT.ARTIFACT_TAKEOFF, data);
  }
  onDecompose({ data }: Reply<'Artifact', 'onDecompose'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.ARTIFACT_DECOMPOSE, data);
  }
  onLock({ data }: Reply<'Artifact', 'onLock'>): void {
    // Writes no state here: isLocked() reads the stored record, which the DB replies replace.
    emit(NET_EVT.ARTIFACT_LOCK, data);
  }
}
