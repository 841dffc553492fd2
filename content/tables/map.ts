// The forty maps of the road.
import { table } from '../schema';
import { places } from '../world/places';

/**
 * Fields change names on the way: map becomes ID, note becomes instruction, and boss becomes
 * petId.
 */
const map = table(
  'map',
  {
    ID: 'int',
    name: 'text',
    instruction: 'text',
    petId: 'int',
  },
  places.map(({ map: ID, name, note, boss }) => ({ ID, name, instruction: note, petId: boss })),
);
export default map;
declare module '../schema' {
  interface Tables {
    map: typeof map;
  }
}
