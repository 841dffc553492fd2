// The ape: walks upright like a man, with a basket of bamboo shoots on his back.
import { deco, form, INK, li, ribbon, sh } from '../../draw/inked';
import { circle, path, pts, stroke } from '../../draw/shape';
import { limb } from '../puppet';
import type { Posture } from '../stance';
import { type BeastKind, brow, eyes } from './parts';

/**
 * The limbs are named once and then moved by name in the poses and the blow, so a renamed limb has
 * to be renamed in all of them. A bare number turns a limb, and an object can shift it too. In run
 * and run2 the legs swap their angles, which makes the two halves of a stride, with pass and pass2
 * between them lifting the hip by 6.
 */
export const ape: BeastKind = {
  top: 214,
  face: [20, -152, 1],
  // Builds the body from the colours of the look, with the face and the tool chosen by what is to
  // be shown. A shout changes the mouth to an open shape, and an empty tool name leaves the hand
  // without its shoot.
  limbs(L, _flow, show) {
    // A missing or empty colour falls back to the default fur or skin. The dark shade is made from
    // the fur in use, so the far arm and leg and the brows follow any recolouring.
    const fur = L.main || '#7d5a41',
      skin = L.skin || '#e8bd92',
      dark = sh(fur, 0.3),
      shoot = (x: number, y: number, r: number) => {
        // The shoot stands on 0,0 and rises to -52. It is turned first and then moved, so x and y
        // place its foot and r leans it about that foot.
        const d = `M-9 0C-12 -20 -6 -40 0 -52C6 -40 12 -20 9 0Z`,
          g = `translate(${x} ${y}) rotate(${r})`;
        // Put together by hand in the shape of a finished part. The ink is empty because the path
        // already carries its own outline, and the area is only a diagonal whose ends span a box
        // around the shoot, 100 wide and 60 high.
        return {
          ink: '',
          area: `M${x - 50} ${y - 50}L${x + 50} ${y + 10}`,
          art: `<g transform="${g}">${path(d, '#d9c27a', { stroke: INK, 'stroke-width': 2 })}${path('M-9 0C-10 -12 -4 -18 0 -26C-2 -14 4 -8 9 0ZM2 -20C6 -28 6 -38 0 -52C-4 -40 -2 -28 2 -20Z', '#7f9a5a')}</g>`,
        };
      };
    // Upper arm and forearm are both drawn with their joint at 0,0, so they turn about shoulder
    // and elbow. The upper arm reaches down to about 46 while the forearm hangs at 40 and starts a
    // little above that; the overlap keeps the elbow closed when it bends. In the forearm the hand
    // comes first, so that the fur covers the wrist.
    const arm = (c: string) => [
        form('M-10 -4C-6 -12 8 -12 11 -3C14 12 12 30 10 42C4 48 -6 48 -10 42C-13 28 -14 8 -10 -4Z', c, { shade: 'M-20 -20L-2 -20L-3 50L-20 50Z' }),
      ],
      fore = (c: string, s: string) => [
        form('M-9 34C-12 44 -8 54 1 55C10 54 13 44 10 34Z', s, { shade: 'M-14 30L-2 30L-2 60L-14 60Z' }),
        form('M-9 -4C-3 -8 6 -8 10 -3C13 12 14 28 12 40C5 44 -7 44 -12 39C-13 24 -12 8 -9 -4Z', c, { shade: 'M-20 -14L-3 -14L-4 50L-20 50Z' }),
      ];
    // Thigh and foot are one piece without a knee. The sole is at 48 and the hip is 48 above the
    // ground, so the feet stand on 0; a longer leg needs a higher hip. The two short lines over
    // the foot mark the toes.
    const leg = (c: string, s: string) => [
      form('M-12 -10C-18 8 -16 26 -12 38L12 38C15 24 15 6 12 -10Z', c, { shade: 'M-26 -14L-3 -14L-3 44L-26 44Z' }),
      form('M-13 34C-6 30 8 30 14 33C24 34 28 42 24 48L-14 48C-17 44 -16 38 -13 34Z', s, {
        shade: 'M-20 30L-2 30L-4 50L-20 50Z',
        over: path('M14 40V48M20 41V48', 'none', { stroke: INK, 'stroke-width': 1.4 }),
      }),
    ];
    // Each limb has a name, the limb it hangs on, its joint measured from that limb's joint, and
    // its depth. The list order follows the body, while the depth puts the far arm at 9 and 10
    // behind the torso at 50, and the near arm at 69 and 70 before the face at 61. The head has no
    // shape of its own: it is the neck joint, so that turning it swings the face around the neck.
    return [
      limb('hip', undefined, 0, -48, 0),
      limb('torso', 'hip', 0, 0, 50, [
        form('M-30 4C-42 -16 -34 -62 -12 -74C10 -82 34 -68 34 -40C34 -20 30 -2 24 6C8 14 -16 14 -30 4Z', fur, {
          shade: 'M-60 -90L-14 -90C-34 -50 -28 -10 -10 20L-60 20Z',
          over: path('M4 -62C24 -62 32 -44 30 -26C28 -8 18 4 6 4C-6 0 -8 -20 -6 -36C-4 -50 -2 -60 4 -62Z', skin, { opacity: 0.85 }),
        }),
        form('M-34 -6C-10 6 14 6 30 -4L30 6C10 16 -16 16 -32 5Z', '#4f7f62', { shade: 'M-40 -10L-12 -10L-12 20L-40 20Z' }),
        ribbon(pts('-20,4 -26,20 -20,34'), 10, '#4f7f62', { tail: 0.9 }),
      ]),
      // a basket with shoots on his back
      limb('pack', 'torso', -34, -34, 4, [
        shoot(-14, -26, -16),
        shoot(6, -28, 8),
        shoot(-4, -30, -4),
        form('M-26 -28L20 -30L14 28L-18 30Z', '#c09458', {
          shade: 'M-40 -40L-8 -40L-6 40L-40 40Z',
          over: [-18, -6, 6, 18]
            .map(y =>
              path(
                stroke(
                  [
                    [-30, y],
                    [-4, y + 4],
                    [24, y - 2],
                  ],
                  2.6,
                  1,
                  1,
                ),
                '#7a5430',
              ),
            )
            .join(''),
        }),
      ]),
      limb('legF', 'hip', 12, 0, 20, leg(dark, sh(skin, 0.2))),
      limb('legN', 'hip', -10, 0, 22, leg(fur, skin)),
      limb('head', 'torso', 6, -72, 60),
      limb('face', 'head', 0, -36, 61, [
        form(circle(-36, 4, 13), skin, { shade: circle(-42, 8, 12) }),
        form('M-38 8C-46 -24 -30 -48 0 -52L-6 -64L8 -56L16 -66L18 -52C40 -46 50 -22 44 8C40 30 20 40 2 38C-18 38 -34 26 -38 8Z', fur, {
          shade: 'M-60 -70L-18 -70C-34 -30 -28 10 0 42L-60 42Z',
          light: 'M8 -46C26 -44 36 -32 40 -18C30 -30 18 -36 2 -38Z',
        }),
        form('M-20 -2C-24 -20 -6 -26 8 -18C20 -28 42 -24 42 -4C46 10 44 28 30 34C16 40 0 38 -10 28C-18 20 -20 8 -20 -2Z', skin, {
          shade: 'M-30 -30L-10 -30C-16 0 -8 26 10 40L-30 40Z',
          st: 0.2,
        }),
        eyes(14, -4, 26, 8.6, show.face, { lid: 0.34, skin: li(skin, 0.1) }),
        brow(pts('-10,-18 2,-22 12,-17'), 5.4, dark),
        brow(pts('20,-18 30,-22 40,-18'), 5, dark),
        deco(
          path(circle(15, 11, 2) + circle(24, 11, 2), INK) +
            path(show.face === 'shout' ? 'M4 20C14 16 28 16 36 20C34 34 8 34 4 20Z' : stroke(pts('2,22 16,27 34,20'), 3.4, 0.4, 0.2), '#6a2a20'),
        ),
      ]),
      limb('armN', 'torso', -20, -56, 70, arm(fur)),
      limb('foreN', 'armN', 0, 40, 69, fore(fur, skin)),
      limb('tool', 'foreN', 0, 46, 68, show.tool === '' ? null : [shoot(0, 10, 0)]),
      limb('armF', 'torso', 24, -56, 10, arm(dark)),
      limb('foreF', 'armF', 0, 40, 9, fore(dark, sh(skin, 0.2))),
    ];
  },
  pose: {
    // hands behind the back
    wait: { legN: 8, legF: -8, head: -3, armN: 46, foreN: -62, tool: 150, armF: 40, foreF: 40, hide: true },
    breathe: { hip: { y: 2 }, torso: -3, legN: 10, legF: -10, head: 2, armN: 48, foreN: -64, armF: 40, foreF: 40, tool: 150, hide: true },
    run: { torso: 4, legN: -34, legF: 34, armN: 46, foreN: -62, armF: 40, foreF: 40, hide: true },
    pass: { hip: { y: -6 }, torso: 2, legN: 2, legF: 0, armN: 46, foreN: -62, armF: 40, foreF: 40, hide: true },
    run2: { torso: 4, legN: 34, legF: -34, armN: 46, foreN: -62, armF: 40, foreF: 40, hide: true },
    pass2: { hip: { y: -6 }, torso: 2, legN: 0, legF: 2, armN: 46, foreN: -62, armF: 40, foreF: 40, hide: true },
    hurt: { hip: { x: -14, y: 2 }, torso: -18, head: -10, legF: -26, armN: 40, foreN: -70, armF: -70, foreF: -40, face: 'pain', hide: true },
    die: { hip: { x: -8, y: 34 }, torso: 8, head: 16, legN: -76, legF: -84, armN: 10, foreN: -30, armF: -30, foreF: 10, face: 'shut', hide: true },
    cast: { hip: { y: -12 }, legN: 20, legF: -14, armN: 160, foreN: 20, armF: -150, foreF: -20, face: 'shout', hide: true },
    win: { legN: 8, legF: -8, armN: 150, foreN: 30, armF: -150, foreF: -30, face: 'shout', hide: true },
    jump: { hip: { y: -26 }, legN: 30, legF: -30, armN: 160, foreN: 10, armF: -160, foreF: -10, face: 'shout', hide: true },
  },
  // A swing with the shoot in hand: he leans back with the arm raised, then lunges forward and
  // brings it down.
  blow: () => {
    // From the first posture to the second the hip moves 36 forward, the torso turns from -14 to
    // 20 and the near arm from 150 to 284. The drawn-back posture is the only one of the ape's
    // without hide; the second gets it where the keys spread it.
    const r: Posture = { hip: { x: -10, y: 2 }, torso: -14, head: 4, legN: 20, legF: -20, armN: 150, foreN: 40, tool: 190, armF: -80, foreF: -10 },
      b: Posture = { hip: { x: 26, y: 4 }, torso: 20, head: -10, legN: 36, legF: -34, armN: 284, foreN: -10, tool: 90, armF: 50, foreF: -20, face: 'shout' };
    // The drawn-back posture is held from 150 to 260, and the swing then takes 70 ms. The key at
    // 330 has to agree with hit, or the blow would count before or after the arm arrives. The end
    // is held until 540, which leaves 280 ms of the 820 for what follows.
    return {
      hit: 330,
      ms: 820,
      keys: [
        [150, r],
        [260, r],
        [330, { ...b, hide: true }, 'in'],
        [540, { ...b, hide: true }],
      ],
    };
  },
};
