// The built game in a real browser, from the address bar into the main scene.
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { visit } from './visit';

const MOST_BYTES = 4_000_000;

test.each(['zh-CN', 'zh-TW', 'en'])('a newcomer who reads %s comes in', async language => {
  const game = await visit({ language });
  expect(await game.bytesUntil('startbtn')).toBeLessThan(MOST_BYTES);
  await game.see('startbtn');
  await game.tap('startbtn');
  await game.see('edit_input');
  await game.seconds(1);
  expect(game.errors).toEqual([]);
  // a blank picture has no entropy to speak of
  expect((await sharp(await game.picture()).stats()).entropy).toBeGreaterThan(4);
});
