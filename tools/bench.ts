// npm run bench: measures the game's speed, and fails when a figure is beyond its limit. The limits stand at the top of each file in bench/.
import type { Browser } from 'playwright-core';
import { startServer } from '../server';
import { benchCrowd } from './bench/crowd';
import { benchFights } from './bench/fights';
import { benchLoading } from './bench/loading';
import { benchRedraws } from './bench/redraws';
import { missed } from './bench/report';
import { benchMotion, benchScreens } from './bench/screens';
import { benchServer } from './bench/server';
import { benchSlowLine } from './bench/slowline';
import { benchStarts } from './bench/starts';
import { openBrowser } from './browser';
import { buildAll } from './build/all';
import { DIST } from './build/places';
import { orUsage } from './wishes';

/** Runs a part of the benchmark on the finished build, with a server and a browser of its own. */
const inBrowser = (part: (browser: Browser, port: number) => Promise<void>) => async () => {
  await buildAll();
  const [server, browser] = [await startServer({ port: 0, files: DIST }), await openBrowser()];
  try {
    await part(browser, server.port);
  } finally {
    await browser.close();
    await server.close();
  }
};

const PARTS: Record<string, () => void | Promise<void>> = {
  fights: benchFights,
  server: benchServer,
  redraws: benchRedraws,
  loading: inBrowser(benchLoading),
  slowline: inBrowser(benchSlowLine),
  screens: inBrowser(benchScreens),
  motion: inBrowser(benchMotion),
  crowd: inBrowser(benchCrowd),
  starts: benchStarts,
};

const USAGE = `npm run bench -- [PART …]

PART   ${Object.keys(PARTS).join(', ')}. Without one: all of them, in some minutes

Figures "by the clock" need a machine that does nothing else.`;

const wanted = orUsage(USAGE, () => {
  const names = process.argv.slice(2);
  for (const name of names) if (!Object.hasOwn(PARTS, name)) throw new Error(`The benchmark has no part ${name}`);
  return names.length ? names : Object.keys(PARTS);
});

for (const name of wanted) await PARTS[name]();
console.log(missed.length ? `Beyond their limits: ${missed.join('; ')}` : 'All figures are within their limits.');
process.exit(missed.length ? 1 : 0);
