// The celebration when something is upgraded, one for each quality: the higher, the richer. Its middle stays free for the thing.
import { C, PRISM, QUALITIES } from '../../../src/rules/colours';
import { circle, glow, mix, path, stroke } from '../draw/shape';
import { rays } from '../effects/strokes';
import { type Effect, type Layer, moving } from '../effects/tracks';
import { pictures } from '../family';
import { spinePath } from '../paths';
import { star } from '../things/tile';

/** The radius of the ring, for a thing 200 wide. */
const R = 128;
/** The qualities from which a second ring, rays and a rain of gold join in. */
const FROM = { echo: 4, rays: 5, rain: 7 };

/**
 * A burst of light that is at its brightest after 100 ms and gone at 60% of the time. The last key
 * only holds it invisible until the other layers are done.
 */
const flash = (colour: string, ms: number): Layer => ({
  art: glow(0, 0, 170, 170, colour, 0.75),
  box: [340, 340],
  light: true,
  track: [
    [0, { s: 0.4, a: 0.3 }],
    [100, { s: 1, a: 1 }, 'out'],
    [ms * 0.6, { s: 1.15, a: 0 }],
    [ms, { a: 0 }],
  ],
});

/** One brush stroke that goes round, inked so that it shows on paper and mist too. */
function ring(colour: string, start: number, size: number, ms: number): Layer {
  // Twenty points 0.31 radians apart end at 5.89, short of the full 6.28, so the stroke leaves a
  // small gap like that of a real brush and doesn't close into a circle.
  const way = Array.from({ length: 20 }, (_, i) => [R * Math.cos(i * 0.31), R * Math.sin(i * 0.31)]);
  // The same line is laid three times, 23, 16 and 6 wide: the dark one shows as an outline, the
  // pale one as a shine along the middle.
  const line = (width: number) => stroke(way, width, 0, 0.2, 0.8);
  // The ring waits unseen until start, then opens within 250 ms while it turns from -160 degrees
  // to 0. With start 0 the first two keys fall together and hold the same state, so nothing jumps.
  return {
    art: path(line(23), C.night, { opacity: 0.7 }) + path(line(16), colour) + path(line(6), mix(colour, '#ffffff', 0.8)),
    box: [2 * R + 32, 2 * R + 32],
    track: [
      [0, { s: 0.5, r: -160, a: 0 }],
      [start, { s: 0.5, r: -160, a: 0 }],
      [start + 250, { s: size, r: 0, a: 1 }, 'out'],
      [ms * 0.65, { s: size * 1.05, r: 40, a: 1 }],
      [ms, { s: size * 1.25, r: 80, a: 0 }],
    ],
  };
}

const shine = (colour: string, ms: number): Layer => ({
  art: rays(0, 0, 250, colour, 16, 0.8),
  box: [500, 500],
  light: true,
  track: [
    [0, { s: 0.3, a: 0 }],
    [200, { s: 1, a: 1 }, 'out'],
    [ms * 0.55, { s: 1.1, r: 14, a: 0.6 }],
    [ms, { s: 1.15, r: 24, a: 0 }],
  ],
});

/** Stars that fly apart. */
const stars = (colours: readonly string[], count: number, ms: number): Layer[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * 2 * Math.PI + 0.3;
    // A point in this star's direction, at a distance counted in radii of the ring: 0.4 lies well
    // inside it, 1.2 just outside.
    const out = (far: number) => ({ x: Math.cos(angle) * R * far, y: Math.sin(angle) * R * far });
    const far = 1.2 + (i % 3) * 0.18;
    return {
      art: star(0, 0, 9 + ((i * 2) % 3) * 3, colours[i % colours.length]),
      box: [40, 40],
      track: [
        [0, { ...out(0.4), s: 0.2, a: 0 }],
        [100, { ...out(0.6), s: 0.6, a: 1 }],
        [ms * 0.55, { ...out(far), r: 90, a: 1 }, 'out'],
        [ms, { ...out(far + 0.12), r: 150, s: 0.4, a: 0 }],
      ],
    };
  });

const rain = (colours: readonly string[], ms: number): Layer[] =>
  Array.from({ length: 12 }, (_, i) => {
    // Since 5 and 12 share no factor, (i * 5) % 12 gives each of the twelve columns once, in a
    // scattered order, from x -198 to 198 in steps of 36. The latest start is 410, and its next
    // key at 560 still comes before ms - 200, which is 900 at quality 7. A shorter celebration
    // must keep that order.
    const [x, y, start] = [((i * 5) % 12) * 36 - 198, -190 + (i % 3) * 50, 200 + (i % 4) * 70];
    return {
      art: glow(0, 0, 16, 16, colours[i % colours.length], 1) + path(circle(0, 0, 4), '#fffbe6'),
      box: [34, 34],
      light: true,
      track: [
        [0, { x, y, a: 0 }],
        [start, { x, y, a: 0 }],
        [start + 150, { x, y: y + 20, a: 1 }],
        [ms - 200, { x, y: y + 170, a: 1 }],
        [ms, { x, y: y + 230, a: 0 }],
      ],
    };
  });

/**
 * Puts the layers together by quality, and all share one length. Quality 5, for example, lasts
 * 1000 ms and has the flash, the rays, two rings and 4 + 2 * 5 = 14 stars, but no rain yet.
 * Quality 8 takes its stars and its rain from the whole prism instead of two colours.
 */
function celebration(quality: number): Effect {
  const { main, hi } = QUALITIES[quality];
  const colours = quality === 8 ? PRISM : [hi, C.goldHi];
  const ms = 750 + 50 * quality;
  const layers = [flash(hi, ms)];
  if (quality >= FROM.rays) layers.push(shine(hi, ms));
  layers.push(ring(main, 0, 1, ms));
  if (quality >= FROM.echo) layers.push(ring(C.gold, 150, 1.2, ms));
  layers.push(...stars(colours, 4 + 2 * quality, ms));
  if (quality >= FROM.rain) layers.push(...rain(colours, ms));
  return { ms, layers, events: [] };
}

/**
 * Both the moves and the paths are made from this list, so their names can't drift apart. Each
 * number must also be an index of QUALITIES.
 */
const GRADES = [1, 2, 3, 4, 5, 6, 7, 8];

export default pictures({
  moves: Object.fromEntries(GRADES.map(quality => [`celebration_${quality}`, () => moving(celebration(quality))])),
  paths: GRADES.map(quality => spinePath(`celebration_${quality}`)),
});
