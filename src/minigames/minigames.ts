// The games that the list offers. Each says so in its install().

export interface minigame {
  /** Its place in the list. */
  id: number;
  gamename: string;
  /** How it is played, in a line. */
  hint: string;
  /** Its picture. */
  showRes: string;
  /** The player's best, or words that tell how far he has come. */
  score: number | string;
  /** Starts it. */
  callFunc(): void;
}

const makers: (() => minigame)[] = [];

export const registerMinigame = (make: () => minigame): void => void makers.push(make);

/** As they stand now. */
export const minigames = (): minigame[] => makers.map(make => make()).sort((a, b) => a.id - b.id);
