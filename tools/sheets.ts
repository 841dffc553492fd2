// npm run sheets: contact sheets of all screens and art, to look for what is cut, overlapping, empty or a twin of its neighbour.
import { cpSync, mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import type { Route } from '../tests/tour/scout';
import { openBrowser } from './browser';
import { buildAll, buildForFlows } from './build/all';
import type * as Server from './build/entry.server';
import { useStandIns } from './build/loadstandins';
import { DIST } from './build/places';
import { importModule } from './build/sources';
import { GamePage, LANGUAGES, TALL } from './gamepage';
import { builtLayouts, eventNamed, fullName } from './screens';
import { orUsage } from './wishes';

/**
 * Makes sheets either of the art or of screens. For screens, a scout first works out the routes,
 * account by account; then each language gets its own browser, servers and Album, which walks
 * these routes and takes the pictures. A run over the whole game ends with a list of the layouts
 * that some language didn't picture.
 */
const USAGE = `npm run sheets -- [art] [SCREEN …] [mid | full] [en] [zhcn] [zhtw] [--out FOLDER]

art       heroes, foes and all pictures, in place of screens
SCREEN    only this screen and what opens from it; named as for npm run shot (LOGIN too), an event by --event NAME.
          Without one: all screens, tabs, events and pop-ups, which takes some minutes
mid full  only with this account; else all screens as full, and what only mid or a new player sees
en …      only these languages; English is shown on a tall phone`;

const wishes = orUsage(USAGE, () => {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: { out: { type: 'string', default: join(tmpdir(), 'sheets') }, event: { type: 'string', multiple: true, default: [] } },
  });
  const isAccount = (word: string) => word === 'mid' || word === 'full';
  const languages = positionals.filter(word => word in LANGUAGES);
  // A word that is neither art, an account nor a language must be a screen: TEAM en mid gives the
  // screen TEAM, in English, as mid.
  const screens = positionals.filter(word => word !== 'art' && !isAccount(word) && !(word in LANGUAGES));
  return {
    folder: values.out,
    isArt: positionals.includes('art'),
    accounts: positionals.filter(isAccount),
    languages: languages.length ? languages : Object.keys(LANGUAGES),
    starts: [...screens.map(fullName), ...values.event.map(eventNamed)],
  };
});

async function pictureScreens({ folder, languages, starts, accounts }: typeof wishes) {
  const { faults, client, server } = await buildForFlows();
  await useStandIns(faults, { ...client.standIns, ...server.standIns });
  const { Scout, allStarts } = await import('../tests/tour/scout');
  const { Album } = await import('./sheets/screens');
  const isWhole = !starts.length;
  const tours: { account: string; routes: Route[] }[] = [];
  const known = new Set<string>();
  for (const account of accounts.length ? accounts : isWhole ? ['full', 'mid', 'new'] : ['full']) {
    // The scout doesn't go to the login, so LOGIN is taken out here, and addLogin() pictures it
    // below.
    const found = await new Scout(account).routes(isWhole ? allStarts() : starts.filter(start => start !== 'LOGIN'));
    // the later accounts only add what the earlier ones can't show
    const routes = known.size ? found.filter(({ news }) => news.some(layout => !known.has(layout))) : found;
    // If full has shown the layouts A and B, a route of mid that brings only B is dropped, while
    // one that brings B and C stays and makes C known for the next account.
    for (const layout of found.flatMap(({ news }) => news)) known.add(layout);
    tours.push({ account, routes });
    console.log(`${routes.length} screens, tabs and pop-ups of ${account}`);
  }

  const { startServer } = await importModule<typeof Server>((await buildAll({ isDraft: true })).server);
  // serve a copy, because a build meanwhile would remove files that the pages need
  const files = mkdtempSync(join(tmpdir(), 'game-'));
  cpSync(DIST, files, { recursive: true });
  // The languages run side by side, with the same routes and the same copied files.
  const albums = await Promise.all(
    languages.map(async language => {
      const browser = await openBrowser();
      const visit = { language: LANGUAGES[language], height: language === 'en' ? TALL : undefined };
      let served: { port: number; close(): unknown } | undefined;
      // The album calls this for each account, and again when it can't get back to the idle screen
      // or tries a route afresh. The server before is closed first, so each game starts on a new
      // one. Port 0 lets the system choose a free port, which keeps the languages from colliding.
      const openGame = async (account: string) => {
        await served?.close();
        served = await startServer({ port: 0, files });
        return GamePage.open(browser, served.port, { ...visit, account });
      };
      const album = new Album(openGame, folder, language);
      try {
        if (isWhole || starts.includes('LOGIN')) await album.addLogin();
        for (const { routes, account } of tours) await album.fill(routes, account);
      } finally {
        await browser.close();
      }
      return album;
    }),
  ).finally(() => rmSync(files, { recursive: true }));

  if (!isWhole) return;
  const layouts = [...new Set(builtLayouts())].sort();
  // One language without the layout is enough: pictured in en and zhcn but not in zhtw, it counts
  // as missed.
  const missed = layouts.filter(layout => !albums.every(album => album.pictured.has(layout)));
  console.log(`Not pictured, ${missed.length} of ${layouts.length} layouts:\n${missed.map(path => path.replace('prefab/', '')).join(' ')}`);
}

mkdirSync(wishes.folder, { recursive: true });
if (wishes.isArt) await (await import('./sheets/art')).drawArt(wishes.folder);
else await pictureScreens(wishes);
// After a tour of screens, the last server of each language has not been closed and could keep the
// process running.
process.exit();
