// The two draws that bring things: what each costs, how far its box has filled, and how it is asked for.
import { activitymamanager } from '../../activities/activitymamanager';
import { clientdb, countOf, setting, type TextName, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import type { EventName } from '../../foundation/eventmanager';
import { playerdata } from '../../main/player/playerdata';
import { Server } from '../../net/csdefmanager';
import type { DrawPrice } from '../../recruit/summon/drawkinds';
import { bestStep, chiId } from '../../rules/chi';
import { EVENT } from '../../rules/events';
import { holymanager } from '../holy/holymanager';
import { treasuremanager } from '../treasures/treasuremanager';

export interface ItemDrawKind {
  /** The draw's number for the result screens. */
  kind: number;
  /** The draw's row of table help. */
  help: number;
  /** What the buttons on the draw's own screen say. */
  labels: readonly [one: TextName, ten: TextName];
  /** The local storage key of whether the result screens are skipped. */
  skipKey: string;
  /** The event that brings the results. */
  drawn: EventName;
  isOpen(): boolean;
  lockedWords(): string;
  offer(): { ticket: number; one: number; ten: number; perBox: number };
  /** Draws since the last box. */
  progress(): number;
  /** The ids of the possible prizes, which are shown in turn. */
  prizes(): number[];
  /** The id of the event that the draw belongs to. */
  activity?(): number;
  /** Sends the draw. ten: 1 for ten draws, 0 for one. The result screens call this, too. */
  request(ten: number): void;
  openBox(): void;
}

export const DRAW_LABELS: ItemDrawKind['labels'] = ['drawOnce', 'drawTenTimes'];

export function priceOf(draw: ItemDrawKind, isTen: boolean): DrawPrice {
  const { ticket, one, ten } = draw.offer();
  return { itemId: ticket, need: isTen ? ten : one };
}
export const isBoxFull = (draw: ItemDrawKind): boolean => draw.progress() >= draw.offer().perBox;
/** Whether a draw has a red point: the player has a ticket, or its box is full. */
export const isDrawWaiting = (draw: ItemDrawKind): boolean => draw.isOpen() && (countOf(draw.offer().ticket) > 0 || isBoxFull(draw));

/** The list, rotated to begin with the first id that is wanted. */
function startingAt(ids: number[], isWanted: (id: number) => boolean): number[] {
  const first = Math.max(0, ids.findIndex(isWanted));
  return [...ids.slice(first), ...ids.slice(0, first)];
}
const chiEvent = (): number => activitymamanager.instance.getActivityActID(EVENT.CHI_DRAW) ?? 0;

function requestDrawItemGongFa(ten: number): void {
  if (!holymanager.instance.isHolyBagFull(ten ? 10 : 1)) Server.Recruit.drawItems(ten, chiEvent());
}
const requestDrawItemFaBao = (ten: number) => Server.Recruit.drawTreasure(ten);
const boxRewardGongFa = () => Server.Recruit.drawItemsReward(chiEvent());
const boxRewardFaBao = () => Server.Recruit.drawTreasureReward();

export const chiDraw: ItemDrawKind = {
  kind: 6,
  help: 7301,
  labels: DRAW_LABELS,
  skipKey: 'skipHoly',
  drawn: NET_EVT.RECRUIT_DRAW_ITEM,
  isOpen: () => activitymamanager.instance.isDrawItemOpen(),
  lockedWords: () => text('chiDrawLocked'),
  offer() {
    const row = (activitymamanager.instance.getActivityCaseConfigByTp(EVENT.CHI_DRAW)[1] ?? {}) as Record<string, number>;
    return { ticket: row.draw_item_id, one: row.draw_one_cost, ten: row.draw_ten_cost, perBox: row.draw_box_times };
  },
  progress: () => playerdata.instance.getDrawDB()?.itemCount ?? 0,
  prizes: () => startingAt(Object.keys(clientdb.instance.getGongfa()).map(Number).reverse(), id => id === chiId(bestStep(playerdata.instance.getLevel()))),
  activity: chiEvent,
  request: requestDrawItemGongFa,
  openBox: boxRewardGongFa,
};

export const treasureDraw: ItemDrawKind = {
  kind: 7,
  help: 7302,
  labels: ['drawTreasureOnce', 'drawTreasureTenTimes'],
  skipKey: 'skipTreasure',
  drawn: NET_EVT.RECRUIT_DRAW_TREASURE,
  isOpen: () => treasuremanager.instance.isOpenTreasureRecruit(),
  lockedWords: () => text('lockedUntilLevel', setting('open_lv_fabao_draw')),
  offer: () => ({
    ticket: setting('draw_treasure_item_id'),
    one: setting('draw_treasure_one_cost'),
    ten: setting('draw_treasure_ten_cost'),
    perBox: setting('draw_treasure_box_times'),
  }),
  progress: () => playerdata.instance.getDrawDB()?.treasureCount ?? 0,
  prizes: () => startingAt(treasuremanager.instance.getTreasureIDs(), id => !treasuremanager.instance.getTreasureByTypeID(id).isActive()),
  request: requestDrawItemFaBao,
  openBox: boxRewardFaBao,
};
