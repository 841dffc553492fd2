/*
 * Takes the server's replies about the peaks and hands them on. The two DB replies go straight
 * into zhenfacopymanager and emit nothing here; the other four leave the manager's record as it is
 * and emit an event with the reply wrapped as { data }.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { zhenfacopymanager } from './zhenfacopymanager';

/** Answers to the server module of the Five Peaks. */
export class ZhenFaCopy extends handler implements Handles<'ZhenFaCopy'> {
  onSetCopyDB({ data }: Reply<'ZhenFaCopy', 'onSetCopyDB'>): void {
    zhenfacopymanager.instance.setCopyDB(data);
  }
  /**
   * The reply is merged peak by peak: an entry in it replaces the whole stored entry of that peak,
   * and peaks it doesn't name keep theirs.
   */
  onUpdateCopyDB({ data }: Reply<'ZhenFaCopy', 'onUpdateCopyDB'>): void {
    zhenfacopymanager.instance.updateCopyDB(data);
  }
  onChallenge({ data }: Reply<'ZhenFaCopy', 'onChallenge'>): void {
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleZhenFaCopy, data);
    emit(NET_EVT.ZHENFA_COPY_CHALLENGE, { data });
  }
  onSweeps({ data }: Reply<'ZhenFaCopy', 'onSweeps'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.ZHENFA_COPY_SWEEPS, { data });
  }
  onBuySweepsCount({ data }: Reply<'ZhenFaCopy', 'onBuySweepsCount'>): void {
    emit(NET_EVT.ZHENFA_COPY_BUY_SWEEPS_COUNT, { data });
  }
  onQuery({ data }: Reply<'ZhenFaCopy', 'onQuery'>): void {
    emit(NET_EVT.ZHENFA_COPY_QUERY, { data });
  }
}
