// Runs before the tests that play the game: builds what has changed, and names the broken files that got a stand-in.
import type { TestProject } from 'vitest/node';
import { buildAll, buildForFlows } from '../tools/build/all';

declare module 'vitest' {
  interface ProvidedContext {
    /** Texts by file, which vitest.config.ts loads in their place. */
    standIns: Record<string, string>;
  }
}

export async function setup(project: TestProject) {
  if (project.name === 'browser') await buildAll();
  const { faults, client, server } = await buildForFlows();
  for (const fault of faults) console.error(fault);
  process.env.BUILT_CLIENT = client.file;
  process.env.BUILT_SERVER = server.file;
  project.provide('standIns', { ...client.standIns, ...server.standIns });
}
