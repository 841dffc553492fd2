/*
 * Lays out the gold mine's page: a hill backdrop with the cave, the gold and the pick over it, and
 * below them the count of digs, the price, an advert button and the dig button. The icon and the
 * figure of the price sit in node_cost, so one switch of that node shows or hides both. The icon's
 * path is empty here because the page sets it on load.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { ADVERT } from '../../rules/adverts';
import { button, frame, house, mark, picture, text } from '../../widgets/kit';
import { advertButton } from '../../widgets/pieces';
import { PAGE } from '../pieces/parts';
import type { goldmine } from './goldmine';

/**
 * Shared by the backdrop and the rim, so that the frame stays exactly around the picture.
 */
const VIEW = [34, 442, 652, 516] as const;

export default prefab<goldmine>('prefab/activity/goldmine', {
  img_bg: picture('ui/event/hills', { box: VIEW }),
  img_mine: house('cave', { box: [170, 490, 380, 424] }),
  light: mark('glow', { box: [390, 750, 260, 200] }),
  img_gold: picture('ui/event/icon_1004', { box: [470, 810, 110, 110] }),
  img_pick: picture('ui/sign/war_pick_steel', { box: [400, 770, 88, 88], anchor: [0.1, 0.1] }),
  rim: frame({ box: VIEW }),
  text_free: text('name', { box: [110, 974, 500, 44] }),
  node_cost: node({ box: PAGE.framed }),
  img_icon: picture('', { in: 'node_cost', box: [430, 1022, 44, 44] }),
  text_cost: text('num', { in: 'node_cost', box: [480, 1024, 120, 40], align: 'left' }),
  btn_ad: advertButton(ADVERT.GOLD_MINE_DIG, { box: [70, 1078, 240, 84] }),
  btn_reward: button('primary', { box: [350, 1074, 300, 92], text: 'digGold' }),
  text_about: text('soft', { box: [60, 1184, 600, 40], text: 'paidDigTriplesCoins' }),
});
