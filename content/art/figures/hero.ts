// The whole figure: a paper puppet. Feet at (0, 0), looks to the right, about 235 high without hat.
import { type Pose, solve } from '../../../src/engine/rig';
import { type Forms, INK } from '../draw/inked';
import { at, bounds, group, n1, path } from '../draw/shape';
import { BEASTS } from './beasts';
import { beads, belt, breadth, CAPE, drop, foot, foreArm, leg, mantle, PACK, sash, skirt, torso, upperArm } from './body';
import { BEARD, face, HAIR_BACK, HAIR_FRONT, HAT, HAT_CLOTH, MASK } from './head';
import type { Back, Look, Person } from './look';
import { poseOf } from './moves';
import { type Limb, limb, type Show } from './puppet';
import { FACES, type Posture, posed } from './stance';
import { GRIP, gourd, HANGS, WEAPON } from './weapons';

/**
 * In units of the drawing, before the figure's size is applied. Hats that add no height are left
 * out and fall back to the hair. The keys are plain strings, so the type check won't ask for an
 * entry when a tall hat is added.
 */
const HAT_TOP: Readonly<Record<string, number>> = { straw: 272, helm: 276, crown: 268, scholar: 252, veil: 246, leaf: 256, fur: 256, hood: 258 };
/** The height of head or hat above the feet, where the bars are placed. */
export function heightOf(L: Look): number {
  // A hat in the table wins over the hair: wild hair under a straw hat gives 272, not 252.
  const top = L.beast ? BEASTS[L.beast].top : (HAT_TOP[L.hat ?? ''] ?? (L.front === 'wild' ? 252 : L.back === 'buns' ? 250 : 240));
  // A bare head on a figure of size 0.86 gives 240 * 0.86 = 206.4.
  return top * (L.size ?? 1);
}

/** Hair that flies: where it hangs from, by how much it swings and grows. */
const FLYING_HAIR: Partial<Record<Back, readonly [x: number, y: number, swing: number, grow?: number]>> = {
  long: [-20, -30, 42],
  tail: [-24, -46, 43, 0.28],
  braid: [-34, -8, 62],
};

/** All parts in the order of their joints, parents first. */
export const limbs = (L: Look, flow = 0.25, show: Show = {}): Limb[] => (L.beast ? BEASTS[L.beast].limbs(L, flow, show) : personLimbs(L, flow, show));

/**
 * The place in the list sets the order in which joints are solved, z the order in which they are
 * painted. A holder must come before the limbs that hang from it, and a weapon before the arm that
 * grips it.
 */
function personLimbs(L: Person, flow: number, show: Show): Limb[] {
  const w = breadth(L);
  // A bow changes the roles of the hands: it goes into toolF, the near hand gets an empty tool and
  // reaches for the bow instead.
  const isBow = L.weapon === 'bow';
  const weapon = L.weapon ?? 'none';
  // Undefined for cap, buns and none; their hair then becomes a plain limb without swing.
  const hair = FLYING_HAIR[L.back ?? 'cap'];
  const hat = HAT_CLOTH[L.hat ?? 'none'];
  const hanging = HANGS[weapon];
  // Puts the weapon at z 2, behind cape and body, instead of 72. What hangs from it stays 0.1
  // above it in both cases.
  const behind = Boolean(show.toolB);
  /** A limb of cloth that hangs from the point (px, py) of its drawing. */
  const cloth = (name: string, holder: string, x: number, y: number, z: number, px: number, py: number, swing: number, art: Forms, grow?: number) =>
    limb(name, holder, x + px, y + py, z, art, { ox: -px, oy: -py, swing, grow });
  // The forearm has the highest z of these, so the hand closes over the weapon.
  const near = [
    limb('armN', 'torso', -22 * w, -58, 70, upperArm(L, true), isBow && { hold: { on: 'toolF', at: [-62, 0], fore: 'foreN', bend: -1 } }),
    limb('foreN', 'armN', 0, 29, 73, foreArm(L, true)),
    limb('dropN', 'foreN', 0, 16, 71, drop(L, true), { hang: 12 }),
    limb('tool', 'foreN', 0, 36, behind ? 2 : 72, WEAPON[isBow ? 'none' : weapon](L, true)),
    ...(hanging
      ? [limb('lamp', 'tool', hanging.x, hanging.y, behind ? 2.1 : 72.1, hanging.art(L), { ox: -hanging.x, oy: -hanging.y, hang: hanging.hang })]
      : []),
  ];
  // The far hand grips the near weapon only if it isn't needed for a bow or a thing of its own.
  // All of these lie below the torso's z of 50, so the body covers the shoulder.
  const far = [
    limb(
      'armF',
      'torso',
      22 * w,
      -58,
      10,
      upperArm(L, false),
      !isBow && !L.off && { hold: { on: 'tool', at: [0, GRIP[weapon] ?? -30], fore: 'foreF', bend: -1 } },
    ),
    limb('foreF', 'armF', 0, 29, 9, foreArm(L, false)),
    limb('dropF', 'foreF', 0, 16, 8.5, drop(L, false), { hang: 12 }),
    limb('toolF', 'foreF', 0, 36, 8, WEAPON[isBow ? 'bow' : (L.off ?? 'none')](L, isBow && show.toolF === 'drawn')),
  ];
  return [
    limb('hip', undefined, 0, -66, 0),
    limb('torso', 'hip', 0, 0, 50, torso(L)),
    limb('belt', 'torso', 0, 0, 55, belt(L)),
    limb('gourd', 'torso', 0, 0, 56, gourd(L)),
    limb('mantle', 'torso', 0, 0, 58, mantle(L)),
    limb('beads', 'torso', 0, 0, 59, beads(L)),
    cloth('sash', 'torso', 0, 0, 45, 8, 0, 84, sash(L, flow)),
    cloth('cape', 'torso', -4, -62, 5, 0, 0, L.cape === 'scarf' ? 34 : 47, CAPE[L.cape ?? 'none'](L, flow), 0.22),
    ...PACK[L.pack ?? 'none'](L, flow).map((thing, i) => limb(`pack${i}`, 'torso', -8, -40, 1.5 + i * 0.1, thing, { r: thing.rot })),
    limb('legF', 'hip', 10 * w, 0, 20, leg(L, false)),
    limb('footF', 'legF', 0, 54, 19, foot(L, false)),
    limb('legN', 'hip', -9 * w, 0, 22, leg(L, true)),
    limb('footN', 'legN', 0, 54, 21, foot(L, true)),
    cloth('skirt', 'hip', 0, -4, 40, 0, 0, 4, skirt(L, flow)),
    limb('head', 'torso', 2, -70, 60, null, { s: (L.head ?? 1) * 0.96 }),
    hair
      ? cloth('hairB', 'head', 2, -42, 3, hair[0], hair[1], hair[2], HAIR_BACK[L.back ?? 'cap'](L.hair, flow, L), hair[3])
      : limb('hairB', 'head', 2, -42, 3, HAIR_BACK[L.back ?? 'cap'](L.hair, flow, L)),
    limb('face', 'head', 2, -42, 61, face({ ...L, ...FACES[show.face ?? 'own'] })),
    L.beard === 'long'
      ? cloth('beard', 'head', 2, -42, 62, 12, 24, 21, BEARD.long(L.beardColor ?? L.hair, flow, L))
      : limb('beard', 'head', 2, -42, 62, BEARD[L.beard ?? 'none'](L.beardColor ?? L.hair, flow, L)),
    limb('mask', 'head', 2, -42, 62.5, MASK[L.mask ?? 'none'](L)),
    limb('hairF', 'head', 2, -42, 63, HAIR_FRONT[L.front ?? 'swept'](L.hair, flow, L)),
    ...(hat ? [cloth('flies', 'head', 2, -42, 63.5, hat[0], hat[1], hat[2], hat[3](L, flow))] : []),
    limb('hat', 'head', 2, -42, 64, HAT[L.hat ?? 'none'](L)),
    // the arm that only grips the weapon comes last
    ...(isBow ? [...far, ...near] : [...near, ...far]),
  ];
}

/**
 * A finished pose is known by its joints; any other object counts as a posture and is converted
 * first.
 */
const turnedTo = (pose: string | Posture | Pose, L: Look) =>
  typeof pose === 'string' ? poseOf(pose, L) : 'joints' in pose ? (pose as Pose) : posed(pose as Posture, L);
/** The box around the figure in a pose, or around some of its limbs: left, top, right, bottom. */
export function spanOf(L: Look, pose: string | Posture | Pose, only?: readonly string[]): [number, number, number, number] {
  const p = turnedTo(pose, L);
  const parts = limbs(L, p.flow, p.show);
  const where = solve(parts, p);
  // All four corners of each limb's box are turned, since any of them may end up outermost. The
  // result encloses these turned boxes, so it can be somewhat larger than the drawing itself.
  const corners = parts
    .filter(part => part.area && (!only || only.includes(part.name)))
    .flatMap(({ name, area, ox = 0, oy = 0 }) => {
      const [a, b, c, d, e, f] = where[name];
      const [x, y, w, h] = bounds(area);
      const box = [x, x + w].flatMap(left => [y, y + h].map(top => [left + ox, top + oy]));
      // The six numbers are in SVG order: x is a * left + c * top + e. With a quarter turn (0, 1,
      // -1, 0, 0, 0) the corner (10, 0) lands on (0, 10).
      return box.map(([left, top]) => [a * left + c * top + e, b * left + d * top + f]);
    });
  const [xs, ys] = [0, 1].map(i => corners.map(corner => corner[i] * (L.size ?? 1)));
  // If no limb is left after the filter, the result is Infinity and -Infinity, not an empty box at
  // zero.
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

interface Manner {
  flip?: boolean;
  /** Width of the contour: more for small pictures. */
  line?: number;
  /**
   * Takes the place of the pose's own flow. With neither given, the default of 0.25 in limbs
   * applies.
   */
  flow?: number;
  /** Names of the limbs to draw; all when left out. */
  only?: readonly string[];
}
/** The figure in a pose, by name or as in moves.ts. */
export function hero(L: Look, pose: string | Posture | Pose = 'wait', o: Manner = {}): string {
  const p = turnedTo(pose, L);
  const parts = limbs(L, o.flow ?? p.flow, p.show);
  const where = solve(parts, p);
  const line = o.line ?? 5;
  const k = L.size ?? 1;
  // The filter makes a new array, so sorting doesn't disturb the joint order in parts. Joints
  // without a drawing drop out only here, after solve has used them.
  const drawn = parts
    .filter(x => x.art && (!o.only || o.only.includes(x.name)))
    .sort((a, b) => a.z - b.z)
    .map(x => {
      const matrix = where[x.name].map((v, i) => (i < 4 ? Math.round(v * 1e4) / 1e4 : n1(v))).join(' ');
      // SVG applies the translation first: it brings the hanging point to the origin, and the
      // matrix then turns the drawing about it. For the tail, (24, 46) moves (-24, -46) to (0, 0).
      return { ...x, transform: `matrix(${matrix})${x.ox || x.oy ? ` translate(${x.ox ?? 0} ${x.oy ?? 0})` : ''}` };
    });
  const contour = drawn.filter(x => x.ink).map(x => path(x.ink, INK, { transform: x.transform }));
  const ink = group(contour.join(''), {
    fill: INK,
    stroke: INK,
    'stroke-width': line * 1.7,
    'stroke-linejoin': 'round',
    transform: `translate(${-line * 0.4} ${line * 0.5})`,
  });
  // Scaling and mirroring work about (0, 0), so the feet stay where they are. The contour is
  // inside the group and grows and flips along.
  return group(ink + drawn.map(x => group(x.art, { transform: x.transform })).join(''), {
    transform: o.flip ? `scale(${-k} ${k})` : k !== 1 ? `scale(${k})` : undefined,
  });
}

/** The figure moved so that its face lies where a hero's face lies, 172 above (8, 0): for tiles, cards and medallions. */
export function portrait(L: Look, o: Manner = {}, pose: string | Posture = { armN: 20, armF: -20, tool: 170, flow: 0.3 }): string {
  // A person's face already lies in the right place. For beasts the given pose is ignored and wait
  // is used.
  if (!L.beast) return hero(L, pose, o);
  const [x, y, s] = BEASTS[L.beast].face;
  // The shift makes up for the scale: with x = 20 and s = 1.5 it is 8 - 30 = -22, and the face at
  // 20 * 1.5 = 30 ends at 8.
  return at(8 - x * s, -172 - y * s, hero(L, 'wait', o), s);
}
