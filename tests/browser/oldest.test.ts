// The built game in a browser that has only what the oldest ones have.
import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';
import { arrive } from './visit';

/** What came with those browsers beyond ES2022. */
const NEWEST = ['findLast', 'findLastIndex'];

/** All names in the compiler's own lists of methods, up to ES2022. */
function oldNames(): string[] {
  const compiler = createRequire(createRequire(import.meta.url).resolve('typescript/package.json'));
  const folder = join(dirname(compiler.resolve(`@typescript/typescript-${process.platform}-${process.arch}/package.json`)), 'lib');
  const lists = readdirSync(folder).filter(file => /^lib\.es(5|20(1\d|2[0-2]))\b.*\.d\.ts$/.test(file));
  return [...new Set(lists.flatMap(file => readFileSync(join(folder, file), 'utf8').match(/\b\w+(?=\??[<(:])/g) ?? [])), ...NEWEST];
}

/** What a browser's window and canvas have that came after iOS 15.4, or that iPhones never had. */
const LATER = {
  window: ['OffscreenCanvas', 'requestIdleCallback', 'scheduler', 'CompressionStream', 'DecompressionStream', 'navigation', 'Highlight'],
  canvas: ['letterSpacing', 'wordSpacing', 'textRendering', 'fontKerning', 'fontStretch', 'filter', 'roundRect', 'reset', 'createConicGradient'],
};

/** Takes every later method away from the language's own classes, and LATER from the browser's. */
function age([known, later]: [string[], typeof LATER]) {
  const old = new Set(known);
  const all = window as unknown as Record<string, unknown>;
  const gone: string[] = [];
  const classes = 'Array Int8Array ArrayBuffer Object String Number Math Promise Map Set WeakMap RegExp Date Symbol Function Iterator JSON Reflect'.split(' ');
  for (const name of classes) {
    const type = all[name] as { prototype?: object } | undefined;
    for (const home of [type, type?.prototype, name === 'Int8Array' && Object.getPrototypeOf(type!.prototype)]) {
      if (!home) continue;
      for (const method of Object.getOwnPropertyNames(home)) {
        const value = Object.getOwnPropertyDescriptor(home, method)?.value;
        if (typeof value !== 'function' || old.has(method) || method.startsWith('__') || method === 'constructor') continue;
        delete (home as Record<string, unknown>)[method];
        gone.push(method);
      }
    }
  }
  for (const name of later.window) delete all[name];
  for (const name of later.canvas) delete (CanvasRenderingContext2D.prototype as unknown as Record<string, unknown>)[name];
  Object.assign(window, { gone });
}

test('a fight is won without any method that the oldest browsers lack', async () => {
  const game = await arrive({ account: 'mid' });
  await game.page.addInitScript(age, [oldNames(), LATER] as [string[], typeof LATER]);
  await game.load();
  expect(await game.page.evaluate('gone')).toEqual(expect.arrayContaining(['toSorted', 'toReversed', 'withResolvers', 'groupBy']));
  await game.enter();
  await game.tap('btn_battle');
  await game.tap('btn_travel');
  await game.see('btn_skip');
  await game.seconds(60);
  expect(game.errors).toEqual([]);
  await game.see('norcopywintip');
});
