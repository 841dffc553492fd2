import { table } from '../schema';

const artifactlevel = table(
  'artifactlevel',
  {
    level: 'int',
    useGold3: 'int',
    useGold4: 'int',
    useGold5: 'int',
    useGold6: 'int',
    useGold7: 'int',
    useExp3: 'int',
    useExp4: 'int',
    useExp5: 'int',
    useExp6: 'int',
    useExp7: 'int',
    recastExp3: 'int',
    recastExp4: 'int',
    recastExp5: 'int',
    recastExp6: 'int',
    recastExp7: 'int',
  },
  [],
);
export default artifactlevel;
declare module '../schema' {
  interface Tables {
    artifactlevel: typeof artifactlevel;
  }
}
