// The stand-in app in a real browser: installed from one release, updated to the next.
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { MANIFEST, parseManifest } from '../../src/login/update/manifest';
import type { Files } from '../../tools/build/manifest';
import { DIST } from '../../tools/build/places';
import type { GamePage } from '../../tools/gamepage';
import { release } from '../support/releases';
import { visit } from './visit';

/**
 * Figures, paintings and sounds that only come after the login. They are most of a release, and an app installs file by file:
 * with them, that can take a busy machine more than a minute.
 */
const AFTER_LOGIN = /^bundles\/(res\/(spine|lihui|ui|event|fair|poster|storey|audio)_|login\/audio_(?!scene_dengluyinyue))/;

/** Moves the game's time until these words can be read. */
const reads = (game: GamePage, words: string) =>
  game.page.waitForFunction(
    words => {
      window.play.steps.run(0.01, 0.01);
      return window.play.hands.read().includes(words);
    },
    words,
    { timeout: 60_000 },
  );

test('an app fetches a new script and new texts, and starts them from its own disk', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'release-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const publish = (files: Files) => {
    for (const [path, bytes] of files) {
      mkdirSync(dirname(join(folder, path)), { recursive: true });
      writeFileSync(join(folder, path), bytes);
    }
  };
  const { version, assets } = parseManifest(readFileSync(join(DIST, MANIFEST)))!;
  const needed = assets.filter(({ path }) => !AFTER_LOGIN.test(path));
  const built: Files = new Map(needed.map(({ path }) => [path, readFileSync(join(DIST, path))]));
  const first = release(built, version);
  publish(first);
  const game = await visit({ language: 'zh-CN', channel: 'Vantor_IOS' }, folder);
  await reads(game, '登录');

  publish(release(built, `${version}.1`, { '正在检查更新...': '看看有什么新的', '"登录\\"': '"上路\\"' }));
  await game.page.reload();
  await game.started();
  await reads(game, '正在检查更新...');
  await reads(game, '更新完成，准备重启');

  // from here on only the app has the new files
  publish(first);
  const restarted = game.page.waitForEvent('load');
  await game.page.evaluate(() => window.play.steps.run(0.5, 0.1));
  await restarted;
  await game.started();
  await reads(game, '看看有什么新的');
  await reads(game, '上路');
  expect(game.errors).toEqual([]);
});
