// From the mine to the fight: digging, furnaces, weapons, stones, keepsakes and their pages at the altar.
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { ORES, RUBBISH } from '../../content/world/mine';
import { weapons } from '../../content/world/weapons';
import { modules, refuse } from '../../server/frame';
import { heroPower, teamOf } from '../../server/shared/heroes';
import { countOf, give } from '../../server/shared/holdings';
import { type Player, play, server } from '../driver';
import { openingBuffs } from '../support/battles';
import { closeTip, loseAnswer, tapAll } from '../support/gestures';
import { ordinary } from '../support/ordinary';

const IRON_BARS = 40589;
/**
 * The first member of the first team. The power checks and the keepsake lookup both rest on this
 * hero.
 */
const firstHero = (game: Player) => teamOf(game.role)[0][0];

/** The power of the first hero, which the team screen and the server must agree on. */
function agreedPower(game: Player): number {
  const power = heroPower(game.role, firstHero(game));
  game.open('TEAM', { slotIdx: 1 });
  game.seconds(1);
  // Below a million the label shows the plain number. From there on it counts in units of 10,000,
  // rounded down, so 1234567 reads 123万.
  expect(game.text('teamview/label_power')).toBe(power < 1e6 ? String(power) : `${Math.floor(power / 1e4)}万`);
  return power;
}
function close(game: Player, tip: string) {
  closeTip(game, tip);
  expect(game.sees(tip)).toBe(false);
}

test('a newcomer to the mine digs, smelts while he is away, and takes a tempered weapon into the fight', async () => {
  const p = await ordinary(await server(), 'ann', { level: 35 });
  give(p, { 40590: 1, 40591: 1, 40592: 1, 40593: 1 });
  const game = await play('ann');
  let power = agreedPower(game);
  // Taps its way to an improvement and demands more power than after the last one. agreedPower
  // opens the team screen again, so each call starts from there, and power carries the new value
  // on to the next comparison.
  const grows = (...taps: string[]) => {
    tapAll(game, ...taps);
    const before = power;
    power = agreedPower(game);
    expect(power, taps.join(' ')).toBeGreaterThan(before);
  };

  game.open('ONHOOK');
  tapAll(game, 'onhookview/btn_mining', 'btn_dig', 'tip_mining_resultinfo/btn_sell');
  close(game, 'getrewardtip');
  tapAll(game, 'btn_dig', 'btn_put');
  // Two digs have taken 60 down to 58. The first find was sold and the second put into the
  // furnace, which is why smelter_1 now shows its melting text.
  expect(game.text('layer_mining_main/text_count')).toBe('58/60');
  expect(game.sees('smelter_1/text_melting')).toBe(true);

  game.days(1);
  game.seconds(3);
  game.open('ONHOOK', { isClearTips: true });
  expect(game.text('btn_mining/text_state')).toBe('熔炼完成');
  game.open('MINING_MAIN_VIEW');
  expect(game.text('layer_mining_main/text_count')).toBe('60/60');
  tapAll(game, 'smelter_1');
  close(game, 'tip_shenbing_newinfo');
  tapAll(game, 'btn_done');
  expect(countOf(game.role, IRON_BARS)).toBe(7);

  game.open('TEAM', { slotIdx: 1 });
  grows('btn_shenbing', 'btn_wear');
  grows('btn_shenbing', 'btn_train', 'price/btn_ok');
  grows('btn_shenbing', 'btn_train', 'tab_2', 'btn_onesel', 'layer_shenbing_quench/btn_ok');
  // Takes the first stone the role holds, as its ID decides which row has to be touched below.
  const [{ stoneID }] = Object.values(game.role.my.ShenBing.stones);
  tapAll(game, 'btn_shenbing', 'btn_train', 'tab_4');
  // The rows are 116 apart and the hundreds digit of the ID picks one. An ID of 220201 has the
  // digit 2 and gives y = -222, while 220101 gives -106.
  game.touch(0, -106 - 116 * ((Math.floor(stoneID / 100) % 10) - 1));
  grows('btn_use');

  game.open('ONHOOK');
  tapAll(game, 'btn_battle');
  // The battle button may open a pop-up first, and then the way to the fight leads through its
  // travel button.
  if (game.sees('btn_travel')) tapAll(game, 'btn_travel');
  // Goes on as soon as the weapon is seen and gives up after 30 seconds. The count below then
  // fails if it never came, or came twice.
  for (let waited = 0; waited < 30 && !game.sees('node_holy/shenbing'); waited++) game.seconds(1);
  expect(game.client.hands.count('node_holy/shenbing')).toBe(1);
});

test("a weapon's skill is there when a fight begins, as strong as its stars, a rival's too", async () => {
  const rival = await play('full');
  const game = await play('full');
  game.client.fights.beginFriendlyFight(rival.role.id);
  game.see('battleview');
  const given = openingBuffs(game.client.innards.battleConfig());

  const worn = Object.values(game.role.my.ShenBing.weapons).filter(({ owner }) => owner);
  // A weapon without starLv counts as zero stars, and the level is one above the stars: no stars
  // give buff+1, two stars buff+3.
  const wanted = worn.map(({ protoID, starLv = 0 }) => `${weapons.find(({ id }) => id === protoID)!.buff}+${starLv + 1}`);
  // The first six entries belong to one side and the rest to the other. Both are held against the
  // same list because both players were started as 'full'. Other buffs may stand beside the wanted
  // ones.
  for (const side of [given.slice(0, 6), given.slice(6)]) expect(side.flat()).toEqual(expect.arrayContaining(wanted));
});

test.each([
  ['weapon', 'ShenBing', 'break', ['btn_shenbing', 'btn_train'], 'Enhance'],
  ['keepsake', 'SpecialEquip', 'brokenMirror', ['specialequip_icon', 'tab_2702'], 'Upgrade'],
] as const)('a %s that broke through while the connection was lost offers its next level', async (_, module, request, way, next) => {
  const game = await play('full', 'en');
  // The answer to this one request gets lost, so the client must learn by another way that the
  // step succeeded. The button shows whether it did: it has to offer the next step, not the
  // break-through again.
  loseAnswer(game, module, request);
  game.open('TEAM', { slotIdx: 1 });
  tapAll(game, ...way, 'price/btn_ok');
  game.seconds(10);
  expect(game.text('price/btn_ok')).toBe(next);
});

describe('digging by itself', () => {
  const start = async () => {
    const game = await play('full');
    game.open('MINING_MAIN_VIEW');
    tapAll(game, 'btn_auto', 'btn_confirm');
    return game;
  };

  test('goes on behind other screens and deals with all it finds, until the pickaxes are gone', async () => {
    const game = await start();
    // Cut to four only after digging has begun, so that 20 seconds are enough to use them up. A
    // curOutputID of 0 at the end means that no find was left undecided.
    game.role.my.Dig.dig.digNum = 4;
    game.open('BAG');
    game.seconds(20);
    expect(game.role.my.Dig.dig).toMatchObject({ digNum: 0, curOutputID: 0 });
    game.open('MINING_MAIN_VIEW');
    expect(game.sees('btn_dig')).toBe(true);
  });

  test.each([
    ['a refusal', (_: Player) => refuse('common_func_disable')],
    ['a lost connection', (game: Player) => game.break('closed')],
  ])('ends with %s, and the player can dig on', async (_, mishap) => {
    const game = await start();
    // The request handler itself is replaced, so the mishap strikes when the client asks for its
    // next dig. One call in 15 seconds proves that digging by itself stops at the first failure
    // instead of asking again and again.
    const asked = vi.spyOn(modules.get('Dig')!.requests!, 'dig').mockImplementation(() => mishap(game));
    // The modules map is shared by the tests in this file. Restoring it here works even when an
    // expectation fails, where a last line in the test would be skipped.
    onTestFinished(() => asked.mockRestore());
    game.seconds(15);
    expect(asked).toHaveBeenCalledTimes(1);
    expect(game.sees('btn_dig')).toBe(true);
  });

  test("doesn't bar the way back from the login screen", async () => {
    const game = await start();
    // Playing the same account a second time brings up a confirmtip on the first client, whose
    // digging is still switched on. That client then has to get from there back to the main
    // screen.
    await play('full');
    game.tap('confirmtip/btn_2');
    game.seconds(6);
    game.enter();
    game.see('onhookview');
  });
});

test('a find that was sold while the connection was lost leaves the page ready for the next dig', async () => {
  const game = await play('mid');
  // Puts an undecided find in place directly, so the page opens with the choice to sell and no dig
  // is needed.
  game.change(({ my }) => void (my.Dig.dig.curOutputID = RUBBISH[0].id));
  game.open('MINING_MAIN_VIEW');
  loseAnswer(game, 'Dig', 'sell');
  tapAll(game, 'btn_sell');
  game.seconds(5);
  expect(game.sees('btn_dig')).toBe(true);
});

test('a find that completes a set strengthens the heroes', async () => {
  const game = await play('mid');
  // One find is already known and its partner lies undecided, so collecting 211002 completes the
  // set.
  game.change(({ my }) => Object.assign(my.Dig.dig, { firstIds: [211001], curOutputID: 211002 }));
  // a client never hears of finds that are taken away
  game.restart();
  game.enter();
  const before = agreedPower(game);
  game.open('MINING_MAIN_VIEW');
  tapAll(game, 'btn_collect');
  expect(agreedPower(game)).toBeGreaterThan(before);
});

test('a waiting furnace is dragged onto another, and the one that melts is hurried', async () => {
  const game = await play('mid');
  game.change(({ my }) => void (my.Dig.dig.curOutputID = ORES[0].id));
  // Lists the furnaces by when they finish, not by their place on the page. toSorted returns a new
  // array, so the role's own list keeps its order.
  const order = () => game.role.my.Dig.furnaces.toSorted((a, b) => a.endTime - b.endTime).map(({ furnaceID }) => furnaceID);
  game.open('MINING_MAIN_VIEW');
  tapAll(game, 'btn_put');
  game.drag('smelter_4', -112, 90);
  game.seconds(1);
  // Furnace 4 now finishes before furnace 3, which is what dragging it there was meant to do.
  expect(order()).toEqual([1, 2, 4, 3]);
  tapAll(game, 'btn_speed');
  expect(game.text('tip_mining_smelterinfo/text_num')).toBe('6/100');
  tapAll(game, 'btn_confirm');
  expect(game.client.hands.count('text_complete')).toBe(2);
});

test('wedges crack ore after ore in one pop-up', async () => {
  const game = await play('mid');
  game.open('OPENIRON_MAIN_VIEW');
  tapAll(game, 'cell_openiron_icon/btn_ok');
  close(game, 'tip_shenbing_newinfo');
  tapAll(game, 'node_skip', 'btn_again');
  close(game, 'tip_shenbing_newinfo');
  // The second ore reuses the pop-up of the first. A new one for each ore would make this count
  // grow.
  expect(game.client.hands.count('tip_mining_smeltcomplete')).toBe(1);
  expect(game.text('tip_mining_smeltcomplete/text_cost')).toBe('98/1');
});

test('three stones are merged, and the way back leads to the same weapon', async () => {
  const game = await play('mid');
  game.open('SHENBING_MAIN_VIEW');
  tapAll(game, 'btn_right', 'tab_4');
  // Remembered before leaving, because btn_right has moved away from the weapon shown first and
  // the way back must not start over there.
  const name = game.text('layer_shenbing_stone/text_name');
  tapAll(game, 'btn_compose', 'thingcell/icon', 'thingcell/icon', 'thingcell/icon', 'layer_compose_stone/btn_compose');
  // the new stone tells what it gives, and where there are more
  tapAll(game, 'getrewardtip/icon');
  expect([game.text('iconinfotip/text_desc'), game.sees('iconinfotip/btn_get')]).toEqual([expect.stringMatching(/攻击\s\+\d/), true]);
  close(game, 'iconinfotip');
  close(game, 'getrewardtip');
  expect([countOf(game.role, 220101), countOf(game.role, 220102)]).toEqual([1, 2]);
  tapAll(game, 'btn_return');
  expect(game.text('layer_shenbing_stone/text_name')).toBe(name);
  // what he has seen he isn't shown again at home
  game.open('ONHOOK');
  game.seconds(2);
  expect(game.sees('getrewardtip')).toBe(false);
});

test('a keepsake breaks through, rises a grade and a star, and its hero is stronger each time', async () => {
  const game = await play('full');
  let power = agreedPower(game);
  // The first press on tab_2702 breaks through and the second raises the grade, while tab_2703
  // adds the star. The order matters, as the same button does different things before and after
  // the break-through.
  for (const tab of ['tab_2702', 'tab_2702', 'tab_2703']) {
    tapAll(game, 'specialequip_icon', tab, 'price/btn_ok');
    const before = power;
    // Leaves the team screen, so that agreedPower reads a label from a screen opened afresh.
    game.open('BAG');
    power = agreedPower(game);
    expect(power).toBeGreaterThan(before);
  }
  expect(game.role.my.SpecialEquip[firstHero(game)]).toEqual({ grade: 61, quality: 3, star: 4 });
});

test.each([
  ['weapon', 7206],
  ['keepsake', 7205],
])('at the altar a %s gives back what its preview says', async (_, sysId) => {
  const game = await play('full');
  game.open('ALTAR', { sysId });
  const listed = game.client.hands.count('thingcell');
  tapAll(game, 'thingcell/icon');
  // The preview has to be read before btn_comp is tapped, since the kept texts are compared with
  // the real reward afterwards.
  const promised = game.texts('lv_return/node_count');
  // Without this, two empty lists would count as a match.
  expect(promised.length).toBeGreaterThan(2);
  tapAll(game, 'btn_comp');
  game.seconds(1);
  expect(game.texts('getrewardtip/node_count')).toEqual(promised);
  close(game, 'getrewardtip');
  expect(game.client.hands.count('thingcell')).toBe(listed - 1);
  // The power itself doesn't matter here. The call checks that the team screen and the server
  // still agree after the item is gone.
  agreedPower(game);
});

test('a find that comes up while the player chats waits until he has closed the chat', async () => {
  const game = await play('full');
  game.open('MINING_MAIN_VIEW');
  game.tap('btn_dig');
  // The chat must open before the find appears, so no time is given between the two taps.
  game.tap('btn_chat');
  game.seconds(4);
  // The server already has the find, yet the chat is still in front. Both together show that the
  // find is waiting and not merely late.
  expect([game.role.my.Dig.dig.curOutputID > 0, game.sees('chattip')]).toEqual([true, true]);
  game.tap('chattip/btn_close');
  tapAll(game, 'tip_mining_resultinfo/btn_close');
  // A find that was put off must come up once only, so it is given time to return after being
  // closed.
  game.seconds(2);
  expect(game.sees('tip_mining_resultinfo')).toBe(false);
});
