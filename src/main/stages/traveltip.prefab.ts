/*
 * Lays out the travel pop-up, with each key naming a part that the traveltip class fills or
 * listens to under the same name, such as text_desc or btn_travel. The texts given here are fixed
 * titles; parts without one, and the hero's picture with its empty path, get their content when
 * the class draws. Parts placed with `in` hang under another part, so hiding node_progress takes
 * its title, count and bar with it.
 */
import { prefab } from '../../engine/layout';
import { mask, node, use } from '../../engine/specs';
import { bar, button, disc, divider, frame, paper, picture, popup, text } from '../../widgets/kit';
import { icons } from '../../widgets/pieces';
import type { tourstrip } from './tourstrip';
import type { traveltip } from './traveltip';

/**
 * A child's box uses the same coordinates as its parent's: node_progress and its title both start
 * at 136, 694. text_allclear overlaps that block on purpose, because refresh shows just one of the
 * two. The ground and the face are wider than the 134 of the window that masks them, and rim
 * repeats the window's box.
 */
export default prefab<traveltip>('prefab/onhook/traveltip', {
  ...popup({ box: [20, 146, 680, 938], title: 'heroNotes' }),
  node_tour: use<tourstrip>('prefab/onhook/tourstrip', { box: [38, 210, 644, 322] }),
  paper: paper({ box: [38, 550, 644, 212], hill: true }),
  img_chapter: picture('ui/home/chapter', { box: [56, 568, 58, 176] }),
  text_chapter: text('head', { box: [58, 580, 54, 152], wrap: true, lineHeight: 48, font: 38, color: '#ffeacb' }),
  text_name: text('paper', { box: [136, 566, 380, 48], align: 'left', font: 38 }),
  text_desc: text('paper', { box: [136, 612, 384, 82], align: 'left', font: 22, wrap: true, lineHeight: 27 }),
  node_progress: node({ box: [136, 694, 380, 54] }),
  text_progresstitle: text('paperSoft', { in: 'node_progress', box: [136, 694, 200, 30], align: 'left', text: 'chapterProgress' }),
  text_progress: text('paper', { in: 'node_progress', box: [400, 694, 110, 30], align: 'right', font: 23 }),
  bar_progress: bar('gold', { in: 'node_progress', box: [136, 726, 374, 20], onPaper: true }),
  text_allclear: text('paper', { box: [136, 706, 380, 36], align: 'left', text: 'allChaptersCleared' }),
  window: mask({ box: [532, 566, 134, 176] }),
  ground: picture('ui/scene/jade', { in: 'window', box: [532, 460, 180, 400] }),
  img_face: picture('', { in: 'window', box: [522, 586, 160, 160] }),
  rim: frame({ box: [532, 566, 134, 176] }),
  line_1: divider({ box: [56, 784, 190, 16] }),
  text_reward: text('name', { box: [250, 776, 220, 34], text: 'travelBounty' }),
  line_2: divider({ box: [474, 784, 190, 16] }),
  lv_reward: icons({ box: [60, 818, 600, 92], gap: 30, isCentred: true }),
  btn_travel: button('primary', { box: [176, 938, 368, 96], text: 'startTravel', font: 42 }),
  btn_formation: disc({ box: [58, 938, 76, 76], icon: 'ui/sign/ninja_heroic_stance', text: 'arrangeLineUp' }),
  btn_mystery: disc({ box: [586, 938, 76, 76], icon: 'ui/sign/conversation_water', text: 'travelEncounter' }),
  img_mysterynum: picture('ui/kit/dot_count', { in: 'btn_mystery', at: [30, 30], size: [36, 36] }),
  text_mysterynum: text('num', { in: 'btn_mystery', at: [30, 30], size: [40, 28], font: 20 }),
});
