// The Escort Agency: a cart on the road, in a light and a frame that tell how many stars its job has.
import { C, QUALITIES } from '../../../src/rules/colours';
import { at, notched, path } from '../draw/shape';
import { centred, pictures } from '../family';
import { building } from '../land/buildings';
import { paintedCard } from '../land/cards';
import { numbered } from '../paths';

/**
 * Draws the square windows with a cart, one for each grade of job, and a plus sign. The number in
 * a cart's path counts from 1 and picks an entry of GRADES, which sets both the light of the
 * landscape and the quality whose colours fill the foot and the frame. The paths are counted from
 * the length of GRADES.
 */
const SIZE = 132;
const GRADES = [
  { hour: 'jade', quality: 2 },
  { hour: 'snow', quality: 3 },
  { hour: 'dusk', quality: 4 },
  { hour: 'ember', quality: 5 },
] as const;

function cartWindow(grade: number) {
  const { hour, quality } = GRADES[grade];
  const edge = notched(3, 3, SIZE - 6, SIZE - 6, 14);
  // The frame must come last to lie over the cart and the foot. Its coloured line is 12 wide and
  // the dark one on it 4, so 4 of colour show on each side.
  const front =
    at(SIZE / 2, 98, building('cart', 0.5)) +
    path(`M0 94H${SIZE}V${SIZE}H0Z`, QUALITIES[quality].lo) +
    path(edge, 'none', { stroke: QUALITIES[quality].main, 'stroke-width': 12 }) +
    path(edge, 'none', { stroke: C.line, 'stroke-width': 4 });
  return paintedCard('escorts', SIZE, SIZE, { hour, seed: 5 + grade, sun: null, horizon: 0.6 }, front, 0);
}

const plus = () => centred('escorts', 36, 36, path('M-4 -14H4V-4H14V4H4V14H-4V4H-14V-4H-4Z', C.gold, { stroke: C.line, 'stroke-width': 2 }));

export default pictures({
  draws: [
    [/^ui\/bounty\/cart_(\d)$/, n => cartWindow(Number(n) - 1)],
    [/^ui\/bounty\/more$/, plus],
  ],
  paths: numbered('ui/bounty/cart_', 1, GRADES.length),
});
