// The Currents. A better one takes fewer cells.
import { CELLS, currentID } from '../../src/rules/core';
import { table } from '../schema';
import { elements, STRENGTHS } from '../world/currents';

const [KUNLUN, HUNT] = [60, 61];

/**
 * One row per element and strength. The element's place in the list gives its type, so reordering
 * elements renumbers both these rows and those of dantianzhoutian.
 */
const rows = elements.flatMap(({ name: [zh, en], letter, about, gives }, i) =>
  STRENGTHS.map((strength, below) => {
    const level = below + 1;
    // Turns each [type, value] pair into numbered cells: the second pair fills effectType2 and
    // effectValue2. The columns below end at 4, so an element can have at most four pairs.
    const effects = gives.flatMap(([type, value], k) => [
      [`effectType${k + 1}`, type],
      [`effectValue${k + 1}`, value * strength],
    ]);
    // Level 1 takes CELLS cells and each further level one fewer; the icon's number follows the
    // cells, not the level. Quality starts at 3.
    return {
      ID: currentID(i + 1, level),
      type: i + 1,
      name: [`${level}级${zh}罡`, `${en} Current\u00a0${level}`] as const,
      desc: about,
      icon: `dantian_${letter}_00${CELLS - below}`,
      obtainwayID: [KUNLUN, HUNT],
      quality: level + 2,
      level,
      dantianNum: CELLS - below,
      ...Object.fromEntries(effects),
    };
  }),
);

const dantiangangqi = table(
  'dantiangangqi',
  {
    ID: 'int',
    type: 'int',
    name: 'text',
    desc: 'text',
    icon: 'string',
    longIcon: 'string',
    obtainwayID: 'intarray',
    quality: 'int',
    level: 'int',
    dantianNum: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    effectValue4: 'int',
  },
  rows,
);
export default dantiangangqi;
declare module '../schema' {
  interface Tables {
    dantiangangqi: typeof dantiangangqi;
  }
}
