// The page that players open, as they use it: at its own address, in real time, with real clicks.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { DIST } from '../../tools/build/places';
import type { GamePage } from '../../tools/gamepage';
import { arrive, serve } from './visit';

/** A window this small is drawn in real time also by a busy processor. */
const SCALE = 1 / 4;
/** Milliseconds after which he gives up; even the slowest machine fights a stage in less. */
const PATIENCE = 300_000;
/** On a busy machine the server may seem to be out of reach. Like any player, he then tries again. */
const AGAIN = ['loginerrortip/btn_ok', 'confirmtip/btn_1'];
/** The script by which the developers' page finds things. Here it comes only when the game runs, and changes nothing. */
const eyes = () => (JSON.parse(readFileSync(join(DIST, 'built.json'), 'utf8'))[1] as string[]).find(file => file.includes('/onpage-'));

/** Somebody with a browser of his own. */
class Visitor {
  private constructor(private readonly game: GamePage) {}
  /** His device may know an account. */
  static async arrive(port: number, account = ''): Promise<Visitor> {
    const game = await arrive({ language: 'en' }, undefined, port);
    await game.page.setViewportSize({ width: 720 * SCALE, height: 1280 * SCALE });
    if (account) await game.page.addInitScript(account => localStorage.setItem('nowid', account), account);
    const visitor = new Visitor(game);
    await visitor.load();
    return visitor;
  }
  get errors(): string[] {
    return this.game.errors;
  }

  async load() {
    const { page } = this.game;
    await page.goto('/');
    await page.locator('#porch').waitFor({ state: 'detached' });
    await page.evaluate(`import('/${eyes()}').then(eyes => void (window.play = eyes))`);
  }

  /** Clicks the first of these buttons that a finger reaches, again and again, until the goal can be seen. 'beside' closes what nobody has asked for. */
  async go(goal: string, ...buttons: string[]) {
    const { page } = this.game;
    for (const begun = Date.now(); Date.now() - begun < PATIENCE; await page.waitForTimeout(200)) {
      // in one look: between two, the goal could come and be taken for something that nobody has asked for
      const next = await page.evaluate(
        ([goal, ...buttons]) => {
          const { hands } = window.play;
          if (hands.sees(goal)) return 'there';
          for (const button of buttons)
            try {
              const { x, y } = button === 'beside' ? { x: 0, y: 625 } : hands.spot(button);
              if (!hands.isTooSoon(x, y)) return { x, y };
            } catch {} // it isn't there, or something lies above it
          return undefined;
        },
        [goal, ...AGAIN, ...buttons],
      );
      if (next === 'there') return;
      if (next) await page.mouse.click(SCALE * (360 + next.x), SCALE * (640 - next.y));
    }
    throw new Error(`waited in vain for ${goal}; the screen says: ${(await this.read()).join(' | ')}`);
  }
  write = (field: string, words: string) => this.game.page.evaluate(([field, words]) => window.play.hands.type(field, words), [field, words] as const);
  read = () => this.game.page.evaluate(() => window.play.hands.read());
}

test('a newcomer names himself, recruits and fights; after a reload he reads what another has written in the chat', { timeout: 10 * PATIENCE }, async () => {
  const port = await serve();
  const ann = await Visitor.arrive(port);
  await ann.go('edit_input', 'startbtn');
  await ann.write('edit_input', 'Ann');
  await ann.go('guideEntity', 'btn_confirm');
  const tutorial = ['btn_rect', 'rich_content', 'petnewcontrasttip/btn_save', 'petcontrasttip/btn_save'];
  // on a very busy machine the tutorial may give up a step; then she goes on by herself
  await ann.go('norcopywintip', ...tutorial, 'btn_travel', 'btn_battle', 'recruitbox/node_recruit', 'beside');

  const bob = await Visitor.arrive(port, 'mid');
  await bob.go('btn_chat', 'startbtn');
  await bob.go('edit_msg', 'btn_chat', 'beside');
  await bob.write('edit_msg', 'Hello Ann');
  await bob.go('chatcell', 'btn_send');

  await ann.load();
  await ann.go('btn_chat', 'startbtn');
  expect(await ann.read()).toContain('Ann');
  // the more she has recruited while a busy machine was slow, the more lessons come first
  await ann.go('edit_msg', ...tutorial, 'btn_chat', 'beside');
  await ann.go('chatcell');
  expect(await ann.read()).toContain('Hello Ann');
  expect([ann.errors, bob.errors]).toEqual([[], []]);
});
