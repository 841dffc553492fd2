// How hard the Night Run is. The same seed gives the same run, so these change only with the run's own waves, monsters and weapons.
import { expect, test } from 'vitest';
import { play } from '../driver';

const SEEDS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** Plays each seed to its end. */
async function outcomes(dodges: boolean) {
  const game = await play('mid');
  const { night, engine } = game.client;
  return SEEDS.map(seed => {
    night.begin(seed);
    game.seconds(0.5);
    if (dodges) night.pilot.takeOver();
    for (let halves = 0; halves < 1200 && !night.run().isGameOver; halves++) game.seconds(0.5);
    const end = night.pilot.status();
    expect(end.isOver, `run ${seed} ends`).toBe(true);
    engine.finger.up(0, 0);
    game.open('MINIGAME_MAIN_VIEW');
    return end;
  });
}

test('whoever stands still loses before second 120', { timeout: 200_000 }, async () => {
  expect((await outcomes(false)).filter(({ isWin, time }) => isWin || time >= 120)).toEqual([]);
});

test('whoever dodges wins six to nine runs of ten', { timeout: 600_000 }, async () => {
  const wins = (await outcomes(true)).filter(({ isWin }) => isWin).length;
  expect(wins).toBeGreaterThanOrEqual(6);
  expect(wins).toBeLessThanOrEqual(9);
});
