// What a newcomer with a cheap phone waits for on a slow line, by the clock.
import type { Browser, Page } from 'playwright-core';
import { total } from '../../src/rules/maths';
import { tell } from './report';

/** The limits, in seconds. sign: until anything is seen. */
const MOST = { sign: 1, login: 10, firstTap: 25 };
/** The least share of a screen's pictures that are there soon after it has opened. */
const LEAST = 0.7;
/** Seconds after which a newcomer looks for a screen's pictures, and for which he then stays. */
const SOON = 2;
const STAY = 6;
/** The screens that he sees first. They are opened as `mid`, to whom all are open at once. */
const SCREENS = ['ONHOOK', 'TRAVEL_TIP', 'TEAM', 'MAIN', 'AWARD_CENTER', 'TASK', 'BOUNTY', 'EVERYDAY', 'RISK', 'BAG'];
/** 1.6 Mbit/s down and 0.75 up, in bytes a second, and 150 ms there and back; the processor is so many times slower than this one. */
const LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 94_000 };
const SLOWER = 4;

async function open(browser: Browser, address: string, { locale = 'en', isSlow = true } = {}): Promise<Page> {
  const page = await (await browser.newContext({ viewport: { width: 390, height: 844 }, locale })).newPage();
  if (isSlow) {
    const tools = await page.context().newCDPSession(page);
    await tools.send('Network.enable');
    await tools.send('Network.emulateNetworkConditions', LINE);
    await tools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  }
  await page.goto(address, { waitUntil: 'commit' });
  return page;
}

/** Waits for the moment that `when` finds, in milliseconds since the page was called for. */
async function tellWhen(page: Page, what: string, when: () => number | undefined | false, most: number) {
  const found = await page.waitForFunction(when, undefined, { timeout: 300_000, polling: 100 });
  const seconds = Number(await found.jsonValue()) / 1000;
  tell(`slow line, ${what}`, `${seconds.toFixed(1)} s by the clock (limit ${most})`, seconds <= most);
}

/** Shows one screen after the other. Returns the pictures that each of them has soon after it was opened. */
async function look(page: Page): Promise<string[][]> {
  await page.waitForFunction(() => window.hands?.scene() === 'mainscene', undefined, { timeout: 300_000, polling: 100 });
  const found: string[][] = [];
  for (const screen of SCREENS) {
    await page.evaluate(screen => window.hands.open(screen, { isClearTips: true }), screen);
    await page.waitForTimeout(1000 * SOON);
    found.push(await page.evaluate(() => window.hands.pictures()));
    await page.waitForTimeout(1000 * STAY);
  }
  await page.context().close();
  return found;
}

/** Tells which share of a newcomer's pictures are there soon. What there is to see is learnt from a page whose line is quick. */
async function tellPictures(browser: Browser, address: string) {
  const [wanted, found] = [await look(await open(browser, address, { isSlow: false })), await look(await open(browser, address))];
  // while a screen is still to come, the last one stands there, with pictures that both have
  const news = wanted.map((pictures, at) => pictures.filter(path => !wanted[at - 1]?.includes(path)));
  const there = news.map((pictures, at) => pictures.filter(path => found[at].includes(path)).length);
  const share = total(there) / total(news.map(({ length }) => length));
  const each = SCREENS.map((screen, at) => `${screen} ${there[at]} of ${news[at].length}`).join(', ');
  tell(`slow line, pictures in ${SOON} s`, `${(100 * share).toFixed()} % (at least ${100 * LEAST}): ${each}`, share >= LEAST);
}

export async function benchSlowLine(browser: Browser, port: number): Promise<void> {
  const first = await open(browser, `http://localhost:${port}/`);
  await tellWhen(first, 'a sign of life', () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime, MOST.sign);
  await first.context().close();

  const address = `http://localhost:${port}/play.html`;
  // Chinese needs the larger fonts
  for (const [language, locale] of Object.entries({ English: 'en', Chinese: 'zh-CN' })) {
    const page = await open(browser, address, { locale });
    await tellWhen(page, `the login in ${language}`, () => window.hands?.sees('startbtn') && performance.now(), MOST.login);
    const isIn = () => window.hands.enter() && window.hands.sees('edit_input') && performance.now();
    await tellWhen(page, `the first tap in ${language}`, isIn, MOST.firstTap);
    await page.context().close();
  }
  await tellPictures(browser, `${address}?as=mid`);
}
