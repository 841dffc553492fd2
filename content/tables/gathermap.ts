// The maps of the Night Run. time: seconds; level: the row of gathermonsterlv; mapFile: the layout with the ground and the waves.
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
  [{ ID: 1, music: 'night', mapFile: 'meadow', time: 300, type: 1, chapter: 1, map: 1, mapName: ['熄灯原', 'Lampless Meadow'], level: 1 }],
);
export default gathermap;
declare module '../schema' {
  interface Tables {
    gathermap: typeof gathermap;
  }
}
