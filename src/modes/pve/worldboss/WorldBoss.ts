/*
 * Takes the server's answers about the boss, stores what they bring and passes them on as events.
 * State goes into worldbossmanager or battlemanager before the event goes out, so listeners can
 * read the new values. Rankings are not stored here and travel in the event alone.
 */
import type { Handles, Reply } from '../../../../content/schema';
import { battlemanager } from '../../../battle/battlemanager';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { handler } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { worldbossmanager } from './worldbossmanager';

/** Answers about the Kunlun Realm. */
export class WorldBoss extends handler implements Handles<'WorldBoss'> {
  onQuery({ data }: Reply<'WorldBoss', 'onQuery'>): void {
    const kunlun = worldbossmanager.instance;
    if (data.worldBoss) kunlun.setWorldBossDB(data.worldBoss);
    // Compared with undefined because a status of 0 would fail a plain truth test.
    if (data.worldBossStatus !== undefined) kunlun.setWorldBossStatus(data.worldBossStatus);
    if (data.worldBossRoleInfo) kunlun.setWorldBossRoleInfo(data.worldBossRoleInfo);
    emit(NET_EVT.WORLD_BOSS_QUERY, { data });
  }
  onChallenge({ data }: Reply<'WorldBoss', 'onChallenge'>): void {
    battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleWorldBoss, data);
    emit(NET_EVT.WORLD_BOSS_CHALLENGE, { data });
  }
  onGetRank({ data }: Reply<'WorldBoss', 'onGetRank'>): void {
    emit(NET_EVT.WORLD_BOSS_GET_RANK, { data });
  }
}
