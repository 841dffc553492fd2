/*
 * Plays the Arena, the Gauntlet and the Grand Meet through their screens, and the likes of the
 * ranking at the end. The tests bring accounts or the world into a known state, with ordinary,
 * game.step or me.change, then tap their way to a fight and compare the screen with what the role
 * holds. An account such as ann or bob has to be made on the server before play enters with it. In
 * a list, rowOf turns a name into a row and challenge turns the row into a touch; fight then names
 * the result screen and dismiss leaves it. The season tests stop a minute before the week ends and
 * let the turn happen under an open screen.
 */
import { describe, expect, test } from 'vitest';
import type { Game } from '../../server/core/game';
import { countOf } from '../../server/shared/holdings';
import { weekAt } from '../../server/shared/spans';
import { constants } from '../../src/rules/constants';
import { usualPower } from '../../src/rules/neighbours';
import { type Player, play, server, shared } from '../driver';
import { introduce, ordinary } from '../support/ordinary';
import { dismiss, fight } from '../support/results';

/**
 * The height of one row of opponents, in the units of touch.
 */
const ROW = 122;

/** Touches the button in a row of the opponents, counted from 0. */
function challenge(me: Player, row: number): void {
  // The position is that of the first head, and lower rows have a smaller y: row 2 is touched at y
  // + 10 - 244. The row must exist, since the -1 that rowOf gives for an unknown name would touch
  // above the list.
  const { y } = me.client.hands.spot('lv_opponent/head');
  me.touch(220, y + 10 - ROW * row);
  me.seconds(1);
}
const names = (me: Player) => me.texts('lv_opponent/text_name');
/**
 * Names may be shown with the server in front, as in "(S1) ann", so only the end is compared. The
 * result is -1 when nobody matches.
 */
const rowOf = (me: Player, name: string) => names(me).findIndex(shown => shown.endsWith(name));
const lettersFrom = (me: Player, source: number) => me.role.my.AwardCenter.mails.filter(({ awardFrom }) => awardFrom === source);
/** Leaves the player on the idle screen, a minute before the week ends. */
function toSundayNight(me: Player, game: Game): void {
  // weekAt counts in seconds and Date in milliseconds. Callers have one minute to open their
  // screen, and then let 60 seconds pass to cross into the new week.
  me.jumpTo(new Date((weekAt(game.now).end - 60) * 1000));
  me.days(0);
}

/** Ann is enough stronger than Bob for a fight to end alike each time. */
async function twoPlayers(level: number) {
  const game = await server();
  const bob = await ordinary(game, 'bob', { level });
  const ann = await ordinary(game, 'ann', { level, power: 1.5 * usualPower(level) });
  introduce(ann, bob);
  return { game, bob, ann };
}

describe('the Arena', () => {
  test('one player takes the rank of another who is offline, and he sees it on his return', async () => {
    const { game, ann, bob } = await twoPlayers(60);
    // Ann starts 50 ranks behind Bob. Her victory swaps the two, hence the new rank 301, the rise
    // of 50, and the 351 that Bob finds when he enters.
    game.step(() => Object.assign(game.world.Arena.ranks, { [bob.id]: 301, [ann.id]: 351 }));
    const me = await play('ann', 'en');
    me.open('MAIN');
    me.tap('btn_arena');
    me.seconds(1);
    expect([me.text('door_1/text_rank'), me.sees('door_1/point'), me.sees('door_3/node_shut')]).toEqual(['351', true, true]);
    me.tap('door_1/btn_enter');
    me.seconds(1);
    me.tap('btn_challenge');
    me.seconds(1);
    challenge(me, rowOf(me, 'bob'));
    expect(fight(me)).toBe('arenawintip');
    expect(['text_enemy', 'arenawintip/text_rank', 'text_rise'].map(me.text)).toEqual(['bob', 'Rank: 301', '50']);
    dismiss(me);
    expect(me.text('lv_opponent/text_free')).toBe('Free left: 4');

    const other = await play('bob', 'en');
    other.open('ARENA_BASE');
    expect(other.text('row_own/text_rank')).toBe('351');
  });

  test('no fight is spent on an opponent whom somebody else has beaten since the list was shown', async () => {
    const { game, ann, bob } = await twoPlayers(60);
    const rank = (ranks: object) => game.step(() => Object.assign(game.world.Arena.ranks, ranks));
    rank({ [bob.id]: 301, [ann.id]: 351 });
    const me = await play('ann', 'en');
    me.open('ARENA_BASE');
    me.tap('btn_challenge');
    me.seconds(1);
    // Bob drops to 400 behind the open list, which still offers him. The challenge has to be
    // refused before it costs anything, so all five free fights remain.
    rank({ [bob.id]: 400 });
    challenge(me, rowOf(me, 'bob'));
    expect([me.texts('flytip').at(-1), me.text('lv_opponent/text_free')]).toEqual(['Opponent gone. Refresh the list.', 'Free left: 5']);

    me.tap('btn_refresh');
    me.seconds(1);
    expect(rowOf(me, 'bob')).toBe(-1);
    challenge(me, 4);
    expect(fight(me)).toBe('arenawintip');
    expect(me.sees('node_rise')).toBe(true);
  });

  test('those below are swept without a battle, for free fights, then passes, then not at all', async () => {
    const me = await play('mid', 'en');
    const { honor } = me.role.my.Player;
    me.change(({ my }) => {
      // Four of the five free fights are used, and there is one pass. The first sweep takes the
      // last free fight and leaves the pass, the second takes the pass, and the third is refused.
      // Only two sweeps are paid, at 100 honor each, which makes the 200 at the end.
      my.Arena.freeUsed = 4;
      my.Item[constants.ITEM_ARENA] = 1;
    });
    me.open('ARENA_BASE');
    me.tap('btn_challenge');
    me.seconds(1);
    for (const passes of [1, 0]) {
      me.tap('btn_sweep');
      me.see('arenawintip');
      // Opponents below have no better rank to give, so the rank stays at 190 and no rise is
      // shown.
      expect([me.text('arenawintip/text_rank'), me.sees('node_rise')]).toEqual(['Rank: 190', false]);
      me.seconds(1);
      dismiss(me);
      expect(me.text('lv_opponent/text_cost')).toBe(`(${passes}/1)`);
    }
    me.tap('btn_sweep');
    expect([me.texts('flytip').at(-1), me.role.my.Player.honor]).toEqual(['No free battles, no Arena Pass left', honor + 200]);
  });
});

test.each([
  ['ARENA_BASE', 22],
  ['ARENA_BREAK', 50],
  ['ARENA_ONLINE', 85],
])("%s has an opponent whom a newcomer can beat, and one whom he can't", async (screen, level) => {
  await ordinary(await server(), 'ann', { level });
  const me = await play('ann', 'en');
  /** Fights the opponent at this place, counted from the weakest. */
  const beats = (place: number) => {
    me.open(screen);
    // The Grand Meet needs a line-up before anybody can be challenged. Opening the teams and
    // closing them again makes the first one.
    if (screen === 'ARENA_ONLINE') {
      me.tap('btn_team');
      me.seconds(1);
      me.tap('btn_close');
      me.seconds(1);
    }
    // Some screens show their opponents at once, others only after btn_challenge.
    if (!me.sees('lv_opponent')) me.tap('btn_challenge');
    me.seconds(1);
    // Large powers are shortened: "1.2M" becomes 1.2 times 1e6, while in "12,345" just the comma
    // is dropped. The values stay in the order of the rows.
    const powers = me.texts('lv_opponent/text_line').map(line => Number(line.replace(/[^\d.]/g, '')) * (line.endsWith('M') ? 1e6 : 1));
    // The player may stand in the list herself. She is left out of the choice but stays in powers,
    // so that its indexes remain the rows on the screen.
    const others = powers.filter((_, row) => names(me)[row] !== 'ann');
    // Sorting touches only the filtered copy. Place 0 is the weakest and -1 the strongest, and
    // indexOf leads from the chosen power back to its row.
    challenge(me, powers.indexOf(others.sort((a, b) => a - b).at(place)!));
    const result = fight(me);
    // A defeat shows either as failtip or as label_lost on another result screen. Both have to be
    // looked at before dismiss takes the screen away.
    const won = result !== 'failtip' && !me.sees('label_lost');
    dismiss(me);
    return won;
  };
  // even a weaker team may counter his, so either of the two weakest will do
  expect([beats(-1), beats(0) || beats(1)]).toEqual([false, true]);
});

/**
 * One player serves all three adverts, so each test compares with a count it has read itself and
 * not with a fixed number.
 */
const viewer = shared(() => play('full', 'en'));

test.each([
  ['ARENA_BASE', 'text_ticket'],
  ['ARENA_BREAK', 'text_number'],
  ['ARENA_ONLINE', 'text_ticket'],
])('the advert of %s brings one more fight, and then pauses', async (screen, counter) => {
  const me = await viewer();
  // Everything but digits is dropped: "Attempts left: 4" gives 4.
  const fights = () => Number(me.text(counter).replace(/\D/g, ''));
  me.open(screen);
  if (!me.sees('lv_opponent')) me.tap('btn_challenge');
  me.seconds(1);
  const before = fights();
  me.tap('ad');
  me.seconds(2);
  // Where the fight arrives as a reward, its tip covers the screen and has to go before the count
  // is read.
  if (me.sees('getrewardtip')) dismiss(me);
  expect([fights(), me.text('ad/text_left')]).toEqual([before + 1, expect.stringMatching(/^00:\d\d:\d\d$/)]);
});

test('free fights light the Contests in the town, but not those of a mode that is still shut', async () => {
  const me = await play('mid', 'en');
  const isLit = () => {
    me.seconds(21);
    me.open('MAIN');
    return me.sees('btn_arena/redPoint');
  };
  expect(isLit()).toBe(true);
  // All five free fights of the Arena are now used. If the mark stayed lit, it could only be for
  // something the player can't enter yet.
  me.change(({ my }) => void (my.Arena.freeUsed = 5));
  expect(isLit()).toBe(false);
});

describe('the Gauntlet', () => {
  test('the rank on its screen falls when somebody else passes the player', async () => {
    const { game, ann, bob } = await twoPlayers(60);
    game.step(() => Object.assign(game.world.BreakBattle.season.scores, { [ann.id]: 3000 }));
    const me = await play('ann', 'en');
    me.open('ARENA_BREAK');
    // She leaves the screen before Bob passes her, so the rank of 2 must be fetched when it opens
    // again and can't be the one shown before.
    me.open('ARENA');
    game.step(() => Object.assign(game.world.BreakBattle.season.scores, { [bob.id]: 4000 }));
    me.open('ARENA_BREAK');
    expect(me.text('text_rank')).toBe('My rank: 2');
  });

  test('another player carries points for one victory', async () => {
    await twoPlayers(60);
    const me = await play('ann', 'en');
    me.open('ARENA_BREAK');
    expect(me.text('text_rank')).toBe('My rank: Unranked');
    challenge(me, rowOf(me, 'bob'));
    expect(fight(me)).toBe('norcopywintip');
    dismiss(me);
    expect(['text_score', 'text_number'].map(me.text)).toEqual(['Points: 22', 'Attempts left: 4']);
    // Bob is still in the list after his defeat, but has no points left to give. This second
    // challenge must end in a message and not in a fight.
    challenge(me, rowOf(me, 'bob'));
    expect(me.texts('flytip').at(-1)).toBe('No Points left here. Try another.');
  });

  test('a box opens, fights and new opponents are bought', async () => {
    const me = await play('mid', 'en');
    const ingots = () => me.role.my.Player.diamond;
    const before = ingots();
    me.open('ARENA_BREAK');
    // The first box is already gone for this account, so the second is the one to open. It pays
    // the 100 ingots counted below.
    expect([1, 2, 3].map(box => me.sees(`btn_box${box}`))).toEqual([false, true, true]);
    me.tap('btn_box2');
    me.seconds(2);
    dismiss(me);
    expect([me.sees('btn_box2'), ingots()]).toEqual([false, before + 100]);
    expect([me.text('btn_refresh'), me.sees('node_price')]).toEqual(['Free Refresh', false]);
    me.client.hands.press('btn_refresh');
    me.seconds(0.15);
    me.client.hands.press('btn_refresh'); // a double tap takes the free one, and pays for no second
    expect([me.text('btn_refresh'), me.sees('node_price'), ingots()]).toEqual(['Refresh', true, before + 100]);
    me.tap('btn_refresh');
    // A paid refresh costs 10 ingots: 100 above the start becomes 90.
    expect(ingots()).toBe(before + 90);
    me.tap('btn_buy');
    // match gives an array whose single entry Number reads as a number. Without any digits it
    // gives null, which Number turns into 0, and the next text would not fit.
    const left = Number(me.text('buytip/text_2').match(/\d+/));
    me.tap('buytip/btn_buy');
    expect(me.text('buytip/text_2')).toBe(`Left today: ${left - 1}`);
    me.tap('btn_cancel');
    // The extra attempt has raised five to six and cost 20 ingots, so 90 above the start becomes
    // 70.
    expect([me.text('text_number'), ingots()]).toEqual(['Attempts left: 6', before + 70]);
  });

  test('the season turns while its screen is open, and pays once', async () => {
    const me = await play('mid', 'en');
    toSundayNight(me, await server());
    me.open('ARENA_BREAK');
    const before = names(me);
    expect(me.text('text_score')).toBe('Points: 352');
    me.seconds(60);
    expect([me.text('text_score'), me.sees('btn_box1')]).toEqual(['Points: 0', true]);
    expect(names(me)).not.toEqual(before);
    // Eight days lead past another turn of the week, so a season that paid again would leave a
    // second letter.
    me.days(8);
    expect(lettersFrom(me, 22)).toHaveLength(1);
  });
});

describe('the Grand Meet', () => {
  // The line-up is one run of slots, six to a team: the first team starts at 1, the second at 7,
  // the third at 13. An empty slot holds 0.
  const heroAt = (me: Player, slot: number) => me.role.my.OnlineBattle.lineUp[slot].petID;

  test('a first line-up is made, three bouts are fought against another player, and both have them in their record', async () => {
    await twoPlayers(90);
    const me = await play('ann', 'en');
    me.open('ARENA_ONLINE');
    // Without a line-up the first challenge opens the teams instead of the opponents. Closing them
    // keeps the proposed line-up, and the next challenge leads to the list.
    me.tap('btn_challenge');
    me.see('onlinebattleteamtip');
    me.seconds(1);
    me.tap('btn_close');
    me.seconds(1);
    me.tap('btn_challenge');
    me.seconds(1);
    challenge(me, rowOf(me, 'bob'));
    expect(fight(me)).toBe('onlinebattlewintip');
    // Both start the season at 1,000. The winner gains 20 and the loser gives up 10, and the same
    // -10 stands in Bob's record.
    expect(['text_result', 'text_after_1', 'text_after_2'].map(me.text)).toEqual(['3 : 0', '1,020', '990']);
    me.tap('bout_2/btn_detail');
    me.seconds(1);
    // The second team has only two heroes, so its third row must be missing.
    expect([2, 3].map(row => me.sees(`side_1/hero_${row}`))).toEqual([true, false]);
    expect([1, 4].map(line => me.text(`side_1/text_value_${line}`))).not.toEqual(['0', '0']);
    me.tap('btn_close');
    dismiss(me);
    expect(me.text('row_own/text_score')).toBe('1,020');

    const other = await play('bob', 'en');
    other.open('ARENA_ONLINE');
    other.tap('btn_record');
    other.seconds(1);
    expect(['text_name', 'text_line', 'text_score'].map(part => other.text(`lv_record/${part}`))).toEqual(['(S1) ann', '0:3', '-10']);
  });

  test('heroes are dragged across teams but not into a locked slot, and teams swap where both slots are open', async () => {
    await twoPlayers(90);
    const me = await play('ann', 'en');
    me.open('ARENA_ONLINE');
    me.tap('btn_team');
    me.seconds(1);
    me.drag('team_1/icon1', 104, 0);
    expect(me.texts('flytip').at(-1)).toBe('Opens at 1050 Grand Meet Points');
    // A slot is 104 wide and a team 244 high, so this leads from slot 1 to slot 8, the second
    // place of the second team. Hero 1 goes there and hero 3 comes up to slot 1.
    me.drag('team_1/icon1', 104, -244);
    expect(me.sees('setteaminfotip')).toBe(false);
    // Tapping two teams in turn swaps them. The second held heroes 2 and 1, the third 4, 5 and 6;
    // hero 6 stays on slot 15, because its counterpart, slot 9, is locked.
    me.tap('team_2/btn_slot');
    me.tap('team_3/btn_slot');
    me.tap('btn_close');
    me.seconds(1);
    expect([1, 2, 7, 8, 13, 14, 15].map(slot => heroAt(me, slot))).toEqual([3, 0, 4, 5, 2, 1, 6]);
    expect(me.sees('onlinebattleteamtip')).toBe(false);
  });

  test('whoever stands on a place since a better week has no padlock there, and a tap tells when it opens again', async () => {
    const me = await play('full', 'en');
    const { lineUp } = me.role.my.OnlineBattle;
    // Puts a hero who stands nowhere else on place 5, directly in the data, as the screen would
    // refuse a place that his points don't open.
    lineUp[5].petID = Number(Object.keys(me.role.my.Pet.heroes).find(id => Object.values(lineUp).every(({ petID }) => petID !== Number(id))));
    me.days(0);
    me.open('ARENA_ONLINE');
    me.tap('btn_team');
    me.tap('team_1/btn_info');
    me.seconds(1);
    expect(['hero4', 'hero5', 'hero6'].map(hero => me.sees(`${hero}/text_lock`))).toEqual([false, false, true]);
    me.tap('setteaminfotip/hero5');
    expect(me.texts('flytip').at(-1)).toBe('Opens at 1500 Grand Meet Points');
  });

  test('teams that are being arranged stay so, whatever comes from the server and however often the connection is lost', async () => {
    const { game } = await twoPlayers(90);
    const me = await play('ann', 'en');
    me.open('ARENA_ONLINE');
    const closeTeams = () => {
      me.tap('btn_close');
      me.seconds(10);
    };
    const openTeams = () => {
      me.tap('btn_team');
      me.seconds(1);
    };
    // The teams are opened and closed once so that a first line-up exists, from which the two
    // heroes can be read.
    openTeams();
    closeTeams();
    const [first, second] = [heroAt(me, 1), heroAt(me, 8)];
    openTeams();
    me.drag('team_1/icon1', 104, -244);
    // A change to another slot makes the server send the line-up while the teams are open. It must
    // not undo the move on the screen.
    game.step(() => void (me.role.my.OnlineBattle.lineUp[7].equipSlot = 2));
    me.break('closed');
    me.seconds(10);
    me.break('closed');
    // This close falls into the broken connection, so nothing is saved: the teams stay open and
    // slot 1 keeps its hero on the server. The second close carries the swap through.
    closeTeams();
    expect([me.sees('onlinebattleteamtip'), heroAt(me, 1)]).toEqual([true, first]);
    closeTeams();
    expect([me.sees('onlinebattleteamtip'), heroAt(me, 1), heroAt(me, 8)]).toEqual([false, second, first]);
  });

  test('a season turns under the open teams: what it has locked is taken back, and its rewards come once', async () => {
    const { game, ann } = await twoPlayers(90);
    // These points open place 2 for her until the week turns, which the drag below depends on.
    game.step(() => Object.assign(game.world.OnlineBattle.season.scores, { [ann.id]: 250 }));
    const me = await play('ann', 'en');
    me.open('ARENA_ONLINE');
    toSundayNight(me, game);
    me.open('ARENA_ONLINE');
    me.tap('btn_team');
    me.seconds(1);
    // One slot to the left and two teams up, 2 * 244 = 488, leads from slot 15 to slot 2.
    me.drag('team_3/icon3', -104, 488);
    me.seconds(60);
    me.tap('btn_close');
    expect(me.texts('flytip').at(-1)).toBe("This place isn't open yet");
    // The refused close has taken the move back, leaving slot 2 empty and hero 6 on slot 15 again,
    // so this one goes through.
    me.tap('btn_close');
    me.seconds(1);
    expect([heroAt(me, 2), heroAt(me, 15), me.text('row_own/text_score')]).toEqual([0, 6, '1,000']);
    me.tap('btn_collect');
    expect(countOf(me.role, constants.ITEM_OB)).toBe(960);
    me.days(8);
    // the second is that of the next season, which she has only looked at
    expect(lettersFrom(me, 21).map(({ objs }) => objs[constants.ITEM_DIAMOND])).toEqual([100, 50]);
  });
});

test('three likes a day pay Calling Cards, and the neighbours return them', async () => {
  const me = await play('mid', 'en');
  me.open('RANK');
  for (let like = 0; like < 3; like++) {
    me.tap('lv_rank/btn_praise');
    me.see('getrewardtip');
    me.seconds(1);
    dismiss(me);
  }
  expect(me.texts('lv_rank/img_praised')).toHaveLength(3);
  me.tap('lv_rank/btn_praise');
  // The fourth like is refused, so exactly three are marked, and the player's own row shows the
  // same number returned.
  expect(me.texts('flytip').at(-1)).toBe('No likes left today. Come back tomorrow.');
  me.tap('tabs/tab_2');
  expect([me.text('row_own/text_count'), me.sees('btn_praise')]).toEqual(['Likes: 3', false]);
});
