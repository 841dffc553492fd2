// A guild's daily check-in: members give something, the guild grows, and what all have given today opens chests for each.
import type { GuildCharge } from '../../../content/protocol/Alliance';
import guildcharge from '../../../content/tables/guildcharge';
import { constants } from '../../../src/rules/constants';
import { CHECK_IN_BOXES } from '../../../src/rules/guilds';
import { sumBy } from '../../../src/rules/maths';
import { isNeighbour } from '../../../src/rules/neighbours';
import { type Player, type Realm, refuse } from '../../frame';
import { give, goods, take } from '../holdings';
import { effort } from '../ranks';
import { dayAt } from '../spans';
import { rowOf } from '../tables';
import { gainExp } from './guildlife';
import { note } from './guildlog';
import { type Guild, levelRow, memberIDs } from './guilds';

/** The row of guildcharge with which neighbours check in. */
const CHEAPEST = 1;

/**
 * Neighbours aren't stored in `checkedIn`: one counts as soon as his effort since midnight is
 * above 0, at the cheapest row. Players on rows 2 and 3 with two such neighbours give the levels
 * [2, 3, 1, 1], and `point` sums the progress of those four rows.
 */
export function checkInRecord(p: Player, guild: Guild): GuildCharge {
  const neighbours = memberIDs(guild).filter(id => isNeighbour(id) && effort(id, 'signin', dayAt(p.now), p.now) > 0);
  const levels = [...Object.values(guild.checkedIn), ...neighbours.map(() => CHEAPEST)];
  const point = sumBy(levels, level => rowOf(guildcharge, level)!.progress);
  return { point, chargeLvl: p.my.Alliance.checkedIn, chargeAward: p.my.Alliance.boxes, chargeList: levels };
}

/**
 * Whatever can refuse comes before the records are written, so a refused check-in leaves the guild
 * as it was.
 */
export function checkIn(p: Player, guild: Guild, level: number): void {
  const row = rowOf(guildcharge, level) ?? refuse('alliance_charge_level_error');
  if (p.my.Alliance.checkedIn) refuse('alliance_charged');
  take(p, { [row.needId]: row.needCount });
  give(p, { [constants.ITEM_DONATE]: row.rewardContri });
  p.my.Alliance.checkedIn = level;
  // The player's own mark stops a second check-in, while this one feeds the guild's progress;
  // `release` doesn't clear it when he leaves.
  guild.checkedIn[p.id] = level;
  guild.members[p.id].given += row.rewardContri;
  // Noted before the experience is added, so that a new level's line stands above it in the log,
  // which has the newest first.
  note(p, guild, 'checkedIn', [p.id], row.rewardExp);
  gainExp(p, guild, row.rewardExp);
}

export function openBox(p: Player, guild: Guild, number: number) {
  const box = CHECK_IN_BOXES.find(box => box === number) ?? refuse('alliance_charge_box_level_error');
  const row = levelRow(guild);
  if (p.my.Alliance.boxes.includes(box)) refuse('alliance_charge_box_opened');
  // The progress is summed afresh here, so neighbours who have checked in since the last look
  // count; reaching the need exactly is enough.
  if (checkInRecord(p, guild).point < row[`chargeNeedProgress${box}`]) refuse('alliance_charge_box_point');
  p.my.Alliance.boxes.push(box);
  return give(p, goods(row[`chargeRewardItem${box}`], row[`chargeRewardCount${box}`]));
}

/** Ends the day's check-in at midnight. Every neighbour has checked in by then, and his donation is booked only now. */
export function endCheckIn(realm: Realm, guild: Guild): void {
  // Cleared before the early return, so that a guild without neighbours starts the new day empty,
  // too.
  guild.checkedIn = {};
  const { rewardExp, rewardContri } = rowOf(guildcharge, CHEAPEST)!;
  const neighbours = memberIDs(guild).filter(isNeighbour);
  if (!neighbours.length) return;
  for (const id of neighbours) guild.members[id].given += rewardContri;
  note(realm, guild, 'neighboursCheckedIn', [], neighbours.length * rewardExp);
  // Added as one sum, so members are told once; `gainExp` loops, so it may lift the guild by
  // several levels.
  gainExp(realm, guild, neighbours.length * rewardExp);
}
