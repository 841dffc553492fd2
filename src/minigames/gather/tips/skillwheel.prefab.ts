/*
 * Lays out the wheel: sixteen large slots in a circle around a lamp. The order of the cells is the
 * order of places in wheelspin, so the place that it lights is the index of the cell.
 */
import { prefab } from '../../../engine/layout';
import { house, mark, numbered, titlePlate } from '../../../widgets/kit';
import { tapToContinue } from '../../../widgets/pieces';
import { ahead } from '../geometry';
import { slot } from './skillparts';
import type { skillwheel } from './skillwheel';
import { WHEEL_PLACES } from './wheelspin';

/** A slot of the wheel, counted clockwise from the top. */
function place(i: number) {
  // Each place is 22.5 degrees further on: place 0 lies at 90 degrees, straight up, and place 4 at
  // 0 degrees, to the right. At a radius of 276 neighbours are about 108 apart, enough for slots
  // of 96.
  const { x, y } = ahead({ x: 0, y: 0 }, 90 - (i * 360) / WHEEL_PLACES, 276);
  return slot('large', { at: [Math.round(x), Math.round(y)] });
}

export default prefab<skillwheel>('prefab/minigame/gather/tips/skillwheel', {
  title: titlePlate({ box: [150, 200, 420, 72], text: 'lanternWheel' }),
  glow: mark('glow', { size: [620, 620] }),
  ring: mark('ring', { size: [470, 470] }),
  lamp: house('lamp', { at: [0, 20] }),
  cell: numbered(WHEEL_PLACES, place),
  tap: tapToContinue(1023),
});
