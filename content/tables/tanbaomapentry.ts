// The places on the map of the Treasure Hunt. Each opens so many days after the hunt itself, and with it one more team.
import { type Text, table } from '../schema';

const PLACES: readonly (readonly [name: Text, openDay: number])[] = [
  [['沉船湾', 'Wreck Bay'], 0],
  [['深耕庄', 'Dug-Up Farm'], 0],
  [['旧货集', 'Flea Market'], 0],
  [['回声洞', 'Echo Cave'], 1],
  [['迷路营', 'Lost Camp'], 3],
  [['望空台', 'Empty Lookout'], 5],
];
const rows = PLACES.map(([name, openDay], i) => ({ ID: i + 1, name, openDay }));

const tanbaomapentry = table(
  'tanbaomapentry',
  {
    ID: 'int',
    name: 'text',
    openDay: 'int',
  },
  rows,
);
export default tanbaomapentry;
declare module '../schema' {
  interface Tables {
    tanbaomapentry: typeof tanbaomapentry;
  }
}
