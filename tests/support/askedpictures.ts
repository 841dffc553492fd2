import { vi } from 'vitest';
import type { Node } from '../../src/engine';
import { basecomponent } from '../../src/foundation/basecomponent';

/** Notes which pictures code asks for from now on, and tells the last one of a node. Small tests have no pictures that could be seen. */
export function noteAskedPictures(): (node: Node) => string | undefined {
  const { mock } = vi.spyOn(basecomponent.prototype, 'loadResource');
  return node => mock.calls.findLast((_call, index) => (mock.contexts[index] as basecomponent).node === node)?.[1];
}
