// The Formations, and their three skills star by star.
import { TOP_STAR } from '../../src/rules/arrays';
import { table } from '../schema';
import { FLAG, formations } from '../world/arrays';
import { openingBuffs } from '../world/battlerows';
import { parse, tell } from '../world/skillcode';
import { range } from '../world/words';

/**
 * Lays out each Formation as one wide row that holds its three skills at every star from 0 to
 * TOP_STAR. The skills arrive as codes grouped by star and are regrouped by skill; skillCells then
 * turns each group into numbered cells. Those cells are merged into the row by column name, so the
 * names made there must match the columns declared below.
 */
const SIDE = { own: 1, opposing: 2 };

function skillCells(codes: readonly string[], k: number) {
  // Side, order and count come from the first parsed part of the star 0 code. The row has one
  // target per skill, so a target that changed with the stars would not show here.
  const [{ own, order, count }] = parse(codes[0]);
  // The last digit of a column is the star plus one: skill 2 at star 0 fills effectDesc21, at star
  // 5 effectDesc26.
  const byStar = codes.flatMap((code, star) => [
    [`effectDesc${k}${star + 1}`, tell(code)],
    [`buffid${k}${star + 1}`, openingBuffs(code)],
  ]);
  return [[`effectObject${k}`, own ? SIDE.own : SIDE.opposing], [`effectTragetType${k}`, order], [`effectTragetCount${k}`, count], ...byStar];
}

const rows = formations.map(({ name, about, skills }, i) => {
  // The id is the place in the list, so reordering formations renumbers them and moves their
  // pictures and costs too.
  const id = i + 1;
  const byStar = range(TOP_STAR + 1, 0).map(skills);
  // Turns the grouping round: k runs from 1 to 3, and codes[k - 1] picks that skill out of each
  // star's list.
  const cells = range(3).flatMap(k =>
    skillCells(
      byStar.map(codes => codes[k - 1]),
      k,
    ),
  );
  // The third Formation gets id 3, the picture fazhen_b003 and an activation cost of 6.
  return {
    id,
    name,
    desc: about,
    code1: `ui/fazhen/fazhen_b00${id}`,
    code2: `ui/fazhen/fazhen_s00${id}`,
    code3: `array_${id}`,
    actName: 'wait',
    activateCostItem: FLAG,
    activateCostNum: 2 * id,
    ...Object.fromEntries(cells),
  };
});

const zhenfa = table(
  'zhenfa',
  {
    id: 'int',
    code1: 'string',
    name: 'text',
    code2: 'string',
    code3: 'string',
    actName: 'string',
    effectObject1: 'int',
    effectObject2: 'int',
    effectObject3: 'int',
    effectTragetType1: 'int',
    effectTragetType2: 'int',
    effectTragetType3: 'int',
    effectTragetCount1: 'int',
    effectTragetCount2: 'int',
    effectTragetCount3: 'int',
    desc: 'text',
    activateCostItem: 'int',
    activateCostNum: 'int',
    effectDesc11: 'text',
    buffid11: 'string',
    effectDesc12: 'text',
    buffid12: 'string',
    effectDesc13: 'text',
    buffid13: 'string',
    effectDesc14: 'text',
    buffid14: 'string',
    effectDesc15: 'text',
    buffid15: 'string',
    effectDesc16: 'text',
    buffid16: 'string',
    effectDesc21: 'text',
    buffid21: 'string',
    effectDesc22: 'text',
    buffid22: 'string',
    effectDesc23: 'text',
    buffid23: 'string',
    effectDesc24: 'text',
    buffid24: 'string',
    effectDesc25: 'text',
    buffid25: 'string',
    effectDesc26: 'text',
    buffid26: 'string',
    effectDesc31: 'text',
    buffid31: 'string',
    effectDesc32: 'text',
    buffid32: 'string',
    effectDesc33: 'text',
    buffid33: 'string',
    effectDesc34: 'text',
    buffid34: 'string',
    effectDesc35: 'text',
    buffid35: 'string',
    effectDesc36: 'text',
    buffid36: 'string',
  },
  rows,
);
export default zhenfa;
declare module '../schema' {
  interface Tables {
    zhenfa: typeof zhenfa;
  }
}
