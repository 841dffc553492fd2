import { table } from '../schema';

const petbox = table(
  'petbox',
  {
    id: 'int',
    boxLvStage: 'int',
    needItem: 'int',
    boxExp: 'int',
    probShow: 'intarray',
    newPetShow: 'intarray',
  },
  [],
);
export default petbox;
declare module '../schema' {
  interface Tables {
    petbox: typeof petbox;
  }
}
