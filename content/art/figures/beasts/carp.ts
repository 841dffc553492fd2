// The carp: stands upright, with a bath towel on its head.
import { form, INK, lerp, li, ribbon, sh } from '../../draw/inked';
import { circle, curve, oval, path, pts, stroke } from '../../draw/shape';
import { limb } from '../puppet';
import type { Posture } from '../stance';
import { type BeastKind, eyes } from './parts';

/**
 * Draws an upright fish as a tree of named joints and moves it with postures that use the same
 * names. The limb builder makes the shapes for one flow value and one mood, while the poses and
 * the blow hold only shifts, turns and scales, so a joint renamed in one place has to be renamed
 * in the others. Nearly everything hangs from hip, directly or through torso, so moving hip
 * carries the whole fish. In a posture, flow and face are not joint movements: flow is a number
 * for cape and beard, and face is a mood word, although a limb is called face too.
 */
export const carp: BeastKind = {
  top: 226,
  face: [20, -150, 1],
  // f slides the cape and the two beard strands between a hanging outline at 0 and a blown-back
  // one at 1. The two lists of a pair need the same number of points in the same order: eight for
  // the cape, four for a strand. Where both lists agree, as at 14,-36 and 8,34 on the cape, the
  // point stays put and keeps the cloth fixed to the back. The cape's fourth point runs from x -42
  // to -62, so f 0.5 puts it at -52.
  limbs(L, f, show) {
    // The || also replaces an empty string, not just a missing colour. The eyelids are mixed from
    // c, so they follow a changed body colour, and fin serves tail, cape and both arms. w is
    // fixed: belly, patches, beard and brows stay cream whatever the look says.
    const c = L.main || '#dd6b45',
      w = '#f2e6cc',
      fin = L.second || '#c24a38';
    // Joint offsets add up along the parents: hip -34, torso 0 and head -112 put the face at y
    // -146, near the -150 given for portraits above, so shifting one of these joints means
    // adjusting that number too. head has no shapes of its own; it is the pivot that turns beard
    // and face together. tool hangs from armN, so in cast the arm's -70 and the tool's own 60
    // leave it turned by -10. Only shout opens the mouth; pain and shut change nothing but the
    // eyes.
    return [
      limb('hip', undefined, 0, -34, 0),
      limb('tail', 'hip', -6, 6, 10, [
        form('M-16 -12C-24 6 -42 18 -50 28C-34 30 -20 26 -8 20C0 30 20 34 42 30C34 18 20 6 14 -12Z', fin, {
          shade: 'M-60 -20L-8 -20C-14 4 -20 18 -24 34L-60 34Z',
          over: [-26, -8, 12]
            .map(x =>
              path(
                stroke(
                  [
                    [x * 0.3, -6],
                    [x, 10],
                    [x * 1.6, 26],
                  ],
                  2.6,
                  0.4,
                  0.2,
                ),
                INK,
                { opacity: 0.4 },
              ),
            )
            .join(''),
        }),
      ]),
      limb(
        'cape',
        'hip',
        -44,
        -74,
        12,
        [
          form(
            curve(
              lerp(pts('14,-36 -10,-40 -34,-20 -42,10,1 -24,8 -26,34,1 -6,26 8,34'), pts('14,-36 -14,-46 -46,-34 -62,-8,1 -36,-4 -46,22,1 -14,20 8,34'), f),
            ),
            fin,
            { shade: 'M-80 -60L-30 -40C-24 0 -10 20 10 40L-80 40Z' },
          ),
        ],
        { swing: 14 },
      ),
      limb('armF', 'hip', 40, -78, 14, [form('M-6 -10C10 -14 30 -4 40 14C28 14 22 20 16 26C6 20 -6 8 -6 -10Z', sh(fin, 0.3), { line: 1.8 })]),
      limb('torso', 'hip', 0, 0, 30, [
        form('M-18 8C-52 -20 -60 -84 -40 -130C-24 -164 34 -168 50 -132C66 -92 50 -22 18 8C6 14 -8 14 -18 8Z', c, {
          shade: 'M-80 -180L-16 -170C-48 -120 -44 -40 -4 16L-80 16Z',
          over:
            path('M26 -120C44 -104 46 -40 10 8L30 20L80 -40L70 -120Z', w) +
            path('M-70 -110C-50 -120 -30 -110 -26 -92C-30 -74 -50 -70 -70 -74ZM-60 -30C-40 -40 -20 -30 -20 -14L-60 4Z', w, { opacity: 0.9 }) +
            pts('-26,-78 -6,-86 -30,-56 -10,-62 8,-66 -24,-34 -6,-40 10,-44 -12,-18 4,-20')
              .map(([x, y]) =>
                path(
                  stroke(
                    [
                      [x - 8, y - 4],
                      [x, y + 5],
                      [x + 8, y - 4],
                    ],
                    2.8,
                    0.4,
                    0.4,
                    0.5,
                  ),
                  INK,
                  { opacity: 0.45 },
                ),
              )
              .join(''),
        }),
      ]),
      limb('head', 'torso', 2, -112, 60),
      limb(
        'beard',
        'head',
        38,
        22,
        62,
        [
          ribbon(lerp(pts('12,2 20,16 14,36 20,54'), pts('12,2 8,20 -14,34 -36,40'), f), 5, w, { tail: 0.2 }),
          ribbon(lerp(pts('-8,4 -16,20 -12,40 -20,58'), pts('-8,4 -24,18 -46,24 -66,22'), f), 5, w, { tail: 0.2 }),
        ],
        { swing: 20 },
      ),
      limb('face', 'head', 0, 0, 61, [
        form('M-44 26C-54 -14 -34 -54 6 -54C42 -54 56 -24 54 4C52 26 40 36 20 38C-6 42 -32 40 -44 26Z', c, {
          shade: 'M-70 -70L-16 -60C-40 -20 -30 20 -6 44L-70 44Z',
          light: 'M16 -50C34 -46 44 -32 46 -16C36 -30 24 -38 6 -40Z',
          over: path('M-60 4C-40 -6 -26 12 -34 40L-70 44Z', w, { opacity: 0.5 }),
        }),
        form('M26 14C34 6 54 6 60 14C66 22 58 34 46 34C32 34 20 26 26 14Z', '#f0b79a', {
          shade: 'M20 20C30 30 50 32 62 22L60 40L20 40Z',
          over: path(show.face === 'shout' ? oval(46, 21, 9, 9) : stroke(pts('34,21 46,23 58,19'), 4, 0.4, 0.4), '#6a2a24'),
        }),
        eyes(18, -10, 36, 10.5, show.face, { lid: 0.42, skin: li(c, 0.25), look: 0.15 }),
        form(stroke(pts('-16,-20 -2,-30 12,-24'), 11, 0.5, 0.2), w, { line: 1.6 }),
        form(stroke(pts('28,-24 40,-30 52,-20'), 10, 0.5, 0.2), w, { line: 1.6 }),
        // a towel, folded, as in the bath-house
        form('M-28 -50C-10 -62 26 -64 42 -52L42 -40C24 -52 -8 -50 -27 -38Z', '#f6f0df', {
          shade: 'M-40 -70L-6 -60L-8 -30L-40 -30Z',
          over: path(stroke(pts('30,-62 32,-50 31,-36'), 5, 1, 1), '#4f8fae'),
        }),
      ]),
      limb('armN', 'hip', 14, -64, 70, [
        form('M-12 -8C-4 -18 14 -14 18 0C20 16 34 26 46 30C36 40 14 42 2 32C-8 24 -14 6 -12 -8Z', fin, {
          shade: 'M-20 -20L0 -14C-2 10 10 30 30 42L-20 42Z',
          over: path(stroke(pts('6,4 16,20 34,30'), 2.6, 0.4, 0.2), INK, { opacity: 0.45 }),
        }),
      ]),
      limb('tool', 'armN', 38, 28, 69, [
        form('M-4 -16L4 -16L4 68L-4 68Z', '#8a5a38', { light: 'M1 -20L4 -20L4 80L1 80Z' }),
        form('M-5 -12C-20 -14 -22 -30 -8 -32C4 -34 10 -24 5 -12Z', '#8a5a38', { over: path(circle(-6, -23, 3.4), INK, { opacity: 0.6 }) }),
      ]),
    ];
  },
  pose: {
    wait: { torso: 2, tool: 4, flow: 0.1 },
    breathe: { torso: { r: 4, y: 2 }, head: 3, armN: 3, tool: -3, flow: 0.4 },
    run: { hip: { y: 2, r: 8 }, tail: -16, head: -4, armN: -20, tool: 26, flow: 0.7 },
    pass: { hip: { y: -16, r: 2 }, tail: 14, head: -2, armN: 8, tool: -4, flow: 0.95 },
    run2: { hip: { y: 2, r: 8 }, tail: -16, head: -4, armN: -20, tool: 26, flow: 0.7 },
    pass2: { hip: { y: -16, r: 2 }, tail: 14, head: -2, armN: 8, tool: -4, flow: 0.95 },
    hurt: { hip: { x: -14, r: -14 }, head: -8, armN: -40, tool: 40, tail: 16, face: 'pain', flow: 0.1 },
    die: {
      hip: { x: 8, y: 4, r: -8 },
      torso: { y: 12, sy: 0.86 },
      head: { r: 14, y: 6 },
      tail: { r: 8, sx: 1.2 },
      armN: 20,
      tool: 60,
      face: 'shut',
      flow: 0.1,
    },
    cast: { hip: { y: -30, r: -8 }, tail: 22, head: -8, armN: -70, tool: 60, face: 'shout', flow: 0.95 },
    win: { armN: -50, tool: 40, head: -6 },
    jump: { hip: { y: -30 }, tail: 20, armN: -70, tool: 60, face: 'shout' },
  },
  // a jump, and the tail swings round
  blow: () => {
    // y grows downwards, so r crouches by 8 and up rises by 96. From up to b the hip turns on from
    // -70 to -118 while the tail flips from 30 to -34; that opposite movement is the slap. Face
    // and flow are equal in up and b, so they hold steady through the strike.
    const r: Posture = { hip: { x: -14, y: 8, r: -4 }, torso: { sy: 0.9, y: 6 }, head: 6, armN: 10, tool: -6, flow: 0.1 },
      up: Posture = { hip: { x: 90, y: -96, r: -70 }, tail: 30, head: 10, armN: 40, tool: -20, face: 'shout', flow: 0.95 },
      b: Posture = { hip: { x: 160, y: -82, r: -118 }, tail: -34, head: 16, armN: 60, tool: -30, face: 'shout', flow: 0.95 };
    // hit repeats the time of the key that reaches b, 400, so a change to one needs the same
    // change to the other. r stands at both 150 and 220, which holds the crouch for 70 before the
    // leap, and b is held from 400 to 500. The last two keys bring the hip back from x 160 through
    // 100 to 54.
    return {
      hit: 400,
      ms: 980,
      keys: [
        [150, r],
        [220, r],
        [340, up, 'out'],
        [400, b, 'in'],
        [500, b],
        [640, { hip: { x: 100, y: -60, r: -30 }, armN: 20, flow: 0.7 }],
        [760, { hip: { x: 54, y: 4, r: 4 }, torso: { sy: 0.94, y: 4 }, flow: 0.1 }, 'in'],
      ],
    };
  },
};
