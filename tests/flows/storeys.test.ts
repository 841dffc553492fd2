// Storeys, played: the choice of scenes, drags, fights, collapses, and what the device keeps.
import { describe, expect, test } from 'vitest';
import { storeysScenes } from '../../content/world/storeys';
import { type Player, play } from '../driver';

/**
 * Cell 0 is the hero's, so this is the spot where a drag takes hold of him.
 */
const HERO = 'cell_0/node_touch';
/** Seconds for a collapse and a fight. */
const TURN = 4;

/** At the choice of scenes, on a device that has stored this progress. */
async function arriveAt(map: number, scene: number, account = 'mid') {
  const game = await play(account, 'en');
  const storage = game.client.innards.localstoragemanager.instance;
  // Written once the game is running but before the scenes are opened, so that the choice starts
  // from these numbers. Storage holds text, hence the strings.
  storage.setItem('pata_map', String(map));
  storage.setItem('pata_scene', String(scene));
  game.open('MINIGAME_PATA_MAIN');
  return game;
}
/**
 * Works for the stored scene alone, since the others do not open. The scene tapped is therefore
 * the one just stored.
 */
async function board(map: number, scene: number) {
  const game = await arriveAt(map, scene);
  game.tap(`patamain/btn_${scene}`);
  return game;
}

const nodeOf = (game: Player, name: string) => game.client.innards.nodeNamed(name);
/** Where the feet of the figure in a cell are. Cells count from the hero over the chests to the foes. */
const feet = (game: Player, cell: number) => nodeOf(game, `cell_${cell}`).find('spine_pet')!.toWorld();
const power = (game: Player) => Number(game.text('cell_0/text_atk'));

/** Drags the hero and drops him `above` pixels over the floor of a cell. */
function drop(game: Player, cell: number, seconds = TURN, above = 60) {
  // A cell's floor lies 92 below the cell's own origin: with 60 over the floor the target is 60 -
  // 92 = -32. The hero's spot is read anew each time, as he moves between drops.
  const [from, to] = [game.client.hands.spot(HERO), nodeOf(game, `cell_${cell}`).toWorld(0, above - 92)];
  game.drag(HERO, to.x - from.x, to.y - from.y);
  game.seconds(seconds);
}

test('by taps from the idle screen through all eight scenes; the last map begins again', async () => {
  const game = await play('mid', 'en');
  game.tap('btm/btn_5');
  game.tap('btn_minigame');
  expect(game.texts('text_score')).toContain('Now at 1-1');
  game.touch(0, -230);
  for (const [i, { hero, chests, foes }] of storeysScenes.entries()) {
    // The scenes are one list, four to a map: i = 5 is the second button on map 2, named 2-2.
    const button = `patamain/btn_${(i % 4) + 1}`;
    expect(game.text(`${button}/text_name`)).toBe(`${i < 4 ? 1 : 2}-${(i % 4) + 1}`);
    game.tap(button);
    // Put together in the order of the cells, so that a place in this list is the number of a
    // cell: hero 0, then chests, then foes.
    const powers = [hero, ...chests, ...foes.map(([, power]) => power)];
    const cells = [...powers.keys()];
    // Chests first, then foes from weak to strong, because a foe of equal power already wins. With
    // foes of 9 and 4 in cells 2 and 3, cell 3 comes first.
    const order = [...cells.slice(1, chests.length + 1), ...cells.slice(chests.length + 1).sort((a, b) => powers[a] - powers[b])];
    let expected = hero;
    for (const cell of order) {
      expect(power(game)).toBe(expected);
      drop(game, cell);
      // A chest and a beaten foe both add their full power. The sum is checked before the next
      // drop, because the last one ends the scene and takes the board away.
      expected += powers[cell];
    }
  }
  // After the eighth scene the first button bears no mark of being passed: the second map starts
  // afresh instead of standing finished.
  expect(game.sees('btn_1/img_pass')).toBe(false);
  game.restart();
  game.enter();
  game.open('MINIGAME_MAIN_VIEW');
  expect(game.texts('text_score')).toContain('Now at 2-1');
}, 60_000);

describe('the choice of scenes', () => {
  test('only the current scene opens', async () => {
    const game = await arriveAt(1, 3);
    expect([1, 2, 3, 4].map(n => game.sees(`patamain/btn_${n}/img_pass`))).toEqual([true, true, false, false]);
    // The effect is level with the button of the current scene.
    expect(nodeOf(game, 'patamain').child('node_eft')!.y).toBe(nodeOf(game, 'patamain').child('btn_3')!.y);
    // One scene already passed and one still to come: neither opens.
    game.tap('patamain/btn_1');
    game.tap('patamain/btn_4');
    expect(game.client.said).toContain('Clear the current scene first');
    expect(game.sees('patabattle')).toBe(false);
    game.tap('patamain/btn_3');
    game.tap('btn_return');
    game.tap('btn_return');
    expect(game.sees('mainview')).toBe(true);
  });

  test('a scene above the level is locked, even the current one', async () => {
    const game = await arriveAt(1, 1, 'new');
    expect([game.text('btn_1/text_name'), game.text('btn_1/text_lock')]).toEqual(['1-1', 'Opens at Lv. 24']);
    game.tap('patamain/btn_1');
    expect(game.sees('patabattle')).toBe(false);
  });
});

describe('the board', () => {
  test('an equal foe wins, and the scene stays', async () => {
    const game = await board(1, 3);
    drop(game, 1);
    // The chest brings him exactly level with the foe, which is what makes the next drop a defeat.
    expect(game.text('cell_2/text_atk')).toBe(String(power(game)));
    drop(game, 2);
    expect(game.sees('mainview')).toBe(true);
    game.open('MINIGAME_PATA_BATTLE');
    // Defeat costs nothing but the run: the same scene opens again, with the hero back at his
    // first power.
    expect([game.text('text_title'), power(game)]).toEqual(['Storeys 1-3', 10]);
  });

  test('a room answers up to its ceiling, a chest pays once, and a drop on nothing goes back', async () => {
    const game = await board(1, 2);
    // Near the ceiling, and still in the room: the chest pays. The second drop, at the usual
    // height, adds nothing, so the power is 12 after both.
    drop(game, 1, 1, 145);
    drop(game, 1, 1);
    expect(power(game)).toBe(12);
    game.drag(HERO, 0, 600);
    // Far above the rooms there is no cell to land in, and he returns to the one he came from.
    expect(feet(game, 0)).toEqual(feet(game, 1));
  });

  test('the floor of a beaten foe goes when the hero leaves it, until two are left; meanwhile he stays put', async () => {
    const game = await board(1, 2);
    const [ground, first] = [feet(game, 3).y, feet(game, 4).y];
    for (const cell of [1, 2]) drop(game, cell, 0);
    // No time passes before he is dropped on the same foe again. The second drop falls into the
    // fight and must not count the foe twice.
    drop(game, 3, 0);
    drop(game, 3);
    expect([power(game), feet(game, 4).y]).toEqual([29, first]);

    // Leaving cell 3 brings down its floor, and the drop on cell 5 comes during the collapse. It
    // is ignored: he stands in cell 4, and the power has grown by that foe alone, from 29 to 54.
    drop(game, 4, 0);
    drop(game, 5);
    expect([power(game), game.sees('cell_3'), game.sees('cell_4/img_first')]).toEqual([54, false, true]);
    // One storey down: cell 4 is now on the ground and cell 5 where cell 4 was. The places are
    // rounded because a fall may end on a fraction.
    expect([0, 4, 5].map(cell => Math.round(feet(game, cell).y))).toEqual([ground, ground, first]);

    drop(game, 1);
    // Two floors are left, so the beaten foe's floor stays although the hero has gone, and nothing
    // above it sinks.
    expect([game.sees('cell_4'), Math.round(feet(game, 5).y)]).toEqual([true, first]);
  });
});
