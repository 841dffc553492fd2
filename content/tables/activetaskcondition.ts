import { table } from '../schema';

const activetaskcondition = table(
  'activetaskcondition',
  {
    id: 'int',
    needQuality1: 'int',
    needQuality2: 'int',
    needQuality3: 'int',
    needQuality4: 'int',
    qualityNum1: 'int',
    qualityNum2: 'int',
    qualityNum3: 'int',
    qualityNum4: 'int',
    needRace1: 'int',
    needRace2: 'int',
    needRace3: 'int',
    needRace4: 'int',
    desc: 'text',
  },
  [],
);
export default activetaskcondition;
declare module '../schema' {
  interface Tables {
    activetaskcondition: typeof activetaskcondition;
  }
}
