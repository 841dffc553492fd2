// The bees: a swarm that carries its hive along.
import { deco, form, INK, ribbon, sh } from '../../draw/inked';
import { circle, curve, oval, path, pts, stroke } from '../../draw/shape';
import { limb } from '../puppet';
import type { Posture } from '../stance';
import { type BeastKind, eyes } from './parts';

/**
 * There are no legs: the hip is the middle of the hive, and everything hangs on it. Moving the hip
 * therefore carries hive, ropes and bees along, which is all that win and jump do. The bees' own
 * shifts are added to their places around the hive. In die the hip sinks by 50, from 104 above the
 * ground to 54, which sets the bottom of the hive on the ground.
 */
export const bees: BeastKind = {
  top: 204,
  face: [4, -104, 1],
  // Builds one hive and six bees that share an expression. The bees differ in size, place and
  // depth only, apart from the darker shade of the far ones.
  limbs(L, _flow, show) {
    // True for the everyday faces and for no face at all, and false for others such as pain and
    // shut. It is worked out once and used for both the bees and the hive, so the swarm never
    // shows two moods at a time.
    const c = L.main || '#f0bb45',
      hive = L.second || '#c98f4c',
      cross = show.face === 'own' || !show.face || show.face === 'shout' || show.face === 'aside';
    // Draws a bee around 0,0, looking to the right. Every coordinate is multiplied by k, but the
    // outlines of the wings stay 1.6 wide, so small and large bees look inked with the same pen.
    // With k at 1.2 the body is about 46 long.
    const bee = (k: number, far = false) => {
      // Here y is the body colour and not a coordinate; a far bee gets a darker shade of it, which
      // sets it back behind the hive.
      const y = far ? sh(c, 0.2) : c,
        body = oval(0, 0, 19 * k, 14.5 * k);
      // The order hides the joints: wings and sting are drawn first, and the body then covers the
      // wing roots and the base of the sting, which starts at -17 while the body reaches -19. The
      // eye comes last, above the stripes: a round eye under a slanting brow, or a single bent
      // line when the mood is pain or shut.
      return [
        deco(
          path(
            curve([
              [-4 * k, -10 * k],
              [-22 * k, -34 * k],
              [-10 * k, -42 * k],
              [2 * k, -12 * k],
            ]),
            '#eef6ee',
            { stroke: INK, 'stroke-width': 1.6, opacity: 0.86 },
          ) +
            path(
              curve([
                [2 * k, -11 * k],
                [2 * k, -38 * k],
                [16 * k, -36 * k],
                [8 * k, -10 * k],
              ]),
              '#eef6ee',
              { stroke: INK, 'stroke-width': 1.6, opacity: 0.86 },
            ),
        ),
        form(`M${-17 * k} ${-4 * k}L${-31 * k} ${1 * k}L${-17 * k} ${6 * k}Z`, '#3a3028', { line: 1 }),
        form(body, y, {
          shade: `M${-30 * k} ${2 * k}C${-8 * k} ${10 * k} ${8 * k} ${10 * k} ${30 * k} ${2 * k}L${30 * k} ${20 * k}L${-30 * k} ${20 * k}Z`,
          over: path(
            `M${-12 * k} ${-20 * k}L${-6 * k} ${-20 * k}L${-6 * k} ${20 * k}L${-12 * k} ${20 * k}ZM${-2 * k} ${-20 * k}L${4 * k} ${-20 * k}L${4 * k} ${20 * k}L${-2 * k} ${20 * k}Z`,
            '#3a3028',
          ),
        }),
        deco(
          cross
            ? path(circle(11 * k, 0, 3 * k), INK) +
                path(
                  stroke(
                    [
                      [4 * k, -7 * k],
                      [10 * k, -4.5 * k],
                      [17 * k, -2 * k],
                    ],
                    3 * k,
                    0.6,
                    0.5,
                  ),
                  INK,
                )
            : path(
                stroke(
                  [
                    [7 * k, 0],
                    [11 * k, 2 * k],
                    [15 * k, 0],
                  ],
                  2.6 * k,
                  0.5,
                  0.5,
                ),
                INK,
              ),
        ),
      ];
    };
    // Places are measured from the middle of the hive. The two far bees, at depths 8 and 9, are
    // behind the ropes at 20 and the hive at 30; the other four are before the hive's face at 40.
    // This name hides no import here, but it is a table and not the drawing helper that other
    // pictures call at.
    const at: readonly (readonly [name: string, x: number, y: number, z: number, size: number, far?: boolean])[] = [
      ['b1', -58, -52, 8, 0.95, true],
      ['b2', 56, -62, 9, 0.9, true],
      ['b3', -78, 10, 70, 1.1],
      ['b4', 74, 16, 71, 1.2],
      ['b5', 8, 62, 72, 1.3],
      ['b6', -30, 56, 73, 1],
    ];
    // A rope starts at the top of the hive, where the hive itself covers its beginning, and bends
    // halfway along before it reaches x,y. For -54,-42 the bend is at -27,-44, so the rope rises
    // steeply and then runs almost level.
    const rope = (x: number, y: number) =>
      ribbon(
        [
          [0, -60],
          [x * 0.5, y - 2],
          [x, y],
        ],
        4,
        '#dcc79a',
        { head: 1, tail: 1, line: 1.2 },
      );
    // The rope ends lie just below the two far bees: -54,-42 belongs to the bee at -58,-52.
    // Whoever moves those bees in the table must move the ends as well. The ropes are a limb of
    // their own on the hip, so they do not follow a bee that a pose shifts. The face is separate
    // from the hive too, but shares its joint, so both turn together.
    return [
      limb('hip', undefined, 0, -104, 0),
      limb('ropes', 'hip', 0, 0, 20, [rope(-54, -42), rope(52, -52)]),
      limb('torso', 'hip', 0, 0, 30, [
        form('M-10 -66C-14 -72 14 -72 10 -66C38 -60 56 -30 54 2C52 36 26 54 0 54C-28 54 -54 36 -54 2C-54 -30 -36 -60 -10 -66Z', hive, {
          shade: 'M-80 -80L-20 -70C-46 -30 -40 20 -8 60L-80 60Z',
          light: 'M18 -58C36 -48 44 -30 46 -12C36 -28 26 -38 8 -46Z',
          over: [-44, -24, -4, 16, 36]
            .map(y =>
              path(
                stroke(
                  [
                    [-60, y],
                    [0, y + 10],
                    [60, y],
                  ],
                  3,
                  0.8,
                  0.8,
                ),
                '#7a4e28',
                { opacity: 0.75 },
              ),
            )
            .join(''),
        }),
      ]),
      limb('face', 'hip', 0, 0, 40, [
        form('M-28 -6C-28 -24 -12 -32 4 -32C22 -32 34 -22 34 -4C34 14 20 24 4 24C-14 24 -28 12 -28 -6Z', '#2b2420', { line: 2 }),
        cross
          ? deco(
              path('M-18 -14L2 -4C0 4 -14 6 -18 -2ZM28 -14L8 -4C10 4 24 6 28 -2Z', '#ffe08a') +
                path(circle(-6, -3, 2.6) + circle(16, -3, 2.6), INK) +
                (show.face === 'shout' ? path('M-6 12L16 12L10 18L0 18Z', '#ffe08a') : ''),
            )
          : eyes(5, -4, 24, 8, show.face === 'pain' ? 'pain' : 'shut'),
        cross
          ? null
          : deco(
              path(
                stroke(show.face === 'pain' ? pts('0,-12 -14,-4 0,4') : pts('-14,-4 -7,1 0,-4'), 3.4, 0.5, 0.4) +
                  stroke(show.face === 'pain' ? pts('10,-12 24,-4 10,4') : pts('10,-4 17,1 24,-4'), 3.4, 0.5, 0.4),
                '#ffe08a',
              ),
            ),
      ]),
      ...at.map(([n, x, y, z, k, far]) => limb(n, 'hip', x, y, z, bee(k, far))),
    ];
  },
  pose: {
    wait: { b1: { y: -4 }, b2: { y: 4 }, b3: { x: -4, y: 6, r: -8 }, b4: { y: -6, r: 6 }, b5: { x: 6 }, b6: { x: -6, y: 4 } },
    breathe: { hip: { y: 7 }, b1: { y: 4 }, b2: { y: -4 }, b3: { x: 6, y: -8, r: 6 }, b4: { x: -8, y: 8, r: -6 }, b5: { x: -10, y: -8 }, b6: { x: 8, y: -6 } },
    run: { hip: { r: 12, y: -4 }, b3: { x: 10, y: -6 }, b4: { x: 14, y: -8 }, b5: { x: 16 }, b6: { x: 10 } },
    pass: { hip: { r: 10, y: 6 }, b3: { x: 4, y: 4 }, b4: { x: 18, y: 4 }, b5: { x: 8, y: -8 }, b6: { x: 16, y: -6 } },
    run2: { hip: { r: 12, y: -4 }, b3: { x: 10, y: -6 }, b4: { x: 14, y: -8 }, b5: { x: 16 }, b6: { x: 10 } },
    pass2: { hip: { r: 10, y: 6 }, b3: { x: 4, y: 4 }, b4: { x: 18, y: 4 }, b5: { x: 8, y: -8 }, b6: { x: 16, y: -6 } },
    hurt: {
      hip: { x: -14, r: -14 },
      b1: { x: -16, y: -20, r: -30 },
      b2: { x: 20, y: -16, r: 30 },
      b3: { x: -26, y: -10, r: -40 },
      b4: { x: 20, y: 10, r: 30 },
      b5: { x: 20, y: 14 },
      b6: { x: -24, y: 16 },
      face: 'pain',
    },
    die: {
      hip: { y: 50 },
      b1: { x: 34, y: -22, r: 0 },
      b2: { x: -34, y: -20, r: 0 },
      b3: { x: 4, y: 28 },
      b4: { x: 4, y: 22 },
      b5: { x: 30, y: -20 },
      b6: { x: -26, y: -14 },
      face: 'shut',
    },
    cast: {
      hip: { y: -16 },
      b1: { x: -20, y: -20 },
      b2: { x: 20, y: -20 },
      b3: { x: -24 },
      b4: { x: 24 },
      b5: { x: 10, y: 20 },
      b6: { x: -20, y: 18 },
      face: 'shout',
    },
    win: { hip: { y: -6 } },
    jump: { hip: { y: -24 } },
  },
  // the swarm flies out of the hive
  blow: () => {
    // First the four near bees gather before the hive: b3 goes from -78,10 to -48,0 and b4 from
    // 74,16 to 34,2. Then they shoot out to the right, where b3 ends at 158,-30 and b4 at 210,2.
    // The shifts count from each bee's own place, so b3, which starts furthest to the left, needs
    // the largest one, 236, to arrive with the others.
    const r: Posture = {
        hip: { x: -12, r: -8 },
        b3: { x: 30, y: -10 },
        b4: { x: -40, y: -14 },
        b5: { x: -20, y: -50 },
        b6: { x: 20, y: -50 },
        b1: { x: 10 },
        b2: { x: -10 },
      },
      b: Posture = {
        hip: { x: 8, r: 8 },
        b4: { x: 136, y: -14, r: 4 },
        b5: { x: 168, y: -96, r: 4 },
        b6: { x: 176, y: -30, r: -4 },
        b3: { x: 236, y: -40, r: 2 },
        face: 'shout',
      };
    // The swarm stays gathered from 160 to 260 and flies out in 80 ms. The key at 340 matches hit,
    // so the bees arrive as the blow counts; a change to one needs the same change to the other.
    // They stay out until 480, and the whole blow ends at 860.
    return {
      hit: 340,
      ms: 860,
      keys: [
        [160, r],
        [260, r],
        [340, b, 'in'],
        [480, b],
      ],
    };
  },
};
