// What the features whose things are drawn ask of the draws.
import { port } from '../../foundation/port';

/** Whether a draw has a red point. */
export const draws = port({ isChiWaiting: (): boolean => false, isTreasureWaiting: (): boolean => false });
