/*
 * Lays out the guild hall: a picture with the guild's particulars written over it, a strip of
 * tabs, and a well above which the three pages are stacked. The pages are separate prefabs, joined
 * to this one by their paths.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { bar, frame, picture, popup, text, well } from '../../../widgets/kit';
import { redPoint, tabs } from '../../../widgets/pieces';
import type { guildinfotip } from './guildinfotip';
import type { guildmemberapplyview } from './guildmemberapplyview';
import type { guildmemberview } from './guildmemberview';
import type { guildnoteview } from './guildnoteview';

/**
 * Every page has the full 720 by 1280 box and starts hidden; guildinfotip makes the chosen one
 * active.
 */
const page = <T>(name: string) => use<T>(`prefab/guild/${name}`, { box: [0, 0, 720, 1280], active: false });

/**
 * The red point sits at the right end of the tab strip, 684 against 686, because the requests are
 * the last tab.
 */
export default prefab<guildinfotip>('prefab/guild/guildinfotip', {
  ...popup({ box: [20, 110, 680, 1120], title: 'guildHall' }),
  img_view: picture('ui/guild/hall', { box: [38, 166, 644, 184] }),
  frame: frame({ box: [38, 166, 644, 184] }),
  text_name: text('proper', { box: [250, 178, 310, 48], align: 'left' }),
  text_level: text('num', { box: [566, 184, 96, 36], align: 'right' }),
  text_exp: text('tiny', { box: [250, 230, 412, 30], align: 'left', font: 21 }),
  bar_exp: bar('gold', { box: [250, 264, 412, 22] }),
  text_honor: text('tiny', { box: [250, 298, 240, 32], align: 'left', font: 21 }),
  text_members: text('tiny', { box: [492, 298, 170, 32], align: 'right', font: 21 }),
  tabs: tabs({ box: [34, 362, 652, 62] }),
  point_requests: redPoint({ box: [660, 358, 24, 24] }),
  well: well({ box: [34, 424, 652, 788] }),
  members: page<guildmemberview>('guildmemberview'),
  log: page<guildnoteview>('guildnoteview'),
  requests: page<guildmemberapplyview>('guildmemberapplyview'),
});
