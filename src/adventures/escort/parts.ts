// What the layouts of the Escort Agency have in common.
import type { Place } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { bar, cardGround, clock, numbered, panel, paper, picture, popup, type Scene, scene, sign, text, type Words, well } from '../../widgets/kit';
import { icon, list, nothing, titleBar } from '../../widgets/pieces';
import type { bountycell } from './bountycell';
import type { stablebar } from './stablebar';

export const CARD_HEIGHT = 152;
const PITCH = 158;

/** Horses and Stamina; 440 by 76. */
export const stableBar = (o: Place) => use<stablebar>('prefab/bounty/stablebar', o);

/** The picture of a job, 132 wide, with its stars at the foot. */
export const cartWindow = (x: number, y: number) => ({
  img_quality: picture('', { box: [x, y, 132, 132] }),
  star: picture('ui/common3/common3_1405', { box: [x + 30, y + 95, 30, 30] }),
  text_star: text('num', { box: [x + 62, y + 94, 56, 32], align: 'left' }),
});

/** A job on a sheet of paper; its buttons and flags stand in the last 162 of its width. */
export const cardParts = (width: number) => ({
  ground: paper({ box: [0, 0, width, CARD_HEIGHT] }),
  ...cartWindow(10, 10),
  text_name: text('paper', { box: [154, 10, width - 324, 36], align: 'left', font: 27 }),
  reward: icon({ box: [154, 52, 86, 86] }),
  hero: numbered(3, i => icon({ box: [252 + 56 * i, 50, 54, 54] })),
  node_road: node({ box: [0, 0, width, CARD_HEIGHT] }),
  progress: bar('gold', { in: 'node_road', box: [252, 116, width - 424, 20], onPaper: true }),
  img_marker: picture('', { in: 'node_road', box: [252, 104, 40, 40] }),
  text_clock: clock({ in: 'node_road', box: [width - 124, 111, 110, 30], onPaper: true }),
  img_horses: sign('horse_head_wood', { box: [422, 60, 36, 36] }),
  text_horses: text('paper', { box: [458, 64, 36, 30], align: 'left', font: 22 }),
});

/** An agency's hall: a strip at the head, and five places that move apart on a tall phone. */
export const hallParts = (hour: Scene, whenEmpty: Words) => ({
  scenery: scene(hour),
  cards: cardGround(),
  strip: panel({ box: [14, 100, 692, 102] }),
  stable: stableBar({ box: [254, 113, 440, 76] }),
  cellItem: numbered(5, i => use<bountycell>('prefab/bounty/bountycell', { box: [14, 212 + PITCH * i, 692, CARD_HEIGHT], hold: (i + 1) / 6, active: false })),
  text_finish: nothing(whenEmpty, { box: [110, 480, 500, 240], hold: 'middle' }),
  node_basetop: titleBar(),
});

/** A pop-up with a list of rows 628 wide; its foot is free from y 1040 to 1130. */
export function listParts({ title, cell, whenEmpty, hasFoot }: { title: Words; cell: string; whenEmpty: Words; hasFoot?: boolean }) {
  const height = hasFoot ? 822 : 916;
  return {
    ...popup({ box: [20, 150, 680, 1000], title }),
    field: well({ box: [34, 206, 652, height] }),
    lv_cell: list(cell, { box: [46, 214, 628, height - 16], gap: 8 }),
    node_none: nothing(whenEmpty, { box: [110, 500, 500, 240] }),
  };
}
