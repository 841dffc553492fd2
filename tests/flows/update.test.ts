// An app that finds a newer release before the login: it fetches what differs and restarts, or goes on with what it has.
import { readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { SDK_ENUM } from '../../src/foundation/urlconfig';
import { type Files, releasedFiles } from '../../tools/build/manifest';
import { arriveOn, type Player } from '../driver';
import { type Mishap, SCRIPT } from '../phone';
import { release } from '../support/releases';

/**
 * The script comes from the path in BUILT_CLIENT, which has to be set before the tests run;
 * reading it fails otherwise.
 */
const BUILT = releasedFiles().set(SCRIPT, readFileSync(process.env.BUILT_CLIENT!));
/**
 * The part after "texts." may differ from build to build, so the file is found by how its path
 * begins.
 */
const TEXTS = [...BUILT.keys()].find(path => path.startsWith('bundles/login/texts.'))!;
/** One line that stands in the script, and one of the texts. */
const [CHECKING, START] = ['正在检查更新...', '踏入江湖'];
const NEW_SCRIPT = { [CHECKING]: '看看有什么新的' };
// a table lies in its pack as a text, so its quotes have a backslash
const NEW_TEXT = { [`"${START}\\"`]: '"上路\\"' };

const FIRST = release(BUILT, '1.0.9');
/**
 * 1.0.10 is newer than 1.0.9 only if the parts are compared as numbers; compared as text it would
 * come first, and no update would begin.
 */
const SECOND = release(BUILT, '1.0.10', { ...NEW_SCRIPT, ...NEW_TEXT });
const without = (files: Files, path: string): Files => new Map([...files].filter(([other]) => other !== path));

/** With this stored, the player has agreed to the terms, and the app logs him in. */
const stored = { xyIsGou: 'true' };

/**
 * The app carries what is installed, and the host offers the other release; the test then decides
 * how the two meet.
 */
async function launch(offered: Files, installed = FIRST) {
  const game = await arriveOn(SDK_ENUM.Vantor_IOS, { stored, installed });
  game.phone.offered = offered;
  return game;
}

/** What a part of the panel says, one after the other, until the start button is there. */
function watch(game: Player, part = 'text_tip'): string[] {
  const lines: string[] = [];
  // 1500 frames at a thirtieth of a second give it 50 seconds. Looking at each frame catches lines
  // that stand only briefly, and a line that stays is noted once.
  for (let frames = 0; frames < 1500 && !game.sees('startbtn'); frames++) {
    game.seconds(1 / 30);
    const line = game.sees(`updatenode/${part}`) && game.text(`updatenode/${part}`);
    if (line && line !== lines.at(-1)) lines.push(line);
  }
  game.see('startbtn');
  expect(game.sees('updatenode')).toBe(false);
  return lines;
}
/**
 * Empties the record as it reads it, so each call answers only for the time since the last one.
 * Without the leading slash the paths match the keys of a release.
 */
const downloads = (game: Player) => game.phone.asked.splice(0).map(url => new URL(url).pathname.slice(1));

/** Into the game; answers the version that the login server was told. */
function logIn(game: Player) {
  game.seconds(1);
  game.enter();
  return new URL(game.asked.findLast(url => url.includes('/Account/Login'))!).searchParams.get('ver');
}

test('only what differs is fetched; after the restart the new script runs and shows the new text', async () => {
  const game = await launch(SECOND);
  // The last line is the checking text of the new script, so it can only appear once the game has
  // restarted with it.
  expect(watch(game)).toEqual([CHECKING, '开始更新', '正在更新最新资源', '更新完成，准备重启', '看看有什么新的']);
  expect(game.text('startbtn')).toBe('上路');
  // The contents are compared by identity, not byte by byte, so a release has to hand on the
  // untouched files as the same objects.
  const changed = [...SECOND.keys()].filter(path => SECOND.get(path) !== FIRST.get(path));
  expect(changed).toEqual(expect.arrayContaining([SCRIPT, TEXTS]));
  expect(new Set(downloads(game))).toEqual(new Set(changed));
  expect(logIn(game)).toBe('1.0.10');

  game.restart();
  expect(watch(game)).toEqual(['看看有什么新的']);
  // With nothing left to fetch, the next launch asks for the manifest and no more.
  expect(downloads(game)).toEqual(['manifest.json']);
});

test('the size line counts up to all that is to come', async () => {
  const game = await launch(release(new Map(BUILT).set('bundles/more.bin', new Uint8Array(1500)), '2'));
  // The one new file has 1500 bytes, a little more than 1 kb, and is shown as 2kb. Its version "2"
  // has fewer parts than 1.0.9 and still counts as newer.
  expect(watch(game, 'text_filesize')).toEqual(['(0kb / 2kb)', '(1kb / 2kb)', '(2kb / 2kb)']);
});

test('a second update goes in front of the first, and what it has replaced is cleared away', async () => {
  const game = await launch(SECOND);
  watch(game);
  // This release has the same script as 1.0.10, but the texts of the app again.
  game.phone.offered = release(BUILT, '1.1', NEW_SCRIPT);
  game.restart();
  expect(watch(game).at(-1)).toBe('看看有什么新的');
  expect(game.text('startbtn')).toBe(START);
  const [first, second] = ['1.0.10', '1.1'].map(version => `/documents/duvivevir-remote-asset/${version}/`);
  expect(game.stored()).toContain(`HotUpdateSearchPaths ${JSON.stringify([second, first])}`);
  // The script is the same in both releases, so it stays in the older folder, which is why that
  // folder is still searched after the newer one. The texts that 1.0.10 had brought must be gone.
  expect([...game.phone.disk.keys()].filter(file => file.startsWith(first))).toEqual([first + SCRIPT]);
});

test('the retry asks only for the file that failed, and completes the update', async () => {
  const game = await launch(SECOND);
  const once: Mishap[] = ['cut'];
  // The first download of the texts takes "cut" out of the list; after that the list is empty, and
  // pop gives undefined, which means no mishap.
  game.phone.mishap = path => (path === TEXTS ? once.pop() : undefined);
  expect(watch(game)).toContain('Retry failed Assets...');
  expect(game.text('startbtn')).toBe('上路');
  // Keeps just the paths that were asked for before. The texts come twice because of the retry,
  // the manifest because the restarted game checks again.
  expect(downloads(game).filter((path, at, all) => all.indexOf(path) < at)).toEqual([TEXTS, 'manifest.json']);
});

describe('the old game goes on', () => {
  function expectOld(game: Player) {
    expect(game.text('startbtn')).toBe(START);
    // With no search path stored, the next launch too begins with the files of the app.
    expect(game.stored()).not.toContain('HotUpdateSearchPaths');
    logIn(game);
  }

  test.each(['damaged', 'cut', 'silent'] as const)('after one retry when the script is %s, and the next launch makes up for it', async mishap => {
    const game = await launch(SECOND);
    game.phone.mishap = path => (path === SCRIPT ? mishap : undefined);
    // The script fails on every download, so there are two failures, the first attempt and its one
    // retry, and then the client gives up.
    expect(watch(game).filter(line => line.startsWith('Update failed. '))).toHaveLength(2);
    expect(downloads(game).filter(path => path === SCRIPT)).toHaveLength(2);
    // A broken script must not stay on the disk, where a later launch could take it for a finished
    // one.
    expect([...game.phone.disk.keys()].some(file => file.endsWith(SCRIPT))).toBe(false);
    expectOld(game);

    game.phone.mishap = () => undefined;
    game.restart();
    expect(watch(game)[0]).toBe(CHECKING);
    expect(game.text('startbtn')).toBe('上路');
  });

  test('when the disk is full', async () => {
    const game = await launch(SECOND);
    game.phone.isFull = true;
    watch(game);
    expectOld(game);
  });

  // The digest and the size have a proper form, so it is the path, which climbs out of the folder,
  // that gets the manifest refused.
  const leaving = [{ path: '../x', sha256: '0'.repeat(64), size: 1 }];
  test.each([
    ['the host has no manifest', () => launch(without(SECOND, 'manifest.json'))],
    ['its manifest is a page', () => launch(new Map(SECOND).set('manifest.json', Buffer.from('<html>')))],
    ['its manifest leaves the folder', () => launch(release(SECOND, '2', {}, { assets: leaving }))],
    ['its release is older', () => launch(release(without(SECOND, 'manifest.json'), '1.0.8'))],
  ])('at once when %s', async (_what, open) => {
    const game = await open();
    watch(game);
    // The decision falls on the manifest alone; not one of the files it lists is asked for.
    expect(downloads(game)).toEqual(['manifest.json']);
    expectOld(game);
  });

  test.each([
    ['the app has no manifest', () => without(FIRST, 'manifest.json')],
    ["it names a stranger's host", () => release(BUILT, '1', {}, { packageUrl: 'https://thief.example/' })],
  ])('without a download when %s', async (_what, installed) => {
    const game = await launch(SECOND, installed());
    watch(game);
    // Here not even the manifest is fetched: the installed one names the host to ask, and without
    // a name that the client accepts it asks nobody.
    expect(downloads(game)).toEqual([]);
    expectOld(game);
  });
});

test('a logout in the middle of the download begins it again, and the game restarts once', async () => {
  const game = await launch(SECOND);
  // Waiting for the bar makes sure that the download is running when the logout comes.
  game.see('update_bar');
  game.host.actions['log out']();
  // Had the first download gone on beside the second, the line about the restart would come twice.
  expect(watch(game).filter(line => line === '更新完成，准备重启')).toHaveLength(1);
  expect(game.text('startbtn')).toBe('上路');
});

test('a page is no app, and has no panel', async () => {
  // Beyond the empty list, watch itself checks that the start button comes and that no panel is
  // left.
  expect(watch(await arriveOn(SDK_ENUM.Vantor_H5, { stored }))).toEqual([]);
});
