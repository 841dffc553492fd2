/*
 * Plays the requests of a role through a test client and checks both the answer and the saved
 * record. `beforeEach` builds a new game with one new visitor, so names, levels and money don't
 * carry over from one test to the next. The last test lets further visitors into the same game,
 * because it compares what players of different languages see.
 */
import { beforeEach, expect, test } from 'vitest';
import { expToNext } from '../../src/rules/pacing';
import { testGame, type Visitor, visit } from '../../tests/support/testclient';
import type { Game } from '../core/game';
import { guildName, guildOf } from '../shared/guilds/guilds';
import { give } from '../shared/holdings';
import { people } from '../shared/people';

let game: Game;
let me: Visitor;
beforeEach(async () => {
  game = await testGame();
  me = await visit('new', game);
});
/**
 * Looks at the last answer only, cut to its name and payload; undefined when nothing came back.
 */
const answer = (answers: ReturnType<Visitor['ask']>) => answers.at(-1)?.slice(0, 2);

// '一' is U+4E00, one below the range that the name pattern admits, so the character is refused and
// not the length; nineteen x's are one too many. The last two rows are the full account's given
// name in simplified and traditional characters.
test.each([
  ['', 'role_create_name_valid'],
  ['a b', 'role_create_name_valid'],
  ['<color=#ff0000>', 'role_create_name_valid'],
  ['一'.repeat(2), 'role_create_name_valid'],
  ['x'.repeat(19), 'role_create_name_valid'],
  ['长明', 'role_create_name_used'],
  ['長明', 'role_create_name_used'],
])('a new role may not be called "%s"', (name, code) => {
  expect(answer(me.ask('Player', 'roleCreate', name))).toEqual(['ErrorCode.onErrorCode', code]);
  // A refusal has to leave the role uncreated, or the player could not try another name.
  expect(me.p.my.Player.isNewPlayer).toBe(1);
});

test('a role is created once; its first new name is free, the next one costs', () => {
  expect(answer(me.ask('Player', 'roleCreate', 'x'.repeat(18)))).toEqual(['Player.onRoleCreate', {}]);
  expect(answer(me.ask('Player', 'roleCreate', '丁'))).toEqual(['ErrorCode.onErrorCode', 'role_create_dup']);
  // Pairs the payload with the Ingots left. Of the initial 100, the first rename takes none, the
  // repeated name is refused before payment, the next one takes all 100, and the last finds
  // nothing to pay with.
  const rename = (name: string) => [answer(me.ask('Player', 'modifyRoleName', name))?.[1], me.p.my.Player.diamond];
  expect([rename('丁'), rename('丁'), rename('丁二'), rename('丁三')]).toEqual([
    [{}, 100],
    ['player_role_modify_name_same', 100],
    [{}, 0],
    ['player_role_modify_name_diamond', 0],
  ]);
});

test('experience carries over several levels, which bring their frames; only what is owned can be worn', () => {
  // The needs of levels 1 to 10 together lead exactly to level 11, so the 7 added to them must
  // remain as experience.
  const tenLevels = Array.from({ length: 10 }, (_, i) => expToNext(i + 1)).reduce((sum, need) => sum + need);
  game.step(() => give(me.p, { 43552: tenLevels + 7 }));
  const { level, exp, faceFramDB } = me.p.my.Player;
  expect([level, exp, faceFramDB]).toEqual([11, 7, [1, 2]]);
  expect(answer(me.ask('Player', 'modifyRoleFrame', 2))).toEqual(['Player.onModifyRoleFrame', {}]);
  expect(answer(me.ask('Player', 'modifyRoleFrame', 3))).toEqual(['ErrorCode.onErrorCode', 'insufficient_conditions']);
  expect(answer(me.ask('Player', 'modifyRoleFace', 60))).toEqual(['ErrorCode.onErrorCode', 'insufficient_conditions']);
});

test('a ready-made account and its guild are called as their player’s language has it, until he chooses a name', async () => {
  // Each call logs the same full account in again, and login rewrites its given name for the
  // language passed.
  const names = async (language: string) => {
    const { p, ask } = await visit('full', game, language);
    const guild = Object.values(p.world.Alliance.guilds).at(-1)!.name;
    return { ask, names: [p.my.Player.roleName, guild] };
  };
  expect((await names('en')).names).toEqual(['Everlit', 'Everlit Lamp']);
  expect((await names('zhtw')).names).toEqual(['長明', '長明燈']);
  const { ask, names: simple } = await names('zhcn');
  expect(simple).toEqual(['长明', '长明灯']);
  // The account's saved name is still Chinese from the login before; the English reader gets a
  // translation while the record stays as it is.
  const { p: reader } = await visit('new', game, 'en');
  const { name, player } = people(reader).find(({ player }) => player?.isReadyMade)!;
  expect([player!.my.Player.roleName, name, guildName(reader, guildOf(reader, player!.id)!)]).toEqual(['长明', 'Everlit', 'Everlit Lamp']);
  ask('Player', 'modifyRoleName', 'Ann');
  expect((await names('en')).names).toEqual(['Ann', 'Everlit Lamp']);
});
