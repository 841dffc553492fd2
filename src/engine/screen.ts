// The screen: how large the design is shown.

export const screen = {
  /** What is seen, in design units. */
  width: 720,
  height: 1280,
  /** Pixels of the device to a design unit. */
  pixels: 1,
};
