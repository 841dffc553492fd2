/*
 * Serves the game from an emptied save folder and plays the steps of the command line, written
 * what:a:b, in a phone-sized page whose messages and failures are printed; the locale comes first,
 * before any step.
 */
import { rmSync } from 'node:fs';
import { startServer } from '../server';
import { openBrowser } from './browser';

const [lang = 'zh-CN', ...steps] = process.argv.slice(2);
rmSync('/tmp/netsave', { recursive: true, force: true });
const server = await startServer({ port: 0, folder: '/tmp/netsave', files: '/work/main/dist' });
const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width: 360, height: 640 }, deviceScaleFactor: 2, locale: lang });
page.on('console', m => console.log('console', m.type(), m.text().slice(0, 300)));
page.on('pageerror', e => console.log('pageerror', String(e.stack).slice(0, 800)));
page.on('requestfailed', r => console.log('failed', r.url()));
await page.goto(`http://localhost:${server.port}/`);
const t0 = Date.now();
for (const step of steps) {
  const [what, a, b] = step.split(':');
  if (what === 'wait') await page.waitForTimeout(Number(a));
  // Steps count in the screenshot's pixels, two to each of the page's: tap:360:640 clicks at 180,
  // 320.
  if (what === 'tap') await page.mouse.click(Number(a) / 2, Number(b) / 2);
  if (what === 'type') await page.keyboard.type(a);
  if (what === 'shot') {
    await page.screenshot({ path: `/tmp/net_${a}.png` });
    console.log('shot', a, Date.now() - t0);
  }
  // Cuts off only the leading eval: so that the expression may hold colons itself.
  if (what === 'eval') console.log(await page.evaluate(step.slice(5)));
}
await browser.close();
await server.close();
process.exit(0);
