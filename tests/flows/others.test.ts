// Other players as the player meets them: in fights, and in their profiles.
import { expect, test } from 'vitest';
import gongfa from '../../content/tables/gongfa';
import { robots } from '../../content/world/robots';
import { lineUpPower } from '../../server/shared/lineups';
import { neighbourLineUp } from '../../server/shared/neighbours';
import { detailOf, person } from '../../server/shared/people';
import { rowOf } from '../../server/shared/tables';
import type { BattleReport } from '../../src/battle/battletypes';
import { blankEntry } from '../../src/rules/lineups';
import { FIRST_NEIGHBOUR } from '../../src/rules/neighbours';
import { type Player, play, server } from '../driver';
import { ordinary } from '../support/ordinary';

/**
 * Keeps the digits alone, so labels and separators don't matter. A sign or a decimal point is lost
 * as well, so it suits whole, positive numbers only.
 */
const numberIn = (game: Player, name: string) => Number(game.text(name).replace(/\D/g, ''));

test('a rival has the same hit points whoever fights him', async () => {
  const ann = await ordinary(await server(), 'ann');
  await ordinary(await server(), 'bob', { level: 20 });
  // The hit points the server gives out for Ann's heroes, in the form in which the fight lists its
  // enemies.
  const sent = Object.values(detailOf(ann, person(ann, ann.id)).pet).map(({ id, attr }) => ({ petID: id, hp: attr?.sumHp }));
  // Two challengers of different strength: if the challenger's own values leaked into the rival's,
  // at least one of them would see other numbers.
  for (const account of ['bob', 'full']) {
    const game = await play(account);
    game.client.fights.beginFriendlyFight(ann.id);
    game.see('battleview');
    expect(game.client.fights.enemies()).toMatchObject(sent);
  }
});

// The last column is what the keys of the reported attributes must be. With one team these are the
// places in the formation; with several the values are summed up and only named.
test.each([
  ['one team by its places', true, ['2', '5']],
  ['several teams as one sum', false, expect.arrayContaining(['_atk', '_hp'])],
])('a mode’s own line-up fights and is reported: %s', async (_how, isOneTeam, keys) => {
  const game = await play('full');
  const [first, second] = Object.keys(game.role.my.Pet.heroes).slice(-2).map(Number);
  // The first hero stands at place 5 and uses the gear of slot 3, so slot, place and gear differ
  // and can't be mixed up unnoticed. Keys that are whole numbers come in ascending order, hence
  // '2' before '5'.
  const slots = { 1: { ...blankEntry(1), petID: first, formationSlot: 5, equipSlot: 3 }, 2: { ...blankEntry(2), petID: second } };
  let report: BattleReport | undefined;
  game.client.fights.beginFriendlyFight(FIRST_NEIGHBOUR + 200, { lineup: () => ({ slots, isOneTeam }), win: told => void (report = told) });
  // Plays until the win is reported, for five minutes at most; without a report the next check
  // fails.
  for (let seconds = 0; seconds < 300 && !report; seconds++) game.seconds(1);
  expect(report?.power).toBe(lineUpPower(game.role, slots));
  expect(Object.keys(report!.attrs)).toEqual(keys);
});

test.each([
  ['a neighbour', FIRST_NEIGHBOUR, '~Tofu Wang', 'Guild: ~Still Lit'],
  ['a robot', robots[0].ID, robots[0].name[1], 'Guild: None'],
])('the face of %s opens his profile, and that each of his heroes', async (_who, roleID, name, guild) => {
  const game = await play('mid', 'en');
  game.client.fights.beginFriendlyFight(roleID, { panel: 'prefab/battle/onlinepanel' });
  game.see('battleview');
  game.seconds(1);
  game.tap('node_obicon2');
  game.see('opponentinfo');
  expect(['text_name', 'text_id', 'text_guild'].map(label => game.text(`opponentinfo/${label}`))).toEqual([name, `ID: ${roleID}`, guild]);
  // One team fits on a single page, so there is nothing to turn to.
  expect(game.sees('opponentinfo/btn_right')).toBe(false);
  game.tap('place_2/btn_hero');
  expect(numberIn(game, 'otherplayerheroinfo/label_hp')).toBeGreaterThan(1000);
  game.tap('equip_1');
  expect(game.sees('iconinfotip')).toBe(true);
});

test('a line-up of three teams is shown six at a time, each hero with the gear of his slot', async () => {
  const game = await play('mid', 'en');
  // Nine heroes in slots with gaps: the first six fill page one. Slots 8, 9 and 13 move up to the
  // first three places of page two.
  const lineUp = neighbourLineUp([1, 2, 3, 4, 5, 6, 8, 9, 13]);
  // Without a gear slot this hero must show his equipment as locked, while the one in slot 13
  // shows his.
  lineUp[8].equipSlot = 0;
  const detail = detailOf(game.role, person(game.role, FIRST_NEIGHBOUR), lineUp);
  game.open('prefab/tips/opponentinfo', { ...detail, onlineBattleFormationDB: lineUp });
  const standing = () => [1, 2, 3, 4, 5, 6].filter(place => game.sees(`place_${place}/node_stand`)).length;
  expect([game.text('text_page'), standing()]).toEqual(['Page 1', 6]);
  game.tap('opponentinfo/btn_right');
  expect([game.text('text_page'), standing()]).toEqual(['Page 2', 3]);
  // Place on the page, slot in the line-up, and whether the hero is without gear.
  for (const [place, slot, isBare] of [
    [1, 8, true],
    [3, 13, false],
  ] as const) {
    game.tap(`place_${place}/icon`);
    expect(numberIn(game, 'otherplayerheroinfo/label_hp')).toBe(detail.pet[slot].attr?.sumHp);
    expect([game.sees('equip_1/node_lock'), game.sees('holy/node_lock')]).toEqual([isBare, true]);
    game.tap('otherplayerheroinfo/btn_return');
  }
  game.tap('opponentinfo/btn_right');
  // The third page can be reached although nobody stands on it.
  expect([game.text('text_page'), standing()]).toEqual(['Page 3', 0]);
});

test('a profile shows the Chi that its owner wears, to somebody who has none', async () => {
  const owner = (await play('full')).role;
  const detail = detailOf(owner, person(owner, owner.id));
  // Ann has no Chi of her own, so whatever the profile shows can only come from the detail that
  // was handed over.
  await ordinary(await server(), 'ann');
  const game = await play('ann', 'en');
  game.open('prefab/tips/opponentinfo', detail);
  game.tap('place_1/btn_hero');
  game.tap('otherplayerheroinfo/holy');
  expect(game.text('iconinfotip/text_name')).toBe(rowOf(gongfa, detail.holyFormation![1])!.name[1]);
  // The tip has to lie over the hero's window and not replace it.
  expect([game.text('iconinfotip/text_desc') !== '', game.sees('otherplayerheroinfo')]).toEqual([true, true]);
});
