// What the layouts of the Maxims share.

/** On tall phones the scroll stays between the strip and the tabs. */
export const seam = [276, 728] as const;
