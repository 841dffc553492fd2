import { defineConfig } from 'vitest/config';

// Three kinds of tests: beside the code they test, whole games without a renderer, and the built game in a browser.
const project = (name: string, include: string[], globalSetup: string[] = []) => ({
  // only what hangs is ended: how long a test takes is the machine's business
  test: { name, include, globalSetup, testTimeout: 300_000, hookTimeout: 300_000 },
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
