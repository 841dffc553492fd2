// What the cell of a point and its pop-up both show: who stands there.
import type { Place } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { picture } from '../../../widgets/kit';

/** The hole, and the feet of whoever digs it; x and y are where he stands. */
export const spotParts = (x: number, y: number, o: Place = {}) => ({
  img_spot: picture('', { ...o, box: [x - 90, y - 78, 180, 110] }),
  node_figure: node({ ...o, box: [x - 1, y + 3, 2, 2] }),
});
