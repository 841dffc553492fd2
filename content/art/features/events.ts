// Events: each has a sign, and from it an icon and a banner.
import { calendar, GROUPS, LISTS } from '../../events/calendar';
import { at, el, glow, linear, svg } from '../draw/shape';
import { centred, pictures } from '../family';
import { hero } from '../figures/hero';
import { personOf } from '../figures/people';
import { lantern } from '../land/landmarks';
import { type HourName, scene } from '../land/scenery';
import { itemIcon, type Material } from '../things/icon';
import type { Picture } from '../types';

/** By event: an outline of the icon set, and its material. */
const SIGNS: Readonly<Record<number, string>> = {
  301: 'gold-mine gold',
  1001: 'calendar paper',
  1002: 'wooden-chair wood',
  1003: 'receive-money gold',
  1004: 'coins-pile gold',
  1005: 'price-tag paper',
  1006: 'cooking-pot steel',
  1016: 'present blood',
  1017: 'stairs-goal jade',
  1018: 'open-book paper',
  1019: 'moon water',
  1020: 'teapot-leaves jade',
  1021: 'swap-bag cloth',
  1022: 'mine-wagon steel',
  1023: 'knapsack wood',
  1024: 'spinning-top blood',
  1025: 'candle-light gold',
  1026: 'fireplace blood',
  1027: 'bread wood',
  1029: 'sun gold',
  1030: 'ticket cloth',
  1031: 'covered-jar jade',
  1032: 'duality-mask bone',
  1033: 'mountains leaf',
  1034: 'hourglass gold',
  1035: 'conversation paper',
  1036: 'quill-ink violet',
  1037: 'basket wood',
  1041: 'meat-cleaver steel',
  1042: 'noodles bone',
  1043: 'hot-meal gold',
  1044: 'chopsticks wood',
  1102: 'sprout leaf',
  1105: 'open-chest gold',
  1106: 'firework-rocket blood',
  1112: 'broom wood',
  1114: 'lantern-flame gold',
  1115: 'cloth-jar cloth',
  1116: 'card-pickup violet',
  1119: 'monkey wood',
  1120: 'wheelbarrow steel',
  1121: 'window water',
  1131: 'bow-tie-ribbon cloth',
  1132: 'bowl-of-rice bone',
  1133: 'footsteps water',
  1285: 'pagoda jade',
  1300: 'podium-winner gold',
  1301: 'podium steel',
  1302: 'chest wood',
  1303: 'sailboat paper',
  1304: 'bed cloth',
  1306: 'barrel wood',
  1309: 'two-coins gold',
  1600: 'envelope paper',
  1601: 'shaking-hands gold',
  1602: 'bookmarklet cloth',
  1603: 'paper-lantern blood',
  1605: 'teapot jade',
  2000: 'crown gold',
  6000: 'crossed-swords steel',
  7000: 'yin-yang jade',
};
/** A group has the sign of its first event unless it stands here. */
const GROUP_SIGNS: Readonly<Record<number, string>> = { 1: 'present blood', 2: 'wheelbarrow steel' };
const LIST_SIGNS: Readonly<Record<number, string>> = { 1: 'abacus wood', 2: 'asian-lantern blood', 3: 'house-keys gold' };
const HOURS: readonly HourName[] = ['dusk', 'jade', 'night', 'ember', 'dawn'];
/** The first of the heroes who take turns on the banners. */
const FIRST_HOST = 10009;

const signOfGroup = (id: number): string => GROUP_SIGNS[id] ?? SIGNS[calendar.find(({ groupID }) => groupID === id)!.id];
function drawn(sign: string, size: number): string {
  const [outline, material] = sign.split(' ');
  return itemIcon(outline, material as Material, size);
}
const shining = (x: number, y: number, sign: string, size: number) => glow(x, y, size * 0.9, size * 0.9, '#ffc860', 0.6) + at(x, y, drawn(sign, size));
const icon = (sign: string) => centred('events', 72, 72, drawn(sign, 66));

/** An event's background, on a sheet of its own: hills that differ with n, and `front` before them. */
function view(name: string, w: number, h: number, n: number, front: string, hour = HOURS[n % HOURS.length]): Picture {
  const layers = [0.2, 0.5].map(depth => ({
    depth,
    height: Math.min(h, 240) * (0.7 - depth * 0.8),
    count: Math.ceil(w / 110),
    kind: 'hill' as const,
    step: 4,
  }));
  const land = scene({ w, h, hour, seed: n, horizon: 0.78, ground: 'stone', layers });
  return { svg: svg(w, h, land + front), size: [w, h], scale: 1.5, opaque: true, group: `event_${name}` };
}
/** A dark gradient that makes text readable, from the left edge or from the bottom. */
function shade(w: number, h: number, from: 'left' | 'foot'): string {
  const fill = linear(
    [
      [0, '#0b1a22', 0.7],
      [from === 'left' ? 0.6 : 0.4, '#0b1a22', 0],
    ],
    from === 'left' ? 'h' : [0, 1, 0, 0],
  );
  return fill.def + el('rect', { width: w, height: h, fill: fill.url });
}
const lanterns = (xs: readonly number[], size: number) => xs.map((x, i) => lantern(x, 10 + (i % 2) * 12, size, { cord: 70 })).join('');

function banner(id: number): Picture {
  const n = calendar.findIndex(event => event.id === id);
  const host = at(570, 226, hero(personOf(String(FIRST_HOST + n))!.look, 'wait', { line: 5, flip: true }), 0.86);
  return view(`banner_${id}`, 652, 196, n, shade(652, 196, 'left') + lanterns([40, 124, 208, 292], 20) + shining(424, 82, SIGNS[id], 104) + host);
}

/** The cell of an event group in its list: a door, a lantern or a card, by the list's style. */
function cell(id: number): Picture {
  const sign = signOfGroup(id);
  const { list } = GROUPS[id];
  if (list === 1) return view('doors', 628, 150, id, shade(628, 150, 'left') + lanterns([400, 600], 20) + shining(500, 80, sign, 108));
  if (list === 2) return centred('lanterns', 184, 360, lantern(0, -12, 132, { cord: 170, shine: 0.68 }) + at(0, 50, drawn(sign, 84)));
  return view('cards', 176, 340, id, shade(176, 340, 'foot') + lanterns([34, 142], 22) + shining(88, 160, sign, 116));
}

const groups = Object.keys(GROUPS).map(Number);

export default pictures({
  draws: [
    [/^ui\/event\/icon_(\d+)$/, id => icon(SIGNS[Number(id)])],
    [/^ui\/event\/title_(\d+)$/, id => icon(signOfGroup(Number(id)))],
    [/^ui\/event\/list_(\d)$/, n => icon(LIST_SIGNS[Number(n)])],
    [/^ui\/event\/banner_(\d+)$/, id => banner(Number(id))],
    [/^ui\/event\/cell_(\d+)$/, id => cell(Number(id))],
    [/^ui\/event\/hills$/, () => view('hills', 652, 516, 5, lanterns([50, 130, 522, 602], 24), 'dusk')],
    [/^ui\/event\/street$/, () => view('street', 652, 516, 12, shade(652, 516, 'foot'), 'night')],
  ],
  paths: [
    ...calendar.flatMap(({ id }) => [`icon_${id}`, `banner_${id}`]),
    ...groups.map(id => `title_${id}`),
    ...groups.filter(id => GROUPS[id].list).map(id => `cell_${id}`),
    ...Object.keys(LISTS).map(n => `list_${n}`),
  ].map(name => `ui/event/${name}`),
});
