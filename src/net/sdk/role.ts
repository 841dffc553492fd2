// What the publishers are told of the role, and the records that several of them take in the same form.
import { commondefine } from '../../foundation/commondefine';
import { guild, heroes, player } from '../../foundation/ports';
import { logindata } from '../logindata';

export const { EVENT_ROLE } = commondefine;
/** A publisher's own number for each role event that it tells apart. */
export type EventNumbers = Readonly<Record<number, number>>;

/** The role as it is at this moment; before one is loaded, a nameless one of level 1. */
export function roleNow() {
  const { diamond = 0, registerTime = 0, createTime = 0 } = player.getRoleVo();
  const name = player.getRoleName();
  return {
    serverId: logindata.instance.getGameServerID(),
    serverName: logindata.instance.getGameServerName(),
    id: player.getRoleID(),
    name,
    /** For platforms that refuse a name which is empty or reads as 0. */
    playerName: Number(name) === 0 ? '玩家名字' : name,
    level: player.getLevel(),
    vip: player.getMyVipLevel(),
    diamond,
    registerTime,
    createTime,
    guild: guild.getBaseInfo(),
  };
}

/** The team's power. It is not part of roleNow(), because each call computes it anew. */
export const teamPower = (): number => heroes.getTeamFightPoint();

/** A price in yuan as fen. */
export const fenOf = (cost: number): number => Math.round(100 * cost);
