// The wolf, with a sandal in its mouth.
import { deco, form, INK, lerp, ribbon, sh } from '../../draw/inked';
import { curve, path, pts, stroke } from '../../draw/shape';
import { limb } from '../puppet';
import type { Posture } from '../stance';
import { type BeastKind, brow, eyes } from './parts';

/**
 * The joints bear the names of a person's limbs, but here legN and legF are the hind legs and
 * footN and footF the forelegs, all hung straight from the hip. In pose, run2 and pass2 are run
 * and pass with the near and far angles exchanged (legN 34 and legF 44 become 44 and 34), so a
 * change to one stride belongs in its twin too.
 */
export const wolf: BeastKind = {
  top: 186,
  face: [52, -112, 1.05],
  // f bends only the tail. Of show only the face is read, and it goes to the eyes alone, so a pose
  // with another face leaves muzzle and brows as they are.
  limbs(L, f, show) {
    const c = L.main || '#e9e7da',
      lo = sh(c, 0.22),
      g = '#9fb0b0';
    // Draws a whole leg with its paw, from the joint at 0,0 down to y 44. The hip lies at y -44,
    // so the far paws end at 0, the ground, and the near ones, hung 2 lower, at 2. Change one 44
    // without the other and the wolf floats or sinks.
    const leg = (k: string) => [
      form('M-13 -14C-17 6 -12 22 -10 36L12 36C13 20 15 2 12 -14Z', k, { shade: 'M-26 -14L-2 -14L-2 40L-26 40Z', st: 0.26 }),
      form('M-12 30C-4 26 8 26 13 30C21 32 23 42 18 44L-12 44C-15 40 -15 34 -12 30Z', k, {
        shade: 'M-20 30L-3 30L-4 46L-20 46Z',
        st: 0.26,
        over: path('M8 37V44M14 38V44', 'none', { stroke: INK, 'stroke-width': 1.4 }),
      }),
    ];
    // Blends the hanging tail (f = 0) into the streaming one (f = 1) point by point. Both lists
    // need nine points with the marks of 1 in the same places. At f = 0.5 the tip is halfway
    // between -82,-62 and -124,-22, at -103,-42.
    const tail = curve(
      lerp(
        pts('0,12 -26,14 -56,4 -78,-28 -82,-62,1 -56,-52 -46,-60,1 -30,-38 -6,-14'),
        pts('0,12 -30,10 -64,2 -96,-8 -124,-22,1 -96,-32 -90,-46,1 -52,-34 -8,-14'),
        f,
      ),
    );
    // The fifth argument, not the order of this list, decides what covers what, as cutout.ts sorts
    // by it: far legs at 10 and 12, torso at 30, near legs at 34 and 36. The sandal is the limb
    // named bell. Its hang of 0 still counts, because cutout.ts compares with undefined, so it
    // keeps a joint of its own.
    return [
      limb('hip', undefined, 0, -44, 0),
      limb(
        'tail',
        'hip',
        -46,
        -26,
        5,
        [form(tail, c, { shade: 'M10 30L-100 30L-60 -6C-40 0 -20 0 10 -4Z', st: 0.26, light: 'M-60 -56C-50 -40 -36 -28 -16 -20C-30 -34 -40 -46 -44 -58Z' })],
        { swing: -20, grow: 0.2 },
      ),
      limb('legF', 'hip', -34, 0, 10, leg(lo)),
      limb('footF', 'hip', 34, 0, 12, leg(lo)),
      limb('torso', 'hip', 0, 0, 30, [
        form(curve(pts('-56,6 -66,-24 -48,-50 -10,-54 24,-60 50,-40 52,-10 44,8,1 34,4 26,14,1 12,6 2,16,1 -12,8 -24,16,1 -36,8 -46,12,1')), c, {
          shade: 'M-90 -70L-44 -60C-56 -20 -30 2 50 2L50 30L-90 30Z',
          st: 0.26,
        }),
      ]),
      limb('legN', 'hip', -42, 2, 34, leg(c)),
      limb('footN', 'hip', 26, 2, 36, leg(c)),
      limb('head', 'torso', 36, -50, 60),
      limb('sash', 'head', -10, 8, 57, [ribbon(pts('2,0 -20,16 -28,36 -22,50'), 15, '#c8452f', { tail: 0.9 })], { swing: 50 }),
      limb('ears', 'head', 0, 0, 58, [
        form('M-22 -46L-24 -84L2 -58Z', c, { shade: 'M-30 -90L-16 -60L-20 -40L-40 -40Z', over: path('M-17 -54L-18 -70L-5 -58Z', '#c98f86') }),
        form('M22 -56L40 -84L46 -48Z', lo, { over: path('M30 -58L38 -70L41 -52Z', '#b07a78') }),
      ]),
      limb('face', 'head', 0, 0, 61, [
        form(curve(pts('-30,-48 6,-64 40,-54 54,-30 60,-14 54,4 34,14 10,16 -10,20,1 -22,8 -40,10,1 -38,-6 -54,-12,1 -42,-30')), c, {
          shade: 'M-70 -70L-26 -60C-40 -20 -20 10 20 20L-70 24Z',
          st: 0.26,
        }),
        form('M14 -18C28 -26 52 -26 62 -16C66 -4 54 8 36 8C20 8 10 -4 14 -18Z', '#f8f5ea', { shade: 'M8 -6C20 4 40 6 60 -2L56 14L8 14Z', st: 0.16 }),
        form('M48 -24C54 -28 64 -26 66 -20C64 -12 54 -12 48 -24Z', '#2b3742', { light: 'M56 -24L63 -22L60 -19Z' }),
        eyes(14, -32, 27, 7.6, show.face, { look: 0.3, iris: '#3d5a6a', lid: 0.2, skin: c }),
        brow(pts('-14,-40 -4,-48 6,-49'), 5, g),
        brow(pts('22,-50 30,-49 38,-43'), 4.6, g),
        deco(path(stroke(pts('30,0 42,4 56,-4'), 3, 0.4, 0.2), '#5a3a34')),
        form('M-30 10C-10 24 20 24 38 10L40 20C20 34 -14 34 -32 20Z', '#c8452f', { shade: 'M-40 0L-8 0L-8 40L-40 40Z' }),
      ]),
      limb(
        'bell',
        'head',
        44,
        2,
        62,
        [
          form('M-2 0L2 0L2 12L-2 12Z', '#8a5a38', { line: 1 }),
          form('M0 8C10 8 13 18 10 28C8 36 11 42 8 48C4 54 -6 54 -9 48C-12 42 -8 36 -10 28C-13 18 -10 8 0 8Z', '#d8b46c', {
            shade: 'M-20 0L-2 0L-2 60L-20 60Z',
            over: path(stroke(pts('-9,22 0,16 9,22'), 3, 0.9, 0.9), '#a8452f'),
          }),
        ],
        { hang: 0 },
      ),
    ];
  },
  pose: {
    wait: { head: 2, flow: 0.2 },
    breathe: { hip: { y: 1 }, torso: { y: 2 }, head: { r: 5, y: 2 }, flow: 0.55 },
    run: { hip: { y: -4, r: -4 }, legN: 34, legF: 44, footN: -34, footF: -46, head: 4, flow: 0.95 },
    pass: { hip: { y: 2, r: 3 }, legN: -26, legF: -16, footN: 26, footF: 16, head: -2, flow: 0.8 },
    run2: { hip: { y: -4, r: -4 }, legN: 44, legF: 34, footN: -46, footF: -34, head: 4, flow: 0.95 },
    pass2: { hip: { y: 2, r: 3 }, legN: -16, legF: -26, footN: 16, footF: 26, head: -2, flow: 0.8 },
    hurt: { hip: { x: -16, r: -6 }, head: -14, footN: -20, footF: -26, face: 'pain', flow: 0.1 },
    die: {
      hip: { y: 24 },
      legN: { r: -78, x: 6, y: 4 },
      legF: { r: -78, x: 6, y: 4 },
      footN: { r: -80, x: 10 },
      footF: { r: -80, x: 10 },
      head: { r: 12, y: 30, x: 10 },
      flow: 0.1,
      face: 'shut',
    },
    cast: { hip: { r: -16, y: -4 }, head: -30, footN: -10, footF: -16, legN: 10, legF: 10, face: 'shout', flow: 0.9 },
    win: { head: -10 },
    jump: { hip: { y: -18 }, head: -6, legN: 20, legF: 26, footN: -20, footF: -26, flow: 0.9 },
  },
  blow: () => {
    // r crouches back and is held from 150 to 240 ms; b is the leap, which carries the hip from x
    // -24 to 146 in 80 ms.
    const r: Posture = { hip: { x: -24, y: 12, r: -2 }, legN: 16, legF: 10, footN: -30, footF: -36, head: { r: 8, y: 8 }, flow: 0.2 },
      b: Posture = { hip: { x: 146, y: -34, r: -10 }, legN: 60, legF: 68, footN: -60, footF: -70, head: 12, face: 'shout', flow: 1 };
    // The key of b and hit must both stay at 320, or the blow lands before or after the leap
    // arrives. The later keys spread b to keep its head, face and flow, but replace hip as a
    // whole: the last one names no r, so neither -10 nor 4 carries over.
    return {
      hit: 320,
      ms: 800,
      keys: [
        [150, r],
        [240, r],
        [320, b, 'in'],
        [440, { ...b, hip: { x: 142, y: 0, r: 4 }, legN: 10, legF: 0, footN: -10, footF: 0 }, 'in'],
        [560, { ...b, hip: { x: 142, y: 2 }, legN: 0, legF: 0, footN: 0, footF: 0 }],
      ],
    };
  },
};
