// Which adapter serves which channel. Each adapter's file adds itself.
import type { SDK_ENUM } from '../../foundation/urlconfig';
import type { basesdk } from './basesdk';

const adapters = new Map<number, new () => basesdk>();

export function serveChannels(adapter: new () => basesdk, ...channels: SDK_ENUM[]): void {
  for (const channel of channels) adapters.set(channel, adapter);
}

export const adapterOf = (channel: number) => adapters.get(channel);
