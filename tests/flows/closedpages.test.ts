// The heroes' pages that no screen opens, each on a hero made for the purpose.
import { expect, test } from 'vitest';
import type { Hero } from '../../content/protocol/Pet';
import { addHero, newHero, removeHero } from '../../server/shared/heroes';
import { give } from '../../server/shared/holdings';
import { constants } from '../../src/rules/constants';
import { type Player, play, shared } from '../driver';
import { BROKEN_TEXT } from '../monkey/reader';
import { stockClosedItems } from '../support/closeditems';

/**
 * The number of the tab that closedview is opened with for each page.
 */
const TAB = { grade: 0, awakening: 1, bonds: 2, dismissal: 3, rebirth: 4 };
/**
 * All heroes made for these tests are of this kind, and restocked removes them by it.
 */
const KIND = 10011;
/** The kind of the first hero in mid's team. */
const TEAM_MATE = 10022;

/**
 * `taps` are made in order, then the hero on the server, the message and the screen are checked.
 * An empty `becomes` fits any hero who still exists, so such a case rests on `says` and `shows`.
 */
interface Case {
  name: string;
  page: keyof typeof TAB;
  /** The heroes to begin with, all Purple and of one kind. The first is the one shown. */
  heroes: Partial<Hero>[];
  taps: string[];
  /** The first hero afterwards; null when he is gone. */
  becomes: Partial<Hero> | null;
  says?: string;
  /**
   * A string is compared with the text of the thing, a boolean with whether it is in sight.
   */
  shows?: Record<string, string | boolean>;
}
/**
 * What a hero has had put into him. The 7 of item 40521 come back in the preview as 'x7', and
 * rebirth takes his grade from 3 to the 1 given here.
 */
const trained = { grade: 1, awake: 6, baseAttr: { atkValue: 100 }, spent: { 40521: 7 } };
/**
 * pet1 holds the partners in force, pet2 those drawn but not yet saved. Saving moves pet2 into
 * pet1 and empties it; as TEAM_MATE is in the team, the bond then becomes active.
 */
const bond = { pet1: [10030], pet2: [TEAM_MATE] };

const CASES: Case[] = [
  { name: 'a point is lit', page: 'grade', heroes: [{ grade: 6 }], taps: ['btn_light', 'btn_light'], becomes: { grade: 8 }, shows: { btn_break: true } },
  {
    name: 'the ninth step breaks through',
    page: 'grade',
    heroes: [{ grade: 8 }],
    taps: ['btn_break'],
    becomes: { grade: 0 },
    shows: { 'gradesuccesstip/text_gain_4': 'Inner Defence +12' },
  },
  {
    name: 'his level is too low',
    page: 'grade',
    heroes: [{ grade: 1, level: 5 }],
    taps: ['btn_light'],
    becomes: { grade: 1 },
    says: "The hero's level is too low",
  },
  { name: 'his realm is beyond the points', page: 'grade', heroes: [{ grade: 12 }], taps: [], becomes: {}, shows: { highest: true, btn_light: false } },
  {
    name: 'he awakens with a twin and a card',
    page: 'awakening',
    heroes: [{ awake: 3 }, {}],
    taps: ['slot_2/icon_ts', 'grid/icon', 'btn_ok', 'slot_3/icon_ts', 'grid/icon', 'btn_ok', 'btn_awake'],
    becomes: { awake: 4 },
    shows: { awakesuccesstip: true },
  },
  { name: 'a slot is empty', page: 'awakening', heroes: [{ awake: 3 }], taps: ['btn_awake'], becomes: { awake: 3 }, says: 'Not enough materials to awaken' },
  { name: 'he is fully awake', page: 'awakening', heroes: [{ awake: 14 }], taps: [], becomes: {}, shows: { text_full: true, btn_awake: false } },
  {
    name: 'the first bond unlocks, the second not yet',
    page: 'bonds',
    heroes: [{ awake: 6 }],
    taps: ['btn_unlock', 'btn_unlock'],
    becomes: { destiny: [{ pet1: [expect.any(Number)], pet2: [] }] },
    says: 'Opens at Awakening 10',
    shows: { 'cell_1/text_name': 'Same Road' },
  },
  {
    name: 'drawn partners are saved, and the bond holds',
    page: 'bonds',
    heroes: [{ awake: 6, destiny: [bond] }],
    taps: ['tabs_bonds/tab_2', 'btn_left', 'btn_save', 'tabs_bonds/tab_3'],
    becomes: { destiny: [{ pet1: [TEAM_MATE], pet2: [] }] },
    shows: { 'cell_1/text_state': 'Active', 'cell_1/text_effects': 'Attack +1.5%' },
  },
  {
    name: 'a good draw is not thrown away unasked',
    page: 'bonds',
    heroes: [{ awake: 6, destiny: [bond] }],
    taps: ['tabs_bonds/tab_2', 'btn_left', 'btn_appraise'],
    becomes: { destiny: [bond] },
    shows: { confirmtip: true },
  },
  {
    name: 'other partners are drawn',
    page: 'bonds',
    heroes: [{ awake: 6, destiny: [{ ...bond, pet2: [] }] }],
    taps: ['tabs_bonds/tab_2', 'btn_left', 'btn_appraise'],
    becomes: { destiny: [{ ...bond, pet2: [expect.any(Number)] }] },
    shows: { text_cost: '99/1', btn_save: true },
  },
  {
    name: 'a tick chooses a quality',
    page: 'dismissal',
    heroes: [{ level: 1 }, { level: 1 }],
    taps: ['btn_gou_2'],
    becomes: {},
    shows: { text_getNum: 'Favours: 10' },
  },
  { name: 'he leaves', page: 'dismissal', heroes: [{ level: 1 }], taps: ['lv_item/icon', 'btn_comp'], becomes: null, says: 'Farewells said' },
  {
    name: 'the preview',
    page: 'rebirth',
    heroes: [{ quality: 1, grade: 3, trained }],
    taps: ['grid/icon'],
    becomes: { grade: 3 },
    shows: { 'lv_return/node_count': 'x7' },
  },
  {
    name: 'he starts over',
    page: 'rebirth',
    heroes: [{ quality: 1, grade: 3, trained }],
    taps: ['grid/icon', 'btn_comp'],
    becomes: { grade: 1 },
    says: 'Good as new',
  },
];

/** A player who has all that the pages ask for. */
async function stocked(): Promise<Player> {
  const game = await play('mid', 'en');
  game.change(stockClosedItems);
  return game;
}
/**
 * One player serves many tests, which saves building him anew. Tests that would leave him damaged
 * call stocked for a player of their own.
 */
const anybody = shared(stocked);
/** The same player for many tests, without what they have left him. */
async function restocked(): Promise<Player> {
  const game = await anybody();
  game.change(p => {
    // Only heroes of the test kind go, so the team stays. Stocking up afterwards replaces what the
    // last test spent.
    for (const [id, { id: kind }] of Object.entries(p.my.Pet.heroes)) if (kind === KIND) removeHero(p, Number(id));
    stockClosedItems(p);
  });
  // Emptied in place, or a message from an earlier test could satisfy this one's `says`.
  game.client.said.length = 0;
  game.open('ONHOOK', { isClearTips: true });
  return game;
}

function openPage(game: Player, page: Case['page'], heroes: Case['heroes']): number {
  let ids: number[] = [];
  game.change(p => {
    // The fixed 0.5 takes chance out of making a hero. The clone matters because `trained` and
    // `bond` are shared between cases, and a page that changes its hero would otherwise change
    // them too.
    ids = heroes.map(more => addHero(p, { ...newHero(p, KIND, 4, () => 0.5), ...structuredClone(more) }));
  });
  // The page opens on the first of the heroes just added, and his id is returned so that the test
  // can find him on the server.
  game.open('prefab/team/closedview', { tab: TAB[page], petID: ids[0] });
  return ids[0];
}

test.for(CASES)('$page: $name', async ({ page, heroes, taps, becomes, says, shows = {} }) => {
  const game = await restocked();
  const id = openPage(game, page, heroes);
  for (const name of taps) game.tap(name);
  game.seconds(2);
  if (becomes) expect(game.role.my.Pet.heroes[id]).toMatchObject(becomes);
  else expect(game.role.my.Pet.heroes[id]).toBeUndefined();
  if (says) expect(game.client.said).toContain(says);
  for (const [name, wanted] of Object.entries(shows)) expect(typeof wanted === 'string' ? game.text(name) : game.sees(name), name).toBe(wanted);
  // Whatever a case is about, its page must show no broken and no undersized text.
  expect(game.client.hands.read().filter(words => BROKEN_TEXT.test(words))).toEqual([]);
  expect(game.client.hands.smallText()).toEqual([]);
});

test('a hero who is in one slot is not offered for the next, and a refusal leaves the page usable', async () => {
  const game = await stocked();
  const id = openPage(game, 'awakening', [{ awake: 3 }, {}]);
  // Opens the choice for the third slot, counts what is offered and closes it without choosing, so
  // it can be asked again.
  const offered = () => {
    game.tap('slot_3/icon_ts');
    const count = game.texts('grid/text_name').length;
    game.tap('btn_ok');
    return count;
  };
  const before = offered();
  for (const name of ['slot_2/icon_ts', 'grid/icon', 'btn_ok']) game.tap(name);
  // One fewer, as the twin already lies in the second slot.
  expect(offered()).toBe(before - 1);

  // The twin has the next id, having been added right after the first hero. He is removed without
  // game.change, so the page still holds him and the server has to refuse.
  delete game.role.my.Pet.heroes[id + 1];
  // The second tap on btn_awake shows that the first refusal did not block the page. He stays at
  // awakening 3.
  for (const name of ['slot_3/icon_ts', 'grid/icon', 'btn_ok', 'btn_awake', 'btn_awake']) game.tap(name);
  expect([game.role.my.Pet.heroes[id].awake, game.client.said.at(-1)]).toEqual([3, 'Not enough materials to awaken']);
});

test('the roster says that a hero can advance exactly when the page lets him', async () => {
  const game = await restocked();
  const canAdvance = (hero: Partial<Hero>) => {
    const id = openPage(game, 'grade', [hero]);
    const roster = game.client.innards.roster();
    return roster.isPetCanAdvancedByPetData(roster.getPetByID(id)!);
  };
  // In turn: enough of everything, a level too low, and a realm beyond the points. The loss of
  // item 40521 below then stops even the first.
  expect([{ grade: 6 }, { grade: 6, level: 5 }, { grade: 12 }].map(canAdvance)).toEqual([true, false, false]);
  game.change(({ my }) => delete my.Item[40521]);
  expect(canAdvance({ grade: 6 })).toBe(false);
});

test('a page goes on showing its hero after the connection was lost', async () => {
  const game = await restocked();
  openPage(game, 'grade', [{ grade: 7 }]);
  game.break('closed');
  game.seconds(5);
  // One point from grade 7 makes 8, where the break button appears, so both hero and server are at
  // hand again.
  game.tap('btn_light');
  expect(game.sees('btn_break')).toBe(true);
});

test('Favours that come during the farewells are counted, and who was chosen stays so', async () => {
  const game = await restocked();
  openPage(game, 'dismissal', [{ level: 1 }]);
  game.tap('lv_item/icon');
  const before = game.text('costItem');
  const gift = game.text('text_getNum');
  game.change(p => give(p, { [constants.ITEM_SPIRIT]: 7 }));
  expect(game.text('costItem')).not.toBe(before);
  // A gift of 0 would mean that nobody was chosen, and the comparison after the lost connection
  // would prove nothing.
  expect(gift).not.toMatch(/ 0$/);
  game.break('closed');
  game.seconds(5);
  expect(game.text('text_getNum')).toBe(gift);
});

test('the cell of an awakening level tells whether it is reached', async () => {
  const game = await stocked();
  // At awakening 9 the cell for 9 is reached and the one for 10 is not, which tests both sides of
  // the limit.
  game.change(({ my }) => void (my.Pet.heroes[2].awake = 9));
  for (const awake of [9, 10]) game.client.innards.showAwakeCell(awake);
  game.seconds(1);
  expect(game.texts('cell_juexing/text_desc')).toEqual(['Attack +90  HP +450 (done)', expect.stringMatching(/\w.* \(not yet\)$/)]);
});

test('the yard shows the realm that a hero of the team has now', async () => {
  const game = await stocked();
  const before = game.text('pet1/label_stage');
  // Without a tab or a hero the page chooses for itself; the yard must then show the change.
  game.open('prefab/team/closedview');
  game.tap('btn_light');
  game.open('ONHOOK', { isClearTips: true });
  expect(game.text('pet1/label_stage')).not.toBe(before);
});

test('the Group Portrait is empty; with rows it counts the collected heroes of each camp', async () => {
  const game = await stocked();
  game.open('prefab/genius/petpanoramatip');
  expect([game.text('text_count'), game.sees('text_none')]).toEqual(['Collected: 0/0', true]);

  // Each row grants 400 of value 2 and 50 of value 1 once its hero has the awakening it needs.
  const row = (petnumber: number, needawake: number) => [
    petnumber,
    { petnumber, needawake, camp: 2, extravalue1: 2, value1: 400, extravalue2: 1, value2: 50, code: 'petpanorama_10002', layer: 1, posX: 0, posY: 0 },
  ];
  game.client.innards.fillPortrait(Object.fromEntries([row(TEAM_MATE, 1), row(10035, 1), row(10023, 99)]));
  game.tap('btn_camp_2');
  // Two of the three rows count, since the last asks for awakening 99: 2 × 50 = 100 and 2 × 400 =
  // 800, with value 1 listed first.
  expect([game.text('text_count'), game.sees('text_none'), game.texts('attrs/text_value')]).toEqual(['Collected: 2/3', false, ['+100', '+800']]);
  game.tap('btn_total');
  expect(game.client.hands.read()).toContain('800');
});
