// What both scrolls of one school do in battle.
import { table } from '../schema';
import { SCHOOLS, suitBuff } from '../world/arts';
import { iconCode } from '../world/words';

/**
 * The order of SCHOOLS sets the suit number, and suitBuff gets the same number, so each row refers
 * to its own school's buff. The amount replaces only the first {0} of each text, so a text should
 * hold it once.
 */
const artifactsuit = table(
  'artifactsuit',
  {
    id: 'int',
    suitId: 'int',
    buffId: 'string',
    suitIcon: 'string',
    suitName: 'text',
    suitEffect: 'text',
  },
  SCHOOLS.map(({ name, sign, does: [, amount], says: [zh, en] }, i) => ({
    id: i + 1,
    suitId: i + 1,
    buffId: `${suitBuff(i + 1)}+1`,
    suitIcon: iconCode('lingqi', sign),
    suitName: name,
    suitEffect: [zh.replace('{0}', String(amount)), en.replace('{0}', String(amount))] as const,
  })),
);
export default artifactsuit;
declare module '../schema' {
  interface Tables {
    artifactsuit: typeof artifactsuit;
  }
}
