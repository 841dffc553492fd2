/*
 * Checks that progress is kept for each role and that unusable stored values fall back to the
 * start. Progress is read as a pair of map and scene.
 */
import { beforeEach, expect, test } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { startRole } from '../../foundation/basemanager';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { player } from '../../foundation/ports';
import { minigamemanager } from './minigamemanager';

const progress = () => [minigamemanager.instance.getPataCurMap(), minigamemanager.instance.getPataCurScene()];
/**
 * The port has to return the new role's id before startRole runs for it.
 */
function logIn(roleID: number) {
  player.fill({ getRoleID: () => roleID });
  startRole(String(roleID));
}

beforeEach(() => void engineOn({}));

test('two roles on one device each keep their own progress', () => {
  logIn(1);
  // Scene 5 of the first map carries over into the next: it reads back as map 2, scene 1, which is
  // what role 1 finds again at the end.
  minigamemanager.instance.setPataCurScene(5);
  logIn(2);
  expect(progress()).toEqual([1, 1]);
  minigamemanager.instance.setPataCurScene(3);
  logIn(1);
  expect(progress()).toEqual([2, 1]);
});

test('a stored scene that does not exist counts as the first', () => {
  logIn(3);
  // Written after the login, so the values belong to role 3. Neither the map 9 nor the scene x
  // exists, and both read as 1.
  localstoragemanager.instance.setItem('pata_map', '9');
  localstoragemanager.instance.setItem('pata_scene', 'x');
  expect(progress()).toEqual([1, 1]);
});
