import { table } from '../schema';

const missiondesc = table(
  'missiondesc',
  {
    ID: 'int',
    missionID: 'int',
    missionDesc: 'text',
  },
  [],
);
export default missiondesc;
declare module '../schema' {
  interface Tables {
    missiondesc: typeof missiondesc;
  }
}
