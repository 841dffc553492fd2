// What the layouts of the three contests have in common.
import type { Place } from '../../engine/layout';
import { use } from '../../engine/specs';
import { button, cost, disc, field, numbered, panel, picture, popup, type Scene, scene, shade, step, text, type Words, well } from '../../widgets/kit';
import { advertButton, list, rewards } from '../../widgets/pieces';
import { rivalRowParts } from '../../widgets/ranks/parts';
import type { arenaplayercell } from './pieces/arenaplayercell';

export const POINTS_ICON = 'icon/item/item203';

/** The ground of a contest's screen: the scenery for `hour`, and the panel that ends above the row of buttons. */
export const contestGround = (hour: Scene) => ({
  scene: scene(hour),
  shade_top: shade('top'),
  shade_foot: shade('foot', 200),
  panel: panel({ box: [20, 108, 680, 1030], curls: 'top' }),
});
/** The ranking from `top` down, and the player's own row below it. */
export const standingsParts = (top: number) => ({
  text_title: text('head', { box: [160, 122, 400, 52], text: 'contestStandings' }),
  field: well({ box: [36, top, 648, 1000 - top] }),
  lv_rank: list('prefab/arena/arenaplayercell', { box: [44, top + 8, 632, 984 - top], gap: 6 }),
  row_own: use<arenaplayercell>('prefab/arena/arenaplayercell', { box: [46, 1006, 628, 116], active: false }),
});
/** The i-th round button at the foot, from the left. */
export const footDisc = (i: number, sign: string, words: Words) => disc({ box: [36 + 104 * i, 1152, 72, 72], icon: `ui/sign/${sign}`, text: words });
export const challengeButton = () => button('primary', { box: [456, 1160, 240, 92], text: 'challengeOpponent' });

const ROW_ACTION: Place = { box: [462, 12, 150, 60] };
/** A row of arenaplayercell. */
export const opponentRowParts = {
  ...rivalRowParts,
  img_score: picture(POINTS_ICON, { box: [470, 36, 44, 44] }),
  text_score: text('paper', { box: [520, 38, 96, 40], align: 'left', font: 28 }),
  btn_challenge: button('hot', { ...ROW_ACTION, text: 'challenge', font: 25 }),
  btn_sweep: button('secondary', { ...ROW_ACTION, text: 'sweep', font: 25 }),
  text_free: text('paperSoft', { box: [456, 76, 162, 30], font: 21 }),
  text_cost: cost({ box: [476, 76, 136, 30], onPaper: true }),
};

/** The parts of an opponentstip that is `rows` rows long. */
export function opponentsParts(o: { title: Words; refresh: Words; advert: number; cell: string; rows: number }) {
  const length = 122 * o.rows;
  const top = 560 - length / 2;
  return {
    ...popup({ box: [20, top, 680, length + 180], title: o.title }),
    purse: field({ box: [56, top + 70, 156, 48] }),
    text_ticket: cost({ box: [40, top + 66, 140, 56] }),
    btn_add: step({ box: [176, top + 66, 56, 56], text: '+' }),
    ad: advertButton(o.advert, { box: [258, top + 52, 220, 84] }),
    btn_refresh: button('secondary', { box: [498, top + 56, 178, 76], text: o.refresh, font: 28 }),
    field: well({ box: [36, top + 148, 648, length + 14] }),
    lv_opponent: list(o.cell, { box: [44, top + 155, 632, length], gap: 6 }),
  };
}

/** A pop-up with two lists of rewards, each below its words; head: room above them. */
export function twoPrizesParts(title: Words, head: number, words: readonly Words[] = []) {
  const top = 370 - head / 2;
  const y = (i: number) => top + 56 + head + 232 * i;
  return {
    ...popup({ box: [40, top, 640, 540 + head], title }),
    text_bracket: numbered(2, i => text('name', { box: [70, y(i), 580, 40], text: words[i] })),
    field: numbered(2, i => well({ box: [64, y(i) + 48, 592, 168] })),
    lv_reward: numbered(2, i => rewards({ box: [72, y(i) + 60, 576, 146], columns: 4, isCentred: true })),
  };
}
