// The daily dungeons: a mountain for each difficulty.
import { C, QUALITIES } from '../../../src/rules/colours';
import { circle, mix, path } from '../draw/shape';
import { centred, pictures } from '../family';
import { numbered } from '../paths';
import { stars } from '../things/emblems';
import { plainIcon } from '../things/icon';

/** Five steps in each of the colours that follow one another. */
const difficulty = (n: number) => {
  const { main, hi } = QUALITIES[Math.min(7, Math.ceil(n * 0.7))];
  const ground = path(circle(0, 0, 44), C.line) + path(circle(0, 0, 41), mix(main, C.night, 0.3));
  return centred('marks', 96, 96, ground + plainIcon('mountains', 58, hi, C.line) + stars(1 + ((n - 1) % 5), 36));
};

export default pictures({
  draws: [[/^ui\/dailycopy\/dailycopy_0(\d\d)$/, n => difficulty(Number(n) - 19)]],
  paths: [...numbered('ui/dailycopy/dailycopy_0', 20, 29)],
});
