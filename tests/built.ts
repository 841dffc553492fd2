// Runs before the tests that play the game: builds what has changed. A broken file ends them, for its last commit would be tested in its place.
// Where many people work in one tree, STAND_INS=1 tests all the same, and only names the files of the others that are broken.
import type { TestProject } from 'vitest/node';
import { buildAll, buildForFlows } from '../tools/build/all';

declare module 'vitest' {
  interface ProvidedContext {
    /** Texts by file, which vitest.config.ts loads in their place. */
    standIns: Record<string, string>;
  }
}

export async function setup(project: TestProject) {
  const whole = project.name === 'browser' ? await buildAll() : undefined;
  const { faults, client, server } = await buildForFlows();
  const broken = [...new Set([...faults, ...(whole?.faults ?? [])])].join('\n');
  if (broken && !process.env.STAND_INS) throw new Error(`${broken}\nNothing was tested. STAND_INS=1 goes on with stand-ins for broken files.`);
  if (broken) console.error(broken);
  process.env.BUILT_CLIENT = client.file;
  process.env.BUILT_SERVER = server.file;
  project.provide('standIns', { ...client.standIns, ...server.standIns });
}
