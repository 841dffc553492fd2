// Small pictures that tables and code ask for by number: frames and badges by quality, camps, attributes, medals, boxes, marks.
import { C, CAMP_NAMES, CAMPS, QUALITIES } from '../../../src/rules/colours';
import { hasOutline } from '../draw/outlines';
import { at, circle, clip, glow, linear, mix, notched, path, pts, stroke } from '../draw/shape';
import { centred, pictures, piece } from '../family';
import { numbered } from '../paths';
import { emblem, itemIcon, MATERIAL, type Material, plainIcon, thing } from '../things/icon';
import { cardGround, star, TILE, tileFrame, tileGround } from '../things/tile';
import type { Picture } from '../types';
import { KIT } from './kit';

/**
 * Keeps a number from a path within the qualities 1 to 8, as the drawings below look it up in
 * QUALITIES without a check: 0 becomes 1 and 12 becomes 8.
 */
const held = (quality: number) => Math.max(1, Math.min(8, quality));

// ---- by quality ----

const tile = (inner: string) => piece('tiles', TILE, TILE, inner);
/**
 * The star of the eighth quality is white. The others blend their own colour with gold, and from 5
 * upward with more of it, 0.45 instead of 0.2.
 */
const starOf = (quality: number) =>
  centred('tiles', 30, 30, star(0, 0, 13, quality === 8 ? '#ffffff' : mix(QUALITIES[quality].main, '#ffe08a', quality < 5 ? 0.2 : 0.45)));
/**
 * Has the box and size of starOf, so a row can swap one for the other without moving anything.
 */
const DARK_STAR = () => centred('tiles', 30, 30, star(0, 0, 13, '#33454a'));
/** Plate for the awakening level, on the lower left of a tile. */
const awake = (quality: number) => {
  const k = QUALITIES[quality];
  // The slanted ends reach 7 inward at most and lie within the side margins of 12, so a longer
  // level widens just the middle.
  return piece(
    'tiles',
    48,
    30,
    path('M4 2H44L47 15L44 28H4L1 15Z', k.lo, { stroke: C.line, 'stroke-width': 3 }) +
      path('M7 5H41L43.5 15L41 25H7L4.5 15Z', 'none', { stroke: k.main, 'stroke-width': 2 }),
    { border: [12, 8, 12, 8] },
  );
};
/** Ring and ground for round pictures. */
const roundGround = (quality: number) => {
  const k = QUALITIES[quality];
  const g = linear([
    [0, mix(k.main, k.hi, 0.2)],
    [1, k.lo],
  ]);
  return centred('tiles', TILE, TILE, g.def + path(circle(0, 0, 52), C.line) + path(circle(0, 0, 49), g.url));
};
/**
 * Two circles in one path with the even-odd rule leave a hole, so the picture under the ring stays
 * visible. With r = 50 the dark band covers 43 to 53 and the coloured one 45 to 50, which leaves a
 * dark edge on both sides; the thin bright line runs at 49.2.
 */
const ring = (colour: string, hi: string, r = 50) =>
  path(circle(0, 0, r + 3) + circle(0, 0, r - 7), C.line, { 'fill-rule': 'evenodd' }) +
  path(circle(0, 0, r) + circle(0, 0, r - 5), colour, { 'fill-rule': 'evenodd' }) +
  path(circle(0, 0, r - 0.8), 'none', { stroke: hi, 'stroke-width': 1.4 });
const roundFrame = (quality: number) => centred('tiles', TILE, TILE, ring(QUALITIES[quality].main, QUALITIES[quality].hi));
/** Chevrons: how often a piece of gear was refined. */
const chevrons = (quality: number, n: number) =>
  centred(
    'tiles',
    36,
    36,
    Array.from({ length: n }, (_, i) =>
      path('M-12 6L0 -6L12 6V11L0 0L-12 11Z', QUALITIES[quality].main, {
        stroke: C.line,
        'stroke-width': 2.4,
        transform: `translate(0 ${(i - (n - 1) / 2) * 9 - 2})`,
      }),
    ).join(''),
  );
/** A cut gem in the colour of the quality: stands for its name. */
const gem = (quality: number) => {
  const k = QUALITIES[quality];
  // One outline does three jobs: stroked wide for the dark edge, filled for the body, and as the
  // clip. The facets can therefore be rough shapes that run past the gem.
  const d = 'M-22 -8L-12 -18H12L22 -8L0 20Z';
  return centred(
    'tiles',
    56,
    48,
    path(d, C.line, { stroke: C.line, 'stroke-width': 7, 'stroke-linejoin': 'round' }) +
      path(d, k.main) +
      clip(
        d,
        path('M-30 -30H-6L0 22L-30 22Z', k.lo, { opacity: 0.55 }) +
          path('M4 -20H30V-8L0 20Z', k.hi, { opacity: 0.45 }) +
          path('M-22 -8H22', 'none', { stroke: k.hi, 'stroke-width': 1.6 }),
      ),
  );
};
/** The torn corner over a tile that marks a shard. */
const shard = (quality: number) => {
  const k = QUALITIES[quality];
  // The picture has the full size of a tile and is empty outside the lower left corner, so it can
  // be laid over a tile at the same place.
  return tile(
    path('M5 66L20 76L28 92L44 96L50 107H16A10 10 0 0 0 6 97Z', k.lo, { stroke: C.line, 'stroke-width': 2.4, 'stroke-linejoin': 'round' }) +
      at(22, 92, path('M-9 -4L-2 -10L9 -5L6 7L-6 9Z', k.hi, { stroke: C.line, 'stroke-width': 2.4 })),
  );
};
/** Ribbon or box of a gift by its quality. */
const gift = (quality: number) => {
  // Unlike its neighbours this is called without held: the pattern admits 026 to 032 alone, and
  // taking 25 away gives 1 to 7.
  const k = QUALITIES[quality];
  return piece(
    'gifts',
    150,
    60,
    path('M3 4H147L138 30L147 56H3L12 30Z', k.lo, { stroke: C.line, 'stroke-width': 4, 'stroke-linejoin': 'round' }) +
      path('M12 9H138L130 30L138 51H12L20 30Z', 'none', { stroke: k.main, 'stroke-width': 2.4 }),
    { border: [30, 10, 30, 10] },
  );
};
const card = (quality: number) => piece('cards', 150, 216, cardGround(150, 216, quality), { border: [24, 24, 24, 40] });

// ---- camps, attributes ----

const camp = (n: number, lit: boolean): Picture => {
  // Camps count from 1 here. A number outside 1 to 4 isn't an error: it gives the neutral sign
  // with the lantern flame, and 0 is used for that on purpose in NAMED. In the common4 numbers the
  // third digit tells lit from unlit, so 1603 is camp 3 lit and 1613 the same camp unlit.
  if (n < 1 || n > 4)
    return centred(
      'camps',
      60,
      60,
      path(circle(0, 0, 28), C.line) +
        path(circle(0, 0, 25), lit ? C.gold : C.off) +
        path(circle(0, 0, 21), C.lacquer) +
        plainIcon('lantern-flame', 38, lit ? C.goldHi : C.lightSoft),
    );
  const name = CAMP_NAMES[n - 1];
  // The unlit sign keeps the outer radius of 28, so it takes the same room. Its emblem shrinks to
  // 24 and is faint, over a circle in the camp's dark colour mixed with night.
  return centred(
    'camps',
    60,
    60,
    lit
      ? emblem(name, 28)
      : `${path(circle(0, 0, 28), C.line) + path(circle(0, 0, 24), mix(CAMPS[name].lo, C.night, 0.45))}<g opacity="0.55">${emblem(name, 24)}</g>`,
  );
};
/** The light of a camp behind a place in the line. */
const halo = (n: number) => {
  // Counts from 0, unlike camp. The patterns take 2 away, so team_052 to team_055 give 0 to 3; a
  // digit outside these is held to the nearest camp.
  const k = CAMPS[CAMP_NAMES[Math.max(0, Math.min(3, n))]];
  return centred('camps', 60, 60, glow(0, 0, 30, 30, k.hi, 0.9) + emblem(CAMP_NAMES[Math.max(0, Math.min(3, n))], 19));
};
/**
 * Gives a function, so the table below holds recipes and draws an attribute only when it is looked
 * up and called.
 */
const small = (outline: string, material: Material) => () => centred('attributes', 44, 44, itemIcon(outline, material, 36));
/**
 * The keys are the digits as they stand in the path, zeros included: '008' is found, 8 would not
 * be. The pattern for team pictures also fits 052 to 055, which belong to halo, so those numbers
 * must not be used here.
 */
const ATTRIBUTES: Readonly<Record<string, () => Picture>> = {
  '008': small('hearts', 'blood'),
  '011': small('broadsword', 'steel'),
  '009': small('scale-mail', 'wood'),
  '010': small('lotus', 'water'),
  '023': small('wingfoot', 'leaf'),
  '028': small('archery-target', 'gold'),
  '029': small('dodge', 'jade'),
  '026': small('bullseye', 'blood'),
  '030': small('chain-mail', 'violet'),
  '024': small('turtle', 'water'),
  '025': small('fist', 'gold'),
  '027': small('sword-slice', 'blood'),
  '064': small('turtle-shell', 'jade'),
};

// ---- marks and boxes ----

const mark =
  (outline: string, colour: string, size = 44) =>
  () =>
    centred('marks', size, size, plainIcon(outline, size * 0.82, colour, C.line));
/**
 * The cross is drawn for a box of 44 and scaled to the one asked for.
 */
const plus = (size: number) => () =>
  centred(
    'marks',
    size,
    size,
    at(0, 0, path('M-5 -19H5V-5H19V5H5V19H-5V5H-19V-5H-5Z', C.goldHi, { stroke: C.line, 'stroke-width': 5, 'paint-order': 'stroke' }), size / 44),
  );
/**
 * Ground and sign come from one colour, darkened with night for the first and lightened with white
 * for the second, so a new entry needs no second colour.
 */
const round = (outline: string, colour: string) => () =>
  centred(
    'marks',
    44,
    44,
    path(circle(0, 0, 21), C.line) + path(circle(0, 0, 18.5), mix(colour, C.night, 0.4)) + plainIcon(outline, 26, mix(colour, '#ffffff', 0.4), C.line, 30),
  );
const chest = (n: number) => () => {
  // Pictures common_017 to common_024 give n from 0 to 7, one wood for each. Any other number
  // falls back to the first.
  const wood = ['#a5532f', '#5f8a6a', '#4c7fa8', '#7a5aa8', '#b8492f', '#d0a03c', '#e2b565', '#f0c650'][n] ?? '#a5532f';
  // Recolours the finished markup by replacing the text of one colour. This works as long as the
  // chest is drawn with exactly #a5532f; change the wood there and it must change here too, or the
  // eight chests look alike.
  return centred('boxes', 84, 84, thing('chest', 80).replaceAll('#a5532f', wood));
};
/**
 * One shape for both: down is the same arrow turned by half a circle, in red instead of green.
 */
const arrow = (up: boolean) => () =>
  centred(
    'marks',
    32,
    32,
    path('M0 -13L12 1H5V12H-5V1H-12Z', up ? C.green : C.red, {
      stroke: C.line,
      'stroke-width': 3,
      'paint-order': 'stroke',
      transform: up ? undefined : 'rotate(180)',
    }),
  );
const equal = () =>
  centred('marks', 32, 32, path('M-11 -7H11V-1H-11ZM-11 4H11V10H-11Z', C.lightSoft, { stroke: C.line, 'stroke-width': 3, 'paint-order': 'stroke' }));
const verdict = (won: boolean) => () =>
  centred(
    'marks',
    60,
    60,
    won
      ? path(circle(0, 0, 27), C.line) + path(circle(0, 0, 24), C.red) + plainIcon('laurels', 42, C.goldHi)
      : path(circle(0, 0, 27), C.line) + path(circle(0, 0, 24), C.off) + plainIcon('broken-pottery', 36, C.pale),
  );
/**
 * The notch on the right goes 10 deep, from 128 to 118, and lies in the wider right margin of 24,
 * so longer words don't flatten it.
 */
const flag = (colour: string) => () =>
  piece(
    'marks',
    130,
    42,
    path('M2 2H128L118 21L128 40H2Z', colour, { stroke: C.line, 'stroke-width': 4, 'stroke-linejoin': 'round' }) +
      path('M7 7H118', 'none', { stroke: '#ffffff', 'stroke-width': 1.6, opacity: 0.35 }),
    { border: [12, 8, 24, 8] },
  );
/**
 * The name is looked up when the picture is drawn. KIT is typed with any string as its key, so the
 * compiler accepts a misspelt name here and the call then throws; check names against KIT by hand.
 */
const kit = (name: string) => () => KIT[name]();
const barOf = (name: string) => () => KIT[`bar_${name}`]();
/**
 * One colour gives the whole row: it is lightened at the top and left as it is at the foot. The
 * cut corners end at 12, inside the border of 20.
 */
const row = (colour: string, rim: string) => () => {
  const d = notched(2, 2, 156, 76, 10);
  const g = linear([
    [0, mix(colour, '#ffffff', 0.35)],
    [1, colour],
  ]);
  return piece(
    'rows',
    160,
    80,
    g.def + path(d, g.url, { stroke: rim, 'stroke-width': 2 }) + path(notched(7, 7, 146, 66, 10), 'none', { stroke: rim, 'stroke-width': 1, opacity: 0.5 }),
    { border: [20, 20, 20, 20] },
  );
};
/**
 * Hands over the function from KIT itself, so it is read while NAMED is being built and needs KIT
 * to be complete by then. The import sees to that.
 */
const medal = (n: number) => KIT[`medal_${n}`];
/**
 * A bare plate without a figure on it, unlike the three medals, which stand for one place each.
 */
const numberPlate = () => centred('marks', 56, 56, path(circle(0, 0, 24), '#8a7346') + path(circle(0, 0, 21), C.paper));
/** The stamp on something that is finished. */
const stampOf = kit('stamp');
/** Dusk where one field of a battle ends and the next begins. */
const seam = () => {
  // Darkest at the middle, 150 of 300, and clear at both ends, so it can lie across the line where
  // two fields meet and fade into each.
  const dusk = linear([
    [0, '#07151b', 0],
    [0.5, '#07151b', 0.9],
    [1, '#07151b', 0],
  ]);
  return piece('marks', 16, 300, dusk.def + path('M0 0H16V300H0Z', dusk.url));
};

/** Pictures by name, for those whose numbers follow no rule. */
const NAMED: Readonly<Record<string, () => Picture>> = {
  'common/common_006': kit('button_hot'),
  'common/common_007': kit('button_primary'),
  'common/common_013': kit('button_secondary'),
  'common/common_014': kit('button_primary'),
  'common/common_120': kit('button_hot'),
  'common/common_034': flag(C.red),
  'common/common_038': flag('#b8843c'),
  'common/common_047': plus(44),
  'common/common_056': kit('veil'),
  'common/common_061': kit('tick'),
  'common/common_084': arrow(true),
  'common/common_085': arrow(false),
  'common/common_087': flag('#3f8a5a'),
  'common/common_089': barOf('gold'),
  'common/common_090': barOf('hp'),
  'common/common_102': kit('veil'),
  'common/common_141': mark('padlock', C.goldHi, 48),
  'common/common_123': kit('tab_on'),
  'common/common_124': kit('divider'),
  'common/common_135': () => camp(0, true),
  'common/common_136': () => camp(1, true),
  'common/common_137': () => camp(2, true),
  'common/common_138': () => camp(3, true),
  'common/common_139': () => camp(4, true),
  'common/common_149': kit('bar_track'),
  'common/common_150': barOf('hp'),
  'common/common_1004': kit('ink'),
  'common/common_1008': kit('paper'),
  'common/common_1009': kit('plate'),
  'common/common_1012': mark('plain-arrow', C.goldHi),
  'common/common_1013': () =>
    centred(
      'marks',
      150,
      56,
      glow(0, 0, 72, 26, '#ffcf78', 0.7) +
        path(
          stroke(
            Array.from({ length: 11 }, (_, i) => [Math.cos(i * 0.56) * 62, Math.sin(i * 0.56) * 20]),
            6,
            0.1,
            0,
            0.5,
          ),
          C.goldHi,
        ),
    ),
  'common/common_1016': () => roundGround(5),
  'common/common_1017': () => roundGround(4),
  'common3/common3_036': flag('#3f7f86'),
  'common3/common3_037': flag('#b8492f'),
  'common3/common3_038': flag('#3f8a5a'),
  'common3/common3_1409': DARK_STAR,
  'battle/pip': kit('pip'),
  'battle/pip_on': kit('pip_on'),
  'battle/pips_full': kit('pips_full'),
  'battle/battle_013': () => centred('marks', 80, 24, path(stroke(pts('-36,2 -10,-1 14,2 36,-2'), 18, 0.2, 0, 0.45), '#0c2029', { opacity: 0.6 })),
  'battle/battle_022': kit('ink'),
  'battle/battle_025': flag('#3f8a5a'),
  // not played yet
  'battle/battle_060': () => centred('marks', 44, 44, path(circle(0, 0, 20), C.line) + path(circle(0, 0, 17), C.lacquer) + path(circle(0, 0, 6), C.off)),
  'battle/battle_061': verdict(true),
  'battle/battle_062': verdict(false),
  'battle/battle_067': seam,
  'arena/arena_017': verdict(true),
  'arena/arena_020': verdict(false),
  'arena/arena_046': mark('check-mark', C.green, 60),
  'petbox/petbox_011': arrow(false),
  'petbox/petbox_012': arrow(true),
  'petbox/petbox_028': equal,
  'petbox/petbox_042': round('ninja-mask', '#d9653b'),
  'petbox/petbox_043': round('teapot', '#8fbf5c'),
  'petbox/petbox_044': round('horse-head', '#6fb2d6'),
  'petbox/petbox_045': round('laurels', '#e2b565'),
  'ranking/ranking_001': medal(1),
  'ranking/ranking_002': medal(2),
  'ranking/ranking_003': medal(3),
  'ranking/ranking_004': numberPlate,
  'ranking/ranking_005': row('#f2d27a', '#a8742c'),
  'ranking/ranking_006': row('#d3ddd8', '#7d8f92'),
  'ranking/ranking_007': row('#e8b48c', '#8a4a2c'),
  'ranking/ranking_008': kit('paper'),
  'ranking/ranking_009': kit('paper_gold'),
  'gift/gift_3007': stampOf,
  'fengshen/fengshen_002': stampOf,
  'team/team_019': kit('plate'),
  'tanbao/tanbao_201': kit('paper_gold'),
  'tanbao/tanbao_202': kit('paper'),
  'tanbao/tanbao_203': row('#a9d0b4', '#4f7a58'),
  'tanbao/tanbao_304': kit('paper_gold'),
  'tanbao/tanbao_305': kit('paper'),
  'escortagency/escortagency_001': mark('horse-head', '#e8c690', 48),
  'escortagency/escortagency_002': mark('horse-head', '#ffd766', 48),
  'escortagency/escortagency_003': mark('horse-head', '#cfe0de', 48),
  'escortagency/escortagency_004': flag('#b8492f'),
  'escortagency/escortagency_005': flag('#3f7f86'),
  'escortagency/escortagency_006': flag('#8a5aa8'),
};
/** What draws a picture ui/common3/common3_1403, by the first two digits of its number; the last two are the quality. */
const SERIES: Readonly<Record<string, (n: number) => Picture>> = {
  // The number in a path is split in two: 1403 gives series 14 and quality 3. Most entries pass
  // the second half through held, so 00 draws quality 1 instead of failing.
  10: n => tile(tileGround(held(n))),
  11: n => tile(tileFrame(held(n))),
  // Series 12 and 13 repeat the ground and frame of 10 and 11, so a change to either shows under
  // both numbers.
  12: n => tile(tileGround(held(n))),
  13: n => tile(tileFrame(held(n))),
  14: n => starOf(held(n)),
  15: n => awake(held(n)),
  16: n => roundGround(held(n)),
  17: n => roundFrame(held(n)),
  18: n => gem(held(n)),
  // A single chevron sits at (0 - 0) × 9 - 2 = -2. With two, in the next series, they sit at -6.5
  // and 2.5, so the group stays centred at the same height.
  19: n => chevrons(held(n), 1),
  20: n => chevrons(held(n), 2),
  // The last two digits are no quality here but pick one of five outlines, in a circle: 2103 gives
  // crystal-shine, 2105 starts again with sword-in-stone and 2106 gives ancient-sword.
  21: n => centred('tiles', 44, 44, itemIcon(['sword-in-stone', 'ancient-sword', 'stone-sphere', 'crystal-shine', 'gem-pendant'][n % 5], 'gold', 40)),
  22: n => shard(held(n)),
  23: n => gem(held(n)),
};
/** The signs of the fighting styles. */
const ARTS = [round('fist', '#d9653b'), round('leaf-swirl', '#6fb2d6'), round('scale-mail', '#b88a4a'), round('lotus', '#8fbf5c')];

/** Any outline of the icon set, in lantern gold or in a material: ui/sign/crossed_swords, ui/sign/open_chest_wood. */
function outlineSign(name: string): Picture | undefined {
  // The whole name is tried first and only then split into outline and material. crossed_swords is
  // found at once as crossed-swords; open_chest_wood is no outline as a whole, so wood is taken as
  // the material and open-chest as the outline. An outline whose last word happens to be a
  // material thus keeps its own meaning.
  const words = name.split('_');
  const last = words[words.length - 1] as Material;
  const plain = words.join('-');
  if (hasOutline(plain)) return centred('signs', 56, 56, plainIcon(plain, 46, C.goldHi, C.line));
  const coloured = words.slice(0, -1).join('-');
  // Both halves must be known, or the result is undefined and the name counts as not drawn here.
  return last in MATERIAL && hasOutline(coloured) ? centred('signs', 56, 56, plainIcon(coloured, 46, mix(MATERIAL[last], '#ffffff', 0.2), C.line)) : undefined;
}

/**
 * Series that are listed with all eight qualities: 1400 stands for 1401 to 1408. The list only
 * announces paths; a number that isn't in it is still drawn when something asks for it by name.
 */
const QUALITY_SERIES = [1000, 1100, 1200, 1300, 1400, 1500, 1900, 2000, 2300];

/**
 * Entries answer with undefined when they have nothing, so that a later one can. The pattern for
 * NAMED fits nearly every path below it and relies on this. Its place before SERIES matters:
 * common3_1409 has to give the dark star, while SERIES would hold the 9 to 8 and draw a white one.
 * The pattern for ARTS takes three digits, 100 to 103, and doesn't meet the four-digit series 10.
 * New numbers drawn by a rule belong in paths too when no text names them in full.
 */
export default pictures({
  draws: [
    [/^ui\/kit\/(\w+)$/, name => KIT[name]?.()],
    [/^ui\/sign\/(\w+)$/, outlineSign],
    [/^ui2?\/common3\/common3_10(\d)$/, n => ARTS[Number(n)]?.()],
    [/^ui2?\/(\w+\/\w+)$/, name => NAMED[name]?.()],
    [/^ui2?\/common3\/common3_(\d\d)(\d\d)$/, (series, n) => SERIES[series]?.(Number(n))],
    [/^ui\/common\/common3_220(\d)$/, n => shard(held(Number(n)))],
    [/^ui\/common6\/common6_21(\d\d)$/, n => shard(held(Number(n)))],
    [/^ui\/common4\/common4_16(\d)(\d)$/, (dark, n) => (dark === '0' || dark === '1' ? camp(Number(n), dark === '0') : undefined)],
    [/^ui\/common5\/common5_1[78]0(\d)$/, n => card(held(Number(n)))],
    [/^ui\/common\/common_0(1[7-9]|2[0-4])$/, n => chest(Number(n) - 17)()],
    [/^ui\/common\/common_0(2[6-9]|3[0-2])$/, n => gift(Number(n) - 25)],
    [/^ui\/petbox\/petbox_3(\d\d)$/, n => card(held(Number(n)))],
    [/^ui\/team\/team_05(\d)$/, n => halo(Number(n) - 2)],
    [/^ui\/battle\/battle_05(\d)$/, n => halo(Number(n) - 2)],
    [/^ui\/team\/team_(\d+)$/, n => ATTRIBUTES[n]?.()],
  ],
  paths: [
    ...QUALITY_SERIES.flatMap(series => numbered('ui/common3/common3_', series + 1, series + 8)),
    'ui/common3/common3_1409',
    ...numbered('ui/common3/common3_0', 36, 38),
    ...numbered('ui/common3/common3_', 100, 103),
    ...numbered('ui/common3/common3_', 2103, 2106),
    ...[1600, 1700].flatMap(series => numbered('ui2/common3/common3_', series + 1, series + 8)),
    ...numbered('ui/common6/common6_', 2101, 2108),
    ...numbered('ui/common/common3_220', 1, 8),
    ...numbered('ui/common/common_', 1016, 1017),
    ...[1600, 1610].flatMap(series => numbered('ui/common4/common4_', series, series + 4)),
    ...numbered('ui/common/common_0', 17, 24),
    ...numbered('ui/common/common_0', 26, 32),
    ...[1700, 1800].flatMap(series => numbered('ui/common5/common5_', series + 1, series + 8)),
    ...numbered('ui/team/team_05', 2, 5),
    ...numbered('ui/battle/battle_05', 2, 5),
    ...numbered('ui/petbox/petbox_', 301, 308),
    ...numbered('ui/ranking/ranking_00', 1, 9),
    ...CAMP_NAMES.map(camp => `ui/kit/ring_${camp}`),
  ],
});
