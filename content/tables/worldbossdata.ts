import { table } from '../schema';

const worldbossdata = table(
  'worldbossdata',
  {
    id: 'int',
    name: 'text',
    time: 'string',
    petId: 'int',
  },
  [],
);
export default worldbossdata;
declare module '../schema' {
  interface Tables {
    worldbossdata: typeof worldbossdata;
  }
}
