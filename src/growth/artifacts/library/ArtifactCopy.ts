/*
 * Takes the server's ArtifactCopy answers and passes them on, keeping no state of its own. Wing
 * data goes into librarymanager and battle results to battlemanager; the other answers become
 * events, some with a sound, message or reward tip first.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { audiomanager } from '../../../foundation/audiomanager';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { systemmanager } from '../../../main/system/systemmanager';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { librarymanager } from './librarymanager';

/** The server's answers about the Lost Library. */
export class ArtifactCopy extends handler implements Handles<'ArtifactCopy'> {
  onSetArtifactCopyDB({ data }: Reply<'ArtifactCopy', 'onSetArtifactCopyDB'>): void {
    librarymanager.instance.setArtifactCopyDB(data);
  }
  onUpdateArtifactCopyDB({ data }: Reply<'ArtifactCopy', 'onUpdateArtifactCopyDB'>): void {
    librarymanager.instance.updateArtifactCopyDB(data);
  }
  /**
   * Nothing of the answer is read here: the event just tells listeners that it has come.
   */
  onQuery(): void {
    emit(NET_EVT.ARTIFACT_COPY_QUERY);
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.RISK);
  }
  /**
   * The battle manager gets the result before the event goes out, so listeners run after that
   * call.
   */
  onChallenge({ data }: Reply<'ArtifactCopy', 'onChallenge'>): void {
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleArtifact, data);
    emit(NET_EVT.ARTIFACT_COPY_CHALLENGE, data);
  }
  /**
   * Sound and message wait for this answer; the tap that sends the party gives neither.
   */
  onGuard(): void {
    audiomanager.instance.playEffect('audio/ui/library_explore');
    tipsmanager.instance.flyMsg(text('explorersOnTheirWay'));
    emit(NET_EVT.ARTIFACT_COPY_GUARD);
  }
  onReward({ data }: Reply<'ArtifactCopy', 'onReward'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.ARTIFACT_COPY_REWARD);
  }
  onSpeedUp(): void {
    emit(NET_EVT.ARTIFACT_ADD_SPEED);
  }
}
