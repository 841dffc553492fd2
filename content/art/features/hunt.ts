// The hunt: a rim round the boss of each map, by its quality.
import { pictures } from '../family';
import { rim } from '../things/emblems';

export default pictures({
  draws: [[/^ui\/yao\/yao_0(\d\d)$/, n => rim({ '04': 2, '05': 3, '02': 4, '03': 5, '01': 6, '12': 7 }[n] ?? 1)]],
});
