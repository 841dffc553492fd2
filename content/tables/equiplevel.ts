import { table } from '../schema';

const equiplevel = table(
  'equiplevel',
  {
    id: 'int',
    useItem: 'int',
    itemNum: 'int',
    useGold: 'int',
  },
  [],
);
export default equiplevel;
declare module '../schema' {
  interface Tables {
    equiplevel: typeof equiplevel;
  }
}
