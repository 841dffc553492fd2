// The Trials: four views of the road, each with a gate on it.
import { at } from '../draw/shape';
import { pictures } from '../family';
import { type Building, building } from '../land/buildings';
import { paintedCard } from '../land/cards';
import { stoneLamp, stonePath } from '../land/landmarks';
import { HOUR, type Place } from '../land/scenery';
import { numbered } from '../paths';

/**
 * In the order of the picture numbers. Required makes the hour certain to be there, which view
 * needs because it looks the hour up in HOUR.
 */
const VIEWS: readonly (readonly [Required<Pick<Place, 'hour' | 'ground'>>, Building])[] = [
  [{ hour: 'jade', ground: 'grass' }, 'gate'],
  [{ hour: 'dusk', ground: 'earth' }, 'ring'],
  [{ hour: 'ember', ground: 'sand' }, 'watch'],
  [{ hour: 'night', ground: 'stone' }, 'pavilion'],
];

/**
 * n is 1 to 4, as the pattern allows. The seed grows by 13 each time, from 18 to 57, so the roads
 * get different lands.
 */
function view(n: number) {
  const [place, house] = VIEWS[n - 1];
  const hour = HOUR[place.hour];
  // The top of the path and the foot of the building share the point 320,176, so they must move
  // together. The lamp is added last and stands in front of both.
  const front = stonePath(320, 176, 250, 40, 130, hour) + at(320, 176, building(house, 0.5)) + stoneLamp(232, 212, 26, hour);
  return paintedCard('trials', 692, 250, { ...place, seed: 5 + 13 * n }, front);
}

export default pictures({
  draws: [[/^ui\/trialroad\/trialroad_00([1-4])$/, n => view(Number(n))]],
  paths: numbered('ui/trialroad/trialroad_00', 1, 4),
});
