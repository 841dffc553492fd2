// npm run shot: pictures of screens, each after a login of its own, so that none leaves traces on the next.
import { mkdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { openBrowser } from './browser';
import { buildAll } from './build/all';
import type * as Server from './build/entry.server';
import { DIST } from './build/places';
import { importModule } from './build/sources';
import { GamePage, LANGUAGES, TALL } from './gamepage';
import { eventNamed, fullName } from './screens';
import { orUsage } from './wishes';

const USAGE = `npm run shot -- SCREEN … [new | mid | full] [zhcn | zhtw | en] [what to do there]

SCREEN    a screen by its name or number (TEAM, 500), a pop-up or view by its layout (confirmtip, prefab/tips/confirmtip),
          MAIN for what one sees after the login, LOGIN for what comes before

What to do there, in this order:
  --tap NAME        touches what has this name; list/btn_ok is the one inside the list
  --press NAME      the same without waiting for things to come to rest: for pictures of what passes
  --type NAME=TEXT  writes into a field
  --event NAME      opens this event, PICK_FOUR; src/rules/events.ts has the names
  --wait SECONDS    lets time pass
  --dodge SECOND    plays the Night Run until its clock says so
  --out FILE        takes a picture now; without any, there is one at the end, ${join(tmpdir(), 'shots/SCREEN_mid_zh-CN.png')}
And how:
  --with JSON       parameters for the screen
  --scale 0.5       smaller pictures
  --tall            on a phone of today, which shows more above and below

npm run shot -- TEAM BAG full en --scale 0.5
npm run shot -- ONHOOK --tap btn_battle --wait 12 --out fight.png`;

const ACCOUNTS = ['new', 'mid', 'full'];

/**
 * Whatever throws in here, be it an unknown option, broken JSON or a missing screen, ends in its
 * message and the usage before anything is built.
 */
const { screens, account, language, params, steps, scale, height } = orUsage(USAGE, () => {
  const text = { type: 'string', multiple: true } as const;
  // `values` groups by option and loses the order between different ones; `tokens` keeps it, and
  // the steps need it.
  const { positionals, values, tokens } = parseArgs({
    allowPositionals: true,
    tokens: true,
    options: {
      tap: text,
      press: text,
      type: text,
      event: text,
      wait: text,
      dodge: text,
      out: text,
      with: { type: 'string' },
      scale: { type: 'string' },
      tall: { type: 'boolean' },
    },
  });
  // Position doesn't matter: TEAM BAG full en leaves the screens TEAM and BAG, and the other two
  // words are looked up below.
  const screens = positionals.filter(word => !ACCOUNTS.includes(word) && !(word in LANGUAGES));
  if (!screens.length) throw new Error('Which screen?');
  // Pairs in the order typed: --tap btn_battle --wait 12 gives ['tap', 'btn_battle'], ['wait',
  // '12']. The three options left out hold for the whole run.
  const steps = tokens.flatMap(token =>
    token.kind === 'option' && !['with', 'scale', 'tall'].includes(token.name) ? [[token.name, token.value ?? ''] as const] : [],
  );
  const scale = Number(values.scale ?? 1);
  // Asked this way round, the test also refuses NaN, which --scale abc gives.
  if (!(scale > 0 && scale <= 1)) throw new Error('--scale is above 0, and 1 at most');
  return {
    screens,
    account: positionals.find(word => ACCOUNTS.includes(word)) ?? 'mid',
    language: LANGUAGES[positionals.find(word => word in LANGUAGES) ?? 'zhcn'],
    params: values.with && (JSON.parse(values.with) as object),
    steps,
    scale,
    height: values.tall ? TALL : undefined,
  };
});

/**
 * Goes from the login to the screen, then through the steps in order. The first that fails rejects
 * the whole visit, so later steps and the closing picture are skipped.
 */
async function visit(game: GamePage, screen: string) {
  const take = async (file: string) => {
    mkdirSync(dirname(file), { recursive: true });
    // Only the width is given, so the height follows in proportion: --scale 0.5 makes 360 pixels,
    // and a tall picture stays tall.
    await sharp(await game.picture())
      .resize(Math.round(720 * scale))
      .toFile(file);
    console.log(file);
    for (const words of new Set(await game.smallText())) console.log(`  too small: ${words}`);
  };
  if (screen === 'LOGIN') await game.see('startbtn');
  else await game.enter();
  if (!['LOGIN', 'MAIN'].includes(screen)) await game.open(fullName(screen), params || undefined);
  for (const [step, value] of steps) {
    // The last branch is --type, split at the first equals sign: name=a=b writes a=b into name.
    if (step === 'tap') await game.tap(value);
    else if (step === 'press') await game.press(value);
    else if (step === 'event') await game.openEvent(eventNamed(value));
    else if (step === 'wait') await game.seconds(Number(value));
    else if (step === 'dodge') await game.dodge(Number(value));
    else if (step === 'out') await take(value);
    else await game.type(value.replace(/=.*/s, ''), value.replace(/^.*?=/s, ''));
  }
  // Slashes would turn into folders: prefab/tips/confirmtip is saved as
  // prefab_tips_confirmtip_mid_zh-CN.png.
  if (!steps.some(([step]) => step === 'out')) await take(join(tmpdir(), 'shots', `${[screen.replaceAll('/', '_'), account, language].join('_')}.png`));
}

const built = await buildAll({ isDraft: true });
for (const problem of built.problems) console.error(problem);
/**
 * Has to wait for the build, which says where the server's bundle lies; the import at the top
 * brings types only.
 */
const { startServer } = await importModule<typeof Server>(built.server);
const browser = await openBrowser();
for (const screen of screens) {
  // Port 0 lets the system choose a free one, which `server.port` then tells.
  const server = await startServer({ port: 0, files: DIST });
  const game = await GamePage.open(browser, server.port, { account: screen === 'LOGIN' ? '' : account, language, height });
  // Caught here, so that this screen's page and server are still closed and the next screens get
  // their turn; `exitCode` remembers the failure without ending the run.
  await visit(game, screen).catch(error => {
    console.error(`${screen}: ${error.message}`);
    process.exitCode = 1;
  });
  // Cut to four lines before the Set compares them, so errors that differ only deeper in the stack
  // are printed once.
  for (const error of new Set(game.errors.map(text => text.split('\n').slice(0, 4).join('\n')))) console.error(error);
  await game.page.context().close();
  await server.close();
}
await browser.close();
// Without an argument this keeps the `exitCode` set above.
process.exit();
