// Levels of the Card Box: what the way from the level before costs, and what this one brings.
import { boxCost, boxPresses, chances, TOP_BOX } from '../../src/rules/cardbox';
import { table } from '../schema';
import { newcomers } from '../world/guests';
import { range } from '../world/words';

const FAVOURS = 47501;
const rows = range(TOP_BOX).map(id => ({
  id,
  needItem: FAVOURS,
  boxLvStage: boxPresses(id),
  boxExp: boxPresses(id) && boxCost(id - 1) / boxPresses(id),
  probShow: chances(id),
  newPetShow: id > 1 && newcomers(id).length ? newcomers(id) : [0],
}));

const petbox = table(
  'petbox',
  {
    id: 'int',
    boxLvStage: 'int',
    needItem: 'int',
    boxExp: 'int',
    probShow: 'intarray',
    newPetShow: 'intarray',
  },
  rows,
);
export default petbox;
declare module '../schema' {
  interface Tables {
    petbox: typeof petbox;
  }
}
