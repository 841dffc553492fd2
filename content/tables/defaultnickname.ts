import { table } from '../schema';

const defaultnickname = table(
  'defaultnickname',
  {
    ID: 'int',
    surname: 'text',
    midname: 'text',
    name: 'text',
  },
  [],
);
export default defaultnickname;
declare module '../schema' {
  interface Tables {
    rollName: typeof defaultnickname;
  }
}
