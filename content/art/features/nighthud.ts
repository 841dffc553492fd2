// The HUD of the Night Run: the joystick, the pause button, the colours of a boss's life bar, and the alarm.
import { C } from '../../../src/rules/colours';
import { circle, el, linear, mix, path, radial, stroke } from '../draw/shape';
import { moving, type Track } from '../effects/tracks';
import { centred, pictures } from '../family';

/**
 * The opacity applies to the fill alone. The gold rim is a path of its own, so it stays solid even
 * on the stick, whose ground is at 0.35.
 */
const ringed = (r: number, fill: string, opacity = 1) =>
  path(circle(0, 0, r), fill, { 'fill-opacity': opacity }) + path(circle(0, 0, r), 'none', { stroke: C.gold, 'stroke-width': 2.5 });
/**
 * The dark edge adds 3 to the radius, so the picture must be at least 2 * (r + 3) wide: 90 of 92
 * for the knob, 70 of 72 for the pause button.
 */
function lacquer(r: number): string {
  const shine = linear([
    [0, C.teal],
    [1, C.lacquer],
  ]);
  return shine.def + path(circle(0, 0, r + 3), C.line) + ringed(r, shine.url);
}
/**
 * x is the left edge. Bars at -12 and 4, each 8 wide, leave a gap of 8 around the middle.
 */
const upright = (x: number) => el('rect', { x, y: -14, width: 8, height: 28, rx: 2, fill: C.goldHi });

/**
 * The keys are text because the zeros in front belong to the picture names. A new colour must also
 * be added to the pattern in the draws.
 */
const LIFE: Readonly<Record<string, string>> = { '0145': C.red, '0144': '#8f6fc8', '0063': C.amber };
const life = (colour: string) =>
  el('rect', { x: -16, y: -14, width: 32, height: 28, fill: colour }) +
  el('rect', { x: -16, y: -11, width: 32, height: 5, fill: mix(colour, '#ffffff', 0.35) });

/** The alarm: the edges of the screen glow red three times. Drawn at a quarter of its size. */
function alarm() {
  const edge = radial(
    [
      [0.55, C.red, 0],
      [1, C.red, 0.7],
    ],
    0.5,
    0.5,
    0.72,
  );
  // Odd beats are bright, beats 2 and 4 sink to 0.3, and beats 0 and 6 are clear, so the alarm
  // starts and ends unseen. The last beat falls at 1800 ms, the length of the move.
  const track: Track = [0, 1, 2, 3, 4, 5, 6].map(beat => [beat * 300, { s: 4.04, a: beat % 2 ? 1 : beat % 6 ? 0.3 : 0 }]);
  const art = edge.def + el('rect', { x: -90, y: -160, width: 180, height: 320, fill: edge.url });
  return moving({ ms: 1800, events: [], layers: [{ art, box: [180, 320], track }] });
}

const pointer = stroke(
  [
    [84, -16],
    [96, 0],
    [84, 16],
  ],
  7,
);

export default pictures({
  draws: [
    [/^ui\/gather\/hud\/stick$/, () => centred('nightrun', 220, 220, ringed(104, C.night, 0.35) + path(pointer, C.gold))],
    [/^ui\/gather\/hud\/knob$/, () => centred('nightrun', 92, 92, lacquer(42) + path(circle(0, 0, 15), C.goldHi))],
    [/^ui\/gather\/hud\/pause$/, () => centred('nightrun', 72, 72, lacquer(32) + upright(-12) + upright(4))],
    [/^ui2\/common\/common_(0145|0144|0063)$/, n => centred('nightrun', 32, 28, life(LIFE[n]))],
  ],
  moves: { eft_night_alarm: alarm },
  paths: Object.keys(LIFE).map(n => `ui2/common/common_${n}`),
});
