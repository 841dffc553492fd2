/*
 * Sends two operator messages through the real layout and steps the engine until the strip hides,
 * checking the gap between the texts on the way.
 */
import { expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { prefabOf } from '../../tests/support/layouts';
import { instantiate, RichText, registerComponent, scene } from '../engine';
import { NET_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { broadcastmanager } from './broadcastmanager';
import layout from './broadcastmanager.prefab';

registerComponent('broadcastmanager', broadcastmanager);

test('messages run one behind the other, and the strip stays until the last has left it', () => {
  const engine = engineOn({}, { report() {} });
  scene.run(instantiate(prefabOf(layout)));
  const strip = scene.current.find('node_broadcast')!;
  // With typ 2 both land in queues[1], and msgData is shown as it is, without a template.
  for (const msgData of ['The gate closes at midnight.', 'Lamps are half price today.']) emit(NET_EVT.BROADCAST_GET_MSG, { typ: 2, msgData });
  // The template hangs in the strip too; being inactive, it is left out.
  const running = () => strip.children.filter(node => node.active && node.get(RichText)).map(node => node.worldBox());
  let wereTwo = false;
  // The strip starts hidden, so a step has to come before the first look at active.
  do {
    engine.run(0.1);
    const [first, second] = running();
    if (first && second) expect(second.x).toBeGreaterThan(first.x + first.w);
    wereTwo ||= !!second;
  } while (strip.active);
  // Without this, the check of the gap could pass by never having met two texts at once.
  expect(wereTwo).toBe(true);
  // The strip hides when the last right end is below -20, so a text not yet destroyed must lie
  // wholly left of it.
  for (const { x, w } of running()) expect(x + w).toBeLessThan(strip.worldBox().x);
});
