import { table } from '../schema';

const artifactsuit = table(
  'artifactsuit',
  {
    id: 'int',
    suitId: 'int',
    buffId: 'string',
    suitIcon: 'string',
    suitName: 'int',
    suitEffect: 'text',
  },
  [],
);
export default artifactsuit;
declare module '../schema' {
  interface Tables {
    artifactsuit: typeof artifactsuit;
  }
}
