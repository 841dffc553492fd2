// The parts of the random names that a new player is offered.
import type { Text } from '../schema';
import { table } from '../schema';
import { MANNERS, TRADES } from '../world/names';

const count = (names: readonly Text[]): Text => [String(names.length), String(names.length)];
/** Row 0 says how many names each column has. */
const rows = [
  { ID: 0, surname: count(MANNERS), midname: ['0', '0'] as const, name: count(TRADES) },
  ...MANNERS.map((surname, i) => ({ ID: i + 1, surname, name: TRADES[i] })),
];

const defaultnickname = table(
  'defaultnickname',
  {
    ID: 'int',
    surname: 'text',
    midname: 'text',
    name: 'text',
  },
  rows,
);
export default defaultnickname;
declare module '../schema' {
  interface Tables {
    rollName: typeof defaultnickname;
  }
}
