import { table } from '../schema';

const faceframe = table(
  'faceframe',
  {
    ID: 'int',
    faceFrame: 'string',
    unlockType: 'int',
    unlockNum: 'int',
    desc: 'text',
  },
  [],
);
export default faceframe;
declare module '../schema' {
  interface Tables {
    faceframe: typeof faceframe;
  }
}
