// Orbit: what each filled cell of an element gives.
import { table } from '../schema';
import { elements } from '../world/currents';
import effecttype from './effecttype';

/**
 * Looks the attribute up by id in effecttype for its name and unit. A type without a row there
 * would throw at the destructuring, while the module loads.
 */
const rows = elements.map(({ name: [zh, en], orbit: [type, value] }, i) => {
  const { descTxt, descPercent } = effecttype.rows.find(row => row.id === type)!;
  // Only the text is converted: for a percent attribute 250 reads as 2.5%, while effectValue1
  // keeps the raw 250.
  const amount = descPercent ? `${value / 100}%` : value;
  const desc = [`${zh}：每格${descTxt![0]}+${amount}`, `${en}: ${descTxt![1]} +${amount} a cell`] as const;
  return { id: i + 1, dantianType: i + 1, desc, effectType1: type, effectValue1: value };
});

const dantianzhoutian = table(
  'dantianzhoutian',
  {
    id: 'int',
    dantianType: 'int',
    desc: 'text',
    effectType1: 'int',
    effectValue1: 'int',
  },
  rows,
);
export default dantianzhoutian;
declare module '../schema' {
  interface Tables {
    dantianzhoutian: typeof dantianzhoutian;
  }
}
