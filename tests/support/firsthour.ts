// Where a newcomer should be after his first hour, and somebody who plays it.
import { expect } from 'vitest';
import { play } from '../driver';
import { Newcomer } from '../newcomer';

const AFTER_AN_HOUR = { level: 18, stage: 79 };

/** A new player who plays for long, so his frames are long: no tap's timing matters to him. */
export async function beginner(tell?: (line: string) => void): Promise<Newcomer> {
  const game = await play('newcomer');
  game.world.frame = 0.25;
  return new Newcomer(game, tell);
}

export function expectAnHoursPace({ level, stage }: Newcomer): void {
  for (const [value, wanted] of [
    [level, AFTER_AN_HOUR.level],
    [stage, AFTER_AN_HOUR.stage],
  ])
    expect(Math.abs(value / wanted - 1), `${value} instead of ${wanted}`).toBeLessThanOrEqual(0.2);
}
