/*
 * Checks what the relay for team messages lets through: malformed or forged records are refused,
 * and a good one isn't echoed to its sender.
 */
import { expect, test } from 'vitest';
import { refusedAs, visit } from '../../tests/support/testclient';

const WRONG = refusedAs('common_game_praram');

// The inherited name 'constructor' is here because a plain lookup in the table of types would find
// it; the relay must accept own keys alone.
test.for([
  { why: 'an unknown type', record: { type: 'win' } },
  { why: 'a type that every object has', record: { type: 'constructor' } },
  { why: 'another player’s name', record: { type: 'roleDead', roleID: 7, curHp: 0 } },
  { why: 'a missing number', record: { type: 'skillUp', id: 1201 } },
  { why: 'words for a number', record: { type: 'battleTime', time: 'x'.repeat(900) } },
  { why: 'a number beyond all use', record: { type: 'battleTime', time: 1e300 } },
])('the relay refuses a record with $why', async ({ record }) => {
  const { ask } = await visit('mid');
  expect(ask('SceneGather', 'callPlayerSync', record as never)).toEqual(WRONG);
});

test('the sender doesn’t hear his own record', async () => {
  const { ask } = await visit('mid');
  expect(ask('SceneGather', 'callPlayerSync', { type: 'battleTime', time: 3 } as never)).toEqual([['']]);
});
