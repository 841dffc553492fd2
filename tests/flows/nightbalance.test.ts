// How hard the Night Run is. The same seed gives the same run, so these change only with the run's own waves, monsters and weapons.
import { expect, test } from 'vitest';
import { type Player, play } from '../driver';

const SEEDS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

type Pilot = Player['client']['night']['pilot'];

/** Plays each seed to its end. */
async function outcomes(steer: (pilot: Pilot, seed: number) => void) {
  const game = await play('mid');
  const { night, engine } = game.client;
  return SEEDS.map(seed => {
    night.begin(seed);
    game.seconds(0.5);
    steer(night.pilot, seed);
    for (let halves = 0; halves < 1200 && !night.run().isGameOver; halves++) game.seconds(0.5);
    const end = night.pilot.status();
    expect(end.isOver, `run ${seed} ends`).toBe(true);
    engine.finger.up(0, 0);
    game.open('MINIGAME_MAIN_VIEW');
    return end;
  });
}
const won = (ends: Awaited<ReturnType<typeof outcomes>>) => ends.filter(({ isWin }) => isWin).length;

test('whoever stands still loses before second 120', { timeout: 200_000 }, async () => {
  expect((await outcomes(() => {})).filter(({ isWin, time }) => isWin || time >= 120)).toEqual([]);
});

test('whoever walks in a steady circle, wide or narrow, wins two runs of ten at most', { timeout: 600_000 }, async () => {
  expect(won(await outcomes((pilot, seed) => pilot.circle(13 + seed)))).toBeLessThanOrEqual(2);
});

test('whoever dodges wins six to nine runs of ten', { timeout: 600_000 }, async () => {
  const wins = won(await outcomes(pilot => pilot.takeOver()));
  expect(wins).toBeGreaterThanOrEqual(6);
  expect(wins).toBeLessThanOrEqual(9);
});
