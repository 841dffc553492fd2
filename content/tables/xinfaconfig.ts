// The Maxims.
import { AttrIDEnum as A } from '../../src/rules/attributes';
import { GROWTH } from '../../src/rules/growth';
import { POINTS } from '../../src/rules/maxims';
import { table } from '../schema';
import { openingBuffs } from '../world/battlerows';
import { maxims, qualityOf, worthOf } from '../world/maxims';
import { tell } from '../world/skillcode';

/**
 * Builds one row for each Maxim. The attack, HP and defence of the first growth step are read
 * once, here, and each row scales them by the worth of its quality.
 */
const [atk, hp, def] = GROWTH.maxims.gives(1);

const rows = maxims.map(maxim => {
  const { id, name, about, does } = maxim;
  const quality = qualityOf(maxim);
  // Rounds to the nearest ten after scaling: 1234 becomes 1230, and a positive value below 5
  // becomes 0.
  const worth = (value: number) => 10 * Math.round((value * worthOf(quality)) / 10);
  // Without does, the spread adds no keys, so battleBuff and buffDesc are both absent. maxLv is
  // whole as long as the growth rows divide evenly among the Points.
  return {
    id,
    name,
    quality,
    icon: `maxim_${id}`,
    desc: about,
    maxLv: GROWTH.maxims.rows / POINTS.length,
    ...(does && { battleBuff: openingBuffs(does), buffDesc: tell(does) }),
    effectType1: A.ATK,
    effectValue1: worth(atk),
    effectType2: A.HP,
    effectValue2: worth(hp),
    effectType3: A.DEF,
    effectValue3: worth(def),
  };
});

const xinfaconfig = table(
  'xinfaconfig',
  {
    id: 'int',
    battleBuff: 'string',
    icon: 'string',
    name: 'text',
    quality: 'int',
    maxLv: 'int',
    buffDesc: 'text',
    desc: 'text',
    effectType1: 'int',
    effectValue1: 'int',
    effectType2: 'int',
    effectValue2: 'int',
    effectType3: 'int',
    effectValue3: 'int',
    effectType4: 'int',
    effectValue4: 'int',
  },
  rows,
);
export default xinfaconfig;
declare module '../schema' {
  interface Tables {
    xinfaconfig: typeof xinfaconfig;
  }
}
