// The crab: old and heavy, it strikes with its shell.
import { deco, form, INK, li, ribbon, sh } from '../../draw/inked';
import { oval, path, pts, stroke } from '../../draw/shape';
import { limb } from '../puppet';
import type { Posture } from '../stance';
import { type BeastKind, eyes } from './parts';

/**
 * Draws a crab under a heavy rock and gives it its postures and one sideways blow. Legs, arms and
 * body hang from hip, while the rock and the face hang from the body, so the rock can rise or sink
 * a little without pulling the eyes along. Small builders make the repeated legs and claws, with a
 * darker colour for the far side. The postures address the joints by name, so those names must
 * stay the same in both places.
 */
export const crab: BeastKind = {
  top: 172,
  face: [24, -74, 0.74],
  // No shape here depends on flow, so the flow numbers in the poses leave the drawing as it is.
  // show.face does count: shout swaps the mouth line for an open shape, and the eyes get the mood
  // as well.
  limbs(L, _flow, show) {
    // dark is worked out from red, so a new main colour reaches the far legs, arm and claw too.
    // stone colours only the rock; its moss, post and ropes have fixed colours.
    const red = L.main || '#c9663f',
      stone = L.second || '#8ea39c',
      dark = sh(red, 0.3);
    // x, y is the root and s both side and reach: a negative s points the leg left. Only the
    // sideways distances are scaled, so the root stays 16 thick and the tip lies 30 below y for
    // any s. leg(-52, 6, -1, dark) starts between y -2 and 14 and ends at (-96, 36).
    const leg = (x: number, y: number, s: number, c: string) =>
      form(
        `M${x} ${y - 8}C${x + s * 26} ${y - 18} ${x + s * 40} ${y - 4} ${x + s * 44} ${y + 30}C${x + s * 34} ${y + 14} ${x + s * 22} ${y + 6} ${x} ${y + 8}Z`,
        c,
        { shade: `M${x} ${y}C${x + s * 24} ${y - 6} ${x + s * 36} ${y + 6} ${x + s * 44} ${y + 34}L${x} ${y + 30}Z` },
      );
    // k multiplies both axes around (0, 0), the joint, so a claw of any size stays fixed to its
    // arm. The tip at 4,-66 lands at 4.6,-75.9 for the near claw with 1.15. The joints foreF and
    // foreN sit on the last points of their arm ribbons, 26,-14 and -30,-10; change a ribbon's end
    // and its claw joint has to follow.
    const claw = (k: number, c: string) => [
      form(
        `M${-10 * k} ${-6 * k}C${-26 * k} ${-24 * k} ${-24 * k} ${-56 * k} ${4 * k} ${-66 * k}C${2 * k} ${-52 * k} ${6 * k} ${-44 * k} ${14 * k} ${-40 * k}C${20 * k} ${-46 * k} ${30 * k} ${-54 * k} ${38 * k} ${-50 * k}C${42 * k} ${-28 * k} ${28 * k} ${-4 * k} ${8 * k} ${2 * k}Z`,
        c,
        {
          shade: `M${-40 * k} ${-70 * k}L${-8 * k} ${-70 * k}C${-16 * k} ${-40 * k} ${-10 * k} ${-14 * k} ${10 * k} ${4 * k}L${-30 * k} ${4 * k}Z`,
          light: `M${22 * k} ${-40 * k}C${32 * k} ${-44 * k} ${36 * k} ${-40 * k} ${34 * k} ${-30 * k}C${28 * k} ${-18 * k} ${20 * k} ${-12 * k} ${14 * k} ${-10 * k}C${22 * k} ${-20 * k} ${24 * k} ${-30 * k} ${22 * k} ${-40 * k}Z`,
        },
      ),
    ];
    // The lower edge reaches about y 12 in the middle, which is 4 in the body's own measure
    // because the shell joint sits 8 higher. The body's upper edge is near -8.5 there, and this
    // overlap hides the seam even when cast lifts the shell by 6.
    const rock = 'M-80 8C-90 -14 -74 -56 -44 -70C-20 -84 20 -86 46 -70C74 -54 88 -16 78 8C50 12 -50 14 -80 8Z';
    return [
      limb('hip', undefined, 0, -44, 0),
      limb('legF', 'hip', 0, 0, 10, [leg(-52, 6, -1, dark), leg(-34, 12, -0.8, dark), leg(54, 8, 1, dark)]),
      limb('legN', 'hip', 0, 0, 12, [leg(-62, 0, -1.1, red), leg(40, 12, 0.9, red), leg(62, 0, 1.1, red)]),
      limb('torso', 'hip', 0, 0, 20, [
        form('M-66 2C-60 34 58 36 68 2C40 -12 -40 -12 -66 2Z', red, {
          shade: 'M-80 -20L-30 -20C-36 0 -20 24 6 32L-80 40Z',
          light: 'M30 8C44 8 54 6 60 4C54 16 46 20 34 22Z',
        }),
      ]),
      limb('shell', 'torso', 0, -8, 30, [
        form('M-34 -66L-30 -118L-14 -120L-14 -68Z', '#8a5a38', { shade: 'M-40 -130L-24 -130L-22 -60L-40 -60Z', over: path(oval(-22, -119, 9, 4), '#c79a66') }),
        ribbon(pts('-38,-92 -22,-86 -8,-92'), 9, '#dcc79a', { head: 0.9, tail: 0.9 }),
        ribbon(pts('-38,-82 -22,-76 -8,-82'), 9, '#dcc79a', { head: 0.9, tail: 0.9 }),
        form(rock, stone, {
          shade: 'M-100 -100L-30 -100C-56 -60 -58 -20 -34 30L-100 30Z',
          light: 'M6 -78C36 -78 56 -62 66 -38C50 -54 30 -62 2 -62Z',
          over:
            path(
              'M-60 -60C-40 -76 -10 -84 10 -80C34 -80 50 -70 58 -58C44 -62 38 -52 26 -56C14 -60 8 -46 -6 -52C-18 -58 -26 -44 -38 -48C-48 -50 -54 -40 -66 -42Z',
              '#6f9a5c',
            ) +
            path('M10 -80C34 -80 50 -70 58 -58C46 -64 30 -70 12 -70Z', '#a8c47c') +
            path(stroke(pts('30,-40 22,-26 32,-14 26,4'), 4, 0.3, 0.1) + stroke(pts('-44,-20 -34,-8 -40,6'), 3.4, 0.2, 0.1), INK, { opacity: 0.7 }),
        }),
      ]),
      limb('face', 'torso', 0, 0, 40, [
        form('M8 0L10 -30L18 -30L18 0Z', red, { line: 1.6 }),
        form('M38 0L38 -28L46 -28L48 0Z', red, { line: 1.6 }),
        eyes(28, -36, 28, 12.5, show.face, { lid: 0.46, skin: li(red, 0.2), look: 0.1 }),
        deco(path(show.face === 'shout' ? 'M12 8C24 4 36 4 46 8C44 24 16 24 12 8Z' : stroke(pts('12,18 29,10 46,17'), 4.6, 0.4, 0.3), '#5a2420')),
      ]),
      limb('armF', 'hip', 66, -6, 14, [ribbon(pts('0,0 18,4 26,-14'), 16, dark, { head: 0.8, tail: 0.9 })]),
      limb('foreF', 'armF', 26, -14, 15, claw(0.82, dark)),
      limb('armN', 'hip', -58, 4, 50, [ribbon(pts('0,0 -20,8 -30,-10'), 18, red, { head: 0.8, tail: 0.9 })]),
      limb('foreN', 'armN', -30, -10, 51, claw(1.15, red)),
    ];
  },
  pose: {
    wait: { armN: 0, foreN: -10, armF: 0, foreF: 8, flow: 0.2 },
    breathe: { hip: { y: 3 }, shell: { y: -2 }, foreN: -16, foreF: 14, flow: 0.2 },
    run: { hip: { y: -4, r: -3 }, legN: { x: 8, y: -6 }, legF: { x: -8, y: 4 }, foreN: -20, foreF: 0 },
    pass: { hip: { y: 2 }, foreN: -8, foreF: 10 },
    run2: { hip: { y: -4, r: 3 }, legN: { x: -8, y: 4 }, legF: { x: 8, y: -6 }, foreN: -4, foreF: 18 },
    pass2: { hip: { y: 2 }, foreN: -8, foreF: 10 },
    hurt: { hip: { x: -12, y: 10, r: -5 }, shell: { y: 4 }, foreN: 26, foreF: -20, face: 'pain' },
    die: { hip: { y: 24 }, shell: { y: 12 }, armN: 30, foreN: 50, armF: -20, foreF: -40, legN: { y: -18 }, legF: { y: -18 }, face: 'shut' },
    cast: { hip: { y: -6 }, shell: { y: -6 }, armN: 20, foreN: 30, armF: -20, foreF: -20, face: 'shout' },
    win: { foreN: 20, foreF: -16 },
    jump: { hip: { y: -10 }, foreN: -30, foreF: 30 },
  },
  // one step sideways, shell first
  blow: () => {
    // The near legs shift against the hip, so they lag behind the body: leaving the hip's turn
    // aside, they stand at -30 + 10 = -20 in r and at 74 - 12 = 62 in b, while the hip covers 104.
    // Only b has the shout, so eyes and mouth open with the blow.
    const r: Posture = { hip: { x: -30, y: 8, r: -8 }, legN: { x: 10, y: -4 }, foreN: 40, armN: 20, foreF: -10 },
      b: Posture = { hip: { x: 74, y: -4, r: 12 }, legN: { x: -12, y: 2 }, armN: -16, foreN: 74, foreF: 60, face: 'shout' };
    // The crab waits in r from 170 to 280, then covers the whole distance in 60, which makes it
    // look heavy but sudden. hit is the same 340 as the first key with b, and the two must move
    // together.
    return {
      hit: 340,
      ms: 820,
      keys: [
        [170, r],
        [280, r],
        [340, b, 'in'],
        [520, b],
      ],
    };
  },
};
