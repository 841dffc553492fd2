// The Expedition: a road through the desert, an army's camp, and the boons.
import expeditionbuff from '../../tables/expeditionbuff';
import { at, curve, path } from '../draw/shape';
import { pictures } from '../family';
import { building } from '../land/buildings';
import { paintedCard } from '../land/cards';
import { pagoda } from '../land/landmarks';
import { rocks } from '../land/plants';
import { birds, HOUR, type Hour, painting, scene } from '../land/scenery';
import { below, named, numbered } from '../paths';

/** The bends of the road as x, y and half its width, from the horizon down to the viewer. */
const BENDS = [
  [380, 404, 8],
  [330, 480, 60],
  [390, 640, 130],
  [340, 900, 250],
  [360, 1460, 400],
] as const;

/**
 * The road is one filled shape in the hour's light, faint enough for the sand to show through.
 */
function track(H: Hour): string {
  // One side of the road: -1 for the left, 1 for the right. The bend at x 330 with half width 60
  // gives 270 and 390. The right side is then reversed, so that the outline runs down one edge and
  // back up the other and doesn't cross itself.
  const edge = (side: number) => BENDS.map(([x, y, half]) => [x + side * half, y]);
  return path(curve([...edge(-1), ...edge(1).reverse()]), H.light, { opacity: 0.24 });
}

/**
 * The front is a function because scene hands it the colours of the hour. The track comes first,
 * so the pagoda and the rocks stand on top of it.
 */
const road = () =>
  scene({
    hour: 'ember',
    seed: 23,
    horizon: 0.32,
    ground: 'sand',
    sun: [0.56, 0.2, 56],
    layers: [
      { depth: 0.14, height: 190, count: 4, kind: 'pillar', gap: 0.3, at: 0.53 },
      { depth: 0.45, height: 100, count: 5, kind: 'hill', gap: 0.3, at: 0.53 },
    ],
    marks: [['front', H => track(H) + pagoda(560, 416, 24, H, 3) + rocks(50, 700, 110, H, 3) + rocks(690, 760, 120, H, 8) + birds(170, 270, 12, H.ink)]],
  });

const camp = () => {
  // These rocks get their colours directly, so HOUR.ember must stay the same hour as the card's
  // below.
  const tents = at(80, 216, building('tent', 0.5)) + at(570, 204, building('tent', 0.4)) + rocks(630, 390, 70, HOUR.ember, 4);
  return paintedCard('expedition', 644, 400, { hour: 'ember', ground: 'sand', seed: 31, horizon: 0.48 }, tents, 0);
};

export default pictures({
  draws: [
    [/^ui\/expedition\/road$/, () => painting('ui/expedition/road', road())],
    [/^ui\/expedition\/camp$/, camp],
  ],
  paths: [...named(expeditionbuff, ['icon'], below('ui/expedition')), ...numbered('ui/common/common_', 135, 139)],
});
