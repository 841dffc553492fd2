/*
 * Plays the server by hand: sendBeat does nothing by default, so each line.onBeat() here ends the
 * oldest wait, and engine.step lets a put-off request run.
 */
import { expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { Node, scene } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import { allIsNew } from '../foundation/current';
import { askServer, askThenDraw, line } from './waiting';

test('a list is asked for anew at midnight also while its screen still waits for something else', () => {
  const engine = engineOn({ res: {} });
  scene.run(new Node('test'));
  engine.step(0.1);
  const screen = scene.current.addChild(new Node('screen')).add(basecomponent);
  const sent: string[] = [];
  askThenDraw(
    screen,
    () => sent.push('list'),
    () => {},
  );
  // Ends the list's wait; while it lasted, askServer below would return at once and 'fight' would
  // not be sent.
  line.onBeat();
  askServer(screen, () => sent.push('fight'));
  allIsNew();
  engine.step(0.1);
  expect(sent).toEqual(['list', 'fight']);
  line.onBeat();
  engine.step(0.1);
  expect(sent).toEqual(['list', 'fight', 'list']);
});
