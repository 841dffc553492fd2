// The head of a person: face, hair, hats, masks and beards. Its middle lies at (0, 0), the face looks right.
import { C } from '../../../src/rules/colours';
import { deco, type Form, type Forms, form, INK, lerp, li, part, ribbon, sh } from '../draw/inked';
import { circle, clip, curve, mix, oval, path, pts, stroke } from '../draw/shape';
import type { Back, Eyes, Front, Hat, Mouth, Person } from './look';

/**
 * Draws hair or a beard from its colour, the flow and the person. Flow 0 is cloth or hair at rest
 * and 1 is the full stream; entries that don't move leave the argument out, and only the bald head
 * needs the person.
 */
type Grown = (colour: string, flow: number, L: Person) => Forms;
/**
 * Gets no flow, so whatever is drawn this way keeps its shape while the figure runs. The moving
 * part of a hat has to stand in HAT_CLOTH instead.
 */
type Worn = (L: Person) => Forms;

/** Open eyes: height and width of the iris, and where the lid lies. */
const OPEN = {
  round: { high: 10.5, wide: 8, lid: -7.5 },
  sharp: { high: 9, wide: 7.7, lid: -5 },
  fierce: { high: 7.5, wide: 6.8, lid: -3 },
} as const;
/**
 * The top closes with an almost straight edge near y -33. The round of the skull comes from the
 * front hair or the bald head, which are painted later and reach up to about y -55.
 */
const FACE = 'M-32 -12C-35 8 -28 24 -12 34C-2 40 10 43 18 40C32 35 41 22 42 6C43 -8 40 -22 34 -32L-26 -34Z';

/**
 * The caller spreads an expression over the person before passing it in, so eyes and mouth here
 * may differ from the figure's own. Any new trait that an expression should change must therefore
 * be read from L.
 */
export function face(L: Person): Form {
  // Hats with a broad brim throw a deeper shadow: the lower edge of the shade drops from about y
  // -10 to about y -3, and its strength rises from 0.17 to 0.3.
  const wide = ['straw', 'veil', 'leaf'].includes(L.hat ?? ''),
    skin = L.skin,
    lash = INK,
    e: Eyes = L.eyes || 'sharp',
    eye = L.eyeColor || '#3b5f66';
  // Draws one eye around its own origin. The far eye is narrowed to 0.8 of its width but keeps its
  // height, because the head is turned: with s = 1.06 it becomes 0.848 wide and 1.06 high.
  const one = (x: number, y: number, s: number, far = false) => {
    const g = (inner: string) => `<g transform="translate(${x} ${y}) scale(${s * (far ? 0.8 : 1)} ${s})">${inner}</g>`;
    // The three shut forms must return before OPEN is read, since that table has entries for
    // round, sharp and fierce alone. This arc sags to y 6, with a short lash at the outer corner.
    if (e === 'closed') return g(path(stroke(pts('-10,1 -4,6 4,6 10,0'), 4.4, 0.4, 0.3) + stroke(pts('-10,1 -13,-1'), 2.4, 1, 0), lash));
    // The same kind of arc as the closed eye, but bent upwards to y -2.5, which is what makes it
    // read as laughing.
    if (e === 'smile') return g(path(stroke(pts('-10,5 -4,-2.5 4,-2.5 10,5'), 4.6, 0.4, 0.3), lash));
    // The two angles are mirrored so that both tips point at the nose: the near one to the right,
    // the far one to the left.
    if (e === 'pain') return g(path(stroke(far ? pts('7,-7 -6,1 7,8') : pts('-7,-7 7,1 -7,8'), 4.6, 0.5, 0.5, 0.5), lash));
    const { high, wide: w, lid } = OPEN[e];
    const iris = oval(0.8, 2.5, w, high);
    // The corners and the upper edge follow the lid, the lower edge follows the iris height. For
    // sharp (lid -5, high 9) the left corner lies at y 0, the right one at y -2 and the bottom at
    // y 12, so a change in OPEN reshapes the ball as well.
    const ball = `M-9.5 ${lid + 5}C-9 ${high + 1} -5 ${high + 3} 0.5 ${high + 3}C6 ${high + 3} 9.5 ${high} 9.5 ${lid + 3}C6 ${lid - 4} -6 ${lid - 4} -9.5 ${lid + 5}Z`;
    // Iris, pupil and lid shadow are clipped to the ball. The glints and the upper lash come after
    // the clip: the lash starts at x -13 or -14, outside the ball's corner at -9.5, and would be
    // cut off inside. The fierce lash has fixed points, so changing the fierce lid moves ball and
    // shadow but not this lash.
    return g(
      clip(
        ball,
        path(ball, mix('#fdf7ea', skin, 0.25)) +
          path(iris, mix(eye, lash, 0.72)) +
          clip(iris, path(oval(0.8, high * 0.95, w * 0.9, high * 0.72), eye) + path(oval(0.8, high * 1.15, w * 0.62, high * 0.42), li(eye, 0.6))) +
          path(oval(0.8, 2, w * 0.42, high * 0.46), lash) +
          // the lid's shadow lies on the ball
          path(`M-12 ${lid - 6}H12V${lid + 3}C5 ${lid} -6 ${lid} -12 ${lid + 5}Z`, lash, { opacity: 0.35 }),
      ) +
        path(circle(3.4, lid + 4.2, e === 'fierce' ? 1.9 : 2.7), '#fff') +
        path(circle(-2.2, high * 0.85, 1.3), '#fff', { opacity: 0.8 }) +
        path(
          e === 'fierce'
            ? 'M-13 -9C-6 -7 4 -4 11 0L11.5 3.5C3 -0.5 -5 -2 -10.5 -1.5Z'
            : `M-14 ${lid + 1}C-9 ${lid - 6} 5 ${lid - 7} 11.5 ${lid + 2}L10.5 ${lid + 5}C5 ${lid - 1} -5 ${lid - 1} -10 ${lid + 6}C-11 ${lid + 4} -12 ${lid + 3} -14 ${lid + 1}Z`,
          lash,
        ),
    );
  };
  // Needs an entry for each kind of eyes, as it is indexed without a fallback. Both brows use the
  // same points unmirrored; the fierce one falls from y -6 to y 3 towards the right.
  const brow = {
    sharp: pts('-10,-1 0,-5 9,-2'),
    fierce: pts('-11,-6 0,-2 9,3'),
    round: pts('-8,-1 0,-4 7,-2'),
    closed: pts('-9,0 0,-4 8,-2'),
    smile: pts('-9,0 0,-5 8,-2'),
    pain: pts('-10,-4 0,-2 8,3'),
  }[e];
  // Because of the || a browW of 0 also gives the default width of 4.4; a brow can't be hidden
  // that way.
  const bc = L.browColor || sh(L.hair, 0.2),
    bw = L.browW || 4.4;
  // Scales x alone, so the far brow at 0.85 gets shorter without moving up or down.
  const B = (x: number, y: number, s: number) => `<g transform="translate(${x} ${y}) scale(${s} 1)">${path(stroke(brow, bw, 0.5, 0.15), bc)}</g>`;
  // Sits between the eyes but nearer to the far one, at x 20 to 25 with the eyes at 3 and 30.5.
  // This offset carries much of the turn to the right.
  const nose = path(stroke(pts('21,15 24.5,18.5 20.5,20'), 2, 0.2, 0.5), sh(skin, 0.45));
  // All four drawings are built and one is picked. The satisfies clause makes the type check fail
  // when Mouth gains a word that has no drawing here.
  const mouth = (
    {
      calm: path(stroke(pts('12,27 18,28.5 23,26.5'), 2.6, 0.4, 0.3), '#7a3a30'),
      smirk: path(stroke(pts('11,27 18,29 26,24'), 2.8, 0.4, 0.2), '#7a3a30'),
      shout: path('M11 24C16 22 24 22 27 24C27 32 22 35 18 35C14 35 11 31 11 24Z', '#6a2420') + path('M14 31C17 28 22 28 25 31C22 35 17 35 14 31Z', '#e0705c'),
      grim: path(stroke(pts('11,28 18,26 25,28'), 3, 0.4, 0.3), '#7a3a30'),
    } satisfies Record<Mouth, string>
  )[L.mouth || 'calm'];
  // The skin comes first and the features after it, so the blush and the shadow of the hat lie
  // beneath eyes, brows and mouth.
  return part(
    form(FACE, skin, {
      round: 0.6,
      st: wide ? 0.3 : 0.17,
      shade: wide
        ? 'M-40 -40L-40 44L4 44C-14 34 -22 20 -20 2C0 -4 24 -5 46 -3L46 -40Z'
        : 'M-40 -40L-40 44L4 44C-14 34 -22 20 -21 -8C0 -13 24 -14 46 -10L46 -40Z',
      over: path(oval(-5, 20, 7.5, 4), '#e8775c', { opacity: 0.4 }) + path(oval(37, 19, 5, 4), '#e8775c', { opacity: 0.4 }),
    }),
    deco(one(3, 6, 1.12) + one(30.5, 6, 1.06, true) + B(2, -14, 1) + B(31.5, -14, 0.85) + nose + mouth),
  );
}

/** Strands from the crown down to the fringe. */
const locks = (c: string) =>
  path(
    stroke(pts('0,-58 -16,-40 -24,-8'), 2.6, 0.2, 0.3) + stroke(pts('6,-58 6,-40 0,-18'), 2.4, 0.2, 0.3) + stroke(pts('12,-58 30,-42 37,-16'), 2.6, 0.2, 0.3),
    sh(c, 0.5),
  ) + path(stroke(pts('3,-58 -8,-42 -14,-14'), 2, 0.2, 0.2) + stroke(pts('9,-58 18,-42 20,-24'), 2, 0.2, 0.2), li(c, 0.5), { opacity: 0.7 });

/**
 * Painted above face, beard and mask but below the hat. All styles are drawn around the same head,
 * so they can be swapped without moving anything; personLimbs takes swept when none is named.
 */
export const HAIR_FRONT: Record<Front, Grown> = {
  // The outline runs from the near temple over the crown and comes back along the fringe. Here as
  // in the other styles, the shade lies at the back on the left and the light to the right of the
  // crown, so a new style should keep to that.
  swept: c =>
    form(
      'M-42 10C-50 -22 -36 -52 2 -54C34 -55 50 -32 46 -8C44 -14 40 -20 34 -24C34 -16 31 -10 26 -6C26 -14 24 -20 18 -24C8 -10 -8 -4 -22 -4C-24 6 -26 16 -30 24C-36 22 -41 16 -42 10Z',
      c,
      { shade: 'M-60 -60L-60 40L-20 40C-34 14 -38 -20 -14 -50Z', light: 'M-4 -46C14 -50 32 -44 38 -28C28 -38 12 -42 -8 -38Z', over: locks(c) },
    ),
  // The fringe opens at (20, -26) and falls from there to both sides, down to y 26 at the far
  // cheek and y 38 at the near one.
  part: c =>
    form(
      'M-43 22C-52 -20 -38 -54 2 -55C36 -56 52 -30 46 4C46 14 44 22 40 26C40 8 36 -12 20 -26C10 -8 -10 0 -22 2C-20 16 -24 30 -32 38C-38 36 -42 30 -43 22Z',
      c,
      { shade: 'M-60 -60L-60 50L-26 50C-34 14 -36 -20 -12 -52Z', light: 'M-2 -47C14 -51 32 -45 39 -28C28 -38 12 -43 -6 -39Z', over: locks(c) },
    ),
  // The fringe edge stays up near y -30 and leaves the forehead and the brows bare.
  tied: c =>
    form('M-40 10C-47 -20 -34 -50 2 -52C32 -53 46 -34 43 -14C38 -24 28 -30 16 -30C-4 -29 -20 -20 -25 -2C-27 6 -30 12 -33 16C-37 16 -39 14 -40 10Z', c, {
      shade: 'M-60 -60L-60 40L-24 40C-34 10 -36 -20 -14 -50Z',
      light: 'M0 -45C14 -48 30 -44 36 -34C24 -38 10 -40 -6 -36Z',
      over: locks(c),
    }),
  // The lower edge runs almost level between y -8 and y -4. The points of the brows lie between y
  // -20 and y -11, so this fringe hides them, while the eyes at y 6 stay free.
  blunt: c =>
    form(
      'M-43 30C-52 -18 -38 -54 2 -55C38 -56 52 -28 46 14C45 24 43 30 40 32C40 16 40 2 38 -8C24 -5 -4 -4 -20 -6C-20 10 -22 26 -28 40C-36 40 -42 36 -43 30Z',
      c,
      { shade: 'M-60 -60L-60 50L-24 50C-32 14 -36 -20 -12 -52Z', light: 'M-6 -42C12 -47 32 -41 40 -24L39 -18C28 -32 10 -36 -10 -31Z', over: locks(c) },
    ),
  // The spikes reach y -70, some 15 higher than the smooth styles. heightOf therefore has a larger
  // value for this hair, and the two should change together.
  wild: c =>
    form(
      'M-46 22L-58 6L-48 4L-60 -18L-46 -18L-50 -42L-32 -42L-26 -62L-8 -54L8 -70L18 -55L38 -60L38 -44L54 -36L46 -24L54 -8L43 -8C40 -16 36 -20 32 -22L28 -8L18 -22L8 -6L-2 -18L-12 0L-22 -6C-22 8 -26 20 -32 30Z',
      c,
      { shade: 'M-70 -70L-70 40L-22 40C-34 10 -34 -20 -16 -56Z', light: 'M2 -50L16 -44L34 -46L40 -32L26 -36L10 -36L-8 -32Z', over: locks(c) },
    ),
  // shaved head: takes the skin colour
  bald: (_c, _f, L) => [
    form('M-36 8C-46 -22 -32 -54 4 -55C36 -55 50 -30 43 -2C40 -10 36 -14 30 -15C10 -18 -14 -14 -22 -6C-24 2 -28 10 -31 14C-34 14 -36 12 -36 8Z', L.skin, {
      st: 0.17,
      line: 0,
      shade: 'M-60 -60L-60 40L-24 40C-34 10 -36 -20 -14 -56Z',
      light: 'M8 -48C22 -48 32 -40 36 -30C26 -38 16 -41 4 -41Z',
    }),
    form('M-26 -4C-34 -10 -42 -4 -40 6C-39 14 -33 20 -27 17C-23 12 -23 2 -26 -4Z', L.skin, {
      st: 0.2,
      shade: 'M-36 0C-30 -2 -28 4 -30 12L-24 12L-24 -4Z',
      line: 1.8,
    }),
  ],
  // The entry has to exist although it draws nothing, because personLimbs calls whatever it finds
  // under the name without a check.
  none: () => null,
};
/**
 * Painted behind the body and even behind the cape. The styles that also have an entry in
 * FLYING_HAIR move twice: their shape bends here with the flow, and the whole limb turns about its
 * pivot there.
 */
export const HAIR_BACK: Record<Back, Grown> = {
  none: () => null,
  // Takes a shade of the hair colour so that the front hair, in the plain colour, stands out
  // against it.
  cap: c => form('M-44 12C-48 -30 -20 -52 6 -50L20 20L-24 36C-36 34 -43 26 -44 12Z', sh(c)),
  // Both point lists need the same number of points in the same order, with the third number 1 at
  // the same places, because they are blended pair by pair. At a flow of 0.25 the first tip moves
  // from (-60, 84) to (-77, 66.5). The first and last points are equal in both lists, which keeps
  // the roots on the head.
  long: (c, f) =>
    form(
      curve(
        lerp(
          pts('-30,-30 -48,0 -52,40 -60,84,1 -40,78 -24,92,1 -8,74 6,40 10,-20'),
          pts('-30,-30 -58,-8 -84,10 -128,14,1 -104,30 -112,48,1 -72,46 -24,34 10,-20'),
          f,
        ),
      ),
      sh(c, 0.25),
      { shade: 'M-20 -40L30 -40L30 100L-30 100C-24 60 -24 20 -20 -40Z' },
    ),
  // The tip travels from (-84, 46) to (-158, -38) by the blend alone, and the limb's own swing and
  // growth add to that. The first point is shared and lies close to the pivot in FLYING_HAIR, so
  // the tail turns about its knot.
  tail: (c, f) =>
    form(
      curve(
        lerp(
          pts('-22,-46 -50,-56 -74,-32 -76,8 -84,46,1 -58,22 -52,-12 -38,-28'),
          pts('-22,-46 -54,-62 -92,-58 -124,-36 -158,-38,1 -126,-14 -84,-28 -40,-28'),
          f,
        ),
      ),
      c,
      { shade: 'M-60 60L-40 60L-30 -30L-52 -36C-60 -10 -60 20 -74 46Z', light: 'M-34 -50C-52 -54 -66 -44 -70 -26C-60 -42 -48 -46 -34 -44Z' },
    ),
  // They rise to about y -69 and stick out above the front hair, which covers their lower parts.
  // heightOf allows for this when there is no tall hat.
  buns: c => [
    form(circle(-30, -48, 19), c, { shade: circle(-40, -40, 18), light: oval(-24, -56, 7, 4) }),
    form(circle(30, -52, 17), c, { shade: circle(22, -44, 14), light: oval(34, -59, 6, 3.5) }),
  ],
  braid: (c, f) => {
    // Centres of the beads, from the root outwards. The root is the same in both lists, so the
    // braid stays attached at any flow.
    const p = lerp(pts('-34,-6 -48,16 -54,38 -58,60 -60,82'), pts('-34,-6 -58,2 -80,8 -102,10 -124,8'), f);
    // The root point is dropped and the rest drawn from the tip up, so that each bead overlaps the
    // one below it. The radius grows with the index: 9 at the tip, then 10.5, 12 and 13.5 next to
    // the head. Without reversing, the braid would get thicker towards its end.
    return p
      .slice(1)
      .reverse()
      .map((q, i) => form(circle(q[0], q[1], 9 + i * 1.5), c, { shade: circle(q[0] - 5, q[1] + 5, 9) }));
  },
};

/**
 * Stiff parts only, painted above everything else on the head. The cloth of a hat is a limb of its
 * own just beneath, so the brim or the crown hides where it is fastened.
 */
export const HAT: Record<Hat, Worn> = {
  none: () => null,
  // wide straw cone
  straw: L => {
    const c = L.hatColor || '#d8a958',
      d = 'M-92 -12C-58 -36 -30 -64 -6 -88C0 -92 6 -91 10 -86C32 -60 58 -40 94 -26C74 -8 -56 4 -92 -12Z';
    // Each number is the x at which a straw ends on the brim; all start at (2, -86) near the tip.
    // The middle point at 0.55 of x bends the straws slightly outwards: for -64 the line runs
    // through (-35.2, -46) to (-64, -4).
    const rib = [-64, -36, -10, 18, 48, 74]
      .map(x =>
        path(
          stroke(
            [
              [2, -86],
              [x * 0.55, -46],
              [x, -4],
            ],
            2.2,
            0.5,
            0.6,
          ),
          sh(c, 0.4),
          { opacity: 0.6 },
        ),
      )
      .join('');
    // The shade has two pieces, the back of the cone and a strip along the brim. The ribs are
    // passed as over, so they belong to this one form.
    return [
      form(d, c, {
        shade: 'M2 -92L-100 -20L-100 10L-30 10C-26 -24 -14 -60 2 -92ZM-100 -14C-50 2 50 -6 100 -30L100 10L-100 10Z',
        light: 'M6 -88C30 -60 56 -42 86 -30L62 -26C42 -38 22 -56 6 -88Z',
        over: rib,
      }),
    ];
  },
  // wide hat with hanging gauze
  veil: L => {
    const c = L.hatColor || '#2c4750';
    // Only the hat itself. The gauze is in HAT_CLOTH, and its upper edge at y -20 to -16 must stay
    // within this brim or a gap would show.
    return [
      form('M-88 -14C-66 -30 -36 -36 -26 -40C-20 -62 22 -64 30 -44C44 -40 72 -38 90 -28C66 -8 -50 0 -88 -14Z', c, {
        shade: 'M-100 -14C-50 2 50 -6 100 -30L100 10L-100 10ZM-30 -70L-6 -70C-14 -52 -16 -30 -14 -6L-60 0Z',
        light: 'M6 -54C18 -54 26 -48 28 -40L12 -40Z',
        over: path('M-30 -38C-10 -30 20 -32 34 -42L34 -35C20 -25 -12 -23 -32 -31Z', C.gold),
      }),
    ];
  },
  // general's helmet with plume
  helm: L => {
    const c = L.metal || '#8fa6a6';
    // The gold spike covers the point (0, -70) where the plume in HAT_CLOTH begins, so moving one
    // means moving the other.
    return [
      form('M-48 34C-54 -20 -40 -62 2 -66C40 -68 54 -40 48 -8L34 -16C18 -22 -8 -20 -22 -10C-20 8 -24 24 -32 40Z', c, {
        shade: 'M-60 -60L-60 44L-26 44C-36 14 -36 -30 -10 -64Z',
        light: 'M2 -60C22 -62 38 -50 42 -32C30 -46 16 -52 -2 -50Z',
        over: path('M-60 -8C-20 -34 26 -36 56 -14L56 -24C28 -46 -20 -44 -60 -20Z', C.gold),
      }),
      form('M2 -84L10 -66L2 -56L-8 -66Z', C.gold),
      form('M20 -40L28 -26L22 -14L13 -25Z', L.accent, { light: 'M20 -40L28 -26L22 -26Z' }),
    ];
  },
  // scholar's cap with two wings
  scholar: L => {
    const c = L.hatColor || '#1f3540';
    // The wings come before the cap, which then overlaps their inner ends at x -34 and 34 and
    // makes them look stuck in from behind.
    return [
      form('M-34 -40C-60 -46 -84 -40 -98 -28C-84 -24 -56 -26 -34 -32Z', c),
      form('M34 -44C58 -54 82 -52 96 -42C82 -34 58 -34 36 -36Z', c),
      form('M-42 -14C-46 -34 -38 -46 -30 -48C-30 -78 26 -82 32 -52C42 -48 46 -34 44 -20C20 -30 -20 -28 -42 -14Z', c, {
        shade: 'M-60 -80L-6 -80C-18 -60 -22 -36 -20 -10L-60 0Z',
        light: 'M4 -70C16 -72 26 -64 28 -54L10 -54Z',
        over: path('M-50 -18C-20 -36 20 -38 50 -28L50 -34C20 -46 -20 -44 -50 -26Z', C.gold, { opacity: 0.9 }),
      }),
      form(circle(18, -38, 6), L.accent, { light: circle(20, -40, 2.6) }),
    ];
  },
  // hair crown with a pin
  crown: L => [
    form('M-16 -50C-18 -74 -8 -86 2 -88C14 -86 22 -74 20 -52Z', L.hair, { shade: 'M-20 -90L0 -90C-8 -74 -8 -60 -6 -46L-20 -46Z' }),
    form('M-46 -66L44 -76L45 -72L-45 -61Z', L.hatColor ?? C.gold),
    form('M-20 -48C-24 -60 -18 -66 -12 -64L-6 -74L2 -66L10 -76L14 -66C22 -68 26 -60 22 -50C8 -46 -8 -44 -20 -48Z', L.hatColor ?? C.gold, {
      shade: 'M-30 -80L-4 -80L-4 -40L-30 -40Z',
      light: 'M8 -70L16 -62L16 -54L10 -56Z',
    }),
  ],
  // hood that belongs to the cape
  hood: L =>
    form(
      'M-52 44C-66 -10 -54 -66 -6 -74C10 -78 22 -74 18 -66C46 -56 56 -28 50 2C48 14 46 20 42 24C44 -4 34 -26 14 -28C-10 -28 -26 -10 -24 12C-24 28 -28 42 -34 50Z',
      L.hatColor || L.second,
      {
        shade:
          'M-70 -80L-20 -80C-44 -50 -46 -6 -30 60L-70 60ZM-30 44C-32 4 -22 -32 14 -36C36 -34 48 -10 44 24L54 30L40 30C42 -4 34 -26 14 -28C-10 -28 -26 -10 -24 12L-28 50Z',
        light: 'M2 -70C28 -62 44 -46 46 -24C36 -42 20 -54 -4 -58Z',
      },
    ),
  // headband with flying ends
  band: L => [form('M-44 -10C-20 -32 20 -36 46 -22L45 -12C20 -24 -20 -20 -42 0Z', L.accent, { light: 'M10 -34L50 -28L50 -18C36 -24 24 -26 10 -26Z' })],
  // wide lotus leaf
  leaf: L =>
    form(
      'M-78 2C-84 -14 -66 -22 -58 -34C-44 -62 -20 -74 4 -74C34 -76 58 -62 70 -40C86 -34 92 -18 80 -10C66 -12 58 -20 44 -16C28 -22 10 -14 -6 -18C-22 -10 -40 -14 -50 -4C-60 -4 -68 2 -78 2Z',
      L.hatColor || '#5fa06e',
      {
        shade: 'M-100 10L-60 -50L0 -74C-30 -54 -44 -30 -50 10Z',
        light: 'M14 -68C38 -66 54 -52 62 -38C46 -48 32 -54 10 -56Z',
        over: [-46, -14, 20, 54]
          .map(x =>
            path(
              stroke(
                [
                  [4, -66],
                  [x * 0.7, -40],
                  [x, -10],
                ],
                2.4,
                0.6,
                0.4,
              ),
              sh(L.hatColor || '#5fa06e', 0.5),
              { opacity: 0.5 },
            ),
          )
          .join(''),
      },
    ),
  // fur cap
  fur: L => [
    form('M-36 -22C-38 -60 -16 -74 4 -74C28 -74 44 -56 42 -26Z', L.hatColor || L.main, {
      shade: 'M-50 -80L-8 -80C-22 -60 -24 -40 -20 -10L-50 -10Z',
      light: 'M10 -68C24 -66 32 -58 35 -46C26 -54 18 -58 6 -58Z',
    }),
    form(
      'M-50 -8L-56 -18L-48 -22L-52 -34L-40 -34L-36 -44L-26 -37L-14 -44L-6 -36L6 -43L14 -35L26 -42L32 -33L44 -36L44 -25L54 -20L48 -12L52 -3C34 -14 -20 -16 -50 -8Z',
      L.fur || '#cbb794',
      { shade: 'M-70 -50L-24 -50L-24 0L-70 0Z' },
    ),
  ],
  // pinned flowers
  flower: L => [
    ...[0, 72, 144, 216, 288].map(a => form(circle(30 + 9 * Math.cos(a / 57.3), -40 + 9 * Math.sin(a / 57.3), 7.5), L.accent, { line: 1.2 })),
    form(circle(30, -40, 5), C.gold, { line: 1.2 }),
    ribbon(pts('38,-32 46,-16 44,2'), 4, C.gold),
  ],
};

/** What flies from a hat. Each: pivot x, y, degrees by which it swings between hanging and flying, drawing. */
export const HAT_CLOTH: Partial<Record<Hat, readonly [x: number, y: number, swing: number, draw: (L: Person, flow: number) => Forms]>> = {
  straw: [-40, -6, 62, (L, f) => ribbon(lerp(pts('-40,-6 -44,18 -40,40 -46,62'), pts('-40,-6 -56,10 -70,16 -92,12'), f), 7, L.accent)],
  veil: [
    -50,
    -18,
    24,
    (L, f) => {
      // Kept in a variable because fill and outline both need it, so they can't drift apart. The
      // two ends at the brim are the same in both lists; only the hem flies.
      const v = curve(lerp(pts('-66,-20 -74,30 -82,74,1 -58,68 -40,78,1 -30,30 -34,-16'), pts('-66,-20 -86,18 -118,40,1 -88,48 -76,64,1 -40,30 -34,-16'), f));
      // The fill lets the hair and face behind it show through, while the line is a second path
      // without opacity so that the edge stays sharp.
      return deco(path(v, L.accent, { opacity: 0.78 }) + path(v, 'none', { stroke: INK, 'stroke-width': 1.2 }));
    },
  ],
  helm: [
    0,
    -66,
    -4,
    (L, f) =>
      form(
        curve(lerp(pts('0,-70 -20,-104 -58,-104 -92,-76,1 -60,-80 -30,-72 -8,-58'), pts('0,-70 -24,-102 -72,-98 -126,-72,1 -84,-72 -40,-68 -8,-58'), f)),
        L.accent,
        { shade: 'M-8 -58L-40 -68L-100 -74L-60 -92C-40 -90 -20 -80 0 -66Z' },
      ),
  ],
  band: [
    -38,
    -16,
    46,
    (L, f) => [
      ribbon(lerp(pts('-38,-16 -56,-8 -68,10 -84,16'), pts('-38,-16 -64,-26 -88,-16 -118,-26'), f), 11, L.accent),
      ribbon(lerp(pts('-38,-16 -52,6 -58,26 -70,40'), pts('-38,-16 -62,-12 -82,0 -108,-4'), f), 11, sh(L.accent, 0.2)),
    ],
  ],
};

/**
 * Painted over face and beard but under the front hair, so strands fall across the mask. The face
 * beneath is still drawn in full.
 */
export const MASK: Record<NonNullable<Person['mask']>, Worn> = {
  none: () => null,
  // cloth over mouth and nose
  cloth: L =>
    form('M-30 10C-8 16 22 16 43 8C42 24 32 38 18 43C8 46 -6 42 -14 35C-24 28 -30 20 -30 10Z', L.maskColor || L.accent, {
      shade: 'M-40 0L-40 50L6 50C-8 36 -14 24 -14 8Z',
      light: 'M20 15L42 9L40 18C32 22 26 22 20 21Z',
    }),
  // white fox half mask
  fox: L =>
    form('M-24 -10L-26 -40L-8 -24C4 -28 20 -28 28 -25L44 -42L45 -10C44 6 34 14 24 19C14 16 -14 12 -24 -10Z', '#f4efe0', {
      shade: 'M-40 -50L-16 -50L-6 20L-40 20Z',
      over:
        path('M-6 -2C0 -9 8 -8 12 0C6 4 0 4 -6 -2ZM22 0C26 -7 34 -8 39 -2C34 4 28 4 22 0Z', INK) +
        path('M-20 -34L-12 -24L-20 -16ZM40 -35L32 -25L40 -17ZM14 -24L17 -8L20 -24Z', L.accent) +
        path(stroke(pts('-18,2 -10,6 -4,6'), 3, 0.2, 0.1) + stroke(pts('42,2 36,7 30,7'), 3, 0.2, 0.1), L.accent),
    }),
};
/**
 * The colour passed in is the beard colour or, without one, that of the hair. Beards are painted
 * after the face, so their shape decides whether its mouth can be seen.
 */
export const BEARD: Record<NonNullable<Person['beard']>, Grown> = {
  none: () => null,
  // The first five points, the edge along the lip, are the same in both lists, so the beard keeps
  // its hold while the tip moves from (10, 96) to (-24, 80). personLimbs also swings it about (12,
  // 24).
  long: (c, f) =>
    form(
      curve(
        lerp(pts('-14,22 8,30 18,24 28,30 38,18 36,44 26,70 10,96,1 4,66 -8,44'), pts('-14,22 8,30 18,24 28,30 38,18 32,44 8,66 -24,80,1 -12,58 -14,40'), f),
      ),
      c,
      { shade: 'M-20 10L-20 100L10 100C2 70 0 40 4 26Z' },
    ),
  // Covers the whole area of the mouth, y 24 to 35, and so brings its own opening in over. The
  // mouth chosen in face, a shout included, doesn't show through this beard.
  full: c =>
    form('M-28 8C-20 20 -6 24 4 22C14 18 26 18 34 22C40 18 42 12 43 6C46 24 40 42 30 50C24 58 12 60 6 54C-10 50 -24 34 -28 8Z', c, {
      shade: 'M-40 0L-40 60L10 60C-6 46 -14 30 -18 10Z',
      over: path('M12 31.5C16 30.5 22 30.5 25 31.5C22 34.5 16 34.5 12 31.5Z', '#4a1c1a'),
    }),
  // Moustache and chin tuft are separate forms, and the mouth of the face shows in the gap between
  // them.
  tuft: c => [
    form('M8 23C14 20 18 21 19 23C21 21 26 20 32 24C28 27 22 27 19 25C16 27 12 27 8 23Z', c, { line: 1 }),
    form('M14 37C18 39 22 39 25 36C25 46 22 54 16 60C15 52 13 46 14 37Z', c, { line: 1 }),
  ],
};
