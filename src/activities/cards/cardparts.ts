// The layout of a card's page.
import { layout, node } from '../../engine/specs';
import { bar, button, frame, paper, picture, stamp, text, type Words } from '../../widgets/kit';
import { icons, redPoint } from '../../widgets/pieces';
import { PAGE } from '../pieces/parts';

/**
 * Shared by the picture and its rim, so that the frame fits the art.
 */
const PICTURE = [34, 234, 652, 420] as const;
/**
 * The activate button, the claim button and the claimed stamp all lie here; cardpage shows one of
 * them at a time.
 */
const ACTION = [190, 1122, 340, 96] as const;

/**
 * The art and two texts vary by card; the other names must match the fields of cardpage. The bar,
 * its text and the activate button hang in node_progress, so one switch hides them together.
 * text_days shares their band of the page, and stays empty until the card has a starting day.
 * node_value grows with its labels, so a longer sum pushes the word after it along.
 */
export const cardParts = (art: string, words: { name: Words; activate: Words }) => ({
  img_card: picture(art, { box: PICTURE }),
  rim: frame({ box: PICTURE }),
  text_name: text('title', { box: [64, 266, 340, 80], align: 'left', font: 60, text: words.name }),
  node_value: layout({ box: [66, 580, 0, 50], anchor: [0, 0.5], type: 'horizontal', resize: 'container', spacingX: 8 }),
  text_worth: text('name', { in: 'node_value', text: 'cardThirtyDayValue' }),
  text_value: text('power', { in: 'node_value', font: 44 }),
  text_ingots: text('name', { in: 'node_value', text: 'cardIngots' }),

  sheet: paper({ box: [34, 666, 652, 372], hill: true }),
  text_daily: text('paper', { box: [60, 684, 600, 44], font: 30, text: 'dailyRewardsCaption' }),
  lv_gifts: icons({ box: [60, 744, 600, 124], gap: 24, isCentred: true }),
  text_about: text('paperSoft', { box: [64, 888, 592, 128], wrap: 'fit' }),

  text_days: text('name', { box: [160, 1060, 400, 40] }),
  node_progress: node({ box: PAGE.whole }),
  bar_paid: bar('gold', { in: 'node_progress', box: [110, 1062, 500, 34] }),
  text_paid: text('num', { in: 'node_progress', box: [120, 1064, 480, 30], font: 22 }),
  btn_activate: button('primary', { in: 'node_progress', box: ACTION, text: words.activate }),
  btn_claim: button('primary', { box: ACTION, text: 'claim' }),
  redPoint: redPoint({ in: 'btn_claim', at: [160, 40], active: true }),
  node_claimed: node({ box: ACTION, inner: { seal: stamp({ size: [180, 80], text: 'claimed' }) } }),
});
