// Calls into the native app, when the game runs in one.
import { platform } from '../engine';

/** The class whose static methods the game may call. */
const APP_CLASS = { ios: 'AppDelegate', android: 'org/lamplitroad/MainActivity' } as const;

/** Calls a method with no argument or one text. On iOS the name of one that takes a text ends in a colon. */
export function callApp(method: string, text?: string): unknown {
  const { app } = platform;
  return app?.call(APP_CLASS[app.os], app.os === 'ios' && text !== undefined ? `${method}:` : method, text);
}

export function copyInApp(text: string): void {
  const { app } = platform;
  if (app?.os === 'ios') app.call('AppController', 'hvStringCopy:', text);
  else callApp('hvStringCopy', text);
}

/** The channel that the app was built for; 0 when it doesn't say. */
export function channelOfApp(): number {
  try {
    return Number(callApp('getChannel', platform.os === 'ios' ? '' : undefined)) || 0;
  } catch {
    return 0;
  }
}
