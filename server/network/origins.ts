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

/** The scheme and host by which a visitor reaches us. His page knows them best, for a proxy in between may change the host and seldom speaks https to us. */
export function reachedBy(headers: IncomingHttpHeaders): string {
  const page = pageOf(headers);
  if (page?.startsWith('http')) return new URL(page).origin;
  const isSecure = String(headers['x-forwarded-proto']).startsWith('https');
  return `${isSecure ? 'https' : 'http'}://${headers.host ?? 'localhost'}`;
}

const pageOf = ({ origin, referer }: IncomingHttpHeaders): string | undefined => origin ?? referer;
const urlOf = (text: string): URL | undefined => (URL.canParse(text) ? new URL(text) : undefined);

/** Whether a name or address is this machine's. Not cached: a laptop gets another address in another network. */
function isThisMachine(name: string): boolean {
  const own = hostname().toLowerCase();
  if (['localhost', '127.0.0.1', '[::1]', own, `${own}.local`].includes(name)) return true;
  return Object.values(networkInterfaces()).some(list => list?.some(({ address }) => name === address || name === `[${address}]`));
}
