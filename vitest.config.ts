import { defineConfig, type Plugin } from 'vitest/config';
import type { TestProject } from 'vitest/node';

/** Tests that play the game load the server file by file: a broken one is replaced as in the build, see tests/built.ts. */
function standIns(): Plugin {
  let tests: TestProject;
  return {
    name: 'stand-ins',
    enforce: 'pre',
    configureVitest({ project }) {
      tests = project;
    },
    load: id => tests?.getProvidedContext().standIns?.[id.slice(tests.config.root.length + 1)],
  };
}

// A closed client is a dead context. By default V8 spares its hidden classes for some collections, and all contexts while it
// compiles in the background: each login would cost 60 MB until the process is full.
const execArgv = ['--retain-maps-for-n-gc=0', '--no-concurrent-recompilation'];

// Three kinds of tests: beside the code they test, whole games without a renderer, and the built game in a browser.
const project = (name: string, include: string[], globalSetup: string[] = []) => ({
  plugins: [standIns()],
  // only what hangs is ended: how long a test takes is the machine's business
  test: { name, include, globalSetup, execArgv, testTimeout: 600_000, hookTimeout: 300_000 },
});

export default defineConfig({
  test: {
    // what a test prints is of interest when it fails; --silent=false shows it always
    silent: 'passed-only',
    projects: [
      project('unit', ['{src,content,server,tools}/**/*.test.ts']),
      project('flows', ['tests/flows/**/*.test.ts'], ['tests/built.ts']),
      project('browser', ['tests/browser/**/*.test.ts'], ['tests/built.ts']),
    ],
  },
});
