// Which addresses the game follows. Tickets and passwords travel to the login server, so not everybody may name it.
import { platform } from '../engine';
import { TRUSTED_HOSTS } from './urlconfig';

/** An address of the build's own, made whole: a path means the server that the page came from. */
export const wholeAddress = (address: string): string => new URL(address, platform.address).href;

/** An address from outside the build, made whole; nothing unless it lies on the page's own origin or a trusted https host. */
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
