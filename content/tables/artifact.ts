// Secret Arts: an Outer and an Inner Scroll of each school, in a volume for each quality.
import { type Text, table } from '../schema';
import { ARTS } from '../world/arts';

const SCROLLS: readonly Text[] = [
  ['外篇', 'Outer'],
  ['内篇', 'Inner'],
];
const VOLUMES: readonly Text[] = [
  ['一', 'I'],
  ['二', 'II'],
  ['三', 'III'],
  ['四', 'IV'],
  ['五', 'V'],
];
const PAGES = [750, 1_000, 1_250, 1_750, 3_500];
/** Rows of artifacteffecttype: the first for main attributes, how many of these each type of scroll has, and the one for minor attributes. */
const [FIRST_MAIN, MAINS_OF_TYPE, MINOR] = [10001, 4, 20001];
const LOST_LIBRARY = 213;

const artifact = table(
  'artifact',
  {
    ID: 'int',
    quality: 'int',
    type: 'int',
    code: 'string',
    suitId: 'int',
    name: 'text',
    desc: 'text',
    folder: 'string',
    suit_code: 'string',
    exp: 'int',
    mainEffect: 'int',
    secondEffect1: 'int',
    secondEffect2: 'int',
    secondEffect3: 'int',
    secondEffect4: 'int',
    wayNum: 'intarray',
  },
  ARTS.map(({ id, school: { address, name, about }, suit, type, quality }) => {
    const [scroll, volume] = [SCROLLS[type - 1], VOLUMES[quality - 3]];
    return {
      ID: id,
      quality,
      type,
      code: `lingqi_art_${suit}_${type}`,
      suitId: suit,
      name: [`${address[0]}${scroll[0]}${volume[0]}`, `${address[1]} ${scroll[1]} ${volume[1]}`] as const,
      desc: [`《${name[0]}》的一卷。${about[0]}`, `A scroll of the ${name[1]}. ${about[1]}`] as const,
      exp: PAGES[quality - 3],
      mainEffect: FIRST_MAIN + MAINS_OF_TYPE * (type - 1) + (suit % MAINS_OF_TYPE),
      secondEffect1: MINOR,
      secondEffect2: MINOR,
      secondEffect3: MINOR,
      secondEffect4: MINOR,
      wayNum: [LOST_LIBRARY],
    };
  }),
);
export default artifact;
declare module '../schema' {
  interface Tables {
    artifact: typeof artifact;
  }
}
