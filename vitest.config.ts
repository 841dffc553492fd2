import { defineConfig, type Plugin, type TestProjectInlineConfiguration } from 'vitest/config';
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

const project = (name: string, include: string[], more: TestProjectInlineConfiguration['test'] = {}) => ({
  plugins: [standIns()],
  // only what hangs is ended: how long a test takes is the machine's business
  test: { name, include, execArgv, testTimeout: 600_000, hookTimeout: 300_000, ...more },
});

/** These files share their processes, so that each loads the server and fills the ready-made accounts once. Spies end with their test. */
const shared = { isolate: false, restoreMocks: true };
const globalSetup = ['tests/built.ts'];

export default defineConfig({
  test: {
    // what a test prints is of interest when it fails; --silent=false shows it always
    silent: 'passed-only',
    // all cores: whoever runs the tests waits for them
    maxWorkers: '100%',
    // beside the code that they test, whole games without a renderer, and the built game in a browser
    projects: [
      project('unit', ['{src,content,tools}/**/*.test.ts'], { isolate: false, setupFiles: ['tests/support/afresh.ts'] }),
      project('server', ['server/**/*.test.ts'], shared),
      project('flows', ['tests/flows/**/*.test.ts'], { ...shared, globalSetup }),
      project('browser', ['tests/browser/**/*.test.ts'], { globalSetup }),
    ],
  },
});
