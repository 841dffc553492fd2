import { table } from '../schema';

const face = table(
  'face',
  {
    ID: 'int',
    face: 'string',
    unlockType: 'int',
    unlockNum: 'int',
  },
  [],
);
export default face;
declare module '../schema' {
  interface Tables {
    face: typeof face;
  }
}
