// The two draws that bring things: of Chi, and of the shards of treasures. Each costs tickets and fills a box.
import { CHI_DRAW } from '../../content/events/chidraw';
import type { Drop } from '../../content/records';
import type { Tunable } from '../../content/tables/control';
import treasure from '../../content/tables/treasure';
import { pick } from '../../src/rules/chance';
import { bestStep, chiId, drawChi } from '../../src/rules/chi';
import { DRAWN_SHARDS, NEXT_TREASURES, TOP_STAR } from '../../src/rules/treasures';
import { type Goods, type Player, refuse } from '../frame';
import { needLevel } from './allowances';
import { checkRoom, give, take } from './holdings';
import { rowsOf, setting } from './tables';

export interface ItemDraw {
  opens: Tunable;
  ticket: number;
  /** Tickets for one draw, and for ten. */
  prices: readonly [one: number, ten: number];
  /** Draws that fill the box. */
  perBox: number;
  /** Where the draws towards the box are counted. */
  counter: 'itemCount' | 'treasureCount';
  roll(p: Player): Goods;
  box(p: Player): Goods;
}

export const chiDraw: ItemDraw = {
  opens: 'open_lv_holy',
  ticket: CHI_DRAW.draw_item_id,
  prices: [CHI_DRAW.draw_one_cost, CHI_DRAW.draw_ten_cost],
  perBox: CHI_DRAW.draw_box_times,
  counter: 'itemCount',
  roll: p => ({ [drawChi(p.my.Player.level, p.random)]: 1 }),
  box: p => ({ [chiId(bestStep(p.my.Player.level))]: 1 }),
};

export const treasureDraw: ItemDraw = {
  opens: 'open_lv_fabao_draw',
  ticket: setting('draw_treasure_item_id'),
  prices: [setting('draw_treasure_one_cost'), setting('draw_treasure_ten_cost')],
  perBox: setting('draw_treasure_box_times'),
  counter: 'treasureCount',
  roll(p) {
    const next = rowsOf(treasure).filter(({ ID }) => !p.my.Treasure.treasures[ID]);
    return { [pick(next.length ? next.slice(0, NEXT_TREASURES) : rowsOf(treasure), p.random).chipId]: pick(DRAWN_SHARDS.draw, p.random) };
  },
  /** The box gives shards of the active treasure with the fewest stars or, while all are at the top, of the next inactive one. */
  box(p) {
    const need = ({ ID }: { ID: number }) => p.my.Treasure.treasures[ID]?.star ?? TOP_STAR - 0.5;
    return { [rowsOf(treasure).reduce((least, row) => (need(row) < need(least) ? row : least)).chipId]: DRAWN_SHARDS.box };
  },
};

function mustBeOpen(p: Player, draw: ItemDraw): void {
  needLevel(p, draw.opens, 'drawItems_not_opened');
}

/** Rolls and counts one draw, whoever pays for it, and answers what is to be given. */
export function drawOnce(p: Player, draw: ItemDraw): Goods {
  mustBeOpen(p, draw);
  p.my.Recruit[draw.counter]++;
  return checkRoom(p, draw.roll(p));
}

/** Draws once or ten times, for tickets. Each result is an entry of its own in the reward list. */
export function drawForTickets(p: Player, draw: ItemDraw, isTen: boolean): Drop[] {
  mustBeOpen(p, draw);
  take(p, { [draw.ticket]: draw.prices[Number(isTen)] }, 'drawItems_consItem_not_enough');
  return Array.from({ length: isTen ? 10 : 1 }).flatMap(() => give(p, drawOnce(p, draw)));
}

export function openBox(p: Player, draw: ItemDraw): Drop[] {
  mustBeOpen(p, draw);
  if (p.my.Recruit[draw.counter] < draw.perBox) refuse('drawItems_count_not_enough');
  p.my.Recruit[draw.counter] -= draw.perBox;
  return give(p, checkRoom(p, draw.box(p)));
}
