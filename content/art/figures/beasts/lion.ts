// The stone lion, with the plinth that he sits on.
import { C } from '../../../../src/rules/colours';
import { deco, form, INK, ribbon, sh } from '../../draw/inked';
import { circle, oval, path, pts, stroke } from '../../draw/shape';
import { limb } from '../puppet';
import type { Posture } from '../stance';
import { type BeastKind, brow, eyes } from './parts';

/**
 * Draws a seated stone lion together with its plinth, and moves both as one piece. The plinth
 * hangs from the same root joint as the body, and that joint lies at ground level, so a hop lifts
 * the stone too and a squash presses towards the ground. The body carries paws, ball, bell and
 * head, and the head carries mane and face. Most postures therefore need little more than a
 * movement of the root, a turn of the head and a mood.
 */
export const lion: BeastKind = {
  top: 222,
  face: [22, -142, 1],
  // Of the look only main is read, and no shape depends on flow, as nothing on a stone figure
  // hangs loose. The mood from show reaches the mouth and the eyes.
  limbs(L, _flow, show) {
    // In curl the distances and the stroke width are multiples of r, so large and small curls keep
    // the same spiral; only the outline of 1.8 is fixed. curl(-36, 4, 15) puts its shade circle at
    // (-43.5, 10) and draws a spiral 3.6 wide. It gives back a list, so the mane hands limb a list
    // of lists. lo is derived from c and follows a new main colour, but moss does not.
    const c = L.main || '#c3bfa9',
      lo = sh(c, 0.24),
      moss = '#7fa06a',
      curl = (x: number, y: number, r: number) => [
        form(circle(x, y, r), c, {
          shade: circle(x - r * 0.5, y + r * 0.4, r),
          light: oval(x + r * 0.3, y - r * 0.5, r * 0.4, r * 0.24),
          over: path(
            stroke(
              [
                [x + r * 0.5, y + r * 0.1],
                [x, y + r * 0.5],
                [x - r * 0.4, y],
                [x, y - r * 0.4],
                [x + r * 0.14, y],
              ],
              r * 0.24,
              0.5,
              0.4,
            ),
            INK,
            { opacity: 0.55 },
          ),
          line: 1.8,
        }),
      ];
    // This picks between the open and the nearly closed mouth. The teeth are one path for both,
    // reaching down to y 25, so either mouth shape has to stay deep enough to hold them; the
    // closed one goes to about 33. Any other mood, pain included, keeps the closed mouth.
    const shout = show.face === 'shout';
    // The heights are matched to the plinth, whose upper slab runs from y -38 to -28. The near leg
    // ends at -38 - 34 + 42 = -30 and the ball at -38 - 14 + 16 = -36, so both rest on the slab; a
    // shift of torso needs a check of these sums. The ball hangs from torso and not from armN, so
    // when cast turns the paw by -60 the ball stays where it is. head is an empty pivot for mane
    // and face.
    return [
      limb('hip', undefined, 0, 0, 0),
      limb('block', 'hip', 0, 0, 10, [
        form('M-72 -30L74 -30L80 0L-78 0Z', '#97a29a', {
          shade: 'M-90 -40L-40 -40L-44 4L-90 4Z',
          light: 'M-66 -30L74 -30L75 -24L-66 -24Z',
          over:
            path('M-80 -16L82 -16L83 -12L-80 -12Z', INK, { opacity: 0.45 }) +
            path('M-78 0C-70 -14 -52 -10 -44 -14C-36 -18 -30 -6 -18 -8C-10 -10 -8 0 -6 0Z', moss),
        }),
        form('M-64 -38L66 -38L72 -28L-70 -28Z', '#b3bbae', { shade: 'M-80 -44L-40 -44L-44 -20L-80 -20Z' }),
      ]),
      limb('cape', 'hip', -48, -60, 12, [
        form('M8 24C-18 24 -34 4 -26 -20C-36 -34 -20 -54 -6 -46C-4 -30 -12 -22 -2 -14C8 -8 14 6 8 24Z', c, {
          shade: 'M-50 -60L-16 -60C-24 -30 -14 0 8 26L-50 26Z',
          over: path(stroke(pts('-16,-38 -22,-18 -8,0'), 3.4, 0.3, 0.2), INK, { opacity: 0.5 }),
        }),
      ]),
      limb('torso', 'hip', 0, -38, 20, [
        form('M-52 2C-62 -30 -40 -74 -6 -82C24 -86 40 -60 40 -30L44 2Z', c, {
          shade: 'M-80 -100L-22 -100C-44 -60 -36 -20 -20 10L-80 10Z',
          light: 'M14 -70C26 -66 32 -48 32 -34C24 -46 18 -56 6 -62Z',
          over: path(stroke(pts('-30,0 -34,-22 -14,-32'), 3.6, 0.3, 0.2) + stroke(pts('-6,-22 2,-14 -4,-4'), 3, 0.2, 0.1), INK, { opacity: 0.5 }),
        }),
        form('M-46 2C-50 -8 -30 -12 -18 -6C-12 -4 -12 2 -14 4L-46 4Z', lo),
      ]),
      limb('legN', 'torso', 10, -34, 26, [
        form('M-12 -4C-8 -14 12 -14 16 -2C20 12 16 24 18 34C26 34 28 42 20 42L-10 42C-14 30 -16 10 -12 -4Z', c, {
          shade: 'M-20 -14L0 -14C-6 6 -2 24 2 44L-20 44Z',
          over: path('M6 34V42M13 34V42', 'none', { stroke: INK, 'stroke-width': 1.6 }),
        }),
      ]),
      // one paw on a ball, as gate lions have it
      limb('ball', 'torso', 46, -14, 24, [
        form(circle(0, 0, 16), '#c9a45a', {
          shade: circle(-9, 7, 16),
          light: oval(5, -7, 5, 3.4),
          over: path(stroke(pts('-16,0 0,6 16,0'), 2.4, 1, 1) + stroke(pts('0,-16 6,0 0,16'), 2.4, 1, 1), INK, { opacity: 0.5 }),
        }),
      ]),
      limb('armN', 'torso', 34, -48, 27, [
        form('M-10 -4C-4 -14 12 -12 15 -2C18 8 22 14 26 18C32 24 26 31 18 29C6 26 -8 14 -10 -4Z', c, { shade: 'M-20 -20L-1 -14C-2 8 8 22 20 32L-20 32Z' }),
      ]),
      limb('bell', 'torso', 16, -66, 30, [
        ribbon(pts('-44,-14 -10,4 26,-2'), 13, '#c8452f', { head: 0.8, tail: 0.8 }),
        form(circle(2, 12, 10), C.gold, { shade: circle(-4, 17, 10), over: path('M-8 12L12 12L12 14L-8 14Z', INK) + path(circle(2, 17, 2), INK) }),
      ]),
      limb('head', 'torso', 6, -78, 60),
      limb('mane', 'head', 0, 0, 58, [curl(-36, 4, 15), curl(-46, -22, 16), curl(-38, -50, 17), curl(-14, -68, 17), curl(16, -72, 16), curl(-26, 22, 13)]),
      limb('face', 'head', 12, -22, 61, [
        form('M-36 -8C-38 -38 -14 -48 8 -46C34 -46 48 -28 46 -4C46 10 42 16 44 24C40 38 18 44 4 42C-14 42 -26 34 -30 22C-36 14 -36 2 -36 -8Z', c, {
          shade: 'M-50 -60L-20 -60C-34 -20 -24 20 0 46L-50 46Z',
          light: 'M10 -42C28 -42 40 -30 42 -14C32 -26 20 -32 4 -34Z',
        }),
        deco(
          path(
            shout ? 'M-14 16C6 10 30 10 46 14C46 36 30 40 12 40C-4 38 -12 30 -14 16Z' : 'M-12 18C6 14 30 13 46 17C44 30 30 34 12 33C-2 32 -10 27 -12 18Z',
            '#6a2420',
          ) + path(`M-10 18L-4 25L2 17L8 25L14 16L20 24L26 16L32 24L38 16L44 22L46 15L-12 17Z`, '#f4efe0'),
        ),
        eyes(16, -10, 34, 12.5, show.face, { look: -0.15 }),
        form('M8 2C14 -4 28 -4 34 2C32 10 12 11 8 2Z', lo, { light: 'M20 -2L32 0L30 4L20 3Z' }),
        brow(pts('-14,-24 -2,-30 10,-25'), 7, moss),
        brow(pts('24,-27 36,-30 44,-23'), 6, moss),
        deco(path(stroke(pts('-22,-34 -16,-22 -24,-12'), 3, 0.3, 0.1), INK, { opacity: 0.6 })),
      ]),
    ];
  },
  // a stone does not breathe: only his eyes move
  pose: {
    wait: { flow: 0.1 },
    breathe: { face: 'aside', flow: 0.1 },
    run: { hip: { sy: 0.95, sx: 1.03 }, flow: 0.2 },
    pass: { hip: { y: -22, r: 5 }, flow: 0.2 },
    run2: { hip: { sy: 0.95, sx: 1.03 }, flow: 0.2 },
    pass2: { hip: { y: -22, r: 5 }, flow: 0.2 },
    hurt: { hip: { x: -12, r: -9 }, head: -8, face: 'pain', flow: 0.2 },
    die: { torso: { y: 4, sy: 0.9 }, head: { r: 14, y: 14 }, armN: 4, face: 'shut', flow: 0.2 },
    cast: { hip: { y: -20 }, head: -12, armN: -60, face: 'shout' },
    win: { head: -6, face: 'shout' },
    jump: { hip: { y: -20 }, head: -10, face: 'shout' },
  },
  // up he goes, and comes down with the stone
  blow: () => {
    // In r and b the hip is made lower and wider at once, 0.86 by 1.07 and 0.9 by 1.06, so the
    // stone seems to give under its weight without losing much bulk. up has no scale and is 110
    // above the ground; b returns to y 0 at x 150, so the plinth lands flat on the line it left.
    const r: Posture = { hip: { x: -6, sy: 0.86, sx: 1.07 }, head: { y: 6 }, flow: 0.1 },
      up: Posture = { hip: { x: 84, y: -110, r: 14 }, head: -10, armN: -50, face: 'shout', flow: 0.1 },
      b: Posture = { hip: { x: 150, y: 0, sy: 0.9, sx: 1.06 }, head: { r: 6, y: 6 }, face: 'shout', flow: 0.1 };
    // The fall from up to b takes 90, against 160 for the rise, and hit is the landing key's 470;
    // keep those two equal. At 720 the lion is still at x 150 but has its full height again. The
    // key at 860 is a smaller hop of 40 about halfway back, at x 74.
    return {
      hit: 470,
      ms: 1040,
      keys: [
        [160, r],
        [220, r],
        [380, up, 'out'],
        [470, b, 'in'],
        [720, { hip: { x: 150 }, face: 'shout' }],
        [860, { hip: { x: 74, y: -40, r: -5 } }],
      ],
    };
  },
};
