// The game inside a publisher's page. The game calls the page's global functions; the page answers on the adapter's global.
import { platform } from '../../../engine';
import type { Remote } from '../basesdk';
import { publishersdk } from '../publishersdk';
import { inVersionFolder } from '../switchfile';

/** Vantor's pages go by a tester's overrides, unless their channel asks for a file. Their login asks for the world. */
export const VANTOR_PAGE: Remote = { file: inVersionFolder, takes: ['isOpenAD'], closesLog: true, hasOverrides: true };

export abstract class pagesdk extends publishersdk {
  protected callPage(name: string, ...values: unknown[]): void {
    const call = platform.globals[name];
    if (typeof call !== 'function') throw new Error(`The host page has no function ${name}`);
    call(...values);
  }

  /** The page's word on a payment counts for nothing: the goods come with the server's. */
  payCallback(): void {}
}
