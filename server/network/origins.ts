// Keeps foreign web pages out. A browser lets any page send requests to this machine, and lets it read the answers if its name resolves to it.
import type { IncomingHttpHeaders } from 'node:http';
import { hostname, networkInterfaces } from 'node:os';

/** Checks the Host and Origin of requests against this server's names. */
export class Origins {
  private readonly given: string[];

  /** `names`: further names and addresses by which the server is reached, as through a proxy. */
  constructor(names: readonly string[]) {
    this.given = names.map(name => name.toLowerCase());
  }

  /** Whether the request was sent to one of our names. */
  isOurHost({ host }: IncomingHttpHeaders): boolean {
    const name = urlOf(`http://${host ?? ''}`)?.hostname;
    return !!name && (this.given.includes(name) || isThisMachine(name));
  }

  /** Whether it comes from a page of this server, or from no page at all. */
  isOurPage(headers: IncomingHttpHeaders): boolean {
    const page = pageOf(headers);
    if (page !== undefined) {
      const url = urlOf(page);
      return !!url && (url.host === headers.host?.toLowerCase() || this.given.includes(url.hostname));
    }
    // A page can hide its address, but browsers still say whether the request is cross-site.
    const site = headers['sec-fetch-site'];
    return site ? site === 'same-origin' || site === 'none' : !headers['user-agent']?.startsWith('Mozilla/');
  }
}

/** The address of the page that asks, as far as the browser tells it. */
export const pageOf = ({ origin, referer }: IncomingHttpHeaders): string | undefined => origin ?? referer;
const urlOf = (text: string): URL | undefined => (URL.canParse(text) ? new URL(text) : undefined);

/** Whether a name or address is this machine's. Not cached: a laptop gets another address in another network. */
export function isThisMachine(name: string): boolean {
  const own = hostname().toLowerCase();
  if (['localhost', '127.0.0.1', '[::1]', own, `${own}.local`].includes(name)) return true;
  return Object.values(networkInterfaces()).some(list => list?.some(({ address }) => name === address || name === `[${address}]`));
}
