/*
 * Sorts the server's messages about the towers by what they carry: records and line-ups go into
 * towermanager, a fight's outcome to battlemanager, prizes to the reward tip. The two handlers of
 * records emit no event here, while the replies end in one that carries the data on to whichever
 * screen listens. Whatever a handler stores, it stores before it emits, so that a listener may
 * read towermanager at once.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { AudioConfig } from '../../../foundation/audioconfig';
import { audiomanager } from '../../../foundation/audiomanager';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { systemmanager } from '../../../main/system/systemmanager';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { towermanager } from './towermanager';

/** Answers about the towers. The changed record always comes before the reply. */
export class Tower extends handler implements Handles<'Tower'> {
  /**
   * Drops the former records altogether; a tower that isn't in data then counts as untouched, with
   * floor 0.
   */
  onSetTowerDB({ data }: Reply<'Tower', 'onSetTowerDB'>): void {
    towermanager.instance.setTowerDB(data);
  }
  onUpdateTowerDB({ data }: Reply<'Tower', 'onUpdateTowerDB'>): void {
    // Merges by tower type: the towers named in data get new records, the others keep theirs. The
    // merge is shallow, so each record has to come complete.
    towermanager.instance.updateTowerDB(data);
    // After the merge, since the red point is worked out from the floors, sweeps and gifts in the
    // records.
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.MAIN);
  }

  onChallenge({ data }: Reply<'Tower', 'onChallenge'>): void {
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleTower, data);
    emit(NET_EVT.TOWER_CHALLENGE, { data });
  }
  onReward({ data }: Reply<'Tower', 'onReward'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.TOWER_REWARD, { data });
  }
  onSweeps({ data }: Reply<'Tower', 'onSweeps'>): void {
    audiomanager.instance.playEffect('audio/ui/challenge_sweep');
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.TOWER_SWEEPS, { data });
  }
  onBuySweepsCount({ data }: Reply<'Tower', 'onBuySweepsCount'>): void {
    audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin1);
    emit(NET_EVT.TOWER_BUY_SWEEPS_COUNT, { data });
  }

  onQuery({ data }: Reply<'Tower', 'onQuery'>): void {
    towermanager.instance.setFormationDB(data);
    emit(NET_EVT.TOWER_QUERY, { data });
  }
  onJustFormation({ data }: Reply<'Tower', 'onJustFormation'>): void {
    towermanager.instance.setFormationDB(data);
    emit(NET_EVT.TOWER_JUSTFORMATION, { data });
  }

  /**
   * Ranks aren't kept in towermanager; the event is their only way to a screen.
   */
  onGetRank({ data }: Reply<'Tower', 'onGetRank'>): void {
    emit(NET_EVT.TOWER_GET_RANK, { data });
  }
  onLastFormationList({ data }: Reply<'Tower', 'onLastFormationList'>): void {
    emit(NET_EVT.TOWER_LASTFORMATION, { data });
  }
}
