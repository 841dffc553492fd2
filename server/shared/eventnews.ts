// What the client is told of the events that run for its player: how they are configured, and how far he is.
import { GROUPS, LISTS } from '../../content/events/calendar';
import { columns, digits, mapTexts, type Pack, type Rows } from '../../content/events/rows';
import type { ActivityControl, ServerTable } from '../../content/protocol/ActivityConfig';
import type { ActivityRecord } from '../../content/protocol/ActivityDaily';
import type { ById } from '../../content/records';
import { type Text, textId } from '../../content/schema';
import { topupOfPack } from '../../content/tables/topup';
import { ACTIVITY_INDEXTYPE } from '../../src/rules/constants';
import { EVENT } from '../../src/rules/events';
import { SYS_VIEW_ENUM } from '../../src/rules/systems';
import type { Player } from '../frame';
import { hasAll } from './calendar';
import { type MergedParts, type OwnParts, type Running, running } from './events';

// ---- progress ----

type Records = { [K in keyof OwnParts]: ById<OwnParts[K]> } & MergedParts;
const MERGED: readonly string[] = ['monthDB', 'goldMineDB', 'limitedDB', 'limitedOnceDB'] satisfies (keyof MergedParts)[];

/** The records of these runs, part by part. */
export function recordsOf(p: Player, events = running(p)): Records {
  const all: Records = {
    activityDB: {},
    topupDB: {},
    themeDB: {},
    sevenDB: {},
    turnDB: {},
    firstGiftDB: {},
    monthDB: {},
    goldMineDB: { digNum: 0, digTime: 0, digRound: 0, digAccu: 0 },
    limitedDB: {},
    limitedOnceDB: {},
  };
  for (const { type, run } of events)
    for (const [part, value] of Object.entries(type.record?.(p, run) ?? {}))
      if (value) Object.assign(all[part as keyof Records], MERGED.includes(part) ? value : { [run.id]: value });
  return all;
}

/** The record of ActivityDaily. It always holds all events, because the client replaces each part whole. */
export function dailyRecord(p: Player): ActivityRecord {
  const { sevenDB: _seven, turnDB: _turn, firstGiftDB: _first, ...daily } = recordsOf(p);
  return { ...daily, actVipDB: p.my.ActivityDaily.actVipDB };
}

/** Sends the changed state of these events. Three kinds of record go through modules of their own, which merge what they get. */
export function sendProgress(p: Player, ids: readonly number[]): void {
  const changed = running(p).filter(({ run }) => ids.includes(run.id));
  const { sevenDB, turnDB, firstGiftDB } = recordsOf(p, changed);
  p.push.ActivityDaily.onUpdateDailyDB(dailyRecord(p));
  if (Object.keys(sevenDB).length) p.push.ActivitySeven.onUpdateSevenDB({ sevenDB });
  if (Object.keys(turnDB).length) p.push.ActivityTurn.onUpdateTurnDB(turnDB);
  if (Object.keys(firstGiftDB).length) p.push.ActivityFirstRecharge.onUpdateFirstRechargeDB(firstGiftDB);
}

// ---- configuration ----

/** Sends all configuration and progress again. The control map goes last: the client builds its icons from it, and screens redraw. */
export function sendEdition(p: Player): void {
  const { sevenDB, turnDB, firstGiftDB } = recordsOf(p);
  sendRows(p);
  p.push.ActivityDaily.onUpdateDailyDB(dailyRecord(p));
  p.push.ActivitySeven.onSetSevenDB({ sevenDB });
  p.push.ActivityTurn.onSetTurnDB(turnDB);
  p.push.ActivityFirstRecharge.onSetFirstRechargeDB(firstGiftDB);
  sendControls(p);
}

const idOf = (text: Text): string => String(textId(text));

export function sendRows(p: Player): void {
  const runs = running(p).map(({ run }) => run);
  p.push.ActivityConfig.onSetActivityAnywayConfig({ giftPack: Object.assign({}, ...runs.map(({ rows }) => asSent(rows).packs)) });
  p.push.ActivityConfig.onSetActivityCaseConfig(Object.fromEntries(runs.map(({ id, rows }) => [id, asSent(rows).cases])));
  p.push.ActivityConfig.onActivityExtraConfig(Object.fromEntries(runs.map(({ id, rows }) => [id, asSent(rows).extra])));
}

type Sent = Record<keyof Rows, ServerTable>;
const sentRows = new WeakMap<Rows, Sent>();

/** An event's rows with ids in place of the texts. Cached, since every midnight sends all rows to everybody again. */
function asSent(rows: Rows): Sent {
  if (!sentRows.has(rows)) {
    const { cases, extra = {}, packs = [] } = rows;
    sentRows.set(rows, mapTexts({ cases, extra, packs: Object.fromEntries(packs.map(pack => [pack.id, giftPackRow(pack)])) }, idOf) as Sent);
  }
  return sentRows.get(rows)!;
}

const giftPackRow = ({ price, goods, ...pack }: Pack) => ({ ...pack, cost: topupOfPack(price), ...columns(goods, 'item', 'num') });

export function sendControls(p: Player): void {
  p.push.ActivityConfig.onSetActivityControlConfig(Object.fromEntries(running(p).map(one => [one.run.id, control(p, one)])));
}

function control(p: Player, { event, run }: Running): ActivityControl {
  const { id, tp, level, viewType, sort = 0 } = event;
  // the account full has all events at once, and their icons wouldn't fit
  const isAlone = event.hasIcon && !(hasAll(p) && event.groupID);
  return {
    bianhao: id,
    activity: id,
    extra: id,
    tp,
    viewType,
    indexType: tp === EVENT.DAILY_PACKS ? SYS_VIEW_ENUM.RECHARGE : ACTIVITY_INDEXTYPE.Welfare,
    VIPlevel: 0,
    showLevel: level,
    needLevel: level,
    activity_name: idOf(event.name),
    picture_resources: `event/banner_${id}`,
    start_time: digits(run.from),
    to_end_time: digits(run.closes - 1),
    podium_deadline: digits(run.until - 1),
    groupID: 0,
    secGroupID: 0,
    ...(isAlone ? { singleEnterIcon: `event/icon_${id}`, singleEnterSort: sort } : placeInGroup(event)),
  };
}

function placeInGroup({ id, groupID, viewType, sort = 0 }: Running['event']): Partial<ActivityControl> {
  if (!groupID) return {};
  const { name, list } = GROUPS[groupID];
  const group = { groupID, groupSort: sort, groupName: idOf(name), groupTitle: `event/title_${groupID}` };
  // the group view shows each event by its groupIcon
  if (!list) return { ...group, groupIcon: viewType === 3 ? `event/icon_${id}` : group.groupTitle };
  const icon = `event/list_${list}`;
  return {
    ...group,
    secGroupID: list,
    listType: list,
    secGroupName: idOf(LISTS[list]),
    secGroupIcon: icon,
    secGroupTitle: icon,
    secGroupFrame: `event/cell_${groupID}`,
  };
}
