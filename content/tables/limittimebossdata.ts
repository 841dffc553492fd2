import { table } from '../schema';

const limittimebossdata = table(
  'limittimebossdata',
  {
    id: 'int',
    speed: 'int',
    attr1: 'int',
    attr2: 'int',
    attr3: 'int',
    attr4: 'int',
    attr5: 'int',
    attr6: 'int',
    attr7: 'int',
    attr51: 'int',
    attr52: 'int',
    attr53: 'int',
    attr54: 'int',
    attr55: 'int',
    attr101: 'int',
    attr102: 'int',
    attr103: 'int',
    attr104: 'int',
    attr105: 'int',
    attr106: 'int',
    attr107: 'int',
    attr108: 'int',
    attr109: 'int',
  },
  [],
);
export default limittimebossdata;
declare module '../schema' {
  interface Tables {
    limittimebossdata: typeof limittimebossdata;
  }
}
