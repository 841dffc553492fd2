import { table } from '../schema';

const dantianyiqi = table(
  'dantianyiqi',
  {
    id: 'int',
    buffID: 'string',
    level: 'int',
    desc: 'text',
  },
  [],
);
export default dantianyiqi;
declare module '../schema' {
  interface Tables {
    dantianyiqi: typeof dantianyiqi;
  }
}
