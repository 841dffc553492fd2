/*
 * Counts the pictures left on a stub fighter's upper layer once a buff has come and perhaps gone;
 * the mocked table gives one row for any id.
 */
import { expect, test, vi } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { Node, scene } from '../engine';
import { clientdb } from '../foundation/clientdb';
import type { battlesoldier } from './battlesoldier';
import { buffshows } from './buffshows';
import type { buffentity } from './core/buffentity';

const FLASH_THEN_GLOW = { topEftBeginRes: 'flash', topEftBeginxy: [], topEftRes: 'glow', topEftxy: [], topEftKey: 'wait', topEftBeginKey: 'wait' };

// In the third case add plays nothing; remove marks the buff as ended before it shows eResID, so
// the flash plays with no glow to follow.
test.each([
  ['lasts', { bResID: 1 }, false, 1],
  ['ends while its first picture still plays', { bResID: 1 }, true, 0],
  ['ends with a picture that has a lasting one behind it', { eResID: 1 }, true, 0],
])('a buff %s', (_what, row, ends, pictures) => {
  const engine = engineOn({}, { report() {} });
  vi.spyOn(clientdb.instance, 'getBaseVoById_not_Clone').mockReturnValue(FLASH_THEN_GLOW as never);
  const layer = scene.current.addChild(new Node());
  const fighter = { isValid: true, side: 1, node_topEft: layer, soldier: { soldierCfg: {} }, getEftShowPosByAnchor: () => ({}), removeBuffIcon() {} };
  const shows = new buffshows(fighter as unknown as battlesoldier);
  const buff = { getBuffData: () => row } as unknown as buffentity;
  shows.add(buff, 1, false);
  // Comes before the engine runs, so in the second case the flash's onDone finds its loop gone.
  if (ends) shows.remove(buff, false);
  engine.run(1);
  expect(layer.children).toHaveLength(pictures);
});
