// The game's own look for layouts. Every layout is made of these pieces; sizes and places stay with the layout.
// Give each piece a `box` (left, top, width, height on the screen) or `at` and, where it has no size of its own, `size`.
// Pictures are pieces that stretch (content/art/interface/kit.ts draws them), words are always drawn by the renderer.
import type { TextName } from '../../content/schema';
import type { Button, EditBox, Label, ProgressBar, RichText, Sprite } from '../engine';
import { BEYOND, DESIGN } from '../engine/design';
import type { AnySpec, Place, Spec } from '../engine/layout';
import { edit as plainEdit } from '../engine/specs';
import { C, type Camp } from '../rules/colours';

/** The size of the tallest screen: all that any phone shows. */
export const WHOLE = [DESIGN.width, DESIGN.height + 2 * BEYOND] as const;

/** The name of a text, or signs and numbers that stand as they are. */
export type Words = TextName | '' | ' ' | '+' | '−' | '—' | '/' | `${'' | '+' | 'x'}${number}`;

/** Parts of one kind: btn: numbered(4, i => button(…)) makes btn_1 to btn_4, i counts from 0. The class has them as a list, btn!: Part<Button[]>. */
export const numbered = <T>(count: number, make: (i: number) => Spec<T>): Spec<T[]> => ({
  place: {},
  components: {},
  each: Array.from({ length: count }, (_, i) => make(i)),
});

// ---- words ----

/** Brush letters, Latin and Chinese. Neither font has digits, and 'brush' alone has no Latin letters: those come from the body font. */
export const BRUSH = 'latinbrush, brush';

interface Hand {
  size: number;
  color: string;
  font?: string;
  smallest?: number;
  outline?: { color: string; width: number };
}
const edge = (width: number, color: string = C.line) => ({ color, width });
const STYLES = {
  /** Name of a view or pop-up. */
  title: { font: BRUSH, size: 46, color: C.goldHi, outline: edge(7) },
  /** Head of a section. */
  head: { font: BRUSH, size: 34, color: C.goldHi, outline: edge(5) },
  /** The name of a hero or a thing as a head. Nobody can guess a name, so Latin letters are plain. */
  proper: { font: 'brush', size: 34, color: C.goldHi, outline: edge(5) },
  /** Names, and every label that lies on a picture. */
  name: { size: 25, color: C.light, outline: edge(5) },
  /** Running text on lacquer; soft: its notes. */
  body: { size: 24, color: C.light },
  soft: { size: 21, color: C.lightSoft },
  /** Running text on paper; paperSoft: its notes. */
  paper: { size: 25, color: C.text },
  paperSoft: { size: 22, color: C.textSoft },
  /** Counts on tiles, amounts of money. */
  num: { size: 24, color: '#fff4d2', outline: edge(5) },
  /** The strength of a team, great numbers. */
  power: { size: 32, color: '#ffe6a8', outline: edge(6) },
  /** What was gained, or lies in reach; small and green. */
  gain: { size: 22, color: C.gain, outline: edge(4) },
  /** Small labels on pictures. */
  tiny: { size: 20, color: C.light, outline: edge(4) },
  /** Below the smallest size: only for names and realms beside figures, and for legal lines. */
  fine: { size: 19, smallest: 18, color: C.light, outline: edge(4) },
} as const satisfies Record<string, Hand>;
export type Style = keyof typeof STYLES;

interface TextPlace extends Place {
  text?: Words;
  /** Centred unless said otherwise. */
  align?: 'left' | 'center' | 'right';
  size?: readonly [number, number];
  /** Height of the letters, when it differs from the style's. */
  font?: number;
  color?: string;
  /**
   * true: wraps and takes the height of its lines. fit: wraps and shrinks inside its box. Otherwise a long text shrinks to the smallest size, and then wraps
   * where the box is high enough.
   */
  wrap?: boolean | 'fit';
  lineHeight?: number;
}
/** A label in one of the styles above: text('body', { box: [40, 300, 300, 32], text: 'nameChange', align: 'left' }). */
export function text(style: Style, o: TextPlace = {}): Spec<Label> {
  const { text: words = '', align = 'center', font, color, wrap = false, lineHeight, ...place } = o;
  const { size, ...hand }: Hand = STYLES[style];
  const height = font ?? size;
  const fixed = dims(place)[0] > 0;
  const anchor = place.anchor ?? (fixed ? undefined : ([{ left: 0, center: 0.5, right: 1 }[align], 0.5] as const));
  return {
    place: anchor ? { ...place, anchor } : place,
    main: 'Label',
    components: {
      Label: {
        ...hand,
        color: color ?? hand.color,
        size: height,
        lineHeight: lineHeight ?? Math.round(height * 1.36),
        text: words,
        align,
        valign: wrap === true ? 'top' : 'center',
        wrap: !!wrap,
        overflow: !fixed ? 'none' : wrap === true ? 'height' : 'shrink',
      },
    },
  };
}

/** A field to type into; `hint` stands there while it is empty. */
export const edit: (o: Omit<Parameters<typeof plainEdit>[0], 'hint'> & { hint?: Words }) => Spec<EditBox> = plainEdit;

/** Text with colours and pictures inside, wrapped to the width of its box: rich('paper', { box, text }). */
export function rich(style: Style, o: TextPlace = {}): Spec<RichText> {
  const { text: words = '', align = 'left', font, color, lineHeight, wrap: _, ...place } = o;
  const { size, smallest: _least, ...hand }: Hand = STYLES[style];
  const height = font ?? size;
  return {
    place: { anchor: [0, 1], ...place },
    main: 'RichText',
    components: {
      RichText: {
        ...hand,
        color: color ?? hand.color,
        size: height,
        lineHeight: lineHeight ?? Math.round(height * 1.42),
        maxWidth: dims(place)[0],
        text: words,
        align,
      },
    },
  };
}

// ---- grounds ----

/** The dark lacquer panel. curls: gold signs in all corners, or only above when buttons stand below. */
export const panel = (o: Place & { curls?: boolean | 'top' }): Spec<Sprite> => {
  const { curls, ...place } = o;
  return piece(curls === 'top' ? 'panel_top' : curls ? 'panel_curls' : 'panel', place);
};
/** Rice paper, for everything with more than one line and for the rows of lists. hill: a pale ink hill at its foot. gold: the player's own row. */
export const paper = (o: Place & { hill?: boolean; gold?: boolean }): Spec<Sprite> => {
  const { hill, gold, ...place } = o;
  return piece(hill ? 'paper_hill' : gold ? 'paper_gold' : 'paper', place);
};
/** Coloured upper edge of a sheet of paper; its colour is set by code. */
export const band = (o: Place): Spec<Sprite> => piece('band', o);
/** Sunken field inside a panel, for lists and slots. hills: a quiet night at its foot, for a field that is over 330 high and seldom full. */
export const well = (o: Place & { hills?: boolean }): Spec<Sprite> => {
  const { hills, ...place } = o;
  return piece(hills ? 'well_hills' : 'well', place);
};
/** Field to type into, or for a number that changes. */
export const field = (o: Place): Spec<Sprite> => piece('field', o);
/** Small lacquer plate with a gold rim: a name, a state, a pill under a thing. */
export const plate = (o: Place): Spec<Sprite> => piece('plate', o);
/** Dark brush stroke under a label that lies on a picture. deep: for small letters in colours of their own. */
export const inkPlate = (o: Place & { deep?: boolean }): Spec<Sprite> => {
  const { deep, ...place } = o;
  return piece(deep ? 'ink_deep' : 'ink', place);
};
/** The dark that lies over the screen behind a pop-up. */
export const veil = (o: Place = {}): Spec<Sprite> => piece('veil', { size: WHOLE, ...o });
/** Gold frame of a painted window; the picture lies below it in the same box. */
export const frame = (o: Place): Spec<Sprite> => piece('frame', o);
/** Thin gold line with a knot in its middle. */
export const divider = (o: Place): Spec<Sprite> => piece('divider', o);
/** Any picture by its path. Without box or size it has its own size. */
export const picture = (path: string, o: Place = {}): Spec<Sprite> => ({
  place: o,
  main: 'Sprite',
  components: { Sprite: { path, sizeMode: dims(o)[0] ? 'custom' : 'raw' } },
});

/** Red plate with the name of a pop-up; half of it stands over the panel's upper edge. 72 high. */
export const titlePlate = (o: Place & { text?: Words }): Spec<Label> => {
  const { text: words, ...place } = o;
  return labelled({ ...piece('title_plate', place), inner: { Label: text('title', { text: words, ...inside(place, 0, 2, -128, 0), font: 42 }) } });
};

/** A pop-up's panel, title and close button in one: ...popup({ box: [20, 200, 680, 800], title: 'nameChange', close: 'btn_close' }). */
export function popup<N extends string = 'btn_close', T extends string = 'text_title'>(o: {
  box: Box;
  title?: Words;
  titleName?: T;
  close?: N | false;
  curls?: boolean | 'top';
}): { panel: Spec<Sprite> } & Record<NoInfer<T>, Spec<Label>> & Record<NoInfer<N>, Spec<Button>> {
  const [x, y, w] = o.box;
  const wide = Math.min(w - 150, 420);
  // the panel keeps its touches, or they would reach the mask and close the pop-up
  const ground = panel({ box: o.box, curls: o.curls ?? 'top' });
  const parts: Record<string, AnySpec> = { panel: { ...ground, components: { ...ground.components, Button: { zoom: 1 } } } };
  if (o.title !== undefined || o.titleName) parts[o.titleName ?? 'text_title'] = titlePlate({ box: [x + (w - wide) / 2, y - 36, wide, 72], text: o.title });
  if (o.close !== false) parts[o.close ?? 'btn_close'] = closeButton({ box: [Math.min(x + w - 42, DESIGN.width - 68), y - 22, 64, 64] });
  return parts as ReturnType<typeof popup<N, T>>;
}

// ---- paintings ----

/** A painted background of the whole screen. home: the yard of the sect; login: the road of lamps; place_00 to place_39: the places of the road;
 *  hub_1 to hub_4: painted maps for houses; the others: a plain valley at that hour, for views with panels. */
export type Scene = 'home' | 'login' | `place_${number}` | `hub_${1 | 2 | 3 | 4}` | 'dusk' | 'night' | 'dawn' | 'ember' | 'snow' | 'jade';
export const scene = (name: Scene, o: Place = {}): Spec<Sprite> => backdrop(`ui/scene/${name}`, o);
/** A picture behind everything. On tall screens it goes on above and below the design. */
export const backdrop = (path: string, o: Place = {}): Spec<Sprite> => picture(path, { size: WHOLE, ...o });
/** Behind cards that fill a screen: keeps the scene's moon from glinting between them. */
export const cardGround = (): Spec<Sprite> => panel({ box: [-40, 92, 800, 1186], hold: 'both' });
/** A dark gradient at the upper or lower edge, reaching `height` into the design: bars and titles lie on it. */
export const shade = (edge: 'top' | 'foot', height = 150): Spec<Sprite> =>
  piece(`shade_${edge}`, { box: [0, edge === 'top' ? -BEYOND : DESIGN.height - height, DESIGN.width, height + BEYOND] });
/** A house for maps and entries, its foot in the middle of the lower edge. */
export type House =
  | 'hall'
  | 'inn'
  | 'library'
  | 'pagoda'
  | 'gate'
  | 'stall'
  | 'mill'
  | 'watch'
  | 'forge'
  | 'pavilion'
  | 'cave'
  | 'peak'
  | 'posts'
  | 'tent'
  | 'ring'
  | 'ship'
  | 'farm'
  | 'board'
  | 'cart'
  | 'stable'
  | 'studio'
  | 'lamp';
export const house = (name: House, o: Place = {}): Spec<Sprite> => picture(`ui/house/${name}`, { size: [260, 290], ...o });
/** A sign for a button or a line: any outline of the icon set game-icons, with _ for -, in lantern gold: sign('crossed_swords'). A material behind it gives another colour: sign('present_blood'). */
export const sign = (name: string, o: Place = {}): Spec<Sprite> => picture(`ui/sign/${name}`, { size: [44, 44], ...o });
/** Light and marks behind or around a thing: rays of a gain, brush ring of a camp or in gold, soft glow, wet shadow under feet, gold corners around what is chosen, an unlit lamp where nothing is yet. */
export type Mark = 'rays' | 'ring' | `ring_${Camp}` | 'glow' | 'shadow' | 'chosen' | 'nothing';
const MARKS: Readonly<Record<string, readonly [w: number, h: number]>> = {
  rays: [560, 560],
  glow: [200, 200],
  shadow: [120, 30],
  chosen: [112, 112],
  nothing: [150, 150],
};
export const mark = (name: Mark, o: Place = {}): Spec<Sprite> =>
  name === 'chosen' ? piece('chosen', o) : picture(`ui/kit/${name}`, { size: MARKS[name] ?? [400, 400], ...o });

/** Swings to and fro around its anchor: hanging({ seconds: 2.3 }, picture(…)). */
export const hanging = (how: { angle?: number; seconds?: number }, part: Spec<Sprite>): Spec<Sprite> => ({
  ...part,
  components: { ...part.components, sway: how },
});

// ---- buttons ----

const FACES = {
  /** Gold: the main action, one a view. */
  primary: { color: '#4e2410' },
  /** Teal: everything else. */
  secondary: { color: '#fbf3da', outline: edge(5, '#143239') },
  /** Red: fight, give up, delete. */
  hot: { color: '#fff3d6', outline: edge(5, '#6a1c1c') },
  /** Grey: not yet; a tap says why. */
  disabled: { color: '#d2d6cf', outline: edge(5, '#3a4747') },
} as const;
export type Face = keyof typeof FACES;

/** A button with words: 76 to 96 high for main actions, 54 to 64 for small ones. icon stands before the words. */
export function button(face: Face, o: Place & { text?: Words; font?: number; icon?: string }): Spec<Button> {
  const { text: words, font, icon, ...place } = o;
  const h = dims(place)[1];
  const inner: Record<string, AnySpec> = {};
  if (icon) inner.icon = picture(icon, { ...inside(place, 0, 3), at: [-dims(place)[0] / 2 + h * 0.55, 3], size: [h * 0.6, h * 0.6] });
  const label = text('body', {
    text: words,
    ...inside(place, icon ? h * 0.3 : 0, 4, icon ? -h - 16 : -28, -8),
    font: font ?? Math.round(Math.min(34, h * 0.44)),
  });
  inner.Label = { ...label, components: { Label: { ...label.components.Label, ...FACES[face], bold: true } } };
  return pressable(piece(`button_${face}`, place), inner);
}
/** A button that shows a picture and nothing else. */
export const pictureButton = (path: string, o: Place = {}): Spec<Button> => pressable(picture(path, o));
/** A button without a picture: a field of the screen that can be touched. */
export const touchArea = (o: Place): Spec<Button> => ({ place: o, main: 'Button', components: { Button: {} } });
/** Round cross on the upper right corner of a pop-up. */
export const closeButton = (o: Place = {}): Spec<Button> => pressable(picture('ui/kit/close', { size: [64, 64], ...o }));
/** Arrow of the title bar: back to where one came from. */
export const backButton = (o: Place = {}): Spec<Button> => pressable(picture('ui/kit/back', { size: [64, 64], ...o }));
/** Small question mark: explains the view. */
export const helpButton = (o: Place = {}): Spec<Button> => pressable(picture('ui/kit/help', { size: [48, 48], ...o }));
/** Paging arrow, to the right or (left) to the left. */
export const arrow = (o: Place & { left?: boolean }): Spec<Button> => {
  const { left, ...place } = o;
  return pressable(picture(left ? 'ui/kit/back' : 'ui/kit/next', { size: [64, 64], ...place }));
};
/** Round lacquer entry with a picture and its name below: events, ways on, tools. 72 wide unless size says otherwise. */
export function disc(o: Place & { icon?: string; text?: Words }): Spec<Button> {
  const { icon, text: words, ...place } = { size: [72, 72] as const, ...o };
  const w = dims(place)[0];
  const inner: Record<string, AnySpec> = { icon: picture(icon ?? '', { ...inside(place), size: [w * 0.6, w * 0.6] }) };
  if (words !== undefined) inner.Label = text('tiny', { ...inside(place, 0, -w / 2 - 17), size: [w + 26, 42], text: words, font: 20 });
  return pressable(picture('ui/kit/disc', place), inner);
}
/** One tab of a row, 62 high; on: the chosen one. Code changes the look by sprite path ui/kit/tab and ui/kit/tab_on. */
export function tab(o: Place & { text?: Words; on?: boolean }): Spec<Button> {
  const { text: words, on, ...place } = o;
  return pressable(piece(on ? 'tab_on' : 'tab', place), {
    Label: text('body', { text: words, ...inside(place, 0, 0, -20, -8), color: on ? C.onGold : C.lightSoft, font: 26 }),
  });
}
/** Small box to tick, with its words at the right. The part named mark is the tick itself. */
export function tick(o: Place & { text?: Words; on?: boolean }): Spec<Button> {
  const { text: words = '', on = false, ...place } = { size: [240, 64] as const, ...o };
  const w = dims(place)[0];
  const left = inside(place, -w / 2 + 18);
  return {
    place,
    main: 'Button',
    components: { Button: {} },
    inner: {
      box: picture('ui/kit/tick_box', left),
      mark: picture('ui/kit/tick', { ...left, active: on }),
      Label: text('body', { ...inside(place, 24), size: [w - 48, 34], align: 'left', text: words, font: 23 }),
    },
  };
}
/** Round button of a counter: -10, -1, +1, +10. */
export const step = (o: Place & { text: Words }): Spec<Button> => {
  const { text: words, ...place } = { size: [68, 68] as const, ...o };
  return pressable(picture('ui/kit/disc', place), { Label: text('body', { ...inside(place), size: [60, 36], text: words, font: 26, color: C.goldHi }) });
};

// ---- signs ----

const BARS = { hp: 'bar_hp', foe: 'bar_foe', energy: 'bar_energy', exp: 'bar_exp', gold: 'bar_gold', shield: 'bar_shield' } as const;
/** A bar that fills: life (own green, foe red), energy, experience, shields, gold for all other progress. onPaper: pale empty part. */
export function bar(kind: keyof typeof BARS, o: Place & { value?: number; onPaper?: boolean }): Spec<ProgressBar> {
  const { value = 0, onPaper, ...place } = o;
  const track = piece(onPaper ? 'bar_track_paper' : 'bar_track', place);
  return {
    place,
    main: 'ProgressBar',
    components: { ...track.components, ProgressBar: { progress: value } },
    inner: { fill: piece(BARS[kind], inside(place, 0, 0, -4, -4)) },
  };
}
/** The red point's picture, for the upper right edge of a thing. */
export const redDot = (o: Place): Spec<Sprite> => picture('ui/kit/dot', o);
/** Red stamp on what is done. Its words stay inside the inner one of its two rims. */
export const stamp = (o: Place & { text?: Words }): Spec<Sprite> => {
  const { text: words, ...place } = { size: [110, 64] as const, angle: 8, ...o };
  return { ...piece('stamp', place), inner: { Label: text('body', { ...inside(place, 0, 0, -30, -8), text: words, color: C.red, font: 28 }) } };
};
/** Speech on paper; its tail points down or to a side. */
export const bubble = (o: Place & { tail?: 'left' | 'right' | 'down' }): Spec<Sprite> => {
  const { tail = 'left', ...place } = o;
  return piece(`bubble_${tail}`, place);
};
/** Time left: an hourglass and words, which begin right of it. The field receives the label. */
export const clock = (o: TextPlace & { onPaper?: boolean }): Spec<Label> => {
  const { onPaper, ...rest } = o;
  const label = text(onPaper ? 'paper' : 'num', { align: 'left', font: 21, color: onPaper ? C.shortInk : C.goldHi, ...rest });
  const left = dims(label.place)[0] ? -dims(label.place)[0] / 2 : 0;
  return { ...label, inner: { hourglass: picture(onPaper ? 'ui/kit/hourglass_paper' : 'ui/kit/hourglass', { at: [left - 16, 0], size: [24, 24] }) } };
};
/** Money field of title bars: icon at the left, amount, plus. The field receives the label; the whole of it is a button. */
export const purse = (o: Place & { icon?: string; plus?: boolean; text?: Words }): Spec<Label> => {
  const { icon = '', plus = true, text: words, ...place } = o;
  const [w] = dims(place);
  return labelled(
    pressable(piece(plus ? 'purse_plus' : 'purse', place), {
      icon: picture(icon, { ...inside(place, 4 - w / 2), size: [48, 48] }),
      Label: text('num', { ...inside(place, plus ? -4 : 8, 0, -76, -4), align: 'right', text: words, font: 23 }),
    }),
  );
};
/** Price or need: icon, then own / needed. The field receives the label. */
export const cost = (o: Place & { icon?: string; onPaper?: boolean; text?: Words }): Spec<Label> => {
  const { icon = '', onPaper, text: words, ...place } = o;
  const [w, h] = dims(place);
  return labelled({
    place,
    components: {},
    inner: {
      icon: picture(icon, { ...inside(place, h / 2 - w / 2), size: [h, h] }),
      Label: text(onPaper ? 'paper' : 'num', { ...inside(place, h / 2 + 3, 0, -h - 6, 0), align: 'left', text: words, font: 23 }),
    },
  });
};

// ---- how pieces are put together ----

type Box = readonly [x: number, y: number, w: number, h: number];
const dims = (o: Place): readonly [number, number] => (o.box ? [o.box[2], o.box[3]] : (o.size ?? [0, 0]));

/** A place inside another part: dx, dy from its centre; dw, dh are added to its size. */
function inside(holder: Place, dx = 0, dy = 0, dw = 0, dh = 0): Place {
  const [w, h] = dims(holder);
  const [ax, ay] = holder.anchor ?? [0.5, 0.5];
  return { at: [(0.5 - ax) * w + dx, (0.5 - ay) * h + dy], ...(dw || dh ? { size: [w + dw, h + dh] as const } : {}) };
}
/** An interface picture that stretches between its borders. */
const piece = (name: string, place: Place): Spec<Sprite> => ({ place, main: 'Sprite', components: { Sprite: { path: `ui/kit/${name}`, type: 'sliced' } } });
const pressable = (face: AnySpec, inner?: Readonly<Record<string, AnySpec>>): Spec<Button> => ({
  ...face,
  main: 'Button',
  components: { ...face.components, Button: {} },
  ...(inner ? { inner } : {}),
});
/** A part whose field in the class is its label. */
const labelled = (part: AnySpec): Spec<Label> => ({ ...part, main: 'Label' });
