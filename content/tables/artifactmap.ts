import { table } from '../schema';

const artifactmap = table(
  'artifactmap',
  {
    id: 'int',
    name: 'text',
    weekday: 'intarray',
    openDesc: 'text',
    pos: 'intarray',
    desc: 'text',
  },
  [],
);
export default artifactmap;
declare module '../schema' {
  interface Tables {
    artifactmap: typeof artifactmap;
  }
}
