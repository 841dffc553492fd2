import { table } from '../schema';

const guildfight = table(
  'guildfight',
  {
    id: 'int',
    dmgMin: 'number',
  },
  [],
);
export default guildfight;
declare module '../schema' {
  interface Tables {
    guildfight: typeof guildfight;
  }
}
