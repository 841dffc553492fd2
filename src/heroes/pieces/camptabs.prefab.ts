/*
 * Lays out a row of five camp buttons and the glow that marks the chosen one.
 */
import { prefab } from '../../engine/layout';
import { mark, pictureButton } from '../../widgets/kit';
import type { camptabs } from './camptabs';

/**
 * Centres run from -168 to 168, 84 apart.
 */
const camp = (i: number) => pictureButton(`ui/common4/common4_${1610 + i}`, { at: [(i - 2) * 84, 0], size: [64, 64] });

export default prefab<camptabs>(
  'prefab/team/camptabs',
  { img_sel: mark('glow', { size: [96, 96] }), camp0: camp(0), camp1: camp(1), camp2: camp(2), camp3: camp(3), camp4: camp(4) },
  { size: [420, 72] },
);
