import { table } from '../schema';

const artifact = table(
  'artifact',
  {
    ID: 'int',
    quality: 'int',
    type: 'int',
    code: 'string',
    suitId: 'int',
    name: 'text',
    desc: 'text',
    folder: 'string',
    suit_code: 'string',
    exp: 'int',
    mainEffect: 'int',
    secondEffect1: 'int',
    secondEffect2: 'int',
    secondEffect3: 'int',
    secondEffect4: 'int',
    wayNum: 'intarray',
  },
  [],
);
export default artifact;
declare module '../schema' {
  interface Tables {
    artifact: typeof artifact;
  }
}
