/*
 * Lays out the popup that offers up to three boons, each a cell with its own pick button below it,
 * above a bottom row for the advert and the priced refresh.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { ADVERT } from '../../../rules/adverts';
import { button, numbered, popup } from '../../../widgets/kit';
import { advertButton } from '../../../widgets/pieces';
import { pricedButton } from '../pieces/parts';
import type { expeditionbuffcell } from './expeditionbuffcell';
import type { expeditionchoosebufftip } from './expeditionchoosebufftip';

/**
 * Cells and buttons pair up by index: with i = 1 the cell spans x 258 to 462 and the button 270 to
 * 450, both centred on 360.
 */
export default prefab<expeditionchoosebufftip>('prefab/expedition/expeditionchoosebufftip', {
  ...popup({ box: [20, 320, 680, 640], title: 'chooseBoon', close: false }),
  boon: numbered(3, i => use<expeditionbuffcell>('prefab/expedition/expeditionbuffcell', { box: [42 + 216 * i, 384, 204, 330] })),
  btn_select: numbered(3, i => button('primary', { box: [54 + 216 * i, 726, 180, 72], text: 'pickThisBoon' })),
  btn_ad: advertButton(ADVERT.EXPEDITION_BOONS, { box: [120, 840, 220, 84] }),
  btn_refresh: pricedButton('secondary', { box: [380, 840, 220, 84] }),
});
