// What a request tells of its visitor, also when it comes through a proxy, which has an address of its own.
import type { IncomingHttpHeaders, IncomingMessage } from 'node:http';
import { isThisMachine, pageOf } from './origins';

/** The scheme and host by which he reaches us. His page knows them best: a proxy may change the host, and seldom speaks https to us. */
export function reachedBy(headers: IncomingHttpHeaders): string {
  const page = pageOf(headers);
  if (page?.startsWith('http')) return new URL(page).origin;
  const isSecure = String(headers['x-forwarded-proto']).startsWith('https');
  return `${isSecure ? 'https' : 'http'}://${headers.host ?? 'localhost'}`;
}

/** The network address from which he comes. Only a proxy on this machine is believed whom it names, for anybody can send that header. */
export function comesFrom({ headers, socket }: IncomingMessage): string {
  const nearest = plain(socket.remoteAddress ?? '');
  const named = String(headers['x-forwarded-for'] ?? '')
    .split(',')
    .at(-1)!
    .trim();
  return networkOf(named && isThisMachine(nearest) ? plain(named) : nearest);
}

const plain = (address: string): string => address.replace(/^::ffff:/, '');
/** Of an IPv6 address the first half: the rest is his to choose. */
const networkOf = (address: string): string => (address.includes(':') ? address.split('::')[0].split(':').slice(0, 4).join(':') : address);
