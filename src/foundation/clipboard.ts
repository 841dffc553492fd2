import { platform } from '../engine';
import { text } from './clientdb';
import { copyInApp } from './nativeapp';
import { tipsmanager } from './tipsmanager';

/** Copies a text to the clipboard. A native app shows its own confirmation. */
export function webCopyString(value: string, callback?: (ok: boolean) => void): void {
  const tell = (ok: boolean) => console.log(text(ok ? 'copied' : 'copyingFailed'));
  if (platform.isNative) {
    copyInApp(value);
    tipsmanager.instance.flyMsg(text('copied'));
  } else {
    platform.clipboard.write(value, callback ?? tell);
  }
}
