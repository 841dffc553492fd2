import { table } from '../schema';

const patamonster = table(
  'patamonster',
  {
    id: 'int',
    spineCode: 'string',
    scalePet: 'number',
    actName: 'string',
    code: 'string',
    upgradeEftRes: 'string',
    processEftRes: 'string',
  },
  [],
);
export default patamonster;
declare module '../schema' {
  interface Tables {
    patamonster: typeof patamonster;
  }
}
