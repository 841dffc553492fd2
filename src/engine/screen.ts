// The screen: how large the design is shown on it.
import { BEYOND, DESIGN } from './design';
import { Listeners } from './platform';

let widest = DESIGN.width;
/** The window that was fitted last. */
let last: [width: number, height: number, pixelRatio: number, unsafe: { top: number; bottom: number }] | null = null;

export const screen = {
  /** The visible size in design units; never less than the design. */
  width: DESIGN.width,
  height: DESIGN.height,
  /** How far the edges that parts hold to lie beyond the design: inside the safe area, clear of a phone's camera and its bar. */
  above: 0,
  below: 0,
  /** The size of a design unit on the page. */
  scale: 1,
  /** The size of a design unit in pixels of the device. */
  pixels: 1,
  changed: new Listeners(),
  /** The draw calls of the last frame. */
  drawCalls: 0,
  /** The pixels of each texture on the graphics card. */
  textures: (): number[] => [],

  /** Lets a wide window show more at the sides, up to so many units in all. Without a number: the design's width again. */
  widen(upTo = DESIGN.width) {
    widest = upTo;
    if (last) this.fit(...last);
  },

  /** Fits the design into a window: all of it is seen, on tall screens more above and below. unsafe: what the device covers of the window. */
  fit(width: number, height: number, pixelRatio: number, unsafe = { top: 0, bottom: 0 }) {
    last = [width, height, pixelRatio, unsafe];
    const whole = (height - 2 * Math.max(unsafe.top, unsafe.bottom)) / DESIGN.height;
    // in a window that is hardly wider than all of it, no line is left at the side: the foot loses a pixel or two
    this.scale = width - whole * DESIGN.width < 1 ? width / DESIGN.width : whole;
    this.width = Math.max(DESIGN.width, Math.min(widest, width / this.scale));
    this.height = Math.max(DESIGN.height, Math.min(DESIGN.height + 2 * BEYOND, height / this.scale));
    const room = (covered: number) => Math.max(0, Math.min(BEYOND, Math.round((height / 2 - covered) / this.scale - DESIGN.height / 2)));
    this.above = room(unsafe.top);
    this.below = room(unsafe.bottom);
    this.pixels = this.scale * pixelRatio;
    this.changed.call();
  },
};
