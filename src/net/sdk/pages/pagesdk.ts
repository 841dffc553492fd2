// Base of the adapters for publishers' pages. The game calls the page's global functions; the page answers on the adapter's global.
import { platform } from '../../../engine';
import type { Remote } from '../basesdk';
import { publishersdk } from '../publishersdk';
import { inVersionFolder } from '../switchfile';

/** The remote configuration of Vantor's pages: a tester's overrides, unless the channel asks for a file. Their login requests the server list. */
export const VANTOR_PAGE: Remote = { file: inVersionFolder, takes: ['isOpenAD'], closesLog: true, hasOverrides: true };

export abstract class pagesdk extends publishersdk {
  protected callPage(name: string, ...values: unknown[]): void {
    const call = platform.globals[name];
    if (typeof call !== 'function') throw new Error(`The host page has no function ${name}`);
    call(...values);
  }

  /** The page's report of a payment is ignored: only the game server grants the goods. */
  payCallback(): void {}
}
