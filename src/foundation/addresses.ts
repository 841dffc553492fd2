// Decides which URLs the game may use. Tickets and passwords go to the login server, so its address must come from a trusted source.
import { platform } from '../engine';
import { TRUSTED_HOSTS } from './urlconfig';

/** The absolute URL of a built-in address; a path is relative to the server that the page came from. */
export const wholeAddress = (address: string): string => new URL(address, platform.address).href;

/** The absolute URL of an address from outside the build; undefined unless it is on the page's own origin or a trusted https host. */
export function trustedAddress(address: unknown, hosts = TRUSTED_HOSTS): string | undefined {
  if (typeof address !== 'string' || !address) return undefined;
  try {
    const { href, origin, protocol, host } = new URL(address, platform.address);
    const isOwn = /^https?:$/.test(protocol) && origin === new URL(platform.address).origin;
    return isOwn || (protocol === 'https:' && hosts.includes(host)) ? href : undefined;
  } catch {
    return undefined;
  }
}
