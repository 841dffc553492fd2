/*
 * An empty table with one id column, typed under two spellings.
 */
import { table } from '../schema';

const emojicfg = table(
  'emojicfg',
  {
    id: 'int',
  },
  [],
);
export default emojicfg;
declare module '../schema' {
  interface Tables {
    emojiCfg: typeof emojicfg;
    emojicfg: typeof emojicfg;
  }
}
