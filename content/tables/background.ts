import { table } from '../schema';

const background = table(
  'background',
  {
    ID: 'int',
    name: 'text',
    code: 'string',
    music: 'string',
  },
  [],
);
export default background;
declare module '../schema' {
  interface Tables {
    background: typeof background;
  }
}
