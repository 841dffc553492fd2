// Pictures of things: what lies in bags, what heroes wear, what skills and states do.
// A thing that nobody lists here needs no drawing: its code says what it is, as in treasure_broken_pottery_jade (an outline of the icon set, a material).
import { C } from '../../../src/rules/colours';
import activeskill from '../../tables/activeskill';
import buff from '../../tables/buff';
import equip from '../../tables/equip';
import item from '../../tables/item';
import { items } from '../../world/items';
import { hasOutline } from '../draw/outlines';
import { at, circle, clip, glow, linear, mix, path, pts, stroke } from '../draw/shape';
import { centred, pictures } from '../family';
import { portrait } from '../figures/hero';
import type { Person, Weapon } from '../figures/look';
import { below, iconPath, named } from '../paths';
import { emblem } from './emblems';
import { gear, type Wardrobe } from './gear';
import { itemIcon, MATERIAL, type Material, outlineIn, plainIcon, THING, type Thing, thing } from './icon';
import { TILE } from './tile';

/** Share of the picture that a thing takes. */
const FILLS = 0.76;
/**
 * The rest of the tile stays free as a margin. Gear asks for 1.08 times this and things for 1.1
 * times, so they come out a little larger than outlines.
 */
const SIZE = TILE * FILLS;
const LARGE = 300;
/**
 * The group names the sheet that the picture goes to. The inner drawing must have its centre at
 * (0, 0).
 */
const icon = (inner: string, group = 'things') => centred(group, TILE, TILE, inner);

/** Draws an icon from its description: "thing coin", or an outline and a material as in "letter-bomb paper". */
export function drawn(words: string): string | undefined {
  // Words after the second are ignored. An empty description leaves material undefined, which
  // matches no key below, so the result is undefined as well.
  const [name, material] = words.split(' ');
  // After "thing" the second word is a key of THING, not a material: "thing jade" is the jade
  // disc, while "lotus jade" is a lotus made of jade.
  if (name === 'thing') return material in THING ? thing(material as Thing, SIZE * 1.1) : undefined;
  // The prefix is taken off for the check alone: "ticket-lotus" passes if there is a lotus, and
  // itemIcon still gets the full name. Unknown names give undefined instead of an error, so that
  // callers can try something else.
  return hasOutline(outlineIn(name)) && material in MATERIAL ? itemIcon(name, material as Material, SIZE) : undefined;
}
/**
 * The keys are strings because the id is cut out of a code as text. Looking up a number would find
 * nothing.
 */
const bags = new Map(items.map(item => [String(item.id), item.icon]));
/** The icons of codes that the client names itself, outside any table. */
const NAMED: Readonly<Record<string, string>> = { item002: 'thing ingot', item203: 'star-medal gold' };

/** Draws a code that ends in an outline and a material, such as treasure_broken_pottery_jade. */
export function spelled(code: string): string | undefined {
  const words = code.split('_');
  // The material is always the last word, so it is removed before the outline is searched for. A
  // code of one word leaves nothing to search and ends in undefined.
  const material = words.pop() ?? '';
  // Drops words from the front until an outline fits. For treasure_broken_pottery_jade it tries
  // "treasure-broken-pottery", then "broken-pottery", then "pottery". The longest name wins, so a
  // special outline goes before a plainer one that ends in the same word.
  for (let from = 0; from < words.length; from++) {
    const found = drawn(`${words.slice(from).join('-')} ${material}`);
    if (found) return found;
  }
  return undefined;
}

// ---- gear: cloth, bamboo, iron, blackwood, silver, red copper, everlight ----

const WEARER: Person = {
  main: '#a3937a',
  second: '#6b6250',
  accent: '#8a7a5a',
  trim: '#d0c3a2',
  hair: '#3a342e',
  skin: '#e9c49a',
  cuff: 'tight',
  hem: 'short',
};
/**
 * One look for each quality, lowest first; the place in the list is the quality less one. All four
 * pieces of a quality come from the same look, so a change of colour here can alter weapon, shoes,
 * robe and hat together. WEARER is spread first so that the later fields replace its own.
 */
const GEAR: readonly Wardrobe[] = [
  { ...WEARER, hat: 'fur', hatColor: '#9a8a6c', fur: '#c9bc9c', weapon: 'staff', boots: '#8f8266' },
  {
    ...WEARER,
    main: '#7fa05a',
    second: '#48603a',
    accent: '#c9a24e',
    trim: '#dfe3a8',
    hat: 'straw',
    weapon: 'sword',
    blade: '#9ccf78',
    boots: '#b8a458',
    clogs: true,
  },
  {
    ...WEARER,
    main: '#4f6a78',
    second: '#2c4250',
    accent: '#c0563c',
    trim: '#b8c8cc',
    hat: 'helm',
    metal: '#9fb4b8',
    top: 'armor',
    weapon: 'sword',
    boots: '#5a6c76',
  },
  {
    ...WEARER,
    main: '#4a3a48',
    second: '#2c2430',
    accent: '#b88a4a',
    trim: '#8f7a8a',
    hat: 'scholar',
    hatColor: '#33262f',
    weapon: 'saber',
    blade: '#6a5060',
    boots: '#5a4048',
    clogs: true,
  },
  {
    ...WEARER,
    main: '#a9c4d4',
    second: '#5c86a4',
    accent: '#e6ecee',
    trim: '#f2f7f4',
    hat: 'crown',
    hair: '#8fa8b6',
    cuff: 'wide',
    hem: 'mid',
    weapon: 'sword',
    blade: '#e4f4fc',
    hatColor: '#dce9f0',
    boots: '#8fb0c4',
  },
  {
    ...WEARER,
    main: '#b8573a',
    second: '#6e2c24',
    accent: '#e0a04a',
    trim: '#f0c088',
    hat: 'helm',
    metal: '#d08050',
    top: 'armor',
    weapon: 'great',
    blade: '#d8845a',
    boots: '#a04e34',
  },
  {
    ...WEARER,
    main: '#f0dca0',
    second: '#c8843a',
    accent: '#d8503a',
    trim: '#fff6d8',
    hat: 'crown',
    hair: '#7a3a2c',
    cuff: 'wide',
    hem: 'long',
    weapon: 'great',
    blade: '#ffd977',
    boots: '#d9a441',
  },
];
/**
 * The order is the second digit of an equip code: equip_31 is a weapon and equip_34 a hat, both
 * from the third look.
 */
const WORN = ['weapon', 'shoe', 'robe', 'hat'] as const;

// ---- skills: a thing in a brushed circle, coloured by what it does ----

interface Sign {
  /**
   * Name in the icon set; empty for skills that show a real weapon instead.
   */
  outline: string;
  /**
   * Tints the whole sign: ground, glow, ring and outline are mixed from it.
   */
  colour: string;
}
const sign = (outline: string, colour: string): Sign => ({ outline, colour });
const FIRE = '#f0793c';
const GAIN = '#8fd07c';
const WATER = '#8fd8ea';
const MOON = '#c9a8f0';
const IRON = '#b4cbcb';
const POISON = '#a9d04f';
/** What blows, skills and states do, by the words of the tables. */
const DOES: Readonly<Record<string, Sign>> = {
  burn: sign('flame', FIRE),
  poison: sign('poison-bottle', POISON),
  wound: sign('ragged-wound', '#e0564a'),
  stun: sign('star-swirl', '#ffd766'),
  freeze: sign('snowflake-1', WATER),
  silence: sign('silenced', MOON),
  seal: sign('padlock', MOON),
  taunt: sign('shouting', FIRE),
  daze: sign('magic-swirl', MOON),
  expose: sign('broken-wall', '#e0564a'),
  wither: sign('falling-leaf', '#b88a4a'),
  filch: sign('grab', MOON),
  sap: sign('drop', '#ffd766'),
  shield: sign('turtle-shell', WATER),
  block: sign('crossed-swords', IRON),
  ironwall: sign('stone-wall', IRON),
  laststand: sign('candle-flame', '#ffd766'),
  steady: sign('meditation', GAIN),
  regen: sign('herbs-bundle', GAIN),
  tonic: sign('teapot-leaves', GAIN),
  reflect: sign('mirror-mirror', WATER),
  counter: sign('return-arrow', '#ffb04a'),
  drain: sign('heart-drop', '#e0564a'),
  pierce: sign('arrowhead', IRON),
  payback: sign('scales', '#ffd766'),
  lend: sign('shaking-hands', GAIN),
  unity: sign('linked-rings', '#ffd766'),
  grief: sign('broken-heart', MOON),
  encore: sign('cycle', '#ffd766'),
  kill: sign('deadly-strike', '#e0564a'),
  cleanse: sign('water-drop', WATER),
  dispel: sign('fluffy-swirl', IRON),
  energy: sign('lantern-flame', '#ffd766'),
  heal: sign('lotus', GAIN),
  raise: sign('upgrade', '#ffd766'),
  lower: sign('falling-blob', MOON),
  blade: sign('sword-slice', '#ffb04a'),
  water: sign('big-wave', WATER),
  hit: sign('punch-blast', '#ffb04a'),
  atk: sign('broadsword', '#ffb04a'),
  def: sign('scale-mail', IRON),
  spd: sign('wingfoot', GAIN),
  acc: sign('archery-target', '#ffd766'),
  dodge: sign('dodge', GAIN),
  crit: sign('bullseye', FIRE),
  dres: sign('turtle', WATER),
  dmg: sign('fist', FIRE),
  dbon: sign('fist', FIRE),
  cdmg: sign('pierced-heart', FIRE),
  low: sign('half-heart', '#e0564a'),
  cres: sign('chain-mail', MOON),
  hp: sign('hearts', '#e0564a'),
};
/**
 * Gives a sign for any word: first the list above, then an outline of the same name with hyphens
 * for underscores, and at last a golden flame. A new word in the tables therefore still gets a
 * picture, but perhaps one that it shares with others.
 */
export const meaning = (word: string): Sign =>
  DOES[word] ?? sign(hasOutline(word.replaceAll('_', '-')) ? word.replaceAll('_', '-') : 'lantern-flame', C.goldHi);

/**
 * The words that may follow "hit_" to show a weapon. A weapon left out here goes through meaning
 * like an ordinary word and may end up as the flame.
 */
const WEAPONS: readonly Weapon[] = [
  'sword',
  'saber',
  'great',
  'spear',
  'glaive',
  'staff',
  'fan',
  'bow',
  'hammer',
  'umbrella',
  'brush',
  'lantern',
  'flute',
  'dagger',
];
function skill(word: string) {
  // The whole word must match: "hit_sword" finds the sword, while "hit" alone goes on to DOES.
  const weapon = WEAPONS.find(name => word === `hit_${name}`);
  // "hit_none" needs a case of its own, since bare hands have no weapon to show. The empty outline
  // is not drawn, because inner takes the weapon whenever there is one.
  const { outline, colour } = weapon ? sign('', '#6fb2c6') : word === 'hit_none' ? sign('fist', '#ffb04a') : meaning(word);
  const ground = linear([
    [0, mix(colour, C.night, 0.45)],
    [1, mix(colour, C.night, 0.82)],
  ]);
  // Points for one brush stroke around the circle. 14 points with steps of 0.46 cover 5.98 of the
  // 6.28 radians of a full turn, so a gap of about 17 degrees stays open near the top, as a brush
  // would leave it.
  const ring = Array.from({ length: 14 }, (_, i) => [50 * Math.cos(-1.2 + i * 0.46), 50 * Math.sin(-1.2 + i * 0.46)]);
  // weapon stands last so that it replaces what the look may carry. Weapons get 78 and outlines
  // 66, both inside the circle, whose radius is 48.
  const inner = weapon ? gear('weapon', { ...WEARER, accent: '#d8503a', weapon }, 78) : plainIcon(outline, 66, mix(colour, '#ffffff', 0.35), C.line, 34);
  return icon(
    ground.def +
      path(circle(0, 0, 51), C.line) +
      path(circle(0, 0, 48), ground.url) +
      glow(0, 0, 44, 44, colour, 0.55) +
      path(stroke(ring, 8, 0.5, 0.1, 0.3), mix(colour, '#ffffff', 0.25)) +
      inner,
    'skills',
  );
}
/** Small sign of a state that lasts, with an arrow when it raises or lowers. */
function state(word: string) {
  // The name is matched lazily, so that a final "_up" or "_down" is split off: "atk_up" gives
  // "atk" and "up", "burn" gives "burn" and no way. A greedy match would swallow the ending, and
  // meaning would not find "atk_up" in its list.
  const [, name, way] = word.match(/^(\w+?)(?:_(up|down))?$/) ?? [];
  const { outline, colour } = meaning(name);
  // One arrow serves both ways: the negative vertical scale turns it upside down. It sits at the
  // lower right and is drawn over the outline.
  const arrow =
    way &&
    at(
      9,
      way === 'up' ? 9 : 8,
      path('M0 -9L9 2H4V9H-4V2H-9Z', way === 'up' ? '#b6f59a' : '#ff8a70', { stroke: C.line, 'stroke-width': 2.4 }),
      way === 'up' ? [0.8, 0.8] : [0.8, -0.8],
    );
  // The disc has a radius of 17 in a picture of 36, which leaves 1 free on each side. Without a
  // way the arrow is undefined, and the empty string keeps that word out of the drawing.
  return centred(
    'states',
    36,
    36,
    path(circle(0, 0, 17), C.line) + path(circle(0, 0, 15), mix(colour, '#ffffff', 0.35)) + plainIcon(outline, 24, C.night, C.night, 8) + (arrow || ''),
  );
}

/** A keepsake: the weapon of its hero, and his face on a medal in his colours. */
export const keepsake = (look: Person) => {
  // Centre and radius of the medal, at the lower right. With its dark rim it reaches 34 from the
  // centre, so down and right to 54.
  const [x, y, r] = [20, 20, 28];
  // Weapon and second hand are emptied so that nothing crosses the face. The size is set to 1 for
  // every hero, because one offset and one scale must fit them all.
  const face = at(x - 5, y + 90, portrait({ ...look, weapon: 'none', off: 'none', size: 1 }, { line: 6 }), 0.5);
  // Painted from back to front: ribbon, ink, gold, dark ground, face, and a thin bright line. The
  // face is clipped to a radius of 27, so hair and shoulders cannot spill over the gold, which
  // reaches to 31.
  const medal =
    path(stroke(pts('4,-8 -10,-24 -28,-30'), 7, 0.5, 0.5), look.accent, { stroke: C.line, 'stroke-width': 3 }) +
    path(circle(x, y, r + 6), C.line) +
    path(circle(x, y, r + 3), C.gold) +
    path(circle(x, y, r - 1), mix(look.accent, '#12283f', 0.35)) +
    clip(circle(x, y, r - 1), glow(x + 4, y - 6, r, r, '#ffe9bd', 0.6) + face) +
    path(circle(x, y, r + 1), 'none', { stroke: C.goldHi, 'stroke-width': 1.6 });
  // A hero without a weapon is shown by the hat, and one without a hat gets a band, so there is
  // something behind the medal in each case.
  const worn =
    look.weapon && look.weapon !== 'none' ? gear('weapon', look, 84) : gear('hat', look.hat && look.hat !== 'none' ? look : { ...look, hat: 'band' }, 66);
  return icon(at(-7, -6, worn) + medal, 'keepsakes');
};

/**
 * Goes into a regular expression as it stands, so the names are separated by bars and must not
 * contain special characters. A folder missing here is not served by that rule.
 */
const FOLDERS = 'pet|item|equip|holy|seer|animal|mecha|emoji|obtainWay|lingqi|fabao|treasure|dantian|skill|shenbing';

/**
 * Each rule pairs a pattern for the whole path with a function that draws it; the captured groups
 * arrive as text, in order. Folder lists sit in groups that do not capture, or the folder would
 * arrive in place of the code. paths takes the names from the tables, so the two parts have to
 * agree on folders.
 */
export default pictures({
  draws: [
    [/^icon\/equip\/equip_([1-8])([1-4])$/, (quality, type) => icon(gear(WORN[Number(type) - 1], GEAR[Math.min(Number(quality), 7) - 1], SIZE * 1.08), 'gear')],
    // large, for the screen where it is worked on
    [
      /^ui\/gear\/equip_([1-8])([1-4])$/,
      (quality, type) => centred('gear_large', LARGE, LARGE, gear(WORN[Number(type) - 1], GEAR[Math.min(Number(quality), 7) - 1], LARGE * 0.96)),
    ],
    [/^icon\/skillicon\/(\w+)$/, skill],
    [/^ui\/buff\/(\w+)$/, state],
    [
      new RegExp(`^icon/(?:${FOLDERS})/(\\w+)$`),
      code => {
        // The first five digits in a row are the item's id. Codes without them get an empty id and
        // go on to be spelled out.
        const id = code.match(/\d{5}/)?.[0] ?? '';
        // A name fixed above beats the bag list: item002 is the ingot. The empty string keeps the
        // test for "thing " below from failing on undefined.
        const words = NAMED[code] ?? bags.get(id) ?? '';
        // The description goes first and the spelling of the code second, so a description that
        // cannot be drawn still leaves the code a chance.
        const inner = drawn(words) ?? spelled(code);
        // the main screen shows money and cards before anything else: they come on a small sheet of their own
        return inner ? icon(inner, words.startsWith('thing ') ? 'money' : 'things') : undefined;
      },
    ],
    // a feature's picture that a table names by outline and material: tanbao_open_chest_wood
    [
      /^ui\/(?:expedition|tanbao|task|vip|xinfa|main|gift)\/(\w+)$/,
      code => {
        // For tanbao_open_chest_wood the leading word is dropped when no outline fits it, and
        // "open-chest" in wood is tried next. A code that spells nothing gives undefined.
        const inner = spelled(code);
        return inner ? emblem(inner) : undefined;
      },
    ],
  ],
  paths: [
    ...named(item, ['code', 'code1'], iconPath),
    ...named(equip, ['code'], iconPath, below('ui/gear')),
    ...named(activeskill, ['code'], below('icon/skillicon')),
    ...named(buff, ['icon'], below('ui/buff')),
  ],
});
