// The Five Peaks: the card of each, in the light of its element.
import { peaks } from '../../world/peaks';
import { pictures } from '../family';
import { paintedCard } from '../land/cards';
import { numbered } from '../paths';

/**
 * One hour for each peak, in the order of their numbers. The paths count by the length of the
 * peaks table, so a longer table needs more hours here.
 */
const HOURS = ['dawn', 'jade', 'snow', 'ember', 'dusk'] as const;
const LAYERS = [
  { depth: 0.1, height: 170, count: 5, step: 3, kind: 'pillar' as const },
  { depth: 0.4, height: 80, count: 6, step: 3 },
];
/**
 * Peaks count from 1: the third takes the hour 'snow' and seed 33, so each gets its own hills
 * although the layers are the same.
 */
const card = (n: number) => paintedCard('peaks', 692, 224, { hour: HOURS[n - 1], seed: 11 * n, horizon: 0.82, layers: LAYERS });

export default pictures({
  draws: [[/^ui\/zhenfacopy\/peak_(\d)$/, n => card(Number(n))]],
  paths: numbered('ui/zhenfacopy/peak_', 1, peaks.length),
});
