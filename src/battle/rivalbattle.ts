// Fights against other players: what their modes share, and the friendly fight, of which the server hears nothing.
import type { RoleDetail } from '../../content/protocol/Player';
import { scenemanager } from '../foundation/scenemanager';
import { G_BATTLE_TYPE_TAB } from '../rules/battle';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { battlemanager } from './battlemanager';
import type { BattleStart, BattleType } from './battletypes';
import { loadRival, rivalInfo } from './rivals';

/** For modes whose enemy data is the server's record of another player: registerBattleType(type, { ...againstPlayer, win: … }). */
export const againstPlayer = {
  enemies: (start, done) => loadRival(start.enemyData as RoleDetail, start, done),
  rival: ({ enemyData }: BattleStart) => rivalInfo(enemyData as RoleDetail),
} satisfies Partial<BattleType>;

const { BattlePlayer } = G_BATTLE_TYPE_TAB;
export const friendlyfight: BattleType = {
  ...againstPlayer,
  win: () => battlemanager.instance.battleResultCbk(BattlePlayer, { battleResult: 1 }),
  lose: () => battlemanager.instance.battleResultCbk(BattlePlayer, { battleResult: 0 }),
  leave: () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK),
};
