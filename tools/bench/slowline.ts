// What a newcomer with a cheap phone waits for on a slow line, by the clock.
import type { Browser, Page } from 'playwright-core';
import { tell } from './report';

/** The limits, in seconds. sign: until anything is seen. */
const MOST = { sign: 1, login: 10, firstTap: 25 };
/** 1.6 Mbit/s down and 0.75 up, in bytes a second, and 150 ms there and back; the processor is so many times slower than this one. */
const LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 94_000 };
const SLOWER = 4;

async function openSlowly(browser: Browser, address: string, locale?: string): Promise<Page> {
  const page = await (await browser.newContext({ viewport: { width: 390, height: 844 }, locale })).newPage();
  const tools = await page.context().newCDPSession(page);
  await tools.send('Network.enable');
  await tools.send('Network.emulateNetworkConditions', LINE);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.goto(address, { waitUntil: 'commit' });
  return page;
}

/** Waits for the moment that `when` finds, in milliseconds since the page was called for. */
async function tellWhen(page: Page, what: string, when: () => number | undefined | false, most: number) {
  const found = await page.waitForFunction(when, undefined, { timeout: 300_000, polling: 100 });
  const seconds = Number(await found.jsonValue()) / 1000;
  tell(`slow line, ${what}`, `${seconds.toFixed(1)} s by the clock (limit ${most})`, seconds <= most);
}

export async function benchSlowLine(browser: Browser, port: number): Promise<void> {
  const first = await openSlowly(browser, `http://localhost:${port}/`);
  await tellWhen(first, 'a sign of life', () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime, MOST.sign);
  await first.context().close();

  // Chinese needs the larger fonts
  for (const [language, locale] of Object.entries({ English: 'en', Chinese: 'zh-CN' })) {
    const page = await openSlowly(browser, `http://localhost:${port}/play.html`, locale);
    await tellWhen(page, `the login in ${language}`, () => window.hands?.sees('startbtn') && performance.now(), MOST.login);
    const isIn = () => window.hands.enter() && window.hands.sees('edit_input') && performance.now();
    await tellWhen(page, `the first tap in ${language}`, isIn, MOST.firstTap);
    await page.context().close();
  }
}
