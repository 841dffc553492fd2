// What a draw costs in the lottery and the theme summon, whose settings have the same names.
import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { DrawContext, DrawPrice } from '../../recruit/summon/drawkinds';
import type { activitydata } from '../activitydata';
import type { drawbuttons } from '../pieces/drawbuttons';

/** The kinds of draw that events register with `registerDraw`, so that the result screens can offer another one. */
export const EVENT_DRAW = { THEME: 5, LOTTERY: 8 } as const;

const costOf = (event: activitydata, isTen: boolean): number => event.setting(isTen ? 'draw_ten_cost' : 'draw_one_cost');

/** The result screens may outlast the event, so they are handed its prices with its control record: see drawnIn. */
export function drawPrice(isTen: boolean, { activity }: DrawContext): DrawPrice {
  return (activity as DrawEvent).prices[Number(isTen)];
}
type DrawEvent = Partial<ActivityControl> & { prices: DrawPrice[] };
export const drawnIn = (event: activitydata): DrawEvent => ({
  ...event.control,
  prices: [false, true].map(isTen => ({ itemId: event.setting('draw_item_id'), need: costOf(event, isTen) })),
});

export function showDraws(draws: drawbuttons, event: activitydata, draw: (isTen: boolean) => void): void {
  draws.show(event.setting('draw_item_id'), { times: 1, need: costOf(event, false) }, { times: 10, need: costOf(event, true) }, times => draw(times > 1));
}

/** The prizes that two settings list, ids and counts, each joined by semicolons. */
export function shownPrizes(event: activitydata, group: number | '' = ''): [id: number, count: number][] {
  const [ids, counts] = ['awardid', 'awardNum'].map(name => event.words(`draw_dropid_${name}${group}`).split(';').map(Number));
  return ids.flatMap((id, i): [number, number][] => (id ? [[id, counts[i] || 1]] : []));
}
