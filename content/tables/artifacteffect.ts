import { table } from '../schema';

const artifacteffect = table(
  'artifacteffect',
  {
    id: 'int',
    effectType: 'int',
    sort: 'int',
    effectNum3: 'int',
    effectNum4: 'int',
    effectNum5: 'int',
    effectNum6: 'int',
    effectNum7: 'int',
    effectGrow3: 'int',
    effectGrow4: 'int',
    effectGrow5: 'int',
    effectGrow6: 'int',
    effectGrow7: 'int',
  },
  [],
);
export default artifacteffect;
declare module '../schema' {
  interface Tables {
    artifacteffect: typeof artifacteffect;
  }
}
