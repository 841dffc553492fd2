import { table } from '../schema';

const playerlv = table(
  'playerlv',
  {
    id: 'int',
    exp: 'int',
    stage: 'int',
    floor: 'int',
    petCountLimit: 'int',
    holyCountLimit: 'int',
    equipCountLimit: 'int',
    name: 'text',
  },
  [],
);
export default playerlv;
declare module '../schema' {
  interface Tables {
    playerlv: typeof playerlv;
  }
}
