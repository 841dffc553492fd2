import { table } from '../schema';

const obtainway = table(
  'obtainway',
  {
    id: 'int',
    jump: 'int',
    jumpParam: 'string',
    name: 'text',
    descr: 'text',
    folder: 'string',
    code: 'string',
    openLevel: 'int',
  },
  [],
);
export default obtainway;
declare module '../schema' {
  interface Tables {
    obtainway: typeof obtainway;
  }
}
