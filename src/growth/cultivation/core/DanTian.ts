/*
 * Passes the server's replies about the Core on to the rest of the client. The full record and
 * later updates go into dantianmanager first and are then announced by an event without data, so
 * listeners read the new state from the manager. The other replies leave the manager alone and
 * travel with their event, with sounds or floating words added.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { AudioConfig } from '../../../foundation/audioconfig';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { type dropentry, tipsmanager } from '../../../foundation/tipsmanager';
import { handler } from '../../../net/csdefmanager';
import { tellGrowth } from '../../pieces/grown';
import { dantianmanager } from './dantianmanager';

/**
 * Common end of both merge replies. A missing or empty dropData skips the reward tip, but the
 * message and the event still go out.
 */
function tellMerge(data: { dropData?: dropentry[] }, words: string): void {
  if (data.dropData?.length) tipsmanager.instance.showGetRewardTip(data.dropData);
  tipsmanager.instance.flyMsg(words);
  emit(NET_EVT.DANTIAN_GANGQI_LEVELUP, data);
}

/** Answers to the server module of the Core. */
export class DanTian extends handler implements Handles<'DanTian'> {
  onLoad({ data }: Reply<'DanTian', 'onLoad'>): void {
    // Stored before the event goes out, so that whoever reads the manager on hearing it finds the
    // new record.
    dantianmanager.instance.setDanTianDB(data);
    emit(NET_EVT.DANTIAN_UPDATE);
  }
  onUpdate({ data }: Reply<'DanTian', 'onUpdate'>): void {
    dantianmanager.instance.updataDanTianDB(data);
    emit(NET_EVT.DANTIAN_UPDATE);
  }
  onSync({ data }: Reply<'DanTian', 'onSync'>): void {
    emit(NET_EVT.DANTIAN_SYNC, data);
  }
  onAlloc({ data }: Reply<'DanTian', 'onAlloc'>): void {
    tellGrowth(NET_EVT.DANTIAN_ALLOC, data, AudioConfig.WAR_STAR_SOUND);
  }
  onModifyGangqi({ data }: Reply<'DanTian', 'onModifyGangqi'>): void {
    tellGrowth(NET_EVT.DANTIAN_MODIFY_GANGQI, data, AudioConfig.FATE_SOUND);
  }
  onGangqiLevelUp({ data }: Reply<'DanTian', 'onGangqiLevelUp'>): void {
    // One merge is judged by `status`; the one-click merge below goes by whether anything dropped.
    tellMerge(data, text(data.status ? 'currentMergeSucceeded' : 'currentMergeCostsOne'));
  }
  onOneClickToGangqiLevelUp({ data }: Reply<'DanTian', 'onOneClickToGangqiLevelUp'>): void {
    tellMerge(data, text(data.dropData?.length ? 'currentMergeSucceeded' : 'currentMergeFailed'));
  }
  onSpeed({ data }: Reply<'DanTian', 'onSpeed'>): void {
    emit(NET_EVT.DANTIAN_SPEED, data);
    tipsmanager.instance.flyMsg(text('spedUp'));
  }
}
