/*
 * Plays the games of chance at the Fair and holds the screen against the server's record of the
 * same event. A scene enters through atTheFair, which goes from the idle screen to one group, then
 * plays by taps and reads the result with stateOf. The record changes as soon as the server has
 * rolled, while the screen follows after its animation, so the pauses between a tap and an
 * expectation matter. Some scenes write into the record through game.change to reach a rare state
 * without playing up to it.
 */
import { expect, test } from 'vitest';
import { calendar, EVENT_ID, GROUPS } from '../../content/events/calendar';
import { FAIR_TICKET } from '../../content/events/rows';
import type { PuzzleSlot } from '../../content/protocol/ActivityPuzzle';
import type { FlopRecord } from '../../content/protocol/Flop';
import { range } from '../../content/world/words';
import { countOf } from '../../server/shared/holdings';
import { EVENT } from '../../src/rules/events';
import { type GridRecord, TURN_SLOTS } from '../../src/rules/fair';
import { type Player, play, server } from '../driver';
import { closeTip } from '../support/gestures';
import { ordinary } from '../support/ordinary';

const { TURNING_LAMP, WHO_IS_IT, LUCKY_DIP, CARDS_UPSTAIRS, MOVE_IT_ALONG, WIPE_THE_PANE, MEET_THE_BOAT } = EVENT_ID;
const FAIR = 2;
/**
 * Piece ids count from 1 and this list from 0, so id 3 is NAMES[2], Su Wan.
 */
const NAMES = ['Qi Sou', 'Mei Kai', 'Su Wan'];

/**
 * Hands out the record itself and not a copy, so it shows later changes and can be written to. The
 * type S is taken on trust from the caller.
 */
const stateOf = <S>(game: Player, id: number) => game.role.my.ActivityDaily.runs[id].state as S;
const tickets = (game: Player) => countOf(game.role, FAIR_TICKET);
/**
 * The order of the slots has to be that of strip_1 to strip_6, because the tests compare this list
 * with shownPieces place by place.
 */
const piecesOf = (game: Player) => Object.values(stateOf<Record<string, PuzzleSlot>>(game, WHO_IS_IT)).map(({ id }) => NAMES[id - 1]);
const shownPieces = (game: Player) => [1, 2, 3, 4, 5, 6].map(n => game.text(`strip_${n}/text_petName`));

/** Opens a group of the Fair by taps from the idle screen. */
async function atTheFair(group: number, account = 'full'): Promise<Player> {
  const game = await play(account, 'en');
  game.seconds(1);
  game.open('ONHOOK', { isClearTips: true });
  // a list's icon is named after the type of its first event
  const atFair = calendar.filter(({ groupID = 0 }) => GROUPS[groupID]?.list === FAIR);
  // The type that names the icon depends on which events are running, so each type at the Fair is
  // tried until one is seen. The function sees is handed over detached from its game and must work
  // that way.
  game.tap(atFair.map(({ tp }) => `node_icons/btn_${tp}`).find(game.sees)!);
  game.seconds(1);
  // The buttons of groups 35 to 37 are reached by dragging the row 500 to the left; 31 to 34 are
  // tapped where they stand.
  if (group > 34) game.drag('btn_group33', -500, 0);
  game.seconds(1);
  game.tap(`btn_group${group}`);
  game.seconds(1.5);
  return game;
}

test("the lamp's light stops on the slot that the server has rolled, and nothing closes it meanwhile", async () => {
  const game = await atTheFair(33, 'mid');
  game.tap('btn_turn');
  // The roll is already the last entry of award while the light is still running, which tells the
  // test where the light has to stop.
  const slot = stateOf<{ award: number[] }>(game, TURNING_LAMP).award.at(-1);
  // A touch beside the pop-up would normally close it. During the spin it must stay, and the slot
  // must not have its tick yet.
  game.touch(0, -630);
  expect([game.sees('turnrewardtip'), game.sees(`cell_${slot}/img_gou`)]).toEqual([true, false]);
  game.see(`cell_${slot}/spineSel`);
  closeTip(game);
  expect([game.text('text_bar'), game.text('turnrewardtip/btn_turn'), game.sees(`cell_${slot}/img_gou`)]).toEqual(['3/16', 'Spin', true]);
});

test('a lamp with nothing left to win asks for no money', async () => {
  const game = await atTheFair(33, 'mid');
  const [topUp, words] = ['turnrewardtip/btn_go', 'turnrewardtip/text_drawn'];
  // No spins are left but slots are still open, so the button to top up is offered.
  game.change(p => Object.assign(p.my.ActivityDaily.runs[TURNING_LAMP].state as object, { num: 0 }));
  expect([game.sees(topUp), game.sees(words)]).toEqual([true, false]);
  // With each slot won and lastAward at 1, nothing remains to be had, and the button gives way to
  // words.
  game.change(p => Object.assign(p.my.ActivityDaily.runs[TURNING_LAMP].state as object, { award: range(TURN_SLOTS), lastAward: 1 }));
  expect([game.sees(topUp), game.text(words)]).toEqual([false, 'All drawn. Come back at the next fair.']);
  // The new values are laid over the earlier ones, so award is still full. Three spins in hand do
  // not bring the spin button back, and lastAward at 0 means that the chest is waiting.
  game.change(p => Object.assign(p.my.ActivityDaily.runs[TURNING_LAMP].state as object, { num: 3, lastAward: 0 }));
  expect([game.sees('turnrewardtip/btn_turn'), game.text(words)]).toEqual([false, 'All sixteen won. Open the chest.']);
});

test('a spin of the lamp that outlasts the event is shown, and the pop-up can be closed', async () => {
  const game = await atTheFair(33, 'mid');
  game.tap('btn_turn');
  // The clock passes the end of the first week while the light is still running.
  game.jumpTo(new Date(2026, 0, 12, 0, 1));
  for (let second = 0; second < 20; second++) {
    // Other pop-ups may come up over the lamp during these twenty seconds. Each is touched away,
    // or it would catch the tap on btn_close.
    if (['getrewardtip', 'onhookrewardtip', 'leveluptip'].some(game.sees)) game.touch(0, -620);
    game.seconds(1);
  }
  expect(game.sees('turnrewardtip/node_over')).toBe(true);
  game.tap('turnrewardtip/btn_close');
  expect(game.sees('turnrewardtip')).toBe(false);
});

test('the pane clears when the draw has been seen, and a full line is claimed beside it', async () => {
  const game = await atTheFair(31);
  // The copy through JSON keeps the state from before the draw. The live record would already
  // count the drawn number in both halves of the comparison below.
  const { mapList, mapTimes } = JSON.parse(JSON.stringify(stateOf(game, WIPE_THE_PANE))) as GridRecord;
  game.tap('btn_one/btn_draw');
  const number = Number(game.text('activityrewardtip121/text_note'));
  // The pop-up tells the drawn number, while tiles are named by place. If mapList is [7, 3, 5] and
  // 3 is drawn, the tile is tile_1.
  const fog = `tile_${mapList.indexOf(number)}/img_bg`;
  expect([mapTimes[number], stateOf<GridRecord>(game, WIPE_THE_PANE).mapTimes[number]]).toEqual([undefined, 1]);
  game.seconds(1);
  game.touch(0, -620);
  // The tile is still covered right after the touch that closes the pop-up, and clear a second
  // later.
  expect(game.sees(fog)).toBe(true);
  game.seconds(1);
  expect(game.sees(fog)).toBe(false);
  game.tap('line_9/c_icon');
  closeTip(game);
  expect([stateOf<GridRecord>(game, WIPE_THE_PANE).lineRewardId, game.sees('line_9/redPoint')]).toEqual([[2, 9], false]);
});

test('the last tile of the pane is offered once', async () => {
  const game = await atTheFair(31);
  expect(game.sees('draws/btn_many')).toBe(true);
  game.change(() => {
    const { mapList, mapTimes } = stateOf<GridRecord>(game, WIPE_THE_PANE);
    // Each number but the first in mapList counts as drawn, which leaves a single tile. A draw of
    // several then makes no sense, so btn_many has to go.
    for (const number of mapList.slice(1)) mapTimes[number] = 1;
    delete mapTimes[mapList[0]];
  });
  expect([game.sees('draws/btn_one'), game.sees('draws/btn_many')]).toEqual([true, false]);
});

test('the pane clears also when the pop-up that tells what was drawn is lost', async () => {
  const game = await atTheFair(31);
  // The clearing of the tile must not hang on the closing of this pop-up, because here it cannot
  // load.
  game.client.innards.loseFile('activityrewardtip121');
  const before = game.client.hands.count('node_cell/img_bg');
  game.tap('btn_one/btn_draw');
  game.seconds(2);
  expect(game.client.hands.count('node_cell/img_bg')).toBe(before - 1);
});

test.each([
  ['the lottery', 32, LUCKY_DIP, 180],
  ['the theme summon', 34, MEET_THE_BOAT, 270],
])('%s draws again from its result screen', async (_what, group, id, score) => {
  const game = await atTheFair(group);
  const before = tickets(game);
  game.tap('btn_one/btn_draw');
  game.see('s_petshow/btn_again');
  game.seconds(1);
  expect(game.text('btn_again/text_count')).toMatch(/\/1$/);
  game.tap('btn_again/btn_draw');
  game.seconds(3);
  // Each draw costs one ticket, so two are gone. The lottery stands at 160 points before and gains
  // 10 a draw, which makes 180.
  expect([before - tickets(game), stateOf<{ score: number }>(game, id).score]).toEqual([2, score]);
});

test('after several theme draws in a row, one pop-up lists all that they brought', async () => {
  const game = await atTheFair(34);
  // The first draw starts on the event's page, the other two on the result screen, which stays
  // open in between. The rewards are held back until it is closed.
  for (const button of ['btn_one', 'btn_again', 'btn_again']) {
    game.tap(`${button}/btn_draw`);
    game.seconds(4);
  }
  game.tap('s_petshow/btn_close');
  game.seconds(1);
  expect(game.client.hands.count('getrewardtip/icon')).toBe(3);
  closeTip(game);
  expect([game.sees('getrewardtip'), game.sees('themecall')]).toEqual([false, true]);
});

test("the lottery's chest opens one box, then shows what the others hold; the ranking has each of six players once, in the middle of the screen", async () => {
  const game = await atTheFair(32);
  expect(game.text('text_bar')).toBe('160/100');
  game.tap('btn_box');
  closeTip(game);
  // The 160 points are enough for the box at 100 but not for the next at 200. The second tap on
  // btn_box therefore opens the list of boxes and claims nothing.
  expect([game.text('text_bar'), game.sees('point_box')]).toEqual(['160/200', false]);
  game.tap('btn_box');
  expect(game.client.hands.count('img_state')).toBe(2);
  game.tap('tokenlotteryscoretip/btn_close');
  // The height of the close button stands for the top edge of the pop-up. A greater y is higher on
  // the screen.
  const head = () => game.client.hands.spot('tokenlotteryranktip/btn_close').y;
  game.tap('btn_rank');
  const alone = head();
  game.tap('tokenlotteryranktip/tab_1');
  expect(head()).toBe(alone);
  game.tap('tokenlotteryranktip/btn_close');
  for (const score of [250, 240, 230, 220, 210]) {
    const { my } = await ordinary(await server(), `ranked${score}`);
    // The rivals get the player's own run with another score, so the other fields of the run are
    // filled in as the server expects them.
    my.ActivityDaily.runs[LUCKY_DIP] = { ...game.role.my.ActivityDaily.runs[LUCKY_DIP], state: { score } };
  }
  game.tap('btn_rank');
  expect(game.texts('board/text_score')).toEqual([250, 240, 230, 220, 210, 160].map(score => `Points: ${score}`));
  expect(head()).toBeGreaterThan(alone); // it stays in the middle
});

test('cards are turned until the jackpot leads upstairs, where the next one is chosen and shuffled in', async () => {
  const game = await atTheFair(37);
  const record = () => stateOf<FlopRecord>(game, CARDS_UPSTAIRS);
  // The search plays as it looks: each step turns a card and closes its reward, and it stops at
  // the card that is recorded as 0, the jackpot. Cards after it stay unturned.
  const position = [1, 3, 4, 6, 8, 9].find(position => {
    game.tap(`floor_4/card_${position}/btn_back`);
    closeTip(game);
    return record().flopped[position] === 0;
  });
  expect(game.text(`floor_4/card_${position}/text_name`)).toBe('Next floor');
  game.tap(`floor_4/card_${position}/icon`);
  game.seconds(1.5);
  // A card of the new floor asks for the next jackpot first. The three seconds after btn_ok let
  // the shuffling end, before which no card can be turned.
  game.tap('floor_5/card_1/icon');
  game.seconds(3);
  game.tap('optionalitemstip/lv_item/node_icon');
  game.tap('optionalitemstip/btn_ok');
  game.seconds(3);
  game.tap('floor_5/card_9/btn_back');
  // What lies under card 9 is left to chance, so the test asks for a number and not for a certain
  // one.
  expect(record()).toMatchObject({ level: 5, flopped: { 9: expect.any(Number) } });
});

test('the strips rest on what was rolled, and on what they showed when the spin is lost', async () => {
  const game = await atTheFair(35);
  const before = tickets(game);
  game.break('silent');
  game.tap('btn_turn/btn_draw');
  game.break('closed');
  game.seconds(20);
  // The lost spin has cost no tickets, and the strips have gone back to the pieces in the record.
  expect([shownPieces(game), tickets(game)]).toEqual([piecesOf(game), before]);
  game.tap('btn_turn/btn_draw');
  // This tap follows at once, without waiting for the strips to rest. Both taps together cost four
  // tickets, and the strips must end on the record's latest pieces.
  game.tap('btn_turn/btn_draw');
  game.seconds(5);
  expect([shownPieces(game), tickets(game)]).toEqual([piecesOf(game), before - 4]);
});

test('a whole picture brings its hero by itself, and the puzzle begins anew', async () => {
  const game = await atTheFair(35);
  const strips = () => Object.values(stateOf<Record<string, PuzzleSlot>>(game, WHO_IS_IT));
  // Chance decides how many spins are needed. The limit of 40 keeps a puzzle that never gets whole
  // from running forever; the closing of the hero's screen below would then find nothing.
  for (let spins = 0; spins < 40 && !game.sees('s_tenpetshow'); spins++) {
    // Pieces of one hero, id 2, are held and the rest spun again. With the ids 2, 1, 2, 3, 1, 2
    // the strips 1, 3 and 6 get locked, and those already locked are left alone, since another tap
    // could free them.
    for (const [i, { id, lock }] of strips().entries()) if (id === 2 && !lock) game.tap(`strip_${i + 1}/img_unlock`);
    game.tap('btn_turn/btn_draw');
    game.seconds(7);
  }
  closeTip(game, 's_tenpetshow');
  closeTip(game);
  expect([shownPieces(game), game.client.hands.count('img_lock')]).toEqual([piecesOf(game), 0]);
});

test('at the long table a task pays tallies, ten draws can be repeated, and compliments buy goods', async () => {
  const game = await atTheFair(36);
  game.tap('btn_task');
  game.tap('tab_1');
  // The second tab belongs to a later day and is refused, so the task claimed next is one of the
  // first day.
  expect(game.client.said).toContain("That day hasn't come yet");
  game.tap('btnDraw');
  closeTip(game);
  game.tap('guoqingtasktips/btn_close');
  expect(game.sees('guoqingtips/btn_task/redPoint')).toBe(false);
  game.tap('btn_many/btn_draw');
  game.see('btn_again');
  game.tap('btn_again/btn_draw');
  game.seconds(2);
  // Two times ten were drawn, yet ten notes are shown: the repeat replaces the first result and
  // does not add to it.
  expect([game.client.hands.count('text_note'), stateOf(game, EVENT_ID.LONG_TABLE)]).toEqual([10, { points: 380 }]);
  game.tap('btn_leave');
  game.tap('btn_exchange');
  game.tap('lv_goods/btn_buy');
  closeTip(game);
  expect(game.text('lv_goods/text_left')).toBe('Left: 1');
});

test('tallies are bought by tens and hundreds, as far as the Ingots go', async () => {
  const game = await atTheFair(36);
  const ingots = () => game.role.my.Player.diamond;
  const shown = () => ['text_count', 'amount'].map(name => game.text(`buyshoptip4/${name}`));
  const before = ingots();
  game.tap('btn_exchange');
  game.tap('guoqingchangetips/btn_buy');
  game.tap('btn_step_2');
  // The price is 4 Ingots each, so 10 cost 40. The larger step adds 100 to that, and 110 cost 440.
  expect(shown()).toEqual(['10', '40']);
  game.tap('btn_step_4');
  expect(shown()).toEqual(['110', '440']);
  game.tap('buyshoptip4/btn_buy');
  closeTip(game);
  expect(ingots()).toBe(before - 440);

  // The price is a seventh of what the player has, rounded down. With 1000 Ingots it would be 142:
  // seven cost 994, an eighth is too much, and the step of a hundred stops at 7.
  game.open('prefab/shop/buyshoptip4', { itemData: { ID: 45008, name: '' }, activityID: EVENT_ID.LONG_TABLE, itemCost: { value: Math.floor(ingots() / 7) } });
  game.tap('btn_step_4');
  expect(shown()[0]).toBe('7');
});

/** Roadwork is the second event of its group. */
function turnToRoadwork(game: Player) {
  // Both icons of the group go by the same name, so the second is touched by its distance from the
  // first.
  const { x, y } = game.client.hands.spot('lv_icons/c_activityicon');
  game.touch(x + 156, y);
  game.seconds(1);
}

test('a tap feeds the beast, and a held finger fills the goal of a food on the road', async () => {
  const game = await play('full', 'en');
  game.open('ONHOOK', { isClearTips: true });
  game.tap(`node_icons/btn_${EVENT.MOVE_IT_ALONG}`);
  game.seconds(1);
  game.tap('cell_3/btn_give');
  expect([game.text('text_total'), stateOf(game, MOVE_IT_ALONG)]).toMatchObject(['145/150', { contribution: 77 }]);

  turnToRoadwork(game);
  const before = tickets(game);
  const { x, y } = game.client.hands.spot('cell_2/node_click');
  game.client.engine.finger.down(x, y);
  // Holding for 1.6 seconds gives the ten that the goal asks for. The count then starts again at
  // 0/10, and one ticket is paid.
  game.seconds(1.6);
  game.client.engine.finger.up(x, y);
  closeTip(game);
  expect([game.text('text_total'), game.text('cell_2/text_goal'), tickets(game) - before]).toEqual(['20/150', '0/10', 1]);
  game.tap('btn_mission');
  game.seconds(1);
  expect(game.text('activitygrouptip/node_top/text_name')).toBe('Feed the Crew');
});

test('what is given to the road while the line is down stays counted when its card is drawn anew', async () => {
  const game = await play('full', 'en');
  game.client.hands.openEvent(EVENT_ID.MEND_THE_ROAD);
  game.seconds(1);
  turnToRoadwork(game);
  game.goOffline();
  game.tap('cell_2/node_click');
  // Drawing anew discards what the card showed, so the 1 has to come from what the client
  // remembers of the unsent gift.
  game.client.redraw();
  expect(game.text('cell_2/text_goal')).toBe('1/10');
});
