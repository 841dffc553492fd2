// Beasts in the same line and with the same joints as the heroes: look = { beast: 'crab' }. Feet at (0, 0), looking right.
// Each has its parts, its poses (what it lacks is taken from wait), one blow, its height, and the middle of its face for portraits.
import { C } from '../../src/rules/colours';
import { deco, form, INK, lerp, li, ribbon, sh } from './form';
import type { Animal, Beast } from './look';
import type { Blow, Posture } from './poses';
import { type Limb, limb, type Show } from './puppet';
import { circle, curve, oval, type Point, path, pts, stroke } from './shape';

/**
 * The keys in pose and blow are names of limbs, along with settings such as face and flow. A limb
 * that is renamed in limbs must therefore be renamed in its poses and in its blow too, or they no
 * longer speak of the same part.
 */
interface BeastKind {
  /** Height above the feet. */
  top: number;
  /** Middle of its face, and how large it is drawn in portraits. */
  face: readonly [x: number, y: number, scale: number];
  /**
   * Builds the drawing from the look's colours, the flow and what is shown, such as the mood of
   * the face. In all seven beasts a limb is listed after the one it hangs on, and its x and y are
   * counted from that parent.
   */
  limbs(L: Animal, flow: number, show: Show): Limb[];
  /**
   * Keys are plain strings, so the compiler does not check them. All seven beasts fill the same
   * eleven: wait, breathe, run, pass, run2, pass2, hurt, die, cast, win and jump. A value inside a
   * posture is either a bare number or an object with fields such as x, y and r.
   */
  pose: Readonly<Record<string, Posture>>;
  /**
   * Each key holds a time, a posture and sometimes an easing. In all seven blows hit is also the
   * time of a key, the one that arrives with 'in', so whoever moves one must move the other. ms
   * lies beyond the last key, which leaves time after it.
   */
  blow: () => Blow;
}

/** A pair of eyes. mood: own | aside | shout | pain | shut; lid: how far it hangs (0 to 1); gap: distance; the far eye is a little smaller. */
function eyes(x: number, y: number, gap: number, s: number, mood: string | undefined, o: { lid?: number; look?: number; iris?: string; skin?: string } = {}) {
  // Draws one eye around cx. k scales its size, while the height y, the mood and the options are
  // shared by both eyes.
  const one = (cx: number, k: number) => {
    // Points are written in eye units, where 1 is the radius, and at turns them into picture
    // coordinates. For the crab's left eye, with cx 14, y -36 and r 12.5, the point -1,-0.1 lands
    // on 1.5,-37.25.
    const r = s * k,
      at = (points: readonly Point[]): Point[] => points.map(([a, b]) => [cx + a * r, y + b * r]);
    // Shut and pain each replace the whole eye and return early, so lid, look and iris have no
    // effect on them. y grows downwards, so the middle points at 0.35 make the closed line sag.
    if (mood === 'shut') return path(stroke(at(pts('-1,-0.1 -0.4,0.35 0.4,0.35 1,-0.1')), r * 0.42, 0.5, 0.4), INK);
    // cx > x picks out the right-hand eye. Its tip lies on the left at -0.7, that of the other eye
    // on the right at 0.7, so the two screwed-up eyes point at each other.
    if (mood === 'pain') return path(stroke(at(cx > x ? pts('0.8,-0.8 -0.7,0 0.8,0.8') : pts('-0.8,-0.8 0.7,0 -0.8,0.8')), r * 0.46, 0.5, 0.5, 0.5), INK);
    // look shifts the iris sideways, measured in radii. The usual 0.2 becomes 0.75 for a glance
    // aside; the lion starts from -0.15 and so gets 0.4. A shout opens the eyes wide by setting
    // the lid to 0, whatever the beast asked for.
    const look = (o.look ?? 0.2) + (mood === 'aside' ? 0.55 : 0),
      lid = mood === 'shout' ? 0 : o.lid || 0;
    // Later paths cover earlier ones: white, iris, glint, then the lid over all three. The lid's
    // lower edge lies 2 * r * lid below the top of the eye. With r 12.5 and lid 0.46 that is 11.5,
    // just above the middle; the scorpion's 0.62 passes the middle. At 0 no lid is drawn, not even
    // its outline.
    return (
      path(circle(cx, y, r), '#fbf6e4', { stroke: INK, 'stroke-width': 1.8 }) +
      path(circle(cx + r * look, y + r * 0.12, r * 0.52), o.iris || INK) +
      path(circle(cx + r * (look + 0.2), y - r * 0.14, r * 0.17), '#fff') +
      (lid
        ? path(
            `M${cx - r} ${y}A${r} ${r} 0 0 1 ${cx + r} ${y}L${cx + r * 0.94} ${y - r + r * 2 * lid}L${cx - r * 0.94} ${y - r + r * 2 * lid}Z`,
            o.skin ?? INK,
            {
              stroke: INK,
              'stroke-width': 1.6,
              'stroke-linejoin': 'round',
            },
          )
        : '')
    );
  };
  // x is the point midway between the eyes. With x 28, gap 28 and s 12.5 the crab gets centres at
  // 14 and 42, with radii 12.5 and 11.5. The smaller one is on the right because the beasts look
  // that way.
  return deco(one(x - gap / 2, 1) + one(x + gap / 2, 0.92));
}
/**
 * A brow takes no mood, so it looks the same in every face; the expression comes from eyes and the
 * mouth. The callers list the points from left to right and draw one brow for each eye.
 */
const brow = (points: readonly Point[], w: number, c = INK) => deco(path(stroke(points, w, 0.5, 0.2), c));

/** Older than the ferry; they used to tie the boat to him. */
const crab: BeastKind = {
  top: 172,
  face: [24, -74, 0.74],
  // None of the crab's shapes depends on flow. Only show.face changes the drawing, through the
  // eyes and the mouth.
  limbs(L, _flow, show) {
    // An empty colour falls back to the default just as a missing one does. dark is worked out
    // from red, so the far legs and the far claw follow when a look recolours the crab.
    const red = L.main || '#c9663f',
      stone = L.second || '#8ea39c',
      dark = sh(red, 0.3);
    // The sign of s turns the leg to the left or right, and its size sets the reach: s -1.1 at x
    // -62 puts the tip at -110.4. The drop of 30 is not scaled, so a shorter leg still goes down
    // as far as a long one that starts at the same y.
    const leg = (x: number, y: number, s: number, c: string) =>
      form(
        `M${x} ${y - 8}C${x + s * 26} ${y - 18} ${x + s * 40} ${y - 4} ${x + s * 44} ${y + 30}C${x + s * 34} ${y + 14} ${x + s * 22} ${y + 6} ${x} ${y + 8}Z`,
        c,
        { shade: `M${x} ${y}C${x + s * 24} ${y - 6} ${x + s * 36} ${y + 6} ${x + s * 44} ${y + 34}L${x} ${y + 30}Z` },
      );
    // Every coordinate is multiplied by k around 0,0, so the claw grows or shrinks without leaving
    // its joint at the end of the arm. The near one at 1.15 reaches up to -75.9, the far one at
    // 0.82 to about -54. It returns a list because limb takes a list of pieces.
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
    // The outline is in the coordinates of the shell limb, as are the moss and the cracks laid
    // over it. If the stone changes shape, those paths have to be moved by hand.
    const rock = 'M-80 8C-90 -14 -74 -56 -44 -70C-20 -84 20 -86 46 -70C74 -54 88 -16 78 8C50 12 -50 14 -80 8Z';
    // Offsets add up along the parents: hip -44, torso 0 and shell -8 put the shell's zero at -52.
    // The post on it rises to -120, which makes -172, the 172 given as top. Raising the post or
    // the hip therefore means changing top as well. The arms hang on the hip, so they do not
    // follow a pose that moves only the torso or the shell.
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
    // r draws the body back to -30 and b throws it forward to 74, a lunge of 104. The near legs
    // are shifted against the body in both, by 10 and then by -12, so that they seem to stay
    // behind while the shell goes.
    const r: Posture = { hip: { x: -30, y: 8, r: -8 }, legN: { x: 10, y: -4 }, foreN: 40, armN: 20, foreF: -10 },
      b: Posture = { hip: { x: 74, y: -4, r: 12 }, legN: { x: -12, y: 2 }, armN: -16, foreN: 74, foreF: 60, face: 'shout' };
    // The wind-up r stands twice, at 170 and 280, which holds it for 110. The lunge then takes
    // only 60, and b is held from 340 to 520 so that the blow can be seen.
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

/** Thinks that he guards the gate, and has brought along the stone that he sits on. */
const lion: BeastKind = {
  top: 222,
  face: [22, -142, 1],
  // flow does not alter any of the lion's shapes. The mood reaches the drawing through the eyes
  // and through the choice of mouth.
  limbs(L, _flow, show) {
    // curl draws one lock of the mane. Its spiral is given in fractions of r, so a lock of 13 and
    // one of 17 have the same pattern. Each call returns a list, so the mane hands limb a list of
    // lists. moss is fixed and does not change with the look; it also colours the brows.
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
    // Chooses between the open and the closed mouth. The row of teeth drawn after it is the same
    // for both, so a change to either mouth has to leave room for teeth between y 14 and 26.
    const shout = show.face === 'shout';
    // The hip lies on the ground at 0,0, and the stone block hangs on it like the body, so every
    // move of the hip takes the stone along. head has no drawing of its own; it is the joint that
    // lets mane and face turn together. Hip 0, torso -38, head -78 and face -22 put the zero of
    // the face at -138, with x at 18.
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
      // one paw on a ball, as it has to be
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
    // Squash and stretch are set on the hip, so block and beast change together: 0.86 high and
    // 1.07 wide before the leap, 0.9 and 1.06 on landing. In between, up carries the hip to
    // 84,-110 with its nose tilted by r 14.
    const r: Posture = { hip: { x: -6, sy: 0.86, sx: 1.07 }, head: { y: 6 }, flow: 0.1 },
      up: Posture = { hip: { x: 84, y: -110, r: 14 }, head: -10, armN: -50, face: 'shout', flow: 0.1 },
      b: Posture = { hip: { x: 150, y: 0, sy: 0.9, sx: 1.06 }, head: { r: 6, y: 6 }, face: 'shout', flow: 0.1 };
    // The leap up takes 160 and eases 'out', the fall takes 90 and eases 'in', so he hangs at the
    // top and drops fast. The hit falls on the landing at 470. He sits at x 150 until 720, and the
    // key at 860 is a hop on the way back, half as far out and 40 high.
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

/** Watches how people walk and does it better. */
const ape: BeastKind = {
  top: 214,
  face: [20, -152, 1],
  // Besides the face, show.tool matters here: it decides whether the shoot in the near hand is
  // drawn. flow changes no shape.
  limbs(L, _flow, show) {
    // Fur and skin come from the look, and dark is worked out from the fur for the far arm, the
    // far leg and the brows. The belt keeps its own green whatever the look says. The far hand and
    // foot use a shaded skin in the same way.
    const fur = L.main || '#7d5a41',
      skin = L.skin || '#e8bd92',
      dark = sh(fur, 0.3),
      shoot = (x: number, y: number, r: number) => {
        // The shoot is drawn upright from its base at 0,0 to its tip at -52. SVG applies the
        // rotation first and the translation after it, so it turns about its base and only then
        // goes to its place. shoot(-14, -26, -16) leans 16 degrees to the left with its foot at
        // -14,-26.
        const d = `M-9 0C-12 -20 -6 -40 0 -52C6 -40 12 -20 9 0Z`,
          g = `translate(${x} ${y}) rotate(${r})`;
        // Put together by hand instead of by form, because the drawing sits in a group with its
        // own transform. The area stands outside that group, so it has to be given in moved
        // coordinates. It is a plain diagonal, 100 wide and 60 high around the base, and does not
        // turn with r.
        return {
          ink: '',
          area: `M${x - 50} ${y - 50}L${x + 50} ${y + 10}`,
          art: `<g transform="${g}">${path(d, '#d9c27a', { stroke: INK, 'stroke-width': 2 })}${path('M-9 0C-10 -12 -4 -18 0 -26C-2 -14 4 -8 9 0ZM2 -20C6 -28 6 -38 0 -52C-4 -40 -2 -28 2 -20Z', '#7f9a5a')}</g>`,
        };
      };
    // The upper arm reaches down to about 46, while the forearm is hung at 40, so the two overlap
    // and no gap opens when the elbow bends. In fore the hand comes first in the list and the fur
    // second; they share the stretch from 34 to about 42, which forms the wrist.
    const arm = (c: string) => [
        form('M-10 -4C-6 -12 8 -12 11 -3C14 12 12 30 10 42C4 48 -6 48 -10 42C-13 28 -14 8 -10 -4Z', c, { shade: 'M-20 -20L-2 -20L-3 50L-20 50Z' }),
      ],
      fore = (c: string, s: string) => [
        form('M-9 34C-12 44 -8 54 1 55C10 54 13 44 10 34Z', s, { shade: 'M-14 30L-2 30L-2 60L-14 60Z' }),
        form('M-9 -4C-3 -8 6 -8 10 -3C13 12 14 28 12 40C5 44 -7 44 -12 39C-13 24 -12 8 -9 -4Z', c, { shade: 'M-20 -14L-3 -14L-4 50L-20 50Z' }),
      ];
    // The sole lies at 48, exactly the height of the hip above the ground, so a straight leg
    // stands on 0. Changing the hip's -48 or the length of the leg alone would make him float or
    // sink.
    const leg = (c: string, s: string) => [
      form('M-12 -10C-18 8 -16 26 -12 38L12 38C15 24 15 6 12 -10Z', c, { shade: 'M-26 -14L-3 -14L-3 44L-26 44Z' }),
      form('M-13 34C-6 30 8 30 14 33C24 34 28 42 24 48L-14 48C-17 44 -16 38 -13 34Z', s, {
        shade: 'M-20 30L-2 30L-4 50L-20 50Z',
        over: path('M14 40V48M20 41V48', 'none', { stroke: INK, 'stroke-width': 1.4 }),
      }),
    ];
    // The near arm is a chain of armN, foreN and tool, so what the hand holds follows both joints.
    // With no turns it ends at y -18: -48 - 56 + 40 + 46. When show.tool asks for an empty hand
    // the limb stays with null as its drawing, so the postures that turn tool still have something
    // to turn. The basket hangs on the torso and leans with it.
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
    // hands behind the back, like a man who owns the wood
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
  // Builds the two postures anew on each call. Unlike the waiting pose, with its hands behind the
  // back, both of them bring the near arm out.
  blow: () => {
    // armN goes on from 150 to 284 instead of back, so the arm comes over in one sweep of 134.
    // Writing the same direction as -76 would send it 226 the other way round. torso swings from
    // -14 to 20 at the same time and puts the back into it.
    const r: Posture = { hip: { x: -10, y: 2 }, torso: -14, head: 4, legN: 20, legF: -20, armN: 150, foreN: 40, tool: 190, armF: -80, foreF: -10 },
      b: Posture = { hip: { x: 26, y: 4 }, torso: 20, head: -10, legN: 36, legF: -34, armN: 284, foreN: -10, tool: 90, armF: 50, foreF: -20, face: 'shout' };
    // Both keys of the stroke spread b and add hide, which the wind-up does without. They have to
    // stay alike, since together they hold the struck posture from 330 to 540.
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

/** Does not bite. It brings back the sandal that you lost, and follows. */
const wolf: BeastKind = {
  top: 186,
  face: [52, -112, 1.05],
  // Mind the names: legN and legF are the hind legs at x -42 and -34, while footN and footF are
  // the forelegs at 26 and 34. f shapes the tail.
  limbs(L, f, show) {
    // lo darkens the two far legs and the far ear. The lid uses the coat colour c itself, so a
    // half-closed eye blends into the face. g serves the brows and does not change with the look.
    const c = L.main || '#e9e7da',
      lo = sh(c, 0.22),
      g = '#9fb0b0';
    // One shape serves all four legs. It ends at 44, the height of the hip, so the far legs stand
    // on 0; the near ones are hung 2 lower and stand a little in front. The toes are drawn on the
    // right, the way the wolf looks.
    const leg = (k: string) => [
      form('M-13 -14C-17 6 -12 22 -10 36L12 36C13 20 15 2 12 -14Z', k, { shade: 'M-26 -14L-2 -14L-2 40L-26 40Z', st: 0.26 }),
      form('M-12 30C-4 26 8 26 13 30C21 32 23 42 18 44L-12 44C-15 40 -15 34 -12 30Z', k, {
        shade: 'M-20 30L-3 30L-4 46L-20 46Z',
        st: 0.26,
        over: path('M8 37V44M14 38V44', 'none', { stroke: INK, 'stroke-width': 1.4 }),
      }),
    ];
    // Blends two outlines point by point: curled up at f 0, streaming behind at 1. At 0.5 the tip
    // lies halfway, at -103,-42. Both lists need the same number of points, here nine, and the
    // third number 1 on the same ones, the fifth and the seventh. A point added to one must be
    // added to the other.
    const tail = curve(
      lerp(
        pts('0,12 -26,14 -56,4 -78,-28 -82,-62,1 -56,-52 -46,-60,1 -30,-38 -6,-14'),
        pts('0,12 -30,10 -64,2 -96,-8 -124,-22,1 -96,-32 -90,-46,1 -52,-34 -8,-14'),
        f,
      ),
    );
    // Sash, ears, face and the piece called bell all hang on head, so one turn of the head moves
    // them together. Hip -44 and head -50 put that joint at 36,-94. bell starts at 44,2 from
    // there, beside the mouth, and its z of 62 is one above that of the face.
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
  // A leap with a landing: crouch, flight, and two keys on the ground. The bite of the others is
  // left to the body here, as nothing is held or thrown.
  blow: () => {
    // The crouch r lowers the body by 12 and draws it back by 24; b is 170 further on and 34 above
    // the ground. In b the hind legs have 60 and 68 and the forelegs -60 and -70, opposite signs,
    // so the pairs stretch apart as in a full jump.
    const r: Posture = { hip: { x: -24, y: 12, r: -2 }, legN: 16, legF: 10, footN: -30, footF: -36, head: { r: 8, y: 8 }, flow: 0.2 },
      b: Posture = { hip: { x: 146, y: -34, r: -10 }, legN: 60, legF: 68, footN: -60, footF: -70, head: 12, face: 'shout', flow: 1 };
    // The landing keys copy b and override the legs and the hip. A spread replaces hip as a whole
    // and does not merge it, so the key at 560, which names only x and y, drops the tilt. Head,
    // face and flow are kept from b until then. The hit at 320 comes in the air, before the paws
    // touch down at 440.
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

/** Sleeps by day. The print on its back is somebody's left shoe. */
const scorpion: BeastKind = {
  top: 178,
  face: [48, -56, 0.95],
  // f moves only the hanging end of the cap and the ball on it. The scorpion's own tail does not
  // follow f; its joints are turned by the postures.
  limbs(L, f, show) {
    // The look can set the body and the cap. lo is shaded from the body and marks the far legs,
    // arm and claw.
    const c = L.main || '#dba24c',
      lo = sh(c, 0.3),
      cap = L.second || '#4f7fa0';
    // s gives side and reach as in the crab's leg, while the drop of 22 stays the same. Hip -28,
    // legN 6 and the drop of 22 make 0, so a near leg with y 0 ends on the ground; each unit of y
    // lowers its tip by one.
    const leg = (x: number, y: number, s: number, k: string) =>
      form(
        `M${x} ${y - 7}C${x + s * 22} ${y - 20} ${x + s * 36} ${y - 8} ${x + s * 38} ${y + 22}C${x + s * 28} ${y + 8} ${x + s * 18} ${y + 4} ${x} ${y + 7}Z`,
        k,
        { shade: `M${x} ${y}C${x + s * 20} ${y - 8} ${x + s * 32} ${y} ${x + s * 38} ${y + 26}L${x} ${y + 20}Z` },
      );
    // One segment of the tail, w wide and h high, with its joint at 0,0. It reaches 6 below that
    // joint, and the next joint is set 4 below its top: 36 for a height of 40, 30 for 34. The
    // segments thus overlap by about 10 and stay closed when the tail bends.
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
    // The claw is drawn upright and at one size for both sides. The limbs turn it through their
    // own r, 34 for the far claw and 62 for the near one, and the colour tells the two apart.
    const claw = (k: string) => [
      form('M-9 0C-20 -10 -16 -36 4 -42C2 -32 6 -26 12 -24C16 -30 24 -34 30 -30C32 -14 22 4 6 8Z', k, {
        shade: 'M-30 -50L-6 -44C-12 -24 -6 -4 6 10L-30 10Z',
        light: 'M16 -24C22 -26 26 -24 25 -18C20 -10 14 -8 10 -8C16 -14 18 -18 16 -24Z',
      }),
    ];
    // The tail is a chain in which each joint hangs on the one before, so the turns add up.
    // Waiting has -24, 30, 40 and 36, which brings the segments to -24, 6, 46 and 82: it leans
    // back first and then curls forward over the body. Changing one joint moves everything after
    // it. flies has a z of 60.5 to fit between head at 60 and face at 61.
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
  // the tail arrives first
  blow: () => {
    // r pulls the tail back and nearly straight. b turns its first joint to 20 and gives it s
    // 1.95, so the reach comes from the tail while the body goes only to x 84. tail is a bare
    // number in r and an object in b, because only b needs a second field.
    const r: Posture = { hip: { x: -16, y: 4 }, tail: -34, tail2: 0, tail3: 10, sting: 0, head: { y: 4 }, flow: 0.1 },
      b: Posture = { hip: { x: 84, y: 2, r: 4 }, tail: { r: 20, s: 1.95 }, tail2: 38, tail3: 44, sting: 40, head: { r: 4, y: 8 }, face: 'shout', flow: 0.95 };
    // The wind-up is held from 160 to 260, the sting lands 60 later, and b stays until 500. That
    // leaves 300 of the 800 after the last key.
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

/** Has jumped the falls all its life. Lately it takes the steps. */
const carp: BeastKind = {
  top: 226,
  face: [20, -150, 1],
  // f blends the fin on the back, named cape, and the two strands of the beard. The mood changes
  // the eyes and the mouth.
  limbs(L, f, show) {
    // w is fixed and used for the patches, the beard and the brows, so those stay pale under any
    // look. fin colours the tail, the back fin and the near arm, and a shaded form of it the far
    // arm.
    const c = L.main || '#dd6b45',
      w = '#f2e6cc',
      fin = L.second || '#c24a38';
    // There are no legs: the tail fin hangs just below the hip and is what the carp stands on. In
    // each pair given to lerp the number of points is equal, and the places where the part is
    // rooted are the same in both lists: 14,-36 and 8,34 for the back fin, 12,2 and -8,4 for the
    // beard. So the free ends stream while the roots stay on the body. The stick hangs on armN and
    // follows the arm.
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
  // one more jump, and the tail comes round
  blow: () => {
    // The turn runs on in one direction, from -4 over -70 to -118, while the body flies to x 160.
    // Body and head are drawn upwards from the hip, so at such a turn they swing down behind it;
    // that is why b still keeps the hip 82 above its place. tail flips from 30 to -34 between up
    // and b, which gives the slap.
    const r: Posture = { hip: { x: -14, y: 8, r: -4 }, torso: { sy: 0.9, y: 6 }, head: 6, armN: 10, tool: -6, flow: 0.1 },
      up: Posture = { hip: { x: 90, y: -96, r: -70 }, tail: 30, head: 10, armN: 40, tool: -20, face: 'shout', flow: 0.95 },
      b: Posture = { hip: { x: 160, y: -82, r: -118 }, tail: -34, head: 16, armN: 60, tool: -30, face: 'shout', flow: 0.95 };
    // The turn from up to b takes 60 and ends on the hit at 400. The two keys after 500 bring him
    // home in steps: x 160, 100, 54 and r -118, -30, 4. The last one eases 'in' and squashes the
    // torso to 0.94, so he comes down with some weight.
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

/** They were fine until somebody touched the hive. Now they carry it along. */
const bees: BeastKind = {
  top: 204,
  face: [4, -104, 1],
  // Only the mood of the face changes these shapes, and it does so for the six bees as well as for
  // the hive. flow has no part in them.
  limbs(L, _flow, show) {
    // cross covers a missing mood, own, shout and aside, so the swarm is angry unless it is hurt
    // or shut-eyed. A mood not named here counts as not cross, and the hive then gets shut eyes
    // unless that mood is pain.
    const c = L.main || '#f0bb45',
      hive = L.second || '#c98f4c',
      cross = show.face === 'own' || !show.face || show.face === 'shout' || show.face === 'aside';
    // One bee around 0,0, looking right. k multiplies every coordinate, so the bee keeps its place
    // when its size changes.
    const bee = (k: number, far = false) => {
      // y is a colour here, not a height: the body colour, a fifth darker for the bees behind the
      // hive. body is an oval with radii 19 and 14.5 times k, so the bee of 1.3 is 24.7 by 18.85.
      const y = far ? sh(c, 0.2) : c,
        body = oval(0, 0, 19 * k, 14.5 * k);
      // Listed from back to front: wings, sting, striped body, eye. The stripes run to 20 * k,
      // well past the body's 14.5 * k, so that they cross it from edge to edge. The eye is a dot
      // under a slanting brow when cross, otherwise a small sagging line.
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
    // The names are those that poses and blow use, and x and y count from the hip, so b5 hovers at
    // 8,-42. The two far bees have z 8 and 9, below the hive's 30, and the other four have 70 to
    // 73, above it. Sizes grow towards the front bees, with b5 the largest.
    const at: readonly (readonly [name: string, x: number, y: number, z: number, size: number, far?: boolean])[] = [
      ['b1', -58, -52, 8, 0.95, true],
      ['b2', 56, -62, 9, 0.9, true],
      ['b3', -78, 10, 70, 1.1],
      ['b4', 74, 16, 71, 1.2],
      ['b5', 8, 62, 72, 1.3],
      ['b6', -30, 56, 73, 1],
    ];
    // Both ropes start at the top of the hive, 0,-60. The middle point lies halfway across but
    // only 2 above the end, so the rope drops steeply at first and then runs out almost flat: for
    // -54,-42 it passes -27,-44.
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
    // The ropes end about 10 below the resting places of b1 and b2 but hang on the hip, so they do
    // not follow when a posture moves those bees alone. In the face, the light strokes for pain
    // and shut repeat what eyes draws, around the same centres at -7 and 17, so that the lines
    // show on the dark opening. A cross face skips both and leaves null in the list.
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
  // everybody out
  blow: () => {
    // r gathers the bees around the hive and b sends four of them out; b1 and b2 are not in b. The
    // offsets differ because the bees start from different places: b3 goes from -78 by 236 to 158,
    // b4 from 74 by 136 to 210, b5 to 176 and b6 to 146. So they meet in one cluster ahead of the
    // hive. Whoever changes a place in at has to adjust these numbers.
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
    // The swarm stays gathered from 160 to 260 and needs 80 to arrive on the hit at 340. After 480
    // no key is left, and 380 of the 860 remain.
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

/**
 * The keys come from the names of the constants, and they are the words a look uses to ask for a
 * beast. The Record type makes the compiler demand an entry for each name in Beast, so a new beast
 * has to be added to that type and to this list together.
 */
export const BEASTS: Record<Beast, BeastKind> = { crab, lion, ape, wolf, scorpion, carp, bees };
