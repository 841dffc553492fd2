// Touches: finds what lies under the finger and tells it. The same in the browser and in tests.
import type { Node } from './node';

export interface Touch {
  /** Where the finger is, in the world. */
  readonly x: number;
  readonly y: number;
  /** How far it came since the last event. */
  readonly dx: number;
  readonly dy: number;
  readonly startX: number;
  readonly startY: number;
  /** The node that was hit, and the one whose listener runs. */
  readonly target: Node;
  readonly current: Node;
  /** The parents don't hear of it. */
  stop(): void;
  /** What lies beneath gets this touch, too. */
  passOn(): void;
}

/** The finger as the device or a test reports it. */
export const finger = {
  down(_x: number, _y: number) {},
  move(_x: number, _y: number) {},
  up(_x: number, _y: number) {},
  cancel() {},
};
