/*
 * Takes the contents of a letter with two accounts, and expects the reward pop-up and no errors.
 */
import { expect, test } from 'vitest';
import { visit } from './visit';

test.each(['mid', 'full'])('%s takes what lies in a letter', async account => {
  const game = await visit({ account });
  await game.enter();
  await game.open('AWARD_CENTER');
  await game.tap('lv_mail/text_title');
  await game.tap('btn_take');
  await game.see('getrewardtip');
  expect(game.errors).toEqual([]);
});
