import { defineConfig } from 'vitest/config';

// Three kinds of tests: beside the code they test, whole games without a renderer, and the built game in a browser.
const project = (name: string, include: string[], seconds: number, globalSetup: string[] = []) => ({
  test: { name, include, globalSetup, testTimeout: seconds * 1000, hookTimeout: 120_000 },
});

export default defineConfig({
  test: {
    projects: [
      project('unit', ['{src,content,server,tools}/**/*.test.ts'], 30),
      project('flows', ['tests/flows/**/*.test.ts'], 60, ['tests/built.ts']),
      project('browser', ['tests/browser/**/*.test.ts'], 120, ['tests/built.ts']),
    ],
  },
});
