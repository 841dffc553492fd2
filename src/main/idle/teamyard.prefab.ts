import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { bubble, mark, plate, text, touchArea } from '../../widgets/kit';
import type { teamyard } from './teamyard';

const [WIDTH, HEIGHT] = [112, 176];
/** For each place in the team: x and y of the feet, and the scale. Heroes on the right face left. */
const PLACES = {
  3: [66, 642, 0.63],
  4: [654, 642, 0.63],
  1: [180, 748, 0.65],
  2: [540, 748, 0.65],
  5: [68, 866, 0.68],
  6: [650, 866, 0.68],
} as const;
type Place = keyof typeof PLACES;

const figure = (place: Place) => {
  const [x, y, scale] = PLACES[place];
  return {
    ...touchArea({ box: [x - WIDTH / 2, y - HEIGHT, WIDTH, HEIGHT] }),
    inner: {
      shadow: mark('shadow', { at: [0, 2 - HEIGHT / 2], size: [96, 24] }),
      node_pet: node({ at: [0, 4 - HEIGHT / 2], scale: [x > 360 ? -scale : scale, scale] }),
    },
  };
};
/** The name plate of a place. It is drawn above all figures, so that no flag hides a name. */
const words = (place: Place) => {
  const [x, y] = PLACES[place];
  const isRight = x > 360;
  return node({
    box: [x, y, 0, 0],
    inner: {
      img_2: plate({ at: [0, -18], size: [96, 30] }),
      label_name: text('name', { at: [0, -18], font: 20 }),
      label_stage: text('fine', { at: [0, -43] }),
      img_3: {
        ...bubble({ at: [isRight ? -54 : 54, 150], size: [112, 44], tail: isRight ? 'right' : 'left' }),
        inner: { text_change: text('paper', { at: [isRight ? -13 : 13, 0], size: [68, 28], text: 'canSwapHero', font: 20, color: '#8a2f28' }) },
      },
    },
  });
};

export default prefab<teamyard>('prefab/onhook/teamyard', {
  node_pet3: figure(3),
  node_pet4: figure(4),
  node_pet1: figure(1),
  node_pet2: figure(2),
  node_pet5: figure(5),
  node_pet6: figure(6),
  node_words: node({
    box: [0, 0, 720, 1280],
    inner: { pet1: words(1), pet2: words(2), pet3: words(3), pet4: words(4), pet5: words(5), pet6: words(6) },
  }),
});
