/*
 * Lays out the offer to finish a building, with its two ways side by side: the advert on the left,
 * payment on the right. Both buttons are 230 wide and stand 40 from the panel's edge and from each
 * other, with the price just above the paying one.
 */
import { prefab } from '../../engine/layout';
import { ADVERT } from '../../rules/adverts';
import { button, cost, mark, picture, popup, text } from '../../widgets/kit';
import { advertButton } from '../../widgets/pieces';
import type { territorybuytip } from './territorybuytip';

export default prefab<territorybuytip>('prefab/territory/territorybuytip', {
  ...popup({ box: [70, 370, 580, 510], title: 'speedUpBuilding' }),
  glow: mark('glow', { box: [200, 410, 320, 240] }),
  img_building: picture('', { box: [245, 420, 230, 190] }),
  text_tip: text('body', { box: [100, 624, 520, 64], text: 'ingotsMakeItReady', wrap: 'fit' }),
  text_cost: cost({ box: [450, 706, 130, 44], icon: 'icon/item/item_43501' }),
  ad: advertButton(ADVERT.HOMESTEAD_RUSH, { box: [110, 758, 230, 84] }),
  btn_buy: button('primary', { box: [380, 758, 230, 84], text: 'goAhead' }),
});
