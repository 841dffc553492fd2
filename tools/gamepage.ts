// The built game in a headless browser. Its time moves only when it is told to, so pictures and tests never wait.
import type { Browser, Page, Request } from 'playwright-core';
import { total } from '../src/rules/maths';

declare global {
  interface Window {
    /** Pictures that have arrived but can't be shown yet: on a busy machine that takes a while. */
    decoding: number;
  }
}
function countDecoding() {
  const decode = window.createImageBitmap.bind(window) as (...input: unknown[]) => Promise<ImageBitmap>;
  window.decoding = 0;
  window.createImageBitmap = (...input: unknown[]) => {
    window.decoding++;
    return decode(...input).finally(() => window.decoding--);
  };
}

/** The browser's code for each language name of the command line. */
export const LANGUAGES: Readonly<Record<string, string>> = { zhcn: 'zh-CN', zhtw: 'zh-TW', en: 'en' };
/** The height of a tall phone, 390 by 844 points, scaled to the width of 720. */
export const TALL = 1558;

export interface Visit {
  /** The account that logs in by itself; without one, the device has never seen the game. */
  account?: string;
  /** The language as browsers name it: zh-CN, zh-TW, en. */
  language?: string;
  /** The height of the window, which is 720 wide. */
  height?: number;
  /** The name of a channel; the game then runs under its stand-in host. */
  channel?: string;
}

/** One page with the game in it: moves its time, taps, waits and takes pictures. */
export class GamePage {
  /** What the page complained about: console errors and requests that failed. */
  readonly errors: string[] = [];
  private readonly awaited = new Set<Request>();
  private constructor(
    readonly page: Page,
    private readonly height: number,
    private readonly address: string,
  ) {
    page.on('request', request => this.awaited.add(request));
    page.on('requestfinished', request => this.awaited.delete(request));
    page.on('requestfailed', request => this.awaited.delete(request));
    page.on('console', message => message.type() === 'error' && this.errors.push(message.text()));
    page.on('pageerror', error => this.errors.push(error.stack ?? String(error)));
    page.on('requestfailed', request => {
      const why = request.failure()?.errorText;
      // leaving a page aborts its requests, which is no error
      if (why !== 'net::ERR_ABORTED') this.errors.push(`${request.url()}: ${why}`);
    });
    page.on('response', response => response.status() >= 400 && this.errors.push(`${response.url()}: ${response.status()}`));
  }

  /** A page on which the game has been loaded. */
  static async open(browser: Browser, port: number, visit?: Visit): Promise<GamePage> {
    const game = await GamePage.blank(browser, port, visit);
    await game.load();
    return game;
  }
  /** A page that has loaded nothing yet, in a browser window that knows nothing of the others. */
  static async blank(browser: Browser, port: number, { account = '', language = 'zh-CN', height = 1280, channel }: Visit = {}): Promise<GamePage> {
    const context = await browser.newContext({ viewport: { width: 720, height }, locale: language, baseURL: `http://localhost:${port}` });
    await context.addInitScript(countDecoding);
    return new GamePage(await context.newPage(), height, `/play.html?stepped&as=${account}${channel ? `&channel=${channel}` : ''}`);
  }
  async load() {
    await this.page.goto(this.address);
    await this.started();
  }

  /** Waits for the game of a page that has just been loaded. */
  async started() {
    await this.page.waitForFunction(() => !!window.play, undefined, { timeout: 120_000 }).catch(() => this.fail('the game did not start'));
  }

  /** Lets game time pass, with pauses between the frames for the network. */
  async seconds(count: number) {
    await this.page.evaluate(async seconds => {
      for (let left = seconds; left > 0; left -= 0.1) {
        window.play.steps.run(Math.min(0.1, left), 0.1);
        await new Promise(done => setTimeout(done, 0));
      }
    }, count);
  }
  /** Lets the pilot, made invulnerable, play the Night Run to that second of its clock, or until it ends or is paused. */
  async dodge(second: number) {
    await this.page.evaluate(async second => {
      const { pilot, steps } = window.play;
      pilot.takeOver();
      pilot.spare();
      while (pilot.status().time < second && !pilot.status().isPaused) {
        steps.run(0.5, 1 / 30);
        await new Promise(done => setTimeout(done, 0));
      }
    }, second);
  }
  /** Waits until a node is visible and its screen has settled. */
  async see(name: string) {
    await this.until(name => window.play.hands.sees(name), name);
    await this.settle();
  }
  /** The bytes that the page has downloaded by the time a node stands on the screen with its pictures. */
  async bytesUntil(name: string): Promise<number> {
    await this.until(name => window.play.hands.sees(name), name);
    await this.arrivals();
    const sizes = await this.page.evaluate(() =>
      ['navigation', 'resource'].flatMap(type => (performance.getEntriesByType(type) as PerformanceResourceTiming[]).map(file => file.transferSize)),
    );
    return total(sizes);
  }
  /** Logs in with the account that the device knows, and waits for the main scene. */
  async enter() {
    await this.until(() => window.play.hands.enter(), 'the main scene');
    await this.settle();
  }
  async open(screen: string, params?: object) {
    await this.page.evaluate(([screen, params]) => window.play.hands.open(screen, params), [screen, params] as const);
    await this.settle();
  }
  async openEvent(id: number) {
    await this.page.evaluate(id => window.play.hands.openEvent(id), id);
    await this.settle();
  }
  async tap(name: string) {
    await this.click(name);
    await this.settle();
  }
  /** A click after which only a moment of game time passes, while the files that it asks for arrive. */
  async press(name: string) {
    await this.click(name);
    await this.settle(0.05);
  }
  private async click(name: string) {
    const { x, y } = await this.page.evaluate(name => window.play.hands.spot(name), name);
    await this.page.mouse.click(360 + x, this.height / 2 - y);
  }
  async type(name: string, text: string) {
    await this.page.evaluate(([name, text]) => window.play.hands.type(name, text), [name, text] as const);
  }
  /** Waits until what is opening has loaded and come to rest. */
  async settle(step = 0.7) {
    // several quiet rounds, since one file may ask for the next: a layout for a figure, the figure for its picture
    for (let quiet = 0; quiet < 3; ) {
      await this.seconds(step);
      await this.page.waitForTimeout(50);
      quiet = this.awaited.size || (await this.page.evaluate(() => window.decoding)) ? 0 : quiet + 1;
    }
  }

  /** Waits, while the game's time stands still, for the files and pictures that are on their way; false when there were none. */
  async arrivals(): Promise<boolean> {
    let wereThere = false;
    while (this.awaited.size || (await this.page.evaluate(() => window.decoding))) {
      wereThere = true;
      await new Promise(done => setTimeout(done, 20));
    }
    return wereThere;
  }

  /** Words on the screen that are too small to be read. */
  smallText(): Promise<string[]> {
    return this.page.evaluate(() => window.play.hands.smallText());
  }

  /** What a player would see now, as a PNG. */
  async picture(): Promise<Uint8Array> {
    await this.page.evaluate(() => window.play.steps.draw());
    return this.page.screenshot();
  }

  private async until(isSo: (input: string) => boolean, input: string) {
    for (let tries = 0; tries < 300; tries++) {
      if (await this.page.evaluate(isSo, input)) return;
      await this.seconds(0.1);
    }
    await this.fail(`waited in vain for ${input}`);
  }
  private async fail(what: string): Promise<never> {
    const words = await this.page.evaluate(() => window.play?.hands.read() ?? []);
    throw new Error([`${what}; the screen says: ${words.join(' | ') || 'nothing'}`, ...this.errors].join('\n'));
  }
}
