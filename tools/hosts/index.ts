// Which stand-in host a channel runs under. The channels with account and password need none.
import { SDK_ENUM } from '../../src/foundation/urlconfig';
import { AppHost, androidApp, iosApp } from './app';
import type { Ground, Host } from './host';
import { PageHost } from './hostpage';
import { MiniGameHost } from './minigame';

/** Sets the host's globals; the game starts after that. */
export type OpenHost = (ground: Ground) => Host;

/**
 * Serves four channels alike, because MiniGameHost defines the globals of all of them at once. The
 * channel matters only in the requests to the publisher, where the base class adds it.
 */
const miniGame: OpenHost = ground => new MiniGameHost(ground);
const sylvekApp: OpenHost = ground => new AppHost(ground, androidApp('sylveksdk'));

/**
 * Each entry is a function, so nothing is constructed and no global is set until the desk calls
 * the one it needs. A channel without an entry gives undefined, which callers must allow for, as
 * openDesk does with its optional call.
 */
export const HOSTS: Readonly<Partial<Record<SDK_ENUM, OpenHost>>> = {
  [SDK_ENUM.Vantor]: miniGame,
  [SDK_ENUM.Vantor_new]: miniGame,
  [SDK_ENUM.Vantor_IOS]: ground => new AppHost(ground, iosApp),
  [SDK_ENUM.Vantor_H5]: ground => new PageHost(ground, 'vantor'),
  [SDK_ENUM.Vantor_Android_DC]: ground => new AppHost(ground, androidApp('vantorAndroid_DC')),
  [SDK_ENUM.Vantor_H5_DC]: ground => new PageHost(ground, 'partner'),
  [SDK_ENUM.Ostrel_SQ]: miniGame,
  [SDK_ENUM.Vantor_MT_Game]: miniGame,
  [SDK_ENUM.Vantor_QQGame]: ground => new PageHost(ground, 'hall'),
  [SDK_ENUM.Ostrel_QZ_WEB]: ground => new PageHost(ground, 'dravin'),
  [SDK_ENUM.Sylvek_tap_android]: sylvekApp,
  [SDK_ENUM.Sylvek_tap_android_ml]: sylvekApp,
  [SDK_ENUM.Sylvek_tap_android_yh]: sylvekApp,
  [SDK_ENUM.Sylvek_H5]: ground => new PageHost(ground, 'sylvek'),
};
