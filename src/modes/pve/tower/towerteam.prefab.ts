/*
 * Lays out the foot strip of a camp's tower: power and fights left at the top left, two buttons
 * beside them, six hero icons below.
 */
import { prefab } from '../../../engine/layout';
import { button, numbered, panel, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { towerteam } from './towerteam';

/**
 * Icon i starts at x = 28 + 108 * i, so the sixth ends at 664 of 692.
 */
export default prefab<towerteam>(
  'prefab/tower/towerteam',
  {
    ground: panel({ box: [0, 0, 692, 216] }),
    text_power: text('power', { box: [28, 14, 300, 38], align: 'left', font: 27 }),
    text_fights: text('soft', { box: [28, 52, 300, 30], align: 'left' }),
    btn_info: button('secondary', { box: [346, 20, 156, 60], text: 'setUp' }),
    btn_position: button('secondary', { box: [512, 20, 156, 60], text: 'positions' }),
    hero: numbered(6, i => icon({ box: [28 + 108 * i, 96, 96, 96] })),
  },
  { size: [692, 216] },
);
