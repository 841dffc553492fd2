/*
 * Lays out the details of an object: icon, name, description on paper, and a row of buttons. All
 * four buttons stand in that row, and showButtons decides which are active.
 */
import { prefab } from '../../engine/layout';
import { layout } from '../../engine/specs';
import { button, paper, popup, rich, text } from '../kit';
import { icon } from '../pieces';
import type { iconinfotip } from './iconinfotip';

/**
 * Three buttons of 176 with two gaps of 14 take 556 of the row's 560. There are never four, since
 * btn_confirm isn't shown together with btn_use or btn_onekey.
 */
const size = [176, 76] as const;

export default prefab<iconinfotip>('prefab/tips/iconinfotip', {
  ...popup({ box: [50, 400, 620, 440] }),
  icon: icon({ box: [84, 432, 116, 116] }),
  text_name: text('proper', { box: [220, 460, 390, 60], align: 'left' }),
  ground: paper({ box: [74, 568, 572, 152], hill: true }),
  text_desc: rich('paper', { box: [98, 584, 524, 120], font: 23 }),
  buttons: layout({ box: [80, 738, 560, 80], type: 'horizontal', spacingX: 14, resize: 'container' }),
  btn_get: button('secondary', { in: 'buttons', size, text: 'getMore' }),
  btn_use: button('secondary', { in: 'buttons', size, text: 'use', active: false }),
  btn_onekey: button('primary', { in: 'buttons', size, text: 'useAll', active: false }),
  btn_confirm: button('primary', { in: 'buttons', size, text: 'goAhead' }),
});
