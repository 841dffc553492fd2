// The measures of the town: the art paints it, and the client puts houses there.

/** horizon: where its houses vanish while it scrolls. terrace: the distance from one row of houses to the next. */
export const TOWN = { height: 2597, horizon: 236, terrace: 245 };
