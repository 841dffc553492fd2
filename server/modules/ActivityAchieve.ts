/*
 * Two independent things live in one save. Achievements sit in data by table ID: a deed is added
 * to the totals in deeds, update then works out the open rows of that kind afresh, and a claim
 * moves the row to completed, which opens its follower. Ranks of fame use only level and status:
 * the level rises on request when the current rank's conditions hold, and status lets its pay be
 * taken once until midnight. The totals stay on the server and never go out with the record.
 */
import type { AchieveRecord } from '../../content/protocol/ActivityAchieve';
import activityachieve from '../../content/tables/activityachieve';
import activityachievecallname from '../../content/tables/activityachievecallname';
import { constants } from '../../src/rules/constants';
import { type Player, refuse, serverModule } from '../frame';
import { teamPower } from '../shared/heroes';
import { give, goods } from '../shared/holdings';
import { rowOf, rowsOf } from '../shared/tables';
import { type Deeds, OPEN, READY, remember, soFar, TAKEN } from '../shared/tasks';

/**
 * Values of status, which is saved and sent to the client as it is.
 */
const [OPEN_TODAY, TAKEN_TODAY] = [0, 1];

/** Achievements in series, and ranks of fame that pay every day. Also keeps the totals of all deeds. */
serverModule('ActivityAchieve', {
  // after the modules whose deeds a ready-made account's achievements count
  order: 1,
  fresh: () => ({ level: 1, status: OPEN_TODAY, data: {}, completed: [], deeds: {} }),
  /** A row may ask for less by now, and who has finished does no further deed. */
  renew(p) {
    const { data } = p.my.ActivityAchieve;
    // Only rows still OPEN are worked out again, so a row that is READY or TAKEN keeps its state
    // even if the table now asks for more.
    for (const { ID, condType, condParam } of rowsOf(activityachieve)) if (data[ID]?.s === OPEN) data[ID] = soFar(p, condType, condParam[0]!);
  },
  login(p) {
    const { deeds: _, ...record } = p.my.ActivityAchieve;
    p.push.ActivityAchieve.onSetAchieveDB(record);
  },
  changed(p, { deeds: _, ...fields }) {
    // When nothing but the totals moved, no field is left here and the client gets no message.
    if (Object.keys(fields).length) p.push.ActivityAchieve.onUpdateAchieveDB(fields);
  },
  // One flag for one day: pay that was not taken before midnight is not added to the next.
  midnight: p => void (p.my.ActivityAchieve.status = OPEN_TODAY),
  deed(p, kind, count, value) {
    // The total must be noted before update, because soFar is handed only the player, the kind and
    // the demand, not this deed's count.
    remember(p.my.ActivityAchieve.deeds, kind, count, value);
    update(p, kind);
  },
  ready: {
    mid: p => lookBack(p, 6, 5_000, 600),
    full: p => lookBack(p, 12, 120_000, 5_000),
  },
  requests: {
    takeAward(p, id) {
      const { data, completed } = p.my.ActivityAchieve;
      const row = rowOf(activityachieve, id);
      if (!row || data[id]?.s !== READY) refuse('activity_achieve_not_completed');
      data[id].s = TAKEN;
      completed.push(id);
      // Needs the id in completed already: update then skips this row, keeping it TAKEN, and opens
      // the follower if that has the same condType.
      update(p, row.condType);
      p.push.ActivityAchieve.onTakeAward({ dropData: give(p, goods(row.awardObjID, row.awardObjNum)) });
    },
    // The row of the present level holds the conditions for leaving it. Each request climbs one
    // rank, and a level without a row is refused.
    updateAchieveLv(p) {
      const me = p.my.ActivityAchieve;
      const rank = rowOf(activityachievecallname, me.level);
      const has = (kind: number) => {
        // Level and team power are read as they are now; other kinds come from the second entry of
        // their total, or 0 if no such deed was done.
        if (kind === constants.T_OWER_LEVEL) return p.my.Player.level;
        return kind === constants.T_OWER_FIGHT ? teamPower(p) : (me.deeds[kind]?.[1] ?? 0);
      };
      // A condition of kind 0 is never met, so a rank that has one can't be left.
      const isMet = ([kind, wanted]: readonly [number, number]) => !!kind && has(kind) >= wanted;
      if (!rank || !conditions(rank).every(isMet)) refuse('activity_achieve_not_completed');
      me.level++;
      p.push.ActivityAchieve.onUpdateAchieveLv({});
    },
    takeDayAchieve(p) {
      const me = p.my.ActivityAchieve;
      // Pays by the level held at this moment. Climbing does not touch status, so a new rank
      // brings no second pay on the same day.
      const rank = rowOf(activityachievecallname, me.level);
      if (!rank || me.status !== OPEN_TODAY) refuse('has_already_taken');
      me.status = TAKEN_TODAY;
      const pay = goods([rank.awardObjID1, rank.awardObjID2], [rank.awardObjNum1, rank.awardObjNum2]);
      p.push.ActivityAchieve.onTakeDayAchieve({ dropData: give(p, pay) });
    },
  },
});

type Rank = NonNullable<ReturnType<typeof rowOf<typeof activityachievecallname.columns>>>;
const conditions = (rank: Rank) =>
  [
    [rank.condType1, rank.condParam1],
    [rank.condType2, rank.condParam2],
    [rank.condType3, rank.condParam3],
  ] as const;

/** Updates the open achievements of a kind of deed. In each series, the row after the last one claimed is open. */
function update(p: Player, kind: number): void {
  const { data, completed } = p.my.ActivityAchieve;
  for (const { ID, condType, condParam, lastID } of rowsOf(activityachieve)) {
    // With rows A, B and C in series and A in completed, A is skipped, B is updated and C waits
    // for B. A lastID of 0 marks the start of a series.
    if (condType !== kind || completed.includes(ID) || (lastID && !completed.includes(lastID))) continue;
    data[ID] = soFar(p, kind, condParam[0]!);
  }
}

/** Fills a ready-made account: it has done this much, and claimed all awards but the last of each series. */
function lookBack(p: Player, rank: number, recruits: number, enhanced: number): void {
  const me = p.my.ActivityAchieve;
  me.level = rank;
  p.did(constants.T_OWER_LEVEL, 1, p.my.Player.level);
  p.did(constants.T_PET_ALL_CALL_CNT, recruits);
  p.did(constants.T_EQUIP_STRONG_CNT, enhanced);
  const isReached = ({ condType, condParam }: Achievement) => soFar(p, condType, condParam[0]!).s === READY;
  for (const row of rowsOf(activityachieve)) {
    // A row counts as claimed if its follower's demand is reached. With demands of 10, 20 and 30
    // and a total of 25, the row for 10 is claimed, the one for 20 is left to take, and the one
    // for 30 stays closed.
    const next = rowsOf(activityachieve).find(({ lastID }) => lastID === row.ID);
    if (next && isReached(next)) me.completed.push(row.ID);
  }
  for (const id of me.completed) me.data[id] = { v: 0, s: TAKEN };
  // Runs after completed is filled, since that list decides which rows are open. A kind that comes
  // up repeatedly just gives the same states again.
  for (const { condType } of rowsOf(activityachieve)) update(p, condType);
}
type Achievement = ReturnType<typeof rowsOf<typeof activityachieve.columns>>[number];

declare module '../frame' {
  interface Save {
    ActivityAchieve: AchieveRecord & { deeds: Deeds };
  }
}
