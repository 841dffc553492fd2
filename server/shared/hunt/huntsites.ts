// The places on a player's map of the Treasure Hunt: their clues, and a team's stay on a point from its start to its pay.
import type { HuntMap } from '../../../content/protocol/TreasureHunt';
import type { Drop, LineUp } from '../../../content/records';
import tanbaoissue from '../../../content/tables/tanbaoissue';
import tanbaowei from '../../../content/tables/tanbaowei';
import { weighted } from '../../../src/rules/chance';
import { TANBAO_ISSUE_TYPE, TANBAO_STATUS } from '../../../src/rules/constants';
import { HUNT_END, yieldOf } from '../../../src/rules/hunt';
import type { Player } from '../../frame';
import { give } from '../holdings';
import { rowOf, rowsOf, setting } from '../tables';

export interface Site extends Required<HuntMap> {
  /** Set while a team is out, and until its gains are collected. */
  stay?: Stay;
}

export interface Stay {
  /** The heroes who went, on the slots 1 to 6. */
  team: LineUp;
  since: number;
  /** The neighbour who is going to drive them off, and when. */
  raid?: { roleID: number; at: number };
  /** What the stay has yielded; set when it ends. */
  gains?: [id: number, count: number][];
}

/** A stay that is over, for the log. by: who has driven the team off. */
export interface Ended {
  type: number;
  startTime: number;
  endTime: number;
  gains: [id: number, count: number][];
  by: number;
}

const LOG_LENGTH = 30;
export const NO_TEAM = { status: TANBAO_STATUS.WAIT, endTime: 0, teamId: 0, slotId: 0 };

export const sitesOf = (p: Player): Site[] => Object.values(p.my.TreasureHunt.sites);
export const issueOf = ({ issueId }: Site) => rowOf(tanbaoissue, issueId);
export const isDigging = ({ status }: Site): boolean => status === TANBAO_STATUS.ING;
const period = (): number => setting('tanbao_tanbaowei_reward_time');

const anyIssue = (p: Player): number => weighted(rowsOf(tanbaoissue), ({ weight }) => weight, p.random).ID;

/** Puts a clue on a place: a random one by default, none for id 0. */
export function placeIssue(p: Player, site: Site, issueId = anyIssue(p)): void {
  const issue = rowOf(tanbaoissue, issueId);
  Object.assign(site, { issueId, time: issue?.type === TANBAO_ISSUE_TYPE.TANBAO ? issue.param1[0] : 0 });
}

export function beginStay(site: Site, slotId: number, teamId: number, stay: Stay): void {
  Object.assign(site, { status: TANBAO_STATUS.ING, endTime: stay.since + site.time, teamId, slotId, stay });
}

/** Ends a stay at time `at`. Only full periods pay, but a begun one is used up, so a treasure that was started on never looks new. */
export function endStay(p: Player, site: Site, type: number, at: number, by = 0): void {
  const stay = site.stay!;
  const seconds = Math.max(1, Math.min(at, site.endTime) - stay.since);
  stay.gains = yieldOf(rowOf(tanbaowei, site.slotId)!, seconds, period());
  site.time = Math.max(0, site.time - period() * Math.ceil(seconds / period()));
  site.status = type === HUNT_END.DRIVEN_OFF ? TANBAO_STATUS.BREAK : TANBAO_STATUS.COMPLETE;
  site.endTime = 0;
  const me = p.my.TreasureHunt;
  me.log = [{ type, startTime: stay.since, endTime: at, gains: stay.gains, by }, ...me.log.slice(0, LOG_LENGTH - 1)];
}

/** Pays a stay that has ended. The team is free again, and the clue stays for the time that is left of it. */
export function collect(p: Player, site: Site): Drop[] {
  const drops = give(p, site.stay!.gains!);
  Object.assign(site, NO_TEAM);
  delete site.stay;
  if (!site.time) placeIssue(p, site, 0);
  return drops;
}
