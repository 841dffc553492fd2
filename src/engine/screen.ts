// The screen: how large the design is shown on it.
import { BEYOND, DESIGN } from './design';
import { Listeners } from './platform';

export const screen = {
  /** What is seen, in design units. Never less than the design. */
  width: DESIGN.width,
  height: DESIGN.height,
  /** Size of a design unit on the page, and in pixels of the device. */
  scale: 1,
  pixels: 1,
  changed: new Listeners(),
  /** Of the last frame. */
  drawCalls: 0,
  textures: () => 0,

  /** Fits the design into a window: all of it is seen, on tall screens more above and below. */
  fit(width: number, height: number, pixelRatio: number) {
    this.scale = Math.min(width / DESIGN.width, height / DESIGN.height);
    this.height = Math.max(DESIGN.height, Math.min(DESIGN.height + 2 * BEYOND, Math.floor(height / this.scale)));
    this.pixels = this.scale * pixelRatio;
    this.changed.call();
  },
};
