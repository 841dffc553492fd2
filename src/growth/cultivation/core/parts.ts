// What the layouts of the Core share.

/** On tall phones the Core stays in the middle, between the title bar and the tabs. */
export const seam = [96, 852] as const;
/** The edge length of one cell. */
export const CELL = 95;
