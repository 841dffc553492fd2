/*
 * Checks how a letter chooses its title and body and how it sorts the enclosed things into known
 * and unknown. The text table is replaced by an echo, so the expected strings show which text was
 * picked and which values went into it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { AwardMail } from '../../../content/protocol/AwardCenter';
import { clientdb } from '../../foundation/clientdb';
import { letter } from './letter';

const ARENA = 1;
const words = (params: object | undefined, awardFrom: number | string = ARENA) => {
  const { title, body } = new letter({ awardID: 1, awardFrom, awardTime: 0, take: 1, objs: {}, params } as AwardMail);
  return [title, body];
};

beforeEach(() => {
  // 43001 is the one item in the tables, so any other id counts as unknown.
  clientdb.instance.setServerCfg({ item: { 43001: { ID: 43001 } } });
  // Joins the id and its values: text 202002 with rank 12 becomes "202002 12".
  vi.spyOn(clientdb.instance, 'getTextByID').mockImplementation((id, ...values) => [id, ...values].join(' '));
});

// An awardString of just "%s" counts as empty, so the source's text is used with all parameters as
// values. "%s" can't be decoded and stays as it is, which gives "202002 T %s".
test.each([
  ['the words of its source', { rank: 12 }, ARENA, ['202001', '202002 12']],
  ['its own words', { awardTitle: '%E4%BD%A0', awardString: 'a%20b' }, ARENA, ['你', 'a b']],
  ['a title of its own and an empty body', { awardTitle: 'T', awardString: '%s' }, ARENA, ['T', '202002 T %s']],
  ['words that were encoded badly', { awardTitle: '100%', awardString: '5%' }, ARENA, ['100%', '5%']],
  ['no parameters and a source written as text', undefined, '6', ['202011', '202011']],
  ['no source at all', {}, 0, ['', 'thingsEnclosed']],
])('a letter with %s', (_name, params, from, expected) => {
  expect(words(params, from)).toEqual(expected);
});

test('things that the game does not know are named, the others can be seen', () => {
  const { gifts, unknown, isTaken, isNews } = new letter({
    awardID: 1,
    awardFrom: '74',
    awardTime: 0,
    take: 2,
    objs: { 43001: 5, 49998: 1, 49999: 1 },
    params: {},
  });
  // Of the two unknown things the last is named, 49999 and not 49998.
  expect({ gifts, unknown, isTaken, isNews }).toEqual({ gifts: [{ objectID: 43001, objectCount: 5 }], unknown: 49999, isTaken: true, isNews: true });
});
