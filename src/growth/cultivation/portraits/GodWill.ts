/*
 * Takes the two replies of the hall. A query's record is stored before its event goes out, so a
 * listener that reads godwillmanager finds the new one. A challenge shows its rewards and leaves
 * the record alone. Both events carry data itself, unwrapped.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { handler } from '../../../net/csdefmanager';
import { godwillmanager } from './godwillmanager';

/** Answers to the server module of the Portrait Hall. */
export class GodWill extends handler implements Handles<'GodWill'> {
  onQuery({ data }: Reply<'GodWill', 'onQuery'>): void {
    godwillmanager.instance.setGodWillDB(data);
    emit(NET_EVT.GODWILL_QUERY, data);
  }
  onChallenge({ data }: Reply<'GodWill', 'onChallenge'>): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    emit(NET_EVT.GODWILL_CHALLENGE, data);
  }
}
