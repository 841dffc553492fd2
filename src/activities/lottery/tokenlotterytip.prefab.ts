/*
 * Lays out the lottery's screen by handing fairParts a ground picture and the parts that are the
 * lottery's own, from the jar to the draw buttons. The prizes are numbered parts, one for each
 * entry of PLACES, and prize i stands at entry i, so a longer array means more prizes. The
 * screen's class reaches the parts by the keys used here, so a key and its field have to be
 * renamed together.
 */
import { prefab } from '../../engine/layout';
import { spine, use } from '../../engine/specs';
import { bar, numbered, picture, pictureButton, purse, text } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import { entry, fairParts, stallDraws } from '../fair/parts';
import type { floatingprize } from './floatingprize';
import type { tokenlotterytip } from './tokenlotterytip';

/** The positions of the floating prizes: an arch over the jar. */
const PLACES = [
  [-240, -70],
  [-210, 90],
  [-80, 200],
  [80, 200],
  [210, 90],
  [240, -70],
] as const;

/**
 * bar_score and text_bar have the same box, so that the figures stand on the bar; move them
 * together.
 */
export default prefab<tokenlotterytip>(
  'prefab/activity/tokenlotterytip',
  fairParts('ui/fair/ground_jar', {
    rays: spine('spine/ui_backlight/ui_backlight', { animation: 'wait', at: [0, 30], scale: 2 }),
    jar: picture('ui/fair/jar', { box: [190, 560, 340, 360] }),
    prize: numbered(PLACES.length, i => use<floatingprize>('prefab/activity/floatingprize', { at: PLACES[i] })),
    text_token: purse({ box: [62, 244, 190, 44] }),
    btn_rank: entry(474, 238, 'podium_winner', 'rankings'),
    btn_reward: entry(580, 238, 'present', 'eventRankRewards'),
    text_score: text('name', { box: [70, 956, 460, 36], align: 'left' }),
    bar_score: bar('gold', { box: [66, 998, 480, 30] }),
    text_bar: text('num', { box: [66, 998, 480, 30], font: 21 }),
    btn_box: pictureButton('ui/fair/chest', { box: [552, 950, 108, 108] }),
    point_box: redPoint({ box: [648, 968, 0, 0] }),
    draws: stallDraws,
  }),
);
