// Frames round the face: one for each realm, the last for prestige.
import { UNLOCKED_BY } from '../../src/rules/looks';
import type { Text } from '../schema';
import { table } from '../schema';
import { REALMS, range } from '../world/words';

/**
 * Joins two runs of frames under one unbroken numbering: realms take the IDs from 1 to
 * REALMS.length - 1, and the prestige levels carry on from REALMS.length.
 */
const PRESTIGE = [5, 10, 15];
const name = (ID: number) => `frame_${String(ID).padStart(2, '0')}`;
const how = (realm: number): Text => (realm === 1 ? ['人人都有', 'For everybody'] : [`境界达到${REALMS[realm][0]}`, `Reach ${REALMS[realm][1]}`]);
/**
 * The first entry of REALMS gets no frame, since IDs start at 1. Realm frames unlock every ten
 * levels: ID 1 at level 1, ID 3 at 10 × 3 - 9 = 21.
 */
const rows = [
  ...range(REALMS.length - 1).map(ID => ({ ID, faceFrame: name(ID), unlockType: UNLOCKED_BY.LEVEL, unlockNum: 10 * ID - 9, desc: how(ID) })),
  ...PRESTIGE.map((level, i) => ({
    ID: REALMS.length + i,
    faceFrame: name(REALMS.length + i),
    unlockType: UNLOCKED_BY.PRESTIGE,
    unlockNum: level,
    desc: [`声望${level}`, `Prestige ${level}`] as const,
  })),
];

const faceframe = table(
  'faceframe',
  {
    ID: 'int',
    faceFrame: 'string',
    unlockType: 'int',
    unlockNum: 'int',
    desc: 'text',
  },
  rows,
);
export default faceframe;
declare module '../schema' {
  interface Tables {
    faceframe: typeof faceframe;
  }
}
