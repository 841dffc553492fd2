// What the network layer asks of the features above it, and its lower parts of the higher ones.
import { command, port } from '../foundation/port';

export const chat = port({
  close: (): void => {},
});

/** The connection to the game server, which sdkmanager opens and closes for the channel. */
export const gameline = port({
  /** Connects as somebody whom the server hasn't seen yet. */
  connectAnew: command(),
  close: (): void => {},
});

export const login = port({
  /** Both the account and the server list are known. */
  success: command(),
});

export const battle = port({
  /** Abandons any running battle. */
  leave: (): void => {},
});
