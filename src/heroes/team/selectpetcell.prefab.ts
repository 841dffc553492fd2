/*
 * Lays out one row of the hero chooser: a paper ground, the hero card over it, and the button that
 * lets him join.
 */
import { prefab } from '../../engine/layout';
import { button, paper } from '../../widgets/kit';
import { heroSummary } from '../pieces/parts';
import type { selectpetcell } from './selectpetcell';

/**
 * The button fills the gap between the card's skills, which end at y 90, and its attributes, which
 * start at 142.
 */
export default prefab<selectpetcell>(
  'prefab/team/selectpetcell',
  {
    ground: paper({ size: [628, 184] }),
    summary: heroSummary({}),
    btn_right: button('secondary', { box: [486, 90, 126, 50], text: 'joinLineUp' }),
  },
  { size: [628, 184] },
);
