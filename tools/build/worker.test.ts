/*
 * Lets a bundled worker draw into a temporary folder, first with the disk refusing, then without.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { Cache } from './cache';
import { Pool } from './pool';
import { bundleModule } from './sources';

test('what the disk refuses while pictures are drawn ends the build, and the next one draws them', async () => {
  const steps = mkdtempSync(join(tmpdir(), 'steps-'));
  const { file } = await bundleModule('tools/build/worker.ts', { isTraced: true });
  const pool = new Pool(file, { art: 'data:text/javascript,export const SOURCES = {}', steps }, 1);
  onTestFinished(async () => {
    await pool.close();
    rmSync(steps, { recursive: true });
  });
  // Eight members reach CROWD, so each placeholder goes through the cache of cuttings; seven would
  // be drawn without it.
  const lamps = Array.from({ length: 8 }, (_, at) => ({ path: `lamp${at}`, look: `${at}`, group: 'lamps', scale: 1 }));
  const draw = () => new Cache(steps).packed('sheets', 'lamps', isDraft => pool.run('sheets', lamps, '', isDraft));

  // A plain file in the folder's place gives an error with a syscall, which sheets throws on
  // instead of listing it under failed.
  const inTheWay = join(steps, 'cuttings');
  writeFileSync(inTheWay, '');
  await expect(draw()).rejects.toMatchObject({ code: 'EEXIST' });
  rmSync(inTheWay);
  expect((await draw()).failed).toEqual({});
});
