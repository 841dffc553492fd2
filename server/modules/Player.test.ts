import { beforeEach, expect, test } from 'vitest';
import { expToNext } from '../../src/rules/pacing';
import { testGame, type Visitor, visit } from '../../tests/support/testclient';
import type { Game } from '../core/game';
import { give } from '../shared/holdings';

let game: Game;
let me: Visitor;
beforeEach(async () => {
  game = await testGame();
  me = await visit('new', game);
});
const answer = (answers: ReturnType<Visitor['ask']>) => answers.at(-1)?.slice(0, 2);

test.each([
  ['', 'role_create_name_valid'],
  ['a b', 'role_create_name_valid'],
  ['<color=#ff0000>', 'role_create_name_valid'],
  ['一'.repeat(2), 'role_create_name_valid'],
  ['x'.repeat(19), 'role_create_name_valid'],
  ['长明', 'role_create_name_used'],
])('a new role may not be called "%s"', (name, code) => {
  expect(answer(me.ask('Player', 'roleCreate', name))).toEqual(['ErrorCode.onErrorCode', code]);
  expect(me.p.my.Player.isNewPlayer).toBe(1);
});

test('a role is created once; its first new name is free, the next one costs', () => {
  expect(answer(me.ask('Player', 'roleCreate', 'x'.repeat(18)))).toEqual(['Player.onRoleCreate', {}]);
  expect(answer(me.ask('Player', 'roleCreate', '丁'))).toEqual(['ErrorCode.onErrorCode', 'role_create_dup']);
  const rename = (name: string) => [answer(me.ask('Player', 'modifyRoleName', name))?.[1], me.p.my.Player.diamond];
  expect([rename('丁'), rename('丁'), rename('丁二'), rename('丁三')]).toEqual([
    [{}, 100],
    ['player_role_modify_name_same', 100],
    [{}, 0],
    ['player_role_modify_name_diamond', 0],
  ]);
});

test('experience carries over several levels, which bring their frames; only what is owned can be worn', () => {
  const tenLevels = Array.from({ length: 10 }, (_, i) => expToNext(i + 1)).reduce((sum, need) => sum + need);
  game.step(() => give(me.p, { 43552: tenLevels + 7 }));
  const { level, exp, faceFramDB } = me.p.my.Player;
  expect([level, exp, faceFramDB]).toEqual([11, 7, [1, 2]]);
  expect(answer(me.ask('Player', 'modifyRoleFrame', 2))).toEqual(['Player.onModifyRoleFrame', {}]);
  expect(answer(me.ask('Player', 'modifyRoleFrame', 3))).toEqual(['ErrorCode.onErrorCode', 'insufficient_conditions']);
  expect(answer(me.ask('Player', 'modifyRoleFace', 60))).toEqual(['ErrorCode.onErrorCode', 'insufficient_conditions']);
});
