// What the network layer asks of the features above it.
import { port } from '../foundation/port';

export const chat = port({
  /** The address of the chat server. */
  setServer: (_url: string): void => {},
  close: (): void => {},
});

export const battle = port({
  /** Abandons any running battle. */
  leave: (): void => {},
});
