import { table } from '../schema';

const battlegroup = table(
  'battlegroup',
  {
    ID: 'int',
    type: 'int',
    condParam1: 'int',
    condParam2: 'int',
    condParam3: 'int',
    effectType1: 'int',
    effectNum1: 'number',
    effectType2: 'int',
    effectNum2: 'number',
    desc: 'text',
  },
  [],
);
export default battlegroup;
declare module '../schema' {
  interface Tables {
    battlegroup: typeof battlegroup;
  }
}
