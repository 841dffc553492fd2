import { prefab } from '../../engine/layout';
import { button, paper, picture, popup, text } from '../../widgets/kit';
import { icons } from '../../widgets/pieces';
import type { equiponebuytip } from './equiponebuytip';

export default prefab<equiponebuytip>('prefab/equip/equiponebuytip', {
  ...popup({ box: [80, 420, 560, 440], title: 105059 }),
  text_hint: text('body', { box: [110, 468, 500, 40], text: 204005 }),
  lv_goods: icons({ box: [110, 520, 500, 112], isCentred: true }),
  ground: paper({ box: [110, 652, 500, 72] }),
  text_caption: text('paper', { box: [130, 666, 130, 44], align: 'right', text: 101161 }),
  img_currency: picture('', { box: [270, 666, 44, 44] }),
  text_cost: text('paper', { box: [320, 666, 110, 44], align: 'left' }),
  slash: text('paperSoft', { box: [430, 666, 20, 44], text: '/' }),
  text_owned: text('paper', { box: [452, 666, 140, 44], align: 'left' }),
  btn_buy: button('primary', { box: [240, 746, 240, 84], text: 105059 }),
});
