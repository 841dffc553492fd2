// The boss of the Kunlun Realm, by weekday.
import { table } from '../schema';
import { bossRows } from '../world/kunlun';

const worldbossdata = table(
  'worldbossdata',
  {
    id: 'int',
    name: 'text',
    time: 'string',
    petId: 'int',
  },
  bossRows,
);
export default worldbossdata;
declare module '../schema' {
  interface Tables {
    worldbossdata: typeof worldbossdata;
  }
}
