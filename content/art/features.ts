// Pictures that single features ask for: ways to things, tasks, face frames, hubs, prices, the signs of weapons, manuals and maps.
import { C, QUALITIES } from '../../src/rules/colours';
import { type Building, building } from './buildings';
import { centred, type Family, piece } from './family';
import { portrait } from './hero';
import { itemIcon, MATERIAL, type Material, plainIcon, thing } from './icon';
import { KIT } from './kit';
import { keepsake, spelled } from './objects';
import { hasOutline } from './outlines';
import { personOf } from './people';
import { drawPlace } from './places';
import { at, circle, clip, glow, mix, notched, path, pts, stroke, svg } from './shape';
import { star, TILE } from './tile';
import type { Picture } from './types';

/**
 * Inner is drawn around (0, 0), the middle of the tile, so everything placed through this helper
 * uses offsets from the centre.
 */
const icon = (inner: string) => centred('ways', TILE, TILE, inner);
const set = (name: string, material: Material, size = 85) => itemIcon(name, material, size);

// ---- signs of the interface: any outline, in lantern gold or in a material ----

function sign(name: string): Picture | undefined {
  // The whole name is tried first, then the name without its last word: with an outline
  // water-drop, water_drop comes out in gold, while water_drop_jade finds no outline of its own
  // and becomes water-drop in jade.
  const words = name.split('_');
  // The cast proves nothing yet, as the last word may be part of the outline's name. It is used as
  // a material only after the check against MATERIAL below.
  const last = words[words.length - 1] as Material;
  const plain = words.join('-');
  if (hasOutline(plain)) return centred('signs', 56, 56, plainIcon(plain, 46, C.goldHi, C.line));
  const coloured = words.slice(0, -1).join('-');
  // When the last word is no material or the shorter name has no outline, the result is undefined,
  // which lets a later family try the path.
  return last in MATERIAL && hasOutline(coloured) ? centred('signs', 56, 56, plainIcon(coloured, 46, mix(MATERIAL[last], '#ffffff', 0.2), C.line)) : undefined;
}
/** The five hubs of the bottom bar: as they are, and chosen. */
const HUBS = ['temple-gate', 'meditation', 'lantern-flame', 'ninja-heroic-stance', 'mountains'];
/**
 * n counts from 0, while the file names count from 1. Both states share one 72 by 72 canvas, so
 * the chosen sign grows from 52 to 62 without changing the size of the picture.
 */
const hub = (n: number, chosen: boolean) => centred('signs', 72, 72, plainIcon(HUBS[n], chosen ? 62 : 52, chosen ? '#ffdf98' : '#9fb9ae', C.line, 46));

// ---- ways to things: the house where they are found, or what one does ----

const WAYS: Readonly<Record<string, Building | readonly [string, Material]>> = {
  3: ['hourglass', 'gold'],
  7: 'pagoda',
  19: 'ring',
  33: ['lotus', 'jade'],
  51: 'farm',
  54: 'cave',
  70: 'gate',
  71: ['gem-pendant', 'violet'],
  73: 'pavilion',
  74: 'tent',
  77: 'watch',
  82: 'cave',
  113: ['envelope', 'paper'],
  116: ['crown', 'gold'],
  201: ['ninja-heroic-stance', 'steel'],
  202: 'forge',
  203: 'tent',
  204: 'inn',
  205: 'board',
  206: 'stall',
  207: ['cycle', 'jade'],
  208: ['meditation', 'leaf'],
  209: 'hall',
  210: ['shaking-hands', 'gold'],
  212: ['gem-pendant', 'water'],
  213: 'library',
  214: 'cart',
  215: 'tent',
  216: ['laurels-trophy', 'gold'],
};
function way(id: string): Picture | undefined {
  // An id without an entry gets the golden compass, so each number that the pattern lets through
  // has a picture.
  const what = WAYS[id] ?? ['compass', 'gold'];
  // A plain string names a building and a pair names an outline with its material. The pagoda has
  // a smaller scale than the other buildings.
  return icon(typeof what === 'string' ? at(0, 40, building(what, what === 'pagoda' ? 0.34 : 0.48)) : set(what[0], what[1] as Material));
}
/**
 * Subtracting (n - 1) / 2 keeps the row centred: three stars stand at -17, 0 and 17, two at -8.5
 * and 8.5. Zero gives an empty string.
 */
const stars = (n: number, y: number) => Array.from({ length: n }, (_, i) => star((i - (n - 1) / 2) * 17, y, 9)).join('');
/** Kinds of tasks, by the hundreds of their numbers: see T_… in src/rules/constants.ts. */
const TASKS: readonly (readonly [string, Material])[] = [
  ['paper-lantern', 'blood'],
  ['crossed-swords', 'steel'],
  ['flying-flag', 'blood'],
  ['pagoda', 'jade'],
  ['old-wagon', 'wood'],
  ['treasure-map', 'paper'],
  ['shopping-bag', 'wood'],
  ['stone-path', 'bone'],
  ['envelope', 'paper'],
  ['anvil-impact', 'steel'],
  ['meeple-group', 'jade'],
  ['shaking-hands', 'gold'],
  ['trophy-cup', 'gold'],
  ['upgrade', 'gold'],
  ['herbs-bundle', 'leaf'],
  ['shopping-bag', 'cloth'],
  ['gem-pendant', 'violet'],
  ['paper-lantern', 'gold'],
];
/**
 * Only the hundreds count: 1234 gives 12, the trophy cup. The remainder makes numbers past the end
 * of the list start again, so 1800 gets the first lantern.
 */
const task = (kind: string) => icon(set(...TASKS[Math.floor(Number(kind) / 100) % TASKS.length]));
/** Names that achievements earn: a lamp that grows. */
const title = (n: number) =>
  icon(
    glow(0, 0, 30 + n * 2, 30 + n * 2, '#ffc860', 0.4 + n * 0.04) + at(0, 46, building('lamp', 0.28 + n * 0.011)) + stars(Math.min(5, Math.ceil(n / 3)), 44),
  );

// ---- frames round a face: the further the realm, the richer ----

function faceFrame(n: number): Picture {
  // A new quality comes about every 2.4 realms, from 1 up to 8: realm 2 still has 1, realm 3 has
  // 2, and realm 17 is the first with 8.
  const quality = Math.min(8, 1 + Math.floor(n / 2.4));
  const k = QUALITIES[quality];
  const [r, w] = [58, 140];
  // The even-odd rule turns the inner circle of each pair into a hole, so the face shows through.
  // The dark band reaches from 49 to 61 and the coloured one from 52 to 58, which leaves a dark
  // edge on both sides.
  const ring =
    path(circle(0, 0, r + 3) + circle(0, 0, r - 9), C.line, { 'fill-rule': 'evenodd' }) +
    path(circle(0, 0, r) + circle(0, 0, r - 6), k.main, { 'fill-rule': 'evenodd' }) +
    path(circle(0, 0, r - 1), 'none', { stroke: k.hi, 'stroke-width': 2 });
  // Each copy is moved up to the rim and then turned about the centre, so it points outwards. With
  // the default start the first one is at the top. A count of zero or less gives no ornaments, as
  // for realm 1.
  const around = (count: number, draw: (i: number) => string, from = -90) =>
    Array.from({ length: count }, (_, i) => `<g transform="rotate(${from + 90 + (i * 360) / count}) translate(0 ${-r})">${draw(i)}</g>`).join('');
  // The counts below start low again whenever a richer piece joins: realm 5 has 8 beads, realm 6
  // has 4 pieces, realm 9 has 10, and realm 10 has 6 with one flame on top. They are even, so that
  // two alternating kinds never meet side by side where the circle closes.
  const bead = path(circle(0, 0, 5), k.hi, { stroke: C.line, 'stroke-width': 2.4 });
  const leaf =
    path('M0 -11C8 -4 8 5 0 10C-8 5 -8 -4 0 -11Z', k.main, { stroke: C.line, 'stroke-width': 2.6 }) +
    path('M0 -8V7', 'none', { stroke: k.hi, 'stroke-width': 1.6 });
  const flame = at(
    0,
    1,
    path('M2 -22C14 -12 13 2 6 8H-6C-14 0 -12 -8 -5 -14C-4 -10 -2 -8 0 -8C3 -12 4 -16 2 -22Z', k.hi, {
      stroke: C.line,
      'stroke-width': 4,
      'stroke-linejoin': 'round',
    }),
    0.55,
  );
  // more of the same from realm to realm, then something richer
  const ornaments =
    n < 6
      ? around(2 * (n - 1), () => bead)
      : n < 10
        ? around(2 * (n - 4), i => (i % 2 ? bead : leaf))
        : n < 14
          ? around(2 * (n - 7), i => (i ? (i % 2 ? bead : leaf) : flame))
          : around(2 * (n - 11), i => (i % 2 ? leaf : flame));
  // Starts at realm 17, together with the highest quality. Twelve steps of 0.46 make 5.52 radians,
  // less than a full turn, so the brush ring stays open.
  const glowing =
    n > 16
      ? path(
          stroke(
            Array.from({ length: 13 }, (_, i) => [Math.cos(i * 0.46) * (r + 7), Math.sin(i * 0.46) * (r + 7)]),
            9,
            0.4,
            0,
            0.4,
          ),
          k.hi,
          { opacity: 0.8 },
        )
      : '';
  // The order is the stacking: the glow lies behind the ring, and the ornaments cover the ring's
  // edge.
  return centred('faces', w, w, glowing + ring + ornaments);
}

// ---- a few that follow a number ----

/** What one gets for real money: a growing pile of ingots. */
const pile = (n: number) => {
  // The places are listed roughly from the ground up, so a small pile doesn't float. Up to 3 the
  // number is the count; from 4 on two more are added, so 4 shows 6 ingots. The list ends at ten,
  // and 0 still shows one.
  const places = pts('0,30 -30,34 30,34 -15,10 16,10 -44,12 44,12 0,-12 -28,-10 28,-10').slice(0, Math.max(1, n + (n > 3 ? 2 : 0)));
  // Sorting by height draws the upper ingots first, so the lower ones overlap them as nearer
  // things do.
  return centred(
    'ways',
    150,
    120,
    glow(0, 10, 70, 50, '#ffd88c', 0.35 + n * 0.06) +
      [...places]
        .sort((a, b) => a[1] - b[1])
        .map(([x, y]) => at(x, y, thing('ingot', n < 3 ? 70 : 54)))
        .join(''),
  );
};
/**
 * The heights of the layers are shares of h, so one description serves both the low and the tall
 * windows. n goes to drawPlace and selects what is seen.
 */
const window = (n: number, w: number, h: number): Picture => ({
  svg: svg(
    w,
    h,
    drawPlace(n, {
      w,
      h,
      marks: [],
      layers: [
        { depth: 0.12, height: h * 0.5, count: 4, step: 4, kind: 'pillar' },
        { depth: 0.4, height: h * 0.3, count: 4, step: 4 },
      ],
    }),
  ),
  size: [w, h],
  opaque: true,
  scale: 1.3,
  group: 'windows',
});
/** A band with a face on it: weapons, gates, formations. */
const shieldOf = (name: string, material: Material, ground: string) => {
  const d = notched(-48, -48, 96, 96, 14);
  // The ground covers the inner half of the dark outline and leaves 3 units outside. The brush
  // stroke runs from -60 to 60, wider than the band, so it has to be clipped.
  return icon(
    path(d, C.line, { stroke: C.line, 'stroke-width': 6 }) +
      path(d, ground) +
      clip(d, path(stroke(pts('-60,40 0,24 60,30'), 40, 0.6, 0.4), C.night, { opacity: 0.3 })) +
      set(name, material, 70),
  );
};
const GROUNDS = ['#2f6068', '#7e3a2c', '#2c5078', '#55408a', '#7a5a24', '#3f6a3f'];
/**
 * Each list wraps by its own length. With five signs and six grounds, 0 and 5 share sign and
 * material but differ in ground, and a combination returns only after 30. n must not be negative.
 */
const numbered = (list: readonly string[], materials: readonly Material[]) => (n: number) =>
  shieldOf(list[n % list.length], materials[n % materials.length], GROUNDS[n % GROUNDS.length]);
const ELEMENTS = ['metal-bar', 'oak-leaf', 'water-drop', 'flame', 'mountains'] as const;
/**
 * Paired with ELEMENTS by position: a change of order or length in one list needs the same change
 * in the other.
 */
const OF_ELEMENTS: readonly Material[] = ['gold', 'leaf', 'water', 'blood', 'wood'];
const element = numbered(ELEMENTS, OF_ELEMENTS);
/** Frames round a weapon by how often it was quenched, or around a keepsake by its tier. */
const rim = (quality: number) => {
  // Callers pass numbers taken from file names, so they are held between 1 and 8 before they index
  // QUALITIES.
  const k = QUALITIES[Math.max(1, Math.min(8, quality))];
  // Only outlines are drawn, so whatever lies inside the frame stays visible. The coloured line is
  // narrower than the dark one beneath it, which leaves 1.8 dark units on either side.
  return piece(
    'tiles',
    120,
    120,
    path(notched(4, 4, 112, 112, 16), 'none', { stroke: C.line, 'stroke-width': 8 }) +
      path(notched(4, 4, 112, 112, 16), 'none', { stroke: k.main, 'stroke-width': 4.4 }) +
      path(notched(10, 10, 100, 100, 14), 'none', { stroke: k.hi, 'stroke-width': 1.4, opacity: 0.7 }),
    { border: [28, 28, 28, 28] },
  );
};
const disc = (quality: number) => {
  const k = QUALITIES[Math.max(1, Math.min(8, quality))];
  return centred(
    'tiles',
    120,
    120,
    path(circle(0, 0, 57), C.line) +
      path(circle(0, 0, 54), mix(k.main, C.night, 0.4)) +
      glow(0, 0, 50, 50, k.hi, 0.4) +
      path(circle(0, 0, 51), 'none', { stroke: k.main, 'stroke-width': 3 }),
  );
};
/** Five steps in each of the colours that follow one another. */
const difficulty = (n: number) => {
  // The colour follows n * 0.7 rounded up and stops at 7, while the stars run from one to five and
  // start again: 5 has colour 4 and five stars, 6 has colour 5 and one star.
  const { main, hi } = QUALITIES[Math.min(7, Math.ceil(n * 0.7))];
  const ground = path(circle(0, 0, 44), C.line) + path(circle(0, 0, 41), mix(main, C.night, 0.3));
  return centred('marks', 96, 96, ground + plainIcon('mountains', 58, hi, C.line) + stars(1 + ((n - 1) % 5), 36));
};
/**
 * The keys are text because the captured digits keep their leading zeros. The values are
 * functions, so a picture is drawn only when its path is asked for.
 */
const SPECIAL: Readonly<Record<string, () => Picture>> = {
  '0004': () => rim(5),
  '0005': () => rim(4),
  '0006': () => rim(3),
  '0007': () => rim(6),
  '0020': () => disc(6),
  '0021': () => disc(3),
  '0022': () => disc(5),
  '0023': () => disc(4),
};
const OUTCOME: Readonly<Record<string, readonly [string, Material]>> = {
  '108': ['footsteps', 'leaf'],
  '109': ['crossed-swords', 'steel'],
  '110': ['open-chest', 'wood'],
  '111': ['meditation', 'jade'],
  '112': ['treasure-map', 'paper'],
};

/** Somebody says it with his face. */
const MOODS = ['smile', 'round', 'fierce', 'closed', 'pain'] as const;
function emoji(n: number): Picture | undefined {
  const who = personOf(String([10001, 10045, 10034, 10024, 10058, 10041, 10035, 10048][n % 8]));
  if (!who || who.look.beast) return undefined;
  // Person, eyes and mouth repeat after 8, 5 and 4 numbers, so the same face comes back only after
  // 40. The copy leaves the person's own look unchanged for other pictures.
  const look = { ...who.look, eyes: MOODS[n % 5], mouth: (['shout', 'calm', 'grim', 'smirk'] as const)[n % 4], size: 1 };
  return icon(at(-6, 178, portrait(look, { line: 4.5 }), 0.98));
}

/**
 * Order matters when the list is searched from the top: ui/task/task_300 also fits the title
 * pattern below it, and fazhen004 also fits the wider fazhen pattern. The lazy \w*? leaves the
 * whole closing number to the capture, so a name ending in 12 gives 12 and not 2.
 */
export const FEATURES: readonly Family[] = [
  [/^ui\/sign\/(\w+)$/, sign],
  [/^ui\/(?:common2|changeImg)\/common2_([01])0([1-5])$/, (chosen, n) => hub(Number(n) - 1, chosen === '1')],
  [/^icon\/obtainWay\/obtainWay_(\d+)$/, way],
  [/^(?:icon\/pet|icon\/item|ui\/task)\/task_(\d+)$/, task],
  [/^ui\/task\/\w*?_?(\d+)$/, n => title(Number(n))],
  [/^ui\/photo\/\w*?(\d+)$/, n => faceFrame(Number(n))],
  [/^ui\/vip\/topup_(\d+)$/, n => pile(Number(n))],
  [
    /^ui\/specialequip\/specialequip_icon_(\d{4})$/,
    id => {
      // People have five digits, so 0001 asks for 10001. An unknown person or a beast gives no
      // keepsake.
      const who = personOf(`1${id}`);
      return who && !who.look.beast ? keepsake(who.look) : undefined;
    },
  ],
  [/^ui\/specialequip\/specialequip_(\d{4})$/, n => SPECIAL[n]?.()],
  [/^ui\/shenbing\/shenbing_20(0[89]|1[0-3])$/, n => rim(Number(n) - 6)],
  [/^ui\/shenbing\/shenbing_100([5-8])$/, n => element(Number(n) - 5)],
  [/^ui\/shenbing\/shenbing_30(\d\d)$/, n => disc(Number(n))],
  [/^ui\/(?:shenbing\/shenbing_20(?:19|20)|petbox\/petbox_066)$/, () => KIT.paper()],
  [/^ui\/xinfa\/xinfa_00([1-5])$/, n => KIT[`bar_${['gold', 'hp', 'exp', 'foe', 'energy'][Number(n) - 1]}`]()],
  [/^ui\/xinfa\/xinfa_10([1-5])$/, n => element(Number(n) - 1)],
  [/^ui\/dantian\/dantian_[23]0([1-5])$/, n => element(Number(n) - 1)],
  [/^ui\/fazhen\/fazhen00([4-6])$/, n => KIT[`medal_${7 - Number(n)}`]()],
  [/^ui\/fazhen\/\w*?(\d+)$/, n => element(Number(n))],
  [/^ui\/dailycopy\/dailycopy_0(\d\d)$/, n => difficulty(Number(n) - 19)],
  [/^ui\/trialroad\/trialroad_00(\d)$/, n => window(Number(n) * 9, 360, 200)],
  [/^ui\/minigame_pata\/\w*?(\d+)$/, n => window(Number(n) * 5 + 1, 360, 400)],
  [/^ui\/gecao\/gecao_002$/, () => window(2, 692, 368)],
  [/^ui\/yao\/yao_0(\d\d)$/, n => rim({ '04': 2, '05': 3, '02': 4, '03': 5, '01': 6, '12': 7 }[n] ?? 1)],
  [/^ui\/tanbao\/tanbao_(1\d\d)$/, n => OUTCOME[n] && icon(set(...OUTCOME[n]))],
  [/^ui\/train\/\w+$/, () => icon(set('anvil-impact', 'steel'))],
  // what a table names for a feature says itself what it shows: tanbao_open_chest_wood
  [
    /^ui\/(?:expedition|tanbao|task|vip|xinfa|main|gift)\/(\w+)$/,
    code => {
      // This pattern also fits numbered names such as topup_3, so it stands after the families
      // that draw those.
      const drawn = spelled(code);
      return drawn ? icon(drawn) : undefined;
    },
  ],
  [/^icon\/emoji\/\w*?(\d+)$/, n => emoji(Number(n))],
];
