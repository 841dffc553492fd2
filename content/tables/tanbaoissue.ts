import { table } from '../schema';

const tanbaoissue = table(
  'tanbaoissue',
  {
    ID: 'int',
    name: 'text',
    type: 'int',
    quality: 'int',
    icon: 'string',
    param1: 'intarray',
    param2: 'intarray',
  },
  [],
);
export default tanbaoissue;
declare module '../schema' {
  interface Tables {
    tanbaoissue: typeof tanbaoissue;
  }
}
