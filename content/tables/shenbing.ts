import { table } from '../schema';

const shenbing = table(
  'shenbing',
  {
    id: 'int',
    quality: 'int',
    name: 'text',
    type: 'int',
    desc: 'text',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    effectGrow1: 'int',
    effectGrow2: 'int',
    effectGrow3: 'int',
  },
  [],
);
export default shenbing;
declare module '../schema' {
  interface Tables {
    shenbing: typeof shenbing;
  }
}
