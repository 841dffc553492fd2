import { table } from '../schema';

const gathermap = table(
  'gathermap',
  {
    ID: 'int',
    music: 'string',
    mapFile: 'string',
    time: 'number',
    type: 'int',
    chapter: 'int',
    map: 'int',
    mapName: 'text',
    level: 'int',
  },
  [],
);
export default gathermap;
declare module '../schema' {
  interface Tables {
    gathermap: typeof gathermap;
  }
}
