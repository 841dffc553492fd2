/*
 * Registers two handlers on one skeleton, plays a clip and checks that its events reach the second
 * alone.
 */
import { expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { Node, Skeleton, scene } from '../engine';
import { spinemanager } from './spinemanager';

test('a later handler of a skeleton takes the place of the earlier one', () => {
  const engine = engineOn({}, { report() {} });
  const skeleton = scene.current.addChild(new Node()).add(Skeleton);
  // A set, since one clip can send several events, such as start and complete, to the same
  // handler.
  const told = new Set<string>();
  for (const who of ['first', 'second']) spinemanager.instance.registerSpineEventHandler(skeleton, () => told.add(who));
  skeleton.path = 'spine/none/none';
  skeleton.play('wait');
  engine.run(1);
  expect([...told]).toEqual(['second']);
});
