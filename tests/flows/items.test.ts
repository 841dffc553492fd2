/*
 * Plays through the bag, the gear screens and a pick-one pop-up with taps and drags, and holds
 * what the screen shows against the data of the role. Each test starts a game with `play`, opens a
 * screen and reads `game.role.my`, whose objects change in place while the game runs. Counts are
 * therefore noted before a deed and compared with what is there afterwards.
 */
import { describe, expect, test } from 'vitest';
import equip from '../../content/tables/equip';
import equiplevel from '../../content/tables/equiplevel';
import { heroPower, teamOf } from '../../server/shared/heroes';
import { rowOf } from '../../server/shared/tables';
import { play } from '../driver';

type Game = Awaited<ReturnType<typeof play>>;
const [WHETSTONES, CARDS] = [40571, 45002];
const [WOODEN_CHEST, PICK_ONE_CASE, HORSESHOE] = [46001, 46003, 46104];

describe('the bag', () => {
  // The middle of the screen is 0, 0 and y grows upwards, so this touch lands 600 below the
  // middle.
  const closeRewards = (game: Game) => {
    game.see('getrewardtip');
    game.seconds(1);
    game.touch(0, -600);
  };

  /** Opens the bag at its top, scrolls until the item shows, and touches it. */
  const takeOut = (game: Game, id: number) => {
    game.open('ONHOOK');
    game.open('BAG');
    // Stops as soon as the item shows and gives up after twenty drags; the tap below is then tried
    // all the same.
    for (let drags = 0; drags < 20 && !game.sees(`item_${id}`); drags++) {
      game.drag('lv_content', 0, 150);
      game.seconds(2);
    }
    game.tap(`item_${id}`);
  };

  test('has a chest for a newcomer, who opens it', async () => {
    const game = await play('newcomer');
    game.open('BAG');
    expect(game.text(`item_${WHETSTONES}/node_count`)).toBe('x300');
    game.tap(`item_${WOODEN_CHEST}`);
    game.tap('btn_use');
    closeRewards(game);
    expect(game.sees(`item_${WOODEN_CHEST}`)).toBe(false);
    expect(game.text(`item_${WHETSTONES}/node_count`)).toBe('x500');
  });

  test('opens ten chests at once, and gives the one thing that was picked', async () => {
    const game = await play('mid');
    const { Item } = game.role.my;
    // A copy is needed, because `Item` is the live bag: without it both sides of the comparisons
    // would read the same changed numbers.
    const before = { ...Item };
    takeOut(game, WOODEN_CHEST);
    game.tap('btn_onekey');
    closeRewards(game);
    expect(Item[WOODEN_CHEST]).toBe(before[WOODEN_CHEST]! - 10);
    // One chest holds 200, as x300 turning into x500 for the newcomer shows, so ten give 10 × 200
    // = 2000.
    expect(Item[WHETSTONES]).toBe(before[WHETSTONES]! + 2000);

    takeOut(game, PICK_ONE_CASE);
    game.tap('btn_use');
    game.tap('onekeychoosetip/text_name'); // the first of three: cards
    game.tap('onekeychoosetip/btn_more10'); // no more than can be opened at once
    expect(game.text('onekeychoosetip/text_count')).toBe('10');
    game.tap('btn_ok');
    closeRewards(game);
    expect(Item[CARDS]).toBe(before[CARDS]! + 250);
    expect(Item[PICK_ONE_CASE]).toBe(before[PICK_ONE_CASE]! - 10);
  });

  test('fills strength up to the brim and says when it is full', async () => {
    const game = await play('mid');
    const { Item, Player } = game.role.my;
    const left = Item[HORSESHOE]!;
    takeOut(game, HORSESHOE);
    game.tap('btn_use');
    game.tap('onekeytip/btn_max');
    game.tap('btn_ok');
    game.seconds(2);
    expect([Player.cp, left - Item[HORSESHOE]!]).toEqual([24, 2]);
    takeOut(game, HORSESHOE);
    game.tap('btn_use');
    // Joined, so that the words may be part of a longer line; `toContain` on the list itself would
    // want an entry that equals them.
    expect(game.client.hands.read().join()).toContain('巡游次数非常充足');
    expect(Item[HORSESHOE]).toBe(left - 2);
  });
});

describe('gear', () => {
  // `teamOf` gives pairs of id and hero; this takes the id of the first pair and works the power
  // out afresh at each call.
  const power = (game: Game) => heroPower(game.role, teamOf(game.role)[0]![0]);

  test('grows on every road, and whoever wears it is stronger each time', async () => {
    const game = await play('full');
    let before = power(game);
    game.open('TEAM', { slotIdx: 1 });
    game.tap('equip1');
    for (const tab of [312, 313, 314, 315]) {
      game.tap(`tabs/tab_${tab}`);
      game.seconds(1);
      game.tap('btn_grow');
      game.see('celebrated');
      game.seconds(3);
      expect(game.sees('celebrated')).toBe(false);
      const after = power(game);
      expect(after, `tab ${tab}`).toBeGreaterThan(before);
      before = after;
    }
    // one row below the top, all have reached it now
    for (const tab of [312, 314, 315]) {
      game.tap(`tabs/tab_${tab}`);
      game.seconds(1);
      expect(game.sees('btn_grow'), `tab ${tab}`).toBe(false);
    }
    expect(game.text('equipview/label_name')).toBe('长明剑');
  });

  test.for([
    ['mid', false],
    ['full', true],
  ] as const)('the last step of a quality shows its effects only when the top quality follows: %s', async ([account, isShown]) => {
    const game = await play(account);
    // One step short of the full count of the quality: with a `qualityNum` of 5, `advance` becomes
    // 4.
    for (const piece of Object.values(game.role.my.Equip)) piece.advance = rowOf(equip, piece.id)!.qualityNum - 1;
    game.days(0);
    game.open('TEAM', { slotIdx: 1 });
    game.tap('equip1');
    game.tap('tabs/tab_313');
    expect([game.sees('icon_next'), game.sees('text_next')]).toEqual([true, isShown]);
  });

  test('shows all four prices of a step, side by side', async () => {
    const game = await play('mid');
    game.client.innards.prices.enhance = () => [43001, WHETSTONES, CARDS, HORSESHOE].map(itemId => ({ itemId, need: 1 }));
    game.open('EQUIP_GENIUS', { pos: 2, index: 1, pageIdx: 2 });
    const places = ['cost1', 'cost2', 'cost3', 'cost4'].map(name => game.client.hands.spot(`${name}/icon_ts`).x);
    // Removing doubles and sorting must change nothing, so each x has to be greater than the last:
    // 10, 20, 20, 30 would shrink to three places and fail, and 10, 30, 20 would be reordered.
    expect(places).toEqual([...new Set(places)].sort((a, b) => a - b));
  });

  test('is enhanced on to the next mastery, and its price is the one that was shown', async () => {
    const game = await play('mid');
    const { my } = game.role;
    const stones = my.Item[WHETSTONES]!;
    game.open('EQUIP_GENIUS', { pos: 2, index: 1, pageIdx: 2 });
    game.seconds(1);
    expect(game.text('mastery/text_name')).toBe('强化大师12级');
    game.tap('btn_grow');
    game.seconds(2);
    expect(game.text('mastery/text_name')).toBe('强化大师13级');
    expect(game.texts('equipview/node_equip')).toEqual(['+130', '+130', '+130', '+130']);
    // Going from 120 to 130 costs the rows 121 to 130, added up once and not once for each of the
    // four pieces. A row without an id counts as 0 and falls out.
    const paid = equiplevel.rows.filter(({ id = 0 }) => id > 120 && id <= 130).reduce((sum, { itemNum = 0 }) => sum + itemNum, 0);
    expect(stones - my.Item[WHETSTONES]!).toBe(paid);

    game.tap('btn_return');
    expect(game.text('teamview/label_name')).toBe('燕烈');
    // `pos` counts from 1 and the team from 0, so the hero at `pos: 2` is `teamOf(...)[1]`.
    expect(game.text('teamview/label_power')).toBe(String(heroPower(game.role, teamOf(game.role)[1]![0])));
  });

  test('says what is missing, and where it is to be had', async () => {
    const game = await play('mid');
    delete game.role.my.Item[WHETSTONES];
    game.seconds(5);
    game.open('EQUIP_GENIUS', { pos: 1, index: 1, pageIdx: 2 });
    game.seconds(1);
    game.tap('btn_grow');
    game.see('obtainwaytip');
    expect(game.client.hands.read()).toContain('磨石不足');
    expect(game.role.my.Equip[1]!.enhance).toBe(120);
  });
});

test('a tap on the picture of an optional thing picks it', async () => {
  const game = await play('mid');
  const picked: object[] = [];
  const thing = { objectID: CARDS, objectNum: 2 };
  game.open('prefab/activity/optionalitemstip', { data: { canChoiceList: [thing] }, callback: (chosen: object) => picked.push(chosen) });
  game.tap('lv_item/node_icon');
  game.tap('btn_ok');
  // The list also proves that the callback came exactly once.
  expect(picked).toEqual([thing]);
});
