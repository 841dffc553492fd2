// Chi, treasures, Secret Arts and the Lost Library, played by taps.
import { expect, test } from 'vitest';
import { heroPower, teamOf } from '../../server/shared/heroes';
import { countOf } from '../../server/shared/holdings';
import { usualPower } from '../../src/rules/neighbours';
import { TOP_STAR } from '../../src/rules/treasures';
import { type Player, play, server } from '../driver';
import { closeTip, loseAnswer, tapAll } from '../support/gestures';
import { ordinary } from '../support/ordinary';

const PAGES = 43003;

/**
 * Every place is read after a tap on a different slot, so the label is read after a change of hero
 * even where the wanted slot was already chosen. The loop ends on slot 6, which therefore stays
 * chosen for whatever the caller taps next.
 */
function expectSamePower(game: Player): void {
  game.open('TEAM');
  const shown = [1, 2, 3, 4, 5, 6].map(place => {
    game.tap(`slots/slot${place === 1 ? 2 : 1}`);
    game.tap(`slots/slot${place}`);
    // The label groups its digits, and Number('12,345') would be NaN, so the commas go first.
    return Number(game.text('teamview/label_power').replaceAll(',', ''));
  });
  // toEqual compares the length too, so the role needs exactly six heroes in its team, in the
  // order of the slots.
  expect(shown).toEqual(teamOf(game.role).map(([id]) => heroPower(game.role, id)));
}
/** Touches a tile of a list, so far from the one that has this name. */
function touchBeside(game: Player, name: string, dx: number, dy = 0): void {
  // Many tiles share one name and spot gives a single position, so the others are reached by their
  // distance from it. The offsets used below go to the right with a positive dx and down with a
  // negative dy.
  const { x, y } = game.client.hands.spot(name);
  game.touch(x + dx, y + dy);
}

test('Chi is drawn, merged, worn and taken off', async () => {
  const game = await play('mid');
  game.open('HOLY_GENIUS');
  game.tap('btn_ten/btn_draw');
  game.see('s_drawten');
  game.seconds(8);
  game.tap('btn_again/btn_draw');
  game.seconds(10);
  game.tap('s_drawten/btn_close');
  // The progress isn't capped at its goal: it stands at 32 of 20 before the box is opened.
  expect(game.text('text_progress')).toBe('32/20');
  game.tap('btn_box');
  closeTip(game);
  game.tap('btn_skip');
  game.tap('btn_one/btn_draw');
  closeTip(game);

  game.tap('tabs/tab_0');
  expect([game.text('text_chance'), game.text('text_have')]).toEqual(['成功率：80.00%', '5/2']);
  game.tap('btn_onekey');
  game.seconds(2);
  closeTip(game);
  // A merge succeeds in 80 of 100 cases, so what is left of the five isn't fixed. None or one is
  // accepted, both fewer than the two that a merge takes, and so the next tap on btn_merge has to
  // be refused.
  expect(game.text('text_have')).toMatch(/^[01]\/2$/);
  game.tap('btn_merge');
  expect(game.client.hands.read()).toContain('材料不足');

  game.open('TEAM');
  game.tap('slots/slot6');
  game.tap('node_holy/icon');
  game.tap('lv_holy/btn_wear');
  // This check ends on slot 6, the hero who has just put the Chi on, so the next tap on node_holy
  // finds it without choosing him again.
  expectSamePower(game);
  game.tap('node_holy/icon');
  game.tap('btn_takeoff');
  expect(game.sees('holyinfotip')).toBe(false);
  expectSamePower(game);
});

test('what a hero took off while the connection was lost is off, and he is as strong as he looks', async () => {
  const game = await play('mid');
  // Both losses are arranged before anything is taken off. The first is met by the Chi, the second
  // by the Secret Art further down.
  loseAnswer(game, 'Holy', 'takeOff');
  loseAnswer(game, 'Artifact', 'takeOff');
  game.open('TEAM', { slotIdx: 1 });
  tapAll(game, 'node_holy/icon', 'btn_takeoff');
  game.seconds(10);
  // The power is worked out from the role as it stands after the ten seconds, for the first of the
  // team, who is the hero of slot 1.
  expect([game.sees('holyinfotip'), game.text('teamview/label_power')]).toEqual([false, String(heroPower(game.role, teamOf(game.role)[0][0]))]);
  tapAll(game, 'btn_artifact/icon', 'slot_1', 'slot_1', 'card_chosen/btn_wear');
  game.seconds(10);
  // The button reads "wear" again, so the screen holds the art to be off.
  expect(game.text('card_chosen/btn_wear')).toBe('穿戴');
});

test('a treasure is activated and takes a star, and its set with it', async () => {
  const game = await play('mid');
  game.open('TREASURE_LIST');
  game.tap('tabs/tab_0');
  game.tap('member_1/icon');
  game.tap('btn_upgrade');
  game.tap('btn_upgrade');
  expect(game.sees('obtainwaytip')).toBe(true);
  game.tap('obtainwaytip/btn_close');
  game.tap('treasuretip/btn_close');
  touchBeside(game, 'member_1/icon', -75, -322); // the next set's first
  game.tap('btn_active');
  expect(game.sees('btn_upgrade')).toBe(true);
  game.tap('treasuretip/btn_close');
  // Activation adds the treasure with star 0, so its mere presence here is the proof.
  // toMatchObject leaves the other treasures of the account out of the comparison.
  expect(game.role.my.Treasure.treasures).toMatchObject({ 170001: { star: 2 }, 170005: { star: 0 } });
  expectSamePower(game);
});

test('the list of treasures opens where something can be had, and stays where the player scrolls it until he comes back to it', async () => {
  const game = await play('full');
  // of the last set one can be activated
  game.change(({ my }) => {
    // With every owned treasure at its highest star, no upgrade is left to draw the list
    // elsewhere, and the activation alone decides where it opens.
    for (const treasure of Object.values(my.Treasure.treasures)) treasure.star = TOP_STAR;
  });
  game.open('TREASURE_LIST');
  game.tap('tabs/tab_0');
  const sets = () => game.texts('lv_suits/text_name');
  expect(sets()).toContain('灯房');
  game.drag('lv_suits', 0, -900);
  game.seconds(2);
  const left = sets();
  expect(left).not.toContain('灯房');
  // This changes the data under a list that has been scrolled away. The names on view must stay
  // the same, since a list that looked for its place anew would jump back.
  game.change(({ my }) => void (my.Treasure.treasures[170005]!.star = 1));
  game.seconds(1);
  expect(sets()).toEqual(left);
  // Leaving for another tab and returning counts as coming back, so here the list may choose its
  // place again.
  game.tap('tabs/tab_1');
  game.tap('tabs/tab_0');
  expect(sets()).toContain('灯房');
});

test('a Secret Art is enhanced and swapped, and the spare ones are salvaged but for the locked one', async () => {
  const game = await play('mid');
  game.open('TEAM');
  game.tap('btn_artifact/icon');
  expect(game.text('text_suit')).toContain('东厢剑谱');
  game.tap('slot_1');
  game.tap('slot_1');
  game.tap('card_chosen/btn_enhance');
  game.tap('btn_up');
  expect(game.sees('node_reveal')).toBe(true);
  game.seconds(2);
  game.tap('artifactuplvtip/btn_close');
  game.touch(0, 500);
  // the one that he wears stands somewhere among them
  game.tap('lv_arts/icon');
  // The first icon need not be the worn art. If it isn't, the card is left and the tile 128 to the
  // right is tried; the expectation below fails if neither is worn.
  if (!game.sees('card_worn')) {
    game.touch(0, 500);
    touchBeside(game, 'lv_arts/icon', 128);
  }
  expect(game.sees('card_worn')).toBe(true);
  // One button does both: the first tap takes the art off, the second puts it back on, so that the
  // power check at the end counts a worn art.
  game.tap('card_chosen/btn_wear');
  expect(game.sees('card_worn')).toBe(false);
  game.tap('card_chosen/btn_wear');
  game.touch(0, 500);
  game.tap('funcsview/btn_return');
  expectSamePower(game);

  // Counted before the salvage, because the test asks only for more pages than before and not for
  // a certain sum.
  const pages = countOf(game.role, PAGES);
  game.open('ALTAR_ARTIFACT_REMOVE');
  game.tap('btn_onekey');
  game.tap('btn_remove');
  closeTip(game);
  expect(game.text('artifactremove/text_count')).toBe('绝学：0/1');
  expect(countOf(game.role, PAGES)).toBeGreaterThan(pages);
});

test('a floor of the Library is won with the sets at work, and explored', async () => {
  const game = await play('full');
  game.open('ARTIFACT_COPY');
  // A wing counts as open when its text_closes isn't empty, and the first such wing is taken. At
  // least one must be open, or the later taps would look for wing_undefined.
  const open = [1, 2, 3].find(n => game.text(`wing_${n}/text_closes`))!;
  game.tap('wing_1');
  game.tap('btn_claim');
  closeTip(game);
  game.tap('btn_close');

  game.tap(`wing_${open}`);
  game.tap('btn_fight');
  let hasShownSuit = false;
  // The icon is looked for every quarter of a second, as it may be gone when the battle ends, and
  // once seen it stays noted. 1200 rounds allow 300 seconds of battle.
  for (let i = 0; i < 1200 && !game.sees('norcopywintip'); i++) {
    game.seconds(0.25);
    hasShownSuit ||= game.sees('spineArtifactIcon');
  }
  // The expected floor follows from the wing: for wing 2 it is 100 * 2 + 25 = 225.
  expect([hasShownSuit, game.role.my.ArtifactCopy[open].mapID]).toEqual([true, 100 * open + 25]);
  game.seconds(3);
  game.touch(0, -620);
  game.see('text_done');

  if (game.sees('btn_speed')) {
    game.tap('btn_speed');
    game.tap('artifactspeedtip/btn_ok');
    game.tap('btn_claim');
    closeTip(game);
  }
  game.tap('btn_explore');
  game.tap('artifactexploretip/btn_explore');
  expect(game.client.hands.read()).toContain('探索条件还没满足');
  game.tap('btn_onekey');
  game.tap('artifactexploretip/btn_explore');
  game.seconds(65);
  // Sixty-five seconds off four hours leave 03:58:55. The last digit is left free for small
  // differences in time.
  expect(game.text('text_time')).toMatch(/03:58:5\d/);
});

test('a newcomer walks to the Library, wins his first Secret Art and wears it', async () => {
  await ordinary(await server(), 'ann', { level: 65, power: 2 * usualPower(65) });
  const game = await play('ann', 'en');
  game.jumpTo(new Date(2026, 1, 15, 12)); // on Sundays every wing is open
  game.days(0);
  game.seconds(2);
  // Several rewards may wait one behind the other, so they are closed until none is left to cover
  // the way.
  while (game.sees('getrewardtip')) closeTip(game);
  for (const door of ['btm/btn_5', 'riskview/btn_artifact', 'wing_1', 'btn_fight']) {
    game.see(door);
    game.tap(door);
  }
  for (let i = 0; i < 300 && !game.sees('norcopywintip'); i++) game.seconds(1);
  game.seconds(3);
  game.touch(0, -620);
  game.see('btn_explore');
  game.tap('btn_explore');
  // The end of the pattern matters: "Outer I" matches and "Outer II" doesn't.
  const finds = game.client.hands.read().filter(words => /(Outer|Inner) I$/.test(words));
  expect(finds).toEqual(['East Wing Outer I', 'East Wing Inner I']);

  game.open('TEAM');
  for (const step of ['btn_artifact/icon', 'slot_1', 'lv_suits/text_name', 'lv_arts/icon', 'card_chosen/btn_wear']) game.tap(step);
  game.touch(0, 500);
  game.tap('funcsview/btn_return');
  // The whole list is compared, so he must own exactly one art, and it must be worn by the first
  // hero of his team.
  expect(Object.values(game.role.my.Artifact.arts).map(({ petID }) => petID)).toEqual([teamOf(game.role)[0][0]]);
  expectSamePower(game);
});
