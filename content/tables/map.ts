import { table } from '../schema';

const map = table(
  'map',
  {
    ID: 'int',
    name: 'text',
    instruction: 'text',
    petId: 'int',
  },
  [],
);
export default map;
declare module '../schema' {
  interface Tables {
    map: typeof map;
  }
}
