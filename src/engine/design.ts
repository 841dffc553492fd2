// The screen that everything is designed for, and what other screens show of the game.

export const DESIGN = { width: 720, height: 1280 };
/** Design units that tall phones show above and below the design, at most. */
export const BEYOND = 160;
/** Letters below this size can't be read on a phone. */
export const SMALLEST = 20;
