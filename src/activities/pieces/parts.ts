import type { AnySpec, Parts, Place, Spec } from '../../engine/layout';
import { comp, node, use } from '../../engine/specs';
import {
  band,
  bar,
  button,
  clock,
  divider,
  frame,
  type House,
  house,
  inkPlate,
  mark,
  panel,
  paper,
  picture,
  popup,
  stamp,
  text,
  touchArea,
  type Words,
} from '../../widgets/kit';
import { icons, list, nothing, redPoint } from '../../widgets/pieces';
import type { claimrow } from './claimrow';
import type { countdown } from './countdown';
import type { drawbuttons } from './drawbuttons';
import type { giftsheet } from './giftsheet';
import type { packrow } from './packrow';
import type { rankboard } from './rankboard';
import type { trackrow } from './trackrow';

type Box = readonly [x: number, y: number, w: number, h: number];

/** The box of a page in the group pop-up: the inside of the frame, or everything below the tabs when the page hides frame and picture. */
export const PAGE = { framed: [42, 450, 636, 784], whole: [34, 234, 652, 1008] } as const satisfies Record<string, Box>;
export const ROW = [628, 148] as const;

/** A page that is one list of rows. Five fit, and the edge of the sixth says that there are more. */
export const pageList = (cell: string) => list(cell, { box: PAGE.framed, gap: 4 });

/** An hourglass and the time that is left: this.time.showEvent(this.event.control). */
export const eventClock = (o: Parameters<typeof clock>[0]): Spec<countdown> => comp<countdown>('countdown', {}, clock(o));
/** An event's ranking, 636 by 784. */
export const rankBoard = (o: Place): Spec<rankboard> => use<rankboard>('prefab/activity/rankboard', o);
/** The two draw buttons, 628 by 136. */
export const drawButtons = (o: Place): Spec<drawbuttons> => use<drawbuttons>('prefab/activity/drawbuttons', o);

/** A sheet with one gift, 636 by 400. */
export const giftSheet = (y: number): Spec<giftsheet> => use<giftsheet>('prefab/activity/giftsheet', { box: [42, y, 636, 400] });
/** Four tiles in a line, each 153 by 164. */
export const giftTiles = (y: number, height: number) => list('prefab/activity/gifttile', { box: [42, y, 636, height], columns: 4, gap: 6 });

export { nothing };

/** A page with one gift, below the house where it is handed out. */
export const sheetPage = (giver: House) => ({
  light: mark('glow', { box: [110, 450, 500, 380] }),
  giver: house(giver, { box: [202, 460, 316, 352] }),
  sheet: giftSheet(830),
});

/** Top and height of a bannertip. Its own parts have the screen from y 374 to 1236, or from 514 to 1000. */
export const TALL = [110, 1146] as const;
export const SHORT = [250, 770] as const;
export function bannerParts<T extends Record<string, AnySpec>>([top, height]: readonly [number, number], own: T) {
  const banner: Box = [34, top + 56, 652, 196];
  const size = [668, height - 272] as const;
  return {
    ...popup({ box: [14, top, 692, height], title: '' }),
    img_top: picture('', { box: banner }),
    rim: frame({ box: banner }),
    text_desc: text('name', { box: [56, top + 108, 336, 90], align: 'left', wrap: 'fit', font: 23, lineHeight: 28 }),
    img_time: inkPlate({ box: [38, top + 200, 440, 42] }),
    time: eventClock({ box: [86, top + 204, 350, 34] }),
    ...own,
    node_over: node({
      box: [26, top + 258, ...size],
      active: false,
      inner: {
        ground: panel({ size }),
        cover: { ...touchArea({ size }), components: { Button: { zoom: 1 } } },
        none: nothing('eventNotRunning', { active: true }),
      },
    }),
  };
}

// ---- rows: prefab<activitycell2>('prefab/activity/activitycell2', claimRowParts, { size: ROW }) ----

const ACTION: Box = [446, 78, 164, 60];
const action = (face: Parameters<typeof button>[0], words: Words, o: { icon?: string; box?: Box } = {}) =>
  button(face, { box: ACTION, text: words, font: 26, ...o });
/** A gold button with a red point. */
const claimButton = (box = ACTION) => {
  const gold = action('primary', 'claim', { box });
  return { ...gold, inner: { ...gold.inner, redPoint: redPoint({ at: [76, 26], active: true }) } };
};
const taken = (box = ACTION) => node({ box, inner: { seal: stamp({ size: [126, 60], text: 'eventGiftClaimed' }) } });
const ground = paper({ box: [0, 0, ...ROW] });
const heading = text('paper', { box: [18, 10, 440, 38], align: 'left' });
const gifts = icons({ box: [16, 52, 400, 84], gap: 12 });

export const claimRowParts = {
  ground,
  lblDesc: heading,
  lblProgress: text('paper', { box: [462, 10, 150, 38], align: 'right', font: 24 }),
  bar_percent: bar('exp', { box: [440, 54, 176, 16], onPaper: true }),
  bar_full: bar('hp', { box: [440, 54, 176, 16], onPaper: true, value: 1 }),
  lv: gifts,
  btnDraw: claimButton(),
  btn_jump: { ...action('secondary', ''), inner: {} },
  text_jump: { ...action('secondary', '').inner!.Label, place: { in: 'btn_jump', at: [0, 4], size: [136, 52] } },
  btn_wait: action('disabled', 'notYet'),
  img_state: taken(),
} satisfies Parts<claimrow> & Record<string, unknown>;

export const packRowParts = {
  ground,
  img_quality: band({ box: [0, 0, ROW[0], 12] }),
  text_name: heading,
  text_left: text('paperSoft', { box: [440, 10, 176, 34] }),
  text_was: text('paperSoft', { box: [440, 44, 176, 32] }),
  lv: gifts,
  btn_free: claimButton(),
  btn_money: action('secondary', ''),
  btn_item: action('secondary', '', { icon: 'ui/sign/ticket' }),
  btn_none: action('disabled', 'eventSoldOut'),
} satisfies Parts<packrow> & Record<string, unknown>;

const BESIDE_TRACKS: Box = [452, 62, 164, 60];
export const trackRowParts = {
  ground,
  text_words: heading,
  lv_free: icons({ box: [16, 58, 162, 72] }),
  line: divider({ at: [-126, -20], size: [84, 14], angle: 90 }),
  lv_paid: icons({ box: [202, 58, 240, 72] }),
  btn_claim: claimButton(BESIDE_TRACKS),
  btn_more: action('secondary', 'claimMore', { box: BESIDE_TRACKS }),
  btn_wait: action('disabled', 'notYet', { box: BESIDE_TRACKS }),
  node_taken: taken(BESIDE_TRACKS),
} satisfies Parts<trackrow> & Record<string, unknown>;
