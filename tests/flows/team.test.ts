/*
 * Drives the screens on which heroes are chosen, placed and listed, and compares what they show
 * with the server's own functions and data. Most changes go through taps and drags; some are made
 * directly on the server's role, to see how an open screen copes with them. Two stores must be
 * kept apart: the team of six, held in each hero's formation fields, and the line-ups, held by
 * type in the role's Formation.
 */
import { expect, test } from 'vitest';
import { addHero, handOver, heroPower, newHero, removeHero, teamOf, teamPower } from '../../server/shared/heroes';
import { SYS_VIEW_ENUM } from '../../src/rules/systems';
import { type Player, play } from '../driver';
import { closeTip } from '../support/gestures';

/**
 * Joins all digits of a label into one number, so "Power 12,345" gives 12345; a label without
 * digits gives 0.
 */
const strength = (words: string) => Number(words.replace(/\D/g, ''));

test('somebody else takes a place in the team, and stays there', async () => {
  const game = await play('mid');
  game.open('TEAM');
  expect(game.text('label_name')).toBe('石铁');
  game.tap('slots/slot2');
  expect(game.text('label_name')).toBe('燕烈');

  game.tap('btn_change');
  const [, next] = game.texts('selectpettip/label_name'); // the first one stands there now
  game.tap('list/btn_right');
  expect(game.sees('selectpettip')).toBe(false);
  expect(game.text('teamview/label_name')).toBe(next);
  // Leaving the screen and coming back shows that the new hero was kept, and not just drawn into
  // the label.
  game.open('ONHOOK');
  game.open('TEAM');
  expect(game.text('label_name')).toBe(next);
});

test("client and server agree on everybody's power", async () => {
  const game = await play('mid'); // from a million on, only the first digits are shown
  game.open('TEAM');
  const shown = [1, 2, 3, 4, 5, 6].map(place => {
    // The first place is already chosen when the screen opens, so only the other five are tapped.
    if (place > 1) game.tap(`slots/slot${place}`);
    return Number(game.text('teamview/label_power'));
  });
  expect(shown).toEqual(teamOf(game.role).map(([id]) => heroPower(game.role, id)));
  expect(shown.reduce((sum, power) => sum + power)).toBe(teamPower(game.role));
  // The whole roster is compared too, because heroes outside the team have a power of their own to
  // agree on.
  const all = game.client.innards.roster().getPetList();
  expect(all.map(hero => hero.getPower())).toEqual(all.map(hero => heroPower(game.role, hero.getID())));
});

test('heroes change their places in battle', async () => {
  const game = await play('mid');
  game.open('TEAM');
  game.tap('btn_formation');
  expect(game.text('cell1/label_name')).toBe('石铁');
  // 218 to the right is where cell2 lies, and dropping one hero on another swaps the two.
  game.drag('cell1', 218, 0);
  expect([game.text('cell1/label_name'), game.text('cell2/label_name')]).toEqual(['燕烈', '石铁']);
  game.drag('cell1', 0, 90); // nobody there
  expect(game.text('cell1/label_name')).toBe('燕烈');
  game.tap('btn_close');
  game.tap('btn_formation');
  expect([game.text('cell1/label_name'), game.text('cell2/label_name')]).toEqual(['燕烈', '石铁']);
});

// Each row opens the same pop-up for another owner of places, and then reads from the server where
// its first hero stands: 1 before the drag is saved, 2 afterwards.
test.each<[string, (game: Player) => void, (game: Player) => unknown]>([
  [
    'of the team',
    game => {
      game.open('TEAM');
      game.tap('btn_formation');
    },
    game => teamOf(game.role)[0]![1].formation_p,
  ],
  [
    "of a camp's tower",
    game => {
      game.open('TOWER', { type: 3 });
      for (const name of ['btn_info', 'hero1', 'selectpetcell/btn_right', 'btn_save', 'btn_position']) {
        game.tap(name);
        game.seconds(1);
      }
    },
    game => game.role.my.Tower.lineups[3]![1]!.formationSlot,
  ],
])('new places %s reach the server, though the line was dead when the pop-up closed', async (_, open, place) => {
  const game = await play('full');
  open(game);
  game.drag('cell1', 218, 0);
  // The line goes dead after the drag and before the closing tap, so it is the saving itself that
  // gets no answer.
  game.break('silent');
  game.tap('formationtip/btn_close');
  expect(place(game)).toBe(1);
  // A minute is enough for the client to give up and ask; btn_1 sends the places again, and only
  // then may the pop-up be gone.
  game.seconds(60);
  game.tap('confirmtip/btn_1');
  game.seconds(3);
  expect([place(game), game.sees('formationtip')]).toEqual([2, false]);
});

test('heroes change their places though somebody joins the team meanwhile', async () => {
  const game = await play('mid');
  const find = (fits: (hero: { id: number; formation_p: number }) => boolean) => Object.values(game.role.my.Pet.heroes).find(fits)!;
  // The two formation values are copied out here, before the hero is taken from the team, so that
  // he can be put back exactly where he stood.
  const { id, formation, formation_p } = find(hero => hero.formation_p === 6);
  const first = find(hero => hero.formation_p === 1).id;
  // Changes the hero on the server, then cuts the line; the client learns of the change when it
  // connects again, for which it gets five seconds.
  const stand = (place: object) => {
    Object.assign(
      find(hero => hero.id === id),
      place,
    );
    game.break('closed');
    game.seconds(5);
  };
  stand({ formation: 0, formation_p: 0 });
  game.open('TEAM');
  game.tap('btn_formation');
  game.drag('cell1', 218, 0);
  stand({ formation, formation_p });
  // The hero who came back must show in the pop-up that was open all along, and the drag made
  // before that must still count when it closes.
  expect(game.texts('formationtip/label_name')).toHaveLength(6);
  game.tap('formationtip/btn_close');
  expect(find(hero => hero.formation_p === 2).id).toBe(first);
});

test('a line-up of two teams is put together, saved, and found again', async () => {
  const game = await play('mid');
  // The 5 in typ is also the key under which the server keeps this line-up in Formation.
  const open = () => game.open('prefab/tips/setformationtip', { typ: 5, teamNum: 2, sysID: 5500 });
  // Puts the first hero on offer into an empty slot, by way of the slot's own tip and the list of
  // heroes.
  const put = (slot: string) => {
    game.tap(slot);
    game.tap('setteaminfotip/hero1');
    game.tap('list/btn_right');
    game.tap('setteaminfotip/btn_save');
  };
  open();
  put('icon1');
  const power = strength(game.texts('setformationcell/label_power')[0]!);
  expect(power).toBeGreaterThan(0);
  game.drag('icon1', 0, -240); // to the same place of the team below
  // The hero has left the first team and taken his whole power with him, so the labels read 0 and
  // then his power.
  expect(game.texts('setformationcell/label_power').map(strength)).toEqual([0, power]);
  put('icon1');
  const saved = game.texts('setformationcell/label_power');
  game.tap('btn_pos');
  game.drag('cell1', 0, -282); // the empty slot there gets his place
  game.tap('formationtip/btn_close');
  game.tap('setformationtip/btn_save');
  expect(game.sees('setformationtip')).toBe(false);
  // Index 0 is slot 1. Its hero was dragged from place 1 to place 4, so the empty slot 4 got place
  // 1 in exchange: [4, 2, 3, 1, 5, 6]. Each place from 1 to 6 must still occur once, empty slots
  // included.
  expect([1, 2, 3, 4, 5, 6].map(slot => game.role.my.Formation[5]![slot]!.formationSlot)).toEqual([4, 2, 3, 1, 5, 6]);
  game.days(1);
  open();
  // The powers were read before the places were swapped, so this also shows that places don't
  // change them.
  expect(game.texts('setformationcell/label_power')).toEqual(saved);
});

test('in a line-up that is being edited a successor takes the slot of whoever was replaced; who is gone leaves it empty', async () => {
  const game = await play('mid');
  const { my } = game.role;
  const [[first], [second], [third]] = teamOf(game.role);
  // The line-up is written before the pop-up opens, so the pop-up begins with these three and
  // everything after happens while it is being edited.
  game.change(() => void (my.Formation[5] = { 1: { petID: first }, 2: { petID: second }, 3: { petID: third } }));
  game.open('prefab/tips/setformationtip', { typ: 5, teamNum: 2, sysID: 5500 });
  game.change(p => {
    // The handover comes before the removal, while the old hero still exists to be read.
    handOver(p, first, addHero(p, newHero(p, my.Pet.heroes[first].id, 8)));
    removeHero(p, first);
    removeHero(p, second);
  });
  closeTip(game); // his Keepsake gives back what it has cost
  game.tap('setformationtip/btn_save');
  expect(game.sees('setformationtip')).toBe(false);
  // Slot 1 holds the successor, who was added last and so has lastID; slot 2 is 0 because nobody
  // followed its hero; slot 3 is untouched.
  expect([1, 2, 3].map(slot => my.Formation[5]![slot]!.petID)).toEqual([my.Pet.lastID, 0, third]);
});

test('heroes are found by camp, looked at one after the other, and told of in the handbook', async () => {
  const game = await play('mid');
  game.open('PET_LIST');
  expect(game.texts('list/text_name').slice(0, 2)).toEqual(['石铁', '燕烈']);
  game.tap('camp2');
  const flame = game.texts('list/text_name');
  expect([flame.length, flame.includes('燕烈'), flame.includes('石铁')]).toEqual([14, true, false]);
  game.tap('list/panel_touch');
  expect(game.text('funcsview/label_name')).toBe(flame[0]);
  game.tap('btn_left');
  // A step to the left of the first hero leads round to the last, within the chosen camp.
  expect(game.text('funcsview/label_name')).toBe(flame.at(-1));
  game.tap('btn_return');

  game.tap('btn_handbook');
  expect(game.text('label_progress')).toBe('月栈侠客（7/15）');
  game.tap('scroll/panel_touch');
  expect(game.text('pethandbookinfotip/label_name')).toBe('浮灯');
});

// Both screens are open at once, and the same selection tip serves them. Without isMain the choice
// goes to the line-up, with it to the team; each half also checks that the other side stayed as it
// was.
test('a line-up and the team of six each take only who was chosen for them', async () => {
  const game = await play('mid');
  const team = () => teamOf(game.role).map(([id]) => id);
  const powers = () => game.texts('setformationcell/label_power').map(strength);
  game.open('TEAM');
  game.open('prefab/tips/setformationtip', { typ: 5, teamNum: 2, sysID: 5500 });
  const before = team();
  game.open('prefab/team/selectpettip', { idx: 1 });
  game.tap('list/btn_right');
  const [first] = powers();
  expect([first! > 0, team()]).toEqual([true, before]);

  game.open('prefab/team/selectpettip', { idx: 2, oldpet: game.client.innards.heroes.getPetByID(before[1]!), isMain: true });
  game.tap('list/btn_right');
  expect(team()[1]).not.toBe(before[1]);
  expect(powers()).toEqual([first, 0]);
});

test('an empty place is filled from the growth screen, whatever lies below it', async () => {
  const game = await play('mid');
  // The sixth hero is taken out on the server, which leaves a real gap for the screen to fill.
  Object.assign(game.role.my.Pet.heroes[teamOf(game.role)[5]![0]]!, { formation: 0, formation_p: 0 });
  game.days(0);
  game.open('BAG');
  game.open('PET_GENIUS');
  game.tap('slots/slot6');
  game.tap('list/btn_right');
  expect(teamOf(game.role)).toHaveLength(6);
});

test('a feature brings its own tab to the growth screen', async () => {
  const game = await play('full');
  const page = { tab: SYS_VIEW_ENUM.PET_ARTIFACT, layout: 'prefab/team/layer_upgrade' };
  // The page is added to the live entry before the screen opens, because that is when its tabs are
  // built. The layout is borrowed from an existing tab, so that there is something to see.
  Object.assign(game.client.innards.heroEntries.get('artifact')!, { page });
  game.open('PET_GENIUS');
  game.tap(`tabs/tab_${page.tab}`);
  game.see('layer_upgrade');
});

test('a Keepsake opens on its own page while the tab before it is still locked', async () => {
  const game = await play('mid');
  game.role.my.Player.level = 62;
  game.days(0);
  game.open('TEAM');
  game.tap('specialequip_icon');
  expect(game.sees('specialequipview')).toBe(true);
});

test('whoever waits outside the team is given a weapon, and stands in the list where his new power belongs', async () => {
  const game = await play('mid', 'en');
  game.open('prefab/team/selectpettip', { idx: 1 });
  game.tap('selectpetcell/btn_shenbing/icon');
  game.tap('cell_shenbing_select/btn_wear');
  game.seconds(3);
  const { roster } = game.client.innards;
  const outside = roster()
    .getPetList()
    .filter(hero => !hero.getTeamPos());
  // Pairs the client's power with the server's for each hero, so that a mismatch shows both
  // numbers.
  const powers = outside.map(hero => [hero.getPower(), heroPower(game.role, hero.getID())]);
  expect(powers.map(([client]) => client)).toEqual(powers.map(([, server]) => server));
  game.open('prefab/team/selectpettip', { idx: 1 });
  // Sorting in place is harmless here, since filter has made an array of its own.
  const strongest = outside.sort((a, b) => b.getPower() - a.getPower()).map(hero => hero.getBase().name);
  const listed = game.texts('selectpettip/label_name');
  expect(listed.length).toBeGreaterThan(2);
  // The screen may show fewer rows than there are heroes, so only that many of the strongest are
  // compared; more than two are demanded, or the order would prove little.
  expect(listed).toEqual(strongest.slice(0, listed.length));
});
