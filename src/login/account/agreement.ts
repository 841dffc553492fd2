// Whether the player has accepted the agreement on this device.
import { platform } from '../../engine';
import { sdkmanager } from '../../net/sdkmanager';

const KEY = 'xyIsGou';

export const agreement = {
  get isTicked(): boolean {
    return (platform.storage.get(KEY) || String(sdkmanager.instance.getIsXyTicked())) === 'true';
  },
  set isTicked(on: boolean) {
    platform.storage.set(KEY, String(on));
  },
  /** The player has never been asked for the agreement. */
  get isUnknown(): boolean {
    return !platform.storage.get(KEY) && !agreement.isTicked;
  },
  /** The channel requires the agreement and its box isn't ticked, so the login is blocked. */
  get isMissing(): boolean {
    return sdkmanager.instance.getNeedXy() && !agreement.isTicked;
  },
};
