// A touch belongs to what the player saw: what has just come under his finger doesn't take the tap that was meant for the thing before.
import { describe, expect, test } from 'vitest';
import { give } from '../../server/shared/holdings';
import { type Player, play } from '../driver';

/** Taps a spot again and again, whatever has appeared there meanwhile. */
function tapBlindly(game: Player, { x, y }: { x: number; y: number }, pause: number, taps = 2): void {
  const { finger } = game.client.engine;
  for (let tap = 0; tap < taps; tap++) {
    // The finger stays at fixed coordinates instead of looking for a button by name. A press lasts
    // 0.05 s, so with a pause of 0.2 the second begins 0.25 s after the first.
    finger.down(x, y);
    game.seconds(0.05);
    finger.up(x, y);
    game.seconds(pause);
  }
  game.seconds(1);
}

describe.each([0.2, 0.4])('two taps %s s apart', pause => {
  test('activate a treasure and buy no star', async () => {
    const game = await play('mid');
    // 100 pieces pay for the activation and for a star as well, so star 0 after two taps can't
    // come from a lack of them.
    game.change(p => give(p, { 180005: 100 }));
    game.open('TREASURE_LIST');
    game.tap('tabs/tab_0');
    const { x, y } = game.client.hands.spot('member_1/icon');
    game.touch(x - 75, y - 322); // the next set's first
    tapBlindly(game, game.client.hands.spot('btn_active'), pause);
    expect(game.role.my.Treasure.treasures[170005]).toMatchObject({ star: 0 });
    // A deliberate tap afterwards does buy the star, which shows that the button was held back
    // only for a moment.
    game.tap('btn_upgrade');
    expect(game.role.my.Treasure.treasures[170005]).toMatchObject({ star: 1 });
  });

  test('put one Maxim aside', async () => {
    const game = await play('full');
    // Counts the Maxims that have an owner; exactly one fewer means that the second tap took off
    // nothing more.
    const worn = () => Object.values(game.role.my.HeartLaw.held).filter(({ owner }) => owner).length;
    game.open('HEARTLAW_MAIN_VIEW', { sysId: 3710 });
    const before = worn();
    tapBlindly(game, game.client.hands.spot('btn_takeoff'), pause);
    expect(worn()).toBe(before - 1);
  });

  test('feed one element of a Formation', async () => {
    const game = await play('full');
    game.open('ZHENFA');
    game.tap('tab_1');
    tapBlindly(game, game.lookAt('btn_upgrade'), pause);
    // Counts the elements fed at least once, so a second tap that reached the next element would
    // make it 2.
    const fed = () => game.role.my.ZhenFa.arrays[1].elements.filter(count => count).length;
    expect(fed()).toBe(1);
    game.tap('btn_upgrade');
    expect(fed()).toBe(2);
  });

  test('ask a visitor in, and not out again', async () => {
    const game = await play('mid');
    const { Pet } = game.role.my;
    const host = Object.values(Pet.heroes).find(({ formation }) => formation)!;
    // The counter is raised first and its new value used, so the visitor's id is free and later
    // heroes won't collide with it.
    const visitor = ++Pet.lastID;
    const baseAttr = { ...host.baseAttr, atkValue: host.baseAttr.atkValue! / 2 };
    // The host is cloned deeply, so the two share no nested data. Formation 0 keeps the visitor
    // outside the team until he is asked in.
    Pet.heroes[visitor] = { ...structuredClone(host), baseAttr, state: 0, source: 1, formation: 0, formation_p: 0 };
    game.restart();
    game.enter();
    game.see('petcontrasttip');
    tapBlindly(game, game.lookAt('petcontrasttip/btn_save'), pause);
    expect(Pet.heroes[visitor].formation).toBeGreaterThan(0);
  });

  test('close the result of a run and open no other game', async () => {
    const game = await play('mid');
    game.open('MINIGAME_MAIN_VIEW');
    // The spot is noted while the menu is still showing, because during the run there is no such
    // cell to look up.
    const { x, y } = game.client.hands.spot('cell_minigame_select');
    game.tap('cell_minigame_select');
    game.seconds(2);
    game.client.night.run().gameOver();
    game.see('gameover');
    game.seconds(1);
    // 400 below that cell the menu has something else to open, and it lies under the finger as
    // soon as the result is gone.
    tapBlindly(game, { x, y: y - 400 }, pause);
    expect(game.client.hands.top()).toBe('view_minigame_main');
  });
});

test('a thumb that steers does not put the result away unread', async () => {
  const game = await play('mid');
  game.open('MINIGAME_GATHER_VIEW');
  game.seconds(2);
  game.client.night.run().gameOver();
  // Steps of 0.05 s, up to five seconds in all, stop almost at the moment when the result appears;
  // whole seconds could miss the time in which it must not yet react.
  for (let waits = 0; waits < 100 && !game.sees('gameover'); waits++) game.seconds(0.05);
  tapBlindly(game, { x: 0, y: -300 }, 0.1);
  expect(game.sees('gameover')).toBe(true);
  // After more than a second the player has had time to read, and the same kind of touch now
  // closes it.
  game.touch(0, -300);
  expect(game.sees('gameover')).toBe(false);
});

const fight = (game: Player) => {
  game.client.fights.beginFight(1);
  game.see('btn_speed');
};
test.each([
  ['an arrow that has just been tapped', 'btn_right', ['btn_right'], (game: Player) => game.open('ZHENFA')],
  ['what can be done with the hero just chosen', 'btn_change', ['slot1', 'slot2'], (game: Player) => game.open('TEAM')],
  ['the speed of a fight', 'btn_speed', ['btn_speed'], fight],
] as const)('%s takes the next tap, whatever else is written beside it now', async (_, name, taps, open) => {
  const game = await play('full');
  const { hands, engine } = game.client;
  open(game);
  game.lookAt(name);
  const lost: number[] = [];
  // Twelve taps a third of a second apart make four seconds of steady tapping. With two names they
  // alternate: slot1, slot2, slot1 and so on.
  for (let third = 0; third < 12; third++) {
    const { x, y } = hands.spot(taps[third % taps.length]);
    engine.tap(x, y);
    game.seconds(1 / 3);
    // The button is looked up again after each tap, since the tap may have moved or redrawn it.
    // The number of the tap is kept, so a failure tells which ones would have been lost.
    const button = hands.spot(name);
    if (hands.isTooSoon(button.x, button.y)) lost.push(third);
  }
  expect(lost).toEqual([]);
});
