// The scorpion, with the print of a shoe on its back.
import { deco, form, INK, lerp, li, ribbon, sh } from '../../draw/inked';
import { circle, curve, oval, path, pts, stroke } from '../../draw/shape';
import { limb } from '../puppet';
import type { Posture } from '../stance';
import { type BeastKind, eyes } from './parts';

/**
 * Draws a low scorpion in a striped cap and strikes with its tail. The tail is a chain in which
 * one joint carries the next, so a turn at its root moves everything up to the sting, and the
 * postures shape the curve by sharing the turn among the joints. Legs, arms and body hang from
 * hip, and the cap's loose end hangs from the head. Flow moves only that loose end; the mood
 * changes only mouth and eyes. The darker far limbs use the same builders as the near ones.
 */
export const scorpion: BeastKind = {
  top: 178,
  face: [48, -56, 0.95],
  // f blends the cap's loose end from drooping at 0 to streaming back at 1, and the bobble follows
  // with its own sum. At f 0 it sits at (-60, 34), by the band's end at -60,30; at f 1 it sits at
  // (-104, -2), by -98,-4. Change the band's last point and the bobble's numbers must change as
  // well. Both lists start at 6,2, which keeps the band on the cap.
  limbs(L, f, show) {
    // lo comes from c, so the far legs, arm and claw change along with main. cap colours the hat
    // and its loose end alike, so they read as one piece; the pale stripes, brim and bobble are
    // fixed.
    const c = L.main || '#dba24c',
      lo = sh(c, 0.3),
      cap = L.second || '#4f7fa0';
    // The sign of s chooses the side and its size the sideways reach; heights are not scaled. The
    // tip is at (x + 38s, y + 22): leg(-52, 0, -1, c) ends at (-90, 22). With hip at -28 and legN
    // at 6 that foot stands exactly at height 0, so those three numbers belong together.
    const leg = (x: number, y: number, s: number, k: string) =>
      form(
        `M${x} ${y - 7}C${x + s * 22} ${y - 20} ${x + s * 36} ${y - 8} ${x + s * 38} ${y + 22}C${x + s * 28} ${y + 8} ${x + s * 18} ${y + 4} ${x} ${y + 7}Z`,
        k,
        { shade: `M${x} ${y}C${x + s * 20} ${y - 8} ${x + s * 32} ${y} ${x + s * 38} ${y + 26}L${x} ${y + 20}Z` },
      );
    // One tail piece, drawn upwards from its joint: it starts 6 below, is widest at 1.12w and
    // narrows to 0.68w at -h. The lower end is meant to overlap the piece before. In tail the top
    // is at -40 and the next joint at -36, so the next piece begins at -30 and 10 are covered,
    // which keeps the bend closed when the joints turn. A shorter h needs a nearer next joint.
    const ring = (w: number, h: number, k = c) => [
      form(
        curve([
          [-w * 0.5, 6],
          [-w * 0.56, -h * 0.4],
          [-w * 0.34, -h],
          [w * 0.34, -h],
          [w * 0.56, -h * 0.4],
          [w * 0.5, 6],
        ]),
        k,
        {
          shade: `M${-w} 10L${-w} ${-h * 1.2}L${-w * 0.12} ${-h * 1.2}C${-w * 0.26} ${-h * 0.5} ${-w * 0.16} 0 0 10Z`,
          light: oval(w * 0.2, -h * 0.66, w * 0.12, h * 0.18),
        },
      ),
    ];
    // Here k is a colour and not a size, so both claws have the same shape. They differ in their
    // limb options instead: r is 34 for the far one and 62 for the near one.
    const claw = (k: string) => [
      form('M-9 0C-20 -10 -16 -36 4 -42C2 -32 6 -26 12 -24C16 -30 24 -34 30 -30C32 -14 22 4 6 8Z', k, {
        shade: 'M-30 -50L-6 -44C-12 -24 -6 -4 6 10L-30 10Z',
        light: 'M16 -24C22 -26 26 -24 25 -18C20 -10 14 -8 10 -8C16 -14 18 -18 16 -24Z',
      }),
    ];
    // Turns add up along the tail: in wait, -24, 30, 40 and 36 give -24, 6, 46 and 82, so the root
    // leans back while the sting points forward over the body. Altering one joint swings those
    // after it, so correct the next one to keep the sting's direction. For the face, hip -28 and
    // head -20 give y -48, and the eyes at -6 come to -54, beside the portrait centre of -56.
    return [
      limb('hip', undefined, 0, -28, 0),
      // the tail: three joints
      limb('tail', 'hip', -62, -6, 5, ring(32, 40)),
      limb('tail2', 'tail', 0, -36, 6, ring(28, 40)),
      limb('tail3', 'tail2', 0, -36, 7, ring(24, 34)),
      limb('sting', 'tail3', 0, -30, 8, [
        form('M-14 4C-22 -14 -12 -30 2 -32C14 -34 24 -28 34 -12C22 -16 16 -12 14 -4C10 8 -8 14 -14 4Z', '#a8452f', {
          shade: 'M-30 -40L-4 -40C-12 -20 -8 0 4 14L-30 14Z',
          light: oval(6, -24, 5, 3),
        }),
      ]),
      limb('legF', 'hip', 0, 4, 10, [leg(-44, 0, -0.9, lo), leg(-10, 4, -0.8, lo), leg(20, 4, 0.8, lo)]),
      limb('legN', 'hip', 0, 6, 12, [leg(-52, 0, -1, c), leg(-26, 4, -0.9, c), leg(4, 6, 0.9, c), leg(34, 2, 1, c)]),
      limb('torso', 'hip', 0, 0, 30, [
        form('M-76 2C-78 -20 -56 -36 -20 -38C20 -42 58 -34 66 -10C68 12 44 20 4 20C-40 20 -74 16 -76 2Z', c, {
          shade: 'M-100 -50L-52 -36C-64 -4 -10 12 70 6L70 30L-100 30Z',
          light: 'M0 -36C26 -36 44 -28 54 -16C36 -24 18 -28 -4 -28Z',
          over:
            [-52, -28, -4]
              .map(x =>
                path(
                  stroke(
                    [
                      [x + 6, -36],
                      [x - 4, -12],
                      [x + 4, 18],
                    ],
                    3,
                    0.6,
                    0.6,
                  ),
                  INK,
                  { opacity: 0.5 },
                ),
              )
              .join('') +
            path(
              'M-36 -26C-28 -32 -16 -30 -12 -24C-10 -18 -18 -14 -24 -15C-32 -14 -40 -20 -36 -26ZM-8 -25C-2 -30 6 -28 8 -22C6 -16 -4 -15 -8 -18Z',
              '#6a4a2c',
              { opacity: 0.75 },
            ),
        }),
      ]),
      limb('armF', 'hip', 60, 2, 14, [ribbon(pts('0,0 18,8 32,2'), 13, lo, { head: 0.8, tail: 0.8 })]),
      limb('foreF', 'armF', 32, 0, 15, claw(lo), { r: 34 }),
      limb('head', 'torso', 36, -20, 60),
      limb(
        'flies',
        'head',
        6,
        -44,
        60.5,
        [
          ribbon(lerp(pts('6,2 -26,-12 -52,2 -60,30'), pts('6,2 -30,-16 -66,-14 -98,-4'), f), 30, cap, {
            head: 1,
            tail: 0.35,
            peak: 0.2,
            shade: 'M-120 60L-120 -2C-60 0 -30 6 10 14L10 60Z',
            over: [-48, -24]
              .map(x =>
                path(
                  stroke(
                    [
                      [x + 6, -30],
                      [x, 0],
                      [x + 8, 30],
                    ],
                    6,
                    1,
                    1,
                  ),
                  '#f4ead0',
                  { opacity: 0.8 },
                ),
              )
              .join(''),
          }),
          form(circle(-60 - 44 * f, 34 - 36 * f, 9), '#f4ead0', { line: 1.6 }),
        ],
        { swing: 50 },
      ),
      limb('face', 'head', 0, 0, 61, [
        form('M-34 4C-40 -20 -22 -38 4 -38C30 -38 44 -22 42 -2C40 18 20 26 2 26C-16 26 -30 18 -34 4Z', c, {
          shade: 'M-50 -50L-16 -40C-30 -14 -16 12 8 28L-50 30Z',
          light: 'M14 -34C28 -32 36 -24 38 -12C30 -22 20 -26 8 -28Z',
        }),
        eyes(12, -6, 28, 9.5, show.face, { lid: 0.62, skin: li(c, 0.2), look: 0.1 }),
        deco(path(show.face === 'shout' ? 'M4 10C12 8 24 8 30 11C28 22 8 22 4 10Z' : stroke(pts('8,14 16,11 26,14'), 3.4, 0.4, 0.3), '#6a2a20')),
        form('M-34 -14C-34 -46 2 -60 22 -52C36 -46 42 -34 40 -18C20 -30 -14 -28 -34 -14Z', cap, {
          shade: 'M-60 -70L-10 -60C-22 -40 -20 -20 -16 0L-60 0Z',
          over: path(stroke(pts('12,-60 18,-40 16,-16'), 7, 1, 1) + stroke(pts('-12,-60 -10,-40 -14,-16'), 7, 1, 1), '#f4ead0', { opacity: 0.8 }),
        }),
        form('M-36 -10C-18 -28 24 -30 43 -16L42 -6C22 -20 -16 -16 -35 2Z', '#f4ead0', { shade: 'M-50 -40L-12 -30L-14 6L-50 6Z' }),
      ]),
      limb('armN', 'hip', 44, 14, 66, [ribbon(pts('0,0 14,8 30,6'), 14, c, { head: 0.8, tail: 0.8 })]),
      limb('foreN', 'armN', 32, 6, 67, claw(c), { r: 62 }),
    ];
  },
  pose: {
    wait: { tail: -24, tail2: 30, tail3: 40, sting: 36, flow: 0.1 },
    breathe: { hip: { y: 2 }, torso: { sy: 1.04 }, head: { r: 5, y: 3 }, tail: -28, tail2: 32, tail3: 44, sting: 36, flow: 0.25 },
    run: { hip: { y: -3 }, legN: { x: 8, y: -5 }, legF: { x: -6, y: 3 }, tail: -20, tail2: 10, tail3: 20, sting: 20, flow: 0.95 },
    pass: { hip: { y: 1 }, tail: -24, tail2: 12, tail3: 22, sting: 20, flow: 0.95 },
    run2: { hip: { y: -3 }, legN: { x: -8, y: 3 }, legF: { x: 6, y: -5 }, tail: -20, tail2: 10, tail3: 20, sting: 20, flow: 0.95 },
    pass2: { hip: { y: 1 }, tail: -24, tail2: 12, tail3: 22, sting: 20, flow: 0.95 },
    hurt: { hip: { x: -14, r: -5 }, head: -8, tail: -34, tail2: -10, tail3: 8, sting: 10, foreN: -30, face: 'pain', flow: 0.1 },
    die: { hip: { y: 8 }, head: { r: 10, y: 6 }, tail: -62, tail2: -24, tail3: 10, sting: 20, armN: 20, foreN: 40, face: 'shut', flow: 0.1 },
    cast: { hip: { y: -6 }, tail: 6, tail2: 4, tail3: 6, sting: 10, foreN: -20, foreF: -20, head: -6, face: 'shout', flow: 0.5 },
    win: { tail: 0, tail2: 16, tail3: 26, sting: 30 },
    jump: { hip: { y: -14 }, tail: 10, tail2: 0, tail3: 6, sting: 10 },
  },
  // it strikes with the tail
  blow: () => {
    // In r the turns sum to -24, a tail almost straight and leaning back; in b they sum to 142, so
    // the sting whips over the head. The scale of 1.95 sits on the first joint and passes to the
    // rest: the 102 between tail and sting becomes about 199, enough to reach past the head. Put
    // on a later joint, it would lengthen only part of the tail.
    const r: Posture = { hip: { x: -16, y: 4 }, tail: -34, tail2: 0, tail3: 10, sting: 0, head: { y: 4 }, flow: 0.1 },
      b: Posture = { hip: { x: 84, y: 2, r: 4 }, tail: { r: 20, s: 1.95 }, tail2: 38, tail3: 44, sting: 40, head: { r: 4, y: 8 }, face: 'shout', flow: 0.95 };
    // The tail is held back from 160 to 260 and whips over in 60. hit must stay equal to the 320
    // at which b is reached. b is repeated at 500, so the stretched tail stays out for 180 and can
    // be seen.
    return {
      hit: 320,
      ms: 800,
      keys: [
        [160, r],
        [260, r],
        [320, b, 'in'],
        [500, b],
      ],
    };
  },
};
