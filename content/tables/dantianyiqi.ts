// Unity: what a Core does in battle, by the Currents in its poorest element.
import { CELLS } from '../../src/rules/core';
import { table } from '../schema';
import { openingBuffs } from '../world/battlerows';
import { unity } from '../world/currents';
import { parse } from '../world/skillcode';
import { range } from '../world/words';

/**
 * Levels run from 1 to CELLS, so a poorest element with no Current has no row.
 */
const rows = range(CELLS).map(level => {
  // The percentage is read back out of the skill code that also makes buffID, so text and battle
  // effect can't drift apart. Just the first state of the first parsed part counts.
  const [{ amount }] = parse(unity(level))[0].states;
  const desc = [`五行各${level}道罡气：增伤、减伤+${amount}%`, `${level} in every element: Damage Bonus and Resist +${amount}%`] as const;
  return { id: level, level, buffID: openingBuffs(unity(level)), desc };
});

const dantianyiqi = table(
  'dantianyiqi',
  {
    id: 'int',
    buffID: 'string',
    level: 'int',
    desc: 'text',
  },
  rows,
);
export default dantianyiqi;
declare module '../schema' {
  interface Tables {
    dantianyiqi: typeof dantianyiqi;
  }
}
