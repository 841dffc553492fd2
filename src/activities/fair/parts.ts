// What the layouts of the games of luck share.
import type { AnySpec, Parts } from '../../engine/layout';
import { node } from '../../engine/specs';
import { disc, frame, helpButton, inkPlate, picture, popup, text, touchArea, type Words } from '../../widgets/kit';
import { list, redPoint, tabs } from '../../widgets/pieces';
import { drawButtons, eventClock, nothing, rankBoard } from '../pieces/parts';
import type { eventranktip } from './eventranktip';

/** The box of a game's background painting. The clock takes its top 70 units. */
const STALL = [34, 160, 652, 1076] as const;
const TALL_POPUP = [14, 110, 692, 1146] as const;

/** The parts of a fairtip: the pop-up, the painting `ground`, and the game's own parts on it. */
export const fairParts = <T extends Record<string, AnySpec>>(ground: string, game: T) => ({
  ...popup({ box: TALL_POPUP, title: '', curls: true }),
  img_bg: picture(ground, { box: STALL }),
  ...game,
  node_over: node({
    box: STALL,
    active: false,
    inner: {
      ground: picture(ground, { size: [STALL[2], STALL[3]] }),
      cover: { ...touchArea({ size: [STALL[2], STALL[3]] }), components: { Button: { zoom: 1 } } },
      none: nothing('eventNotRunning', { at: [0, -260], active: true }),
    },
  }),
  rim: frame({ box: STALL }),
  img_time: inkPlate({ box: [40, 176, 440, 42] }),
  time: eventClock({ box: [88, 180, 350, 34] }),
  btn_help: helpButton({ box: [620, 174, 48, 48] }),
});

/** The two draw buttons at the foot of the stall. */
export const stallDraws = drawButtons({ box: [46, 1082, 628, 136] });

/** A round button with a caption; its red point is the inner part redPoint. */
export function entry(x: number, y: number, sign: string, words: Words) {
  const round = disc({ box: [x, y, 84, 84], icon: `ui/sign/${sign}`, text: words });
  return { ...round, inner: { ...round.inner, redPoint: redPoint({ at: [32, 32] }) } };
}

export const rankTipParts = {
  ...popup({ box: [22, 150, 676, 990], title: 'rankingsBoard' }),
  tabs: tabs({ box: [42, 204, 636, 62] }),
  board: rankBoard({ box: [42, 280, 636, 784] }),
  lv_reward: list('prefab/common/prizerow', { box: [42, 280, 636, 784], gap: 6 }),
  text_desc: text('soft', { box: [42, 1070, 636, 56], wrap: 'fit', text: 'ranksPaidByMail' }),
} satisfies Parts<eventranktip> & Record<string, unknown>;
