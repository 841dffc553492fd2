// What the road to the server asks of the features above it.
import { port } from '../foundation/port';

export const chat = port({
  /** The address of the chat server. */
  setServer: (_url: string): void => {},
  close: (): void => {},
});

export const battle = port({
  /** No battle counts as running any more. */
  leave: (): void => {},
});
