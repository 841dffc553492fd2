// npm run shot -- SCREEN … [account] [language]: pictures of screens, by system name or number, or of pop-ups, by layout.
//   npm run shot -- TEAM BAG prefab/tips/confirmtip mid en     writes dist/shots/TEAM.png …
// LOGIN and LOAD show the way into the game; MAIN is what one sees first.
import { mkdirSync } from 'node:fs';
import { startServer } from '../server';
import { openBrowser } from './browser';
import { buildAll } from './build/all';
import { DIST } from './build/places';
import { openGamePage } from './gamepage';

const LANGUAGES: Record<string, string> = { zhcn: 'zh-CN', zhtw: 'zh-TW', en: 'en' };
const ACCOUNTS = ['new', 'mid', 'full'];

const words = process.argv.slice(2);
const account = words.find(word => ACCOUNTS.includes(word)) ?? 'mid';
const language = LANGUAGES[words.find(word => word in LANGUAGES) ?? 'zhcn'];
const screens = words.filter(word => !ACCOUNTS.includes(word) && !(word in LANGUAGES));
if (!screens.length) throw new Error('Which screen? npm run shot -- TEAM');

await buildAll();
const server = await startServer({ port: 0, files: DIST });
const browser = await openBrowser();
const folder = `${DIST}/shots`;
mkdirSync(folder, { recursive: true });
let isInside = false;
const game = await openGamePage(browser, server.port, language);
for (const screen of screens) {
  const file = `${folder}/${screen.replaceAll('/', '_')}.png`;
  if (screen === 'LOGIN') await game.see('btn_register');
  else {
    if (!isInside) await game.enter(account);
    isInside = true;
    await game.open(screen);
  }
  await game.page.screenshot({ path: file });
  console.log(file);
}
for (const error of game.errors) console.error(error);
await browser.close();
await server.close();
process.exit(0);
