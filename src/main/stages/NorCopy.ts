/*
 * Hands the server's answers about the stages on and keeps nothing itself. Stage states go to
 * levelmanager and the result of a challenge to battlemanager. For both kinds of box the reward
 * pop-up is asked for first, then an event carries the same data on.
 */
import type { Handles, Reply } from '../../../content/schema';
import { battlemanager } from '../../battle/battlemanager';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../rules/battle';
import { levelmanager } from './levelmanager';

/** Answers to the server module of the stages. */
export class NorCopy extends handler implements Handles<'NorCopy'> {
  /**
   * The full state: levelmanager forgets its stages and the current one before it takes these.
   */
  onSetMapDB({ data }: Reply<'NorCopy', 'onSetMapDB'>): void {
    levelmanager.instance.setLevelData(data);
  }
  /**
   * A partial state: stages named here replace their old entries, the others stay, and the current
   * stage can only rise.
   */
  onUpdateMapDB({ data }: Reply<'NorCopy', 'onUpdateMapDB'>): void {
    levelmanager.instance.updateLevelData(data);
  }
  onChallenge({ data }: Reply<'NorCopy', 'onChallenge'>): void {
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleLevel, data);
  }
  onTakeSceneBox({ data }: Reply<'NorCopy', 'onTakeSceneBox'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.NOR_COPY_TAKE_SCENE_BOX, data);
  }
  onTakeTreasueBox({ data }: Reply<'NorCopy', 'onTakeTreasueBox'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.NOR_COPY_TAKE_REWARD, data);
  }
}
