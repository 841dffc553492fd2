// Awakening comes with quality. Only one level brings a skill, and none brings attributes.

import { TOP_AWAKE } from '../../src/rules/fighters';
import type { Text } from '../schema';
import { table } from '../schema';
import type { Hero } from '../world/fighter';
import { heroes } from '../world/heroes';
import { skillId, steps, tellAdded } from '../world/skillcode';
import { range } from '../world/words';

/** The awakening level that brings the second form of a skill, by the quality of birth. */
const WAKES: Record<number, number> = { 3: 6, 4: 8, 5: 10 };
const COINS = 43001;
const price = (awake: number) => [1, 2, 4, 8, 10, 15][awake - 1] * 100_000 || Math.min(50, 5 * awake - 15) * 100_000;
const NOTHING: Text = ['', ''];

function row(who: Hero, awake: number) {
  const [normal, big] = ([1, 2] as const).map(type =>
    awake === WAKES[who.quality] && steps(who, type).some(([step]) => step === '11') ? skillId(who, type, '11') : 0,
  );
  return {
    petId: who.id,
    awake,
    isOpen: 1,
    skill1: normal,
    skill2: big,
    desc: who.awakened && (normal || big) ? tellAdded(who.awakened) : NOTHING,
    itemID1: COINS,
    itemNum1: price(awake),
    itemID2: awake > 3 ? who.id : 0,
    itemNum2: awake > 3 ? Math.min(5, Math.ceil((awake - 3) / 2)) : 0,
  };
}
const rows = heroes.flatMap(who => range(TOP_AWAKE[who.quality]).map(awake => row(who, awake))).map((cells, i) => ({ index: i + 1, ...cells }));

const petstarlv = table(
  'petstarlv',
  {
    index: 'int',
    petId: 'int',
    awake: 'int',
    isOpen: 'int',
    skill1: 'int',
    skill2: 'int',
    desc: 'text',
    lockGrade: 'int',
    itemID1: 'int',
    itemID2: 'int',
    itemID3: 'int',
    itemID4: 'int',
    itemID5: 'int',
    itemNum1: 'int',
    itemNum2: 'int',
    itemNum3: 'int',
    itemNum4: 'int',
    itemNum5: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    effectType5: 'int',
    effectType6: 'int',
    effectValue1: 'number',
    effectValue2: 'number',
    effectValue3: 'number',
    effectValue4: 'number',
    effectValue5: 'number',
    effectValue6: 'number',
  },
  rows,
);
export default petstarlv;
declare module '../schema' {
  interface Tables {
    petstarlv: typeof petstarlv;
  }
}
