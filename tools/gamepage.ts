// The built game in a headless browser. Its time moves only when it is told to, so pictures and tests never wait.
import type { Browser, Page } from 'playwright-core';

export class GamePage {
  /** What the page complained about: console errors and requests that failed. */
  readonly errors: string[] = [];
  constructor(readonly page: Page) {
    page.on('console', message => message.type() === 'error' && this.errors.push(message.text()));
    page.on('pageerror', error => this.errors.push(String(error)));
    page.on('requestfailed', request => this.errors.push(`${request.url()}: ${request.failure()?.errorText}`));
    page.on('response', response => response.status() >= 400 && this.errors.push(`${response.url()}: ${response.status()}`));
  }

  /** Game time passes; what was asked for on the network may arrive between the frames. */
  async seconds(count: number) {
    await this.page.evaluate(async seconds => {
      for (let left = seconds; left > 0; left -= 0.1) {
        window.play.steps.run(Math.min(0.1, left), 0.1);
        await new Promise(done => setTimeout(done, 0));
      }
    }, count);
  }
  async see(name: string) {
    await this.until(name => window.play.hands.sees(name), name);
  }
  async enter(account: string) {
    await this.page.evaluate(account => localStorage.setItem('nowid', account), account);
    await this.page.reload();
    await this.page.waitForFunction(() => !!window.play);
    await this.until(() => window.play.hands.enter(), account);
    await this.seconds(1);
  }
  async open(screen: string) {
    await this.page.evaluate(screen => window.play.hands.open(screen), screen);
    await this.seconds(2);
    await this.page.waitForLoadState('networkidle');
    await this.seconds(1);
  }

  private async until(isSo: (input: string) => boolean, input: string) {
    for (let tries = 0; tries < 300; tries++) {
      if (await this.page.evaluate(isSo, input)) return;
      await this.seconds(0.1);
    }
    const words = await this.page.evaluate(() => window.play.hands.read());
    throw new Error(`waited in vain for ${input}; the screen says: ${words.join(' | ')}\n${this.errors.join('\n')}`);
  }
}

export async function openGamePage(browser: Browser, port: number, locale = 'zh-CN'): Promise<GamePage> {
  const context = await browser.newContext({ viewport: { width: 720, height: 1280 }, locale });
  const game = new GamePage(await context.newPage());
  await game.page.goto(`http://localhost:${port}/play.html?stepped`);
  await game.page.waitForFunction(() => !!window.play);
  return game;
}
