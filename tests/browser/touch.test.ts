// Fingers and keyboards.
import { expect, test } from 'vitest';
import { visit } from './visit';

test('who steers with one thumb can press a button with the other', async () => {
  const game = await visit({ account: 'mid' });
  await game.enter();
  await game.open('MINIGAME_GATHER_VIEW');
  const screen = await game.page.context().newCDPSession(game.page);
  const thumb = { id: 1, x: 300, y: 900 };
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [thumb] });
  // A touchStart lists all fingers on the glass, so the thumb appears again beside the new one;
  // without it the event would no longer show the thumb as held.
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [thumb, { id: 2, x: 50, y: 54 }] });
  // An empty list lifts both fingers at once.
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await game.see('confirmtip');
});

test('the field that one writes in moves with a page that the keyboard makes smaller, and a touch on the canvas closes it', async () => {
  const game = await visit({ account: 'mid' });
  await game.enter();
  await game.open('prefab/chat/chattip');
  // as on iPhones, where only another field takes the focus away
  await game.page.evaluate(() => window.addEventListener('blur', event => event.stopImmediatePropagation(), true));
  await game.tap('edit_msg');
  await game.page.keyboard.type('first');
  const field = game.page.locator('input');
  const middle = async () => {
    const [box, canvas] = await Promise.all([field.boundingBox(), game.page.locator('canvas').boundingBox()]);
    // The middle of the field in whole percent of the canvas height, so that positions can be
    // compared across window sizes: a middle 350 pixels below the top of a canvas 700 high gives
    // 50.
    return Math.round((100 * (box!.y + box!.height / 2 - canvas!.y)) / canvas!.height);
  };
  const before = await middle();
  await game.page.setViewportSize({ width: 720, height: 700 });
  // the page hears of its new size a moment later
  await expect.poll(middle, { timeout: 20_000 }).toBe(before);
  await game.page.setViewportSize({ width: 720, height: 1280 });
  await game.settle();
  await game.tap('btn_send');
  expect(await field.count()).toBe(0);
});

test('a text is copied also where the browser has no clipboard, as on a phone at home, or keeps it from the page', async () => {
  const game = await visit({ account: 'mid' });
  await game.enter();
  await game.open('prefab/tips/gamecustomerservicetip');
  const address = await game.page.evaluate(() => window.play.hands.text('gamecustomerservicetip/text_num'));
  // An empty address would equal the empty start value of copied below, and the test would pass
  // without any copying.
  expect(address.length).toBeGreaterThan(3);
  for (const clipboard of ['undefined', '{ writeText: () => Promise.reject() }']) {
    // copied has no declaration, so it becomes a global of the page, which the later evaluate can
    // read. configurable lets the second round define navigator.clipboard again.
    await game.page.evaluate(`
      copied = '';
      document.oncopy = () => void (copied = document.activeElement.value);
      Object.defineProperty(navigator, 'clipboard', { value: ${clipboard}, configurable: true });`);
    await game.tap('btn_copy');
    expect(await game.page.evaluate('copied')).toBe(address);
  }
});

test('the keyboard leads through the login, but not with the Enter that ends a composition', async () => {
  const game = await visit({ language: 'en' });
  const { keyboard } = game.page;
  await game.see('startbtn');
  await game.tap('returnbtn');
  await game.tap('btn_register');
  await game.tap('edit_name');
  await keyboard.type('ann');
  const field = game.page.locator('input');
  // Browsers mark such an Enter by isComposing or by key code 229. Neither may end the input: the
  // letter typed next must still land in the same field, so that ann becomes the anna expected at
  // the end.
  for (const composing of [{ isComposing: true }, { keyCode: 229 }]) await field.dispatchEvent('keydown', { key: 'Enter', ...composing });
  await keyboard.type('a');
  await keyboard.press('Tab');
  await keyboard.type('lantern');
  await keyboard.press('Enter');
  await game.see('startbtn');
  await game.tap('returnbtn');
  expect(await game.page.evaluate(() => window.play.hands.text('text_account'))).toBe('anna');
});
