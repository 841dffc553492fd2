// Events: each has a sign, and from it an icon and a banner.
import { EVENT, type EventType } from '../../../src/rules/events';
import { calendar, GROUPS, LISTS } from '../../events/calendar';
import { at, el, glow, linear, svg } from '../draw/shape';
import { centred, pictures } from '../family';
import { hero } from '../figures/hero';
import { personOf } from '../figures/people';
import { lantern } from '../land/landmarks';
import { type HourName, scene } from '../land/scenery';
import { itemIcon, type Material } from '../things/icon';
import type { Picture } from '../types';

/** An outline of the icon set, and its material. */
const SIGNS: Readonly<Record<EventType, string>> = {
  [EVENT.GOLD_MINE]: 'gold-mine gold',
  [EVENT.CHECK_IN]: 'calendar paper',
  [EVENT.DROP_BY]: 'wooden-chair wood',
  [EVENT.PAID_AT_ONCE]: 'receive-money gold',
  [EVENT.IT_ADDS_UP]: 'coins-pile gold',
  [EVENT.LAST_PRICES]: 'price-tag paper',
  [EVENT.FEED_THE_CREW]: 'cooking-pot steel',
  [EVENT.DAILY_PACKS]: 'present blood',
  [EVENT.STEP_BY_STEP]: 'stairs-goal jade',
  [EVENT.MERIT_BOOK]: 'open-book paper',
  [EVENT.MONTH_CARD]: 'moon water',
  [EVENT.A_REGULAR]: 'teapot-leaves jade',
  [EVENT.WEEKLY_PACKS]: 'swap-bag cloth',
  [EVENT.MINE_PACKS]: 'mine-wagon steel',
  [EVENT.THE_PEDLAR]: 'knapsack wood',
  [EVENT.TURNING_LAMP]: 'spinning-top blood',
  [EVENT.TODAYS_OIL]: 'candle-light gold',
  [EVENT.HOUSEWARMING]: 'fireplace blood',
  [EVENT.PACKED_LUNCH]: 'dumpling-bao bone',
  [EVENT.BIG_CARD]: 'sun gold',
  [EVENT.TICKET_BOOTH]: 'ticket cloth',
  [EVENT.MONEY_JAR]: 'covered-jar jade',
  [EVENT.WHO_IS_IT]: 'duality-mask bone',
  [EVENT.TRIALS_FUND]: 'mountains leaf',
  [EVENT.ONE_OFF]: 'hourglass gold',
  [EVENT.ASK_THE_CLERK]: 'conversation paper',
  [EVENT.ASK_BY_NAME]: 'quill-ink violet',
  [EVENT.PICK_FOUR]: 'basket wood',
  [EVENT.KITCHEN_DUTY]: 'meat-cleaver steel',
  [EVENT.TAKE_HOME]: 'noodles bone',
  [EVENT.LONG_TABLE]: 'hot-meal gold',
  [EVENT.BEST_APPETITE]: 'chopsticks wood',
  [EVENT.GROWTH_FUND]: 'sprout leaf',
  [EVENT.FIRST_PURCHASE]: 'open-chest gold',
  [EVENT.FIRST_WEEK]: 'firework-rocket blood',
  [EVENT.CLEARANCE]: 'broom wood',
  [EVENT.OIL_EVERY_DAY]: 'lantern-flame gold',
  [EVENT.LUCKY_DIP]: 'cloth-jar cloth',
  [EVENT.CARDS_UPSTAIRS]: 'card-pickup violet',
  [EVENT.MOVE_IT_ALONG]: 'stone-path steel',
  [EVENT.MEND_THE_ROAD]: 'wheelbarrow steel',
  [EVENT.WIPE_THE_PANE]: 'window water',
  [EVENT.HELLO_GIFT]: 'bow-tie-ribbon cloth',
  [EVENT.HOT_SOUP]: 'soup blood',
  [EVENT.ERRANDS]: 'footsteps water',
  [EVENT.TOWER_FUND]: 'pagoda jade',
  [EVENT.ALL_ROADS]: 'podium-winner gold',
  [EVENT.OUR_ROAD]: 'podium steel',
  [EVENT.LUGGAGE]: 'chest wood',
  [EVENT.MEET_THE_BOAT]: 'sailboat paper',
  [EVENT.AIR_THE_ROOMS]: 'bed cloth',
  [EVENT.FAR_GOODS]: 'barrel wood',
  [EVENT.MONEY_BACK]: 'two-coins gold',
  [EVENT.SEND_WORD]: 'envelope paper',
  [EVENT.BRING_A_FRIEND]: 'shaking-hands gold',
  [EVENT.REMEMBER_US]: 'bookmarklet cloth',
  [EVENT.DOOR_LAMP]: 'paper-lantern blood',
  [EVENT.TEA_HOUSE]: 'teapot jade',
  [EVENT.PRIVILEGES]: 'crown gold',
  [EVENT.TIMED_RAID]: 'crossed-swords steel',
  [EVENT.CHI_DRAW]: 'yin-yang jade',
};
/** A group has the sign of its first event unless it stands here. */
const GROUP_SIGNS: Readonly<Record<number, string>> = { 1: 'present blood', 2: 'wheelbarrow steel' };
/**
 * Needs an entry for every list in LISTS: the paths are made from its keys, and a missing sign
 * would fail when it is split.
 */
const LIST_SIGNS: Readonly<Record<number, string>> = { 1: 'abacus wood', 2: 'asian-lantern blood', 3: 'house-keys gold' };
/**
 * Views take these in turn by their number: 7 gives 7 % 5 = 2, which is night. A view may name its
 * hour instead.
 */
const HOURS: readonly HourName[] = ['dusk', 'jade', 'night', 'ember', 'dawn'];
/** The first of the heroes who take turns on the banners. */
const FIRST_HOST = 10009;

/**
 * From the event's id to its type, and from that to the sign. SIGNS is typed over all event types,
 * so a new type without a sign doesn't compile. An id that is not in the calendar throws.
 */
const signOf = (id: number): string => SIGNS[calendar.find(event => event.id === id)!.tp];
/**
 * The calendar is searched only when GROUP_SIGNS has no entry. A group without any event in the
 * calendar therefore needs one there.
 */
const signOfGroup = (id: number): string => GROUP_SIGNS[id] ?? SIGNS[calendar.find(({ groupID }) => groupID === id)!.tp];
/**
 * The one place where a sign is taken apart. Outlines use hyphens inside their names because the
 * first space ends them.
 */
function drawn(sign: string, size: number): string {
  const [outline, material] = sign.split(' ');
  return itemIcon(outline, material as Material, size);
}
/**
 * The glow grows with the sign and lies behind it: for a size of 104 it reaches 93.6 to each side.
 */
const shining = (x: number, y: number, sign: string, size: number) => glow(x, y, size * 0.9, size * 0.9, '#ffc860', 0.6) + at(x, y, drawn(sign, size));
const icon = (sign: string) => centred('events', 72, 72, drawn(sign, 66));

/** An event's background, on a sheet of its own: hills that differ with n, and `front` before them. */
function view(name: string, w: number, h: number, n: number, front: string, hour = HOURS[n % HOURS.length]): Picture {
  // Two ranges, the nearer one lower. For a banner 196 high they are 196 * 0.54 = 106 and 196 *
  // 0.3 = 59 high. Above 240 the height of the picture no longer counts, so that tall views don't
  // get towering hills. The number of hills follows the width: 652 / 110 rounds up to 6, a narrow
  // card of 176 gets 2.
  const layers = [0.2, 0.5].map(depth => ({
    depth,
    height: Math.min(h, 240) * (0.7 - depth * 0.8),
    count: Math.ceil(w / 110),
    kind: 'hill' as const,
    step: 4,
  }));
  const land = scene({ w, h, hour, seed: n, horizon: 0.78, ground: 'stone', layers });
  // The group is made from the name. Each banner has a name with its id and so a group for itself,
  // while all doors share one, and all cards another.
  return { svg: svg(w, h, land + front), size: [w, h], scale: 1.5, opaque: true, group: `event_${name}` };
}
/** A dark gradient that makes text readable, from the left edge or from the bottom. */
function shade(w: number, h: number, from: 'left' | 'foot'): string {
  // The darkness is strongest at the chosen edge and gone after 60% of the width or 40% of the
  // height. On a banner 652 wide that is at about x 391, so the host on the right stays clear.
  const fill = linear(
    [
      [0, '#0b1a22', 0.7],
      [from === 'left' ? 0.6 : 0.4, '#0b1a22', 0],
    ],
    from === 'left' ? 'h' : [0, 1, 0, 0],
  );
  return fill.def + el('rect', { width: w, height: h, fill: fill.url });
}
/**
 * Every other lantern hangs 12 lower, which keeps a row from looking stiff.
 */
const lanterns = (xs: readonly number[], size: number) => xs.map((x, i) => lantern(x, 10 + (i % 2) * 12, size, { cord: 70 })).join('');

/**
 * The event's place in the calendar, not its id, decides the hills, the hour and the host. The
 * third event has n = 2, so it gets night and hero 10011. An event put in the middle of the
 * calendar thus changes all the banners after it, and one more event needs one more known hero in
 * the unbroken run of ids from FIRST_HOST.
 */
function banner(id: number): Picture {
  const n = calendar.findIndex(event => event.id === id);
  const host = at(570, 226, hero(personOf(String(FIRST_HOST + n))!.look, 'wait', { line: 5, flip: true }), 0.86);
  // The shade goes over the land but under the lanterns, the sign and the host, so only the
  // background is darkened.
  return view(`banner_${id}`, 652, 196, n, shade(652, 196, 'left') + lanterns([40, 124, 208, 292], 20) + shining(424, 82, signOf(id), 104) + host);
}

/** The cell of an event group in its list: a door, a lantern or a card, by the list's style. */
function cell(id: number): Picture {
  const sign = signOfGroup(id);
  const { list } = GROUPS[id];
  if (list === 1) return view('doors', 628, 150, id, shade(628, 150, 'left') + lanterns([400, 600], 20) + shining(500, 80, sign, 108));
  // The lantern is the whole picture here, without a landscape, and the sign is set on its body.
  if (list === 2) return centred('lanterns', 184, 360, lantern(0, -12, 132, { cord: 170, shine: 0.68 }) + at(0, 50, drawn(sign, 84)));
  // Whatever is neither list 1 nor 2 becomes a card. Groups without a list would land here too,
  // but the paths below leave them out.
  return view('cards', 176, 340, id, shade(176, 340, 'foot') + lanterns([34, 142], 22) + shining(88, 160, sign, 116));
}

/**
 * Object.keys gives text, while the lookups compare ids as numbers with ===, so they are converted
 * once here.
 */
const groups = Object.keys(GROUPS).map(Number);

/**
 * Each path is first made as a bare name and gets its folder at the end. Icons and banners exist
 * for each event, titles for each group.
 */
export default pictures({
  draws: [
    [/^ui\/event\/icon_(\d+)$/, id => icon(signOf(Number(id)))],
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
