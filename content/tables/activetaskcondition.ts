// The parties that explorations of the Lost Library ask for: a camp for each place, and one quality for all.
import { ANY_CAMP as ANY } from '../../src/rules/library';
import { type Text, table } from '../schema';

/**
 * Expands the short list of parties into full rows. The first number of a party becomes
 * needQuality1, the count of the rest qualityNum1, and the rest fill needRace1 onward: [4, PINE,
 * FLAME] gives quality 4, number 2 and races 1 and 2. Ids follow the position, so a party inserted
 * before others renumbers them. A quality needs an entry in QUALITIES, or building desc throws.
 */
const QUALITIES: Readonly<Record<number, Text>> = { 3: ['蓝色', 'Blue'], 4: ['紫色', 'Purple'], 5: ['橙色', 'Orange'], 6: ['红色', 'Red'] };
const [PINE, FLAME, TIDE] = [1, 2, 3];
/** Each party as its quality, then its camps. */
const PARTIES = [
  ...[3, 4].flatMap(quality => [
    [quality, PINE],
    [quality, FLAME],
    [quality, TIDE],
    [quality, ANY, ANY],
  ]),
  [4, PINE, FLAME],
  [4, FLAME, TIDE],
  [4, PINE, TIDE],
  [4, ANY, ANY, ANY],
  [5, ANY, ANY],
  [5, PINE, FLAME, TIDE],
  [5, ANY, ANY, ANY],
  [6, ANY, ANY, ANY],
];

/**
 * There are four needRace columns, so a party can ask for four camps at most.
 */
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
  PARTIES.map(([quality, ...camps], i) => ({
    id: i + 1,
    needQuality1: quality,
    qualityNum1: camps.length,
    ...Object.fromEntries(camps.map((camp, n) => [`needRace${n + 1}`, camp])),
    desc: [`派${camps.length}名${QUALITIES[quality][0]}或更好的侠客`, `Send ${camps.length} of ${QUALITIES[quality][1]} quality or better`] as const,
  })),
);
export default activetaskcondition;
declare module '../schema' {
  interface Tables {
    activetaskcondition: typeof activetaskcondition;
  }
}
