// How many whole battles of six against six this machine computes in a second, without a screen.
import { readBattleTables } from '../../server/shared/battletables';
import { battlecore } from '../../src/battle/core/battlecore';
import { someBattle } from '../../tests/support/battles';
import { tell, timed } from './report';

const LEAST = 2000;
const BATTLES = 50;
const ROUNDS = 60;

export function benchFights(): void {
  readBattleTables();
  const configs = Array.from({ length: BATTLES }, (_, i) => someBattle(i + 1));
  const fight = () => {
    for (let seed = 0; seed < BATTLES * ROUNDS; seed++) new battlecore(configs[seed % BATTLES], seed).run();
  };
  // warm up: the first time, the code is still being compiled
  fight();
  const rate = Math.round((1000 * BATTLES * ROUNDS) / timed(fight).processor);
  tell('battles of six against six', `${rate} in a second of processor time (at least ${LEAST})`, rate >= LEAST);
}
