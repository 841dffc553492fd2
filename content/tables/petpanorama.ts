// The heroes of the Group Portrait. It is empty on purpose: no screen opens it, and it adds no power.
import { table } from '../schema';

const petpanorama = table(
  'petpanorama',
  {
    petnumber: 'int',
    id: 'int',
    camp: 'int',
    needawake: 'int',
    extravalue1: 'int',
    extravalue2: 'int',
    extravalue3: 'int',
    extravalue4: 'int',
    value1: 'int',
    value2: 'int',
    value3: 'int',
    value4: 'int',
    limitlevel: 'int',
    code: 'string',
    layer: 'int',
    posX: 'int',
    posY: 'int',
  },
  [],
);
export default petpanorama;
declare module '../schema' {
  interface Tables {
    petpanorama: typeof petpanorama;
  }
}
