// Tries a bundle out before anybody relies on it: loads it in a thread of its own, and calls its trial() if it has one.
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { basename, dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Worker } from 'node:worker_threads';
import { fromRoot } from './places';

const TRIAL = `
const { parentPort, workerData: { file, url } } = require('node:worker_threads');
Error.stackTraceLimit = 50;
process.setSourceMapsEnabled(false);
(async () => (file.endsWith('.cjs') ? require(file) : await import(url)).trial?.())().then(
  () => parentPort.postMessage(''),
  error => parentPort.postMessage(String(error?.stack ?? error)),
);`;

export interface Crash {
  why: string;
  /** Source files that the error names or has passed, the likeliest first. */
  suspects: string[];
}

export async function tryOut(file: string): Promise<Crash | undefined> {
  const worker = new Worker(TRIAL, { eval: true, execArgv: [], workerData: { file, url: pathToFileURL(file).href } });
  const [stack] = (await once(worker, 'message')) as [string];
  await worker.terminate();
  if (!stack) return undefined;
  const map = new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')));
  const [why, ...frames] = stack.split(/\n\s+at /);
  const passed = frames.flatMap(frame => {
    const [, line, column] = frame.match(/:(\d+):(\d+)\)?$/)?.map(Number) ?? [];
    const place = frame.includes(basename(file)) ? map.findEntry(line - 1, column - 1) : {};
    return 'originalSource' in place ? [fromRoot(resolve(dirname(file), place.originalSource as string))] : [];
  });
  return { why, suspects: [...(why.match(/\b(src|content|server)\/[\w/.]+\.ts\b/g) ?? []), ...passed] };
}
