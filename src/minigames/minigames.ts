// The games that the list offers. Each registers itself in its install().

export interface MiniGame {
  /** The game's place in the list. */
  id: number;
  gamename: string;
  /** How the game is played, in a line. */
  hint: string;
  /** The path of the game's picture. */
  showRes: string;
  /** The player's best, or words that tell how far he has come. */
  score: number | string;
  /** Starts the game. */
  callFunc(): void;
}

const makers: (() => MiniGame)[] = []; // lasts: features register here

export const registerMinigame = (make: () => MiniGame): void => void makers.push(make);

/** The registered games with their current scores, in the order of the list. */
export const minigames = (): MiniGame[] => makers.map(make => make()).sort((a, b) => a.id - b.id);
