// npm test: all checks that must pass before a change goes out. Ends with one line of totals.
import { spawn } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { join, relative } from 'node:path';
import { findBrowser } from './browser';
import { buildAll } from './build/all';
import { CACHE } from './build/places';

let passed = 0;
let failed = 0;
function count(name: string, isRight: boolean, output = '') {
  if (isRight) passed++;
  else failed++;
  console.log(`${isRight ? '✓' : '✗'} ${name}${isRight ? '' : `\n${output}`}`);
}

/** Runs a program of an installed package. */
function run(program: string, args: string[], isLoud = false): Promise<{ isRight: boolean; output: string }> {
  return new Promise(done => {
    const child = spawn(join('node_modules', '.bin', program), args, {
      stdio: ['ignore', isLoud ? 'inherit' : 'pipe', isLoud ? 'inherit' : 'pipe'],
      shell: process.platform === 'win32',
    });
    let output = '';
    child.stdout?.on('data', data => (output += data));
    child.stderr?.on('data', data => (output += data));
    child.on('close', code => done({ isRight: code === 0, output }));
  });
}

const checks: Record<string, Promise<{ isRight: boolean; output: string }>> = {
  types: run('tsc', ['-p', '.']),
  style: run('biome', ['check', '--error-on-warnings', '--max-diagnostics=50']),
  'house rules': run('tsx', ['tools/houserules.ts']),
  build: buildAll().then(({ problems }) => ({ isRight: !problems.length, output: problems.join('\n') })),
};
for (const [name, check] of Object.entries(checks)) {
  const { isRight, output } = await check;
  count(name, isRight, output);
}

await findBrowser();
// relative: on Windows the arguments pass a shell, which would cut a path at its blanks
const report = relative('.', join(CACHE, 'tests.json'));
rmSync(report, { force: true });
const { isRight } = await run('vitest', ['run', '--reporter=dot', '--reporter=json', `--outputFile.json=${report}`, ...process.argv.slice(2)], true);
const tests = JSON.parse(readFileSync(report, 'utf8')) as { numPassedTests: number; numFailedTests: number; numFailedTestSuites: number };
passed += tests.numPassedTests;
failed += tests.numFailedTests;
// a file that doesn't even load has no failed test
if (!isRight && !tests.numFailedTests) failed += Math.max(1, tests.numFailedTestSuites);

console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
