/*
 * Starts the game without a screen on a made-up device and checks which language and which channel
 * come out. Each call of start builds a fresh storage, boots the engine on it and runs init on a
 * new lanmanager, so cases share no stored texts. The tests then look at the manager, at
 * configEnum and at what was written back to the storage.
 */
import { expect, test, vi } from 'vitest';
import { device } from '../../tools/device';
import { startHeadless } from '../engine';
import type { Device } from '../engine/headless';
import { lanmanager } from './lanmanager';
import { configEnum, SDK_ENUM } from './urlconfig';

let stored: Map<string, string>;
/**
 * One mock serves the whole file and start doesn't reset it, so the call counts below rely on no
 * other test changing the language.
 */
const restart = vi.fn();

/**
 * The argument more replaces the default as a whole: a caller that passes its own object must
 * repeat isPreview if it wants the preview.
 */
function start(language: string, texts: Record<string, string> = {}, more: Partial<Device> = { isPreview: true }) {
  stored = new Map(Object.entries(texts));
  const storage = { get: (key: string) => stored.get(key) ?? null, set: (key: string, text: string) => void stored.set(key, text), remove: () => {} };
  startHeadless(device({}, { language, storage, restart, ...more }));
  const lan = new lanmanager();
  lan.init();
  return lan;
}

// In 'zh-HK, zh, en' the first entry already counts as spoken, because zhcn begins with zh. It is
// neither zh-cn nor zh-tw, so the wanted code is 'zh', which no language has, and the first one
// offered is taken.
test.each([
  ['zh-TW', {}, 'zhtw'],
  ['en-GB', {}, 'en'],
  ['de', {}, 'zhcn'],
  ['de-DE, de, en-US, en', {}, 'en'],
  ['zh-HK, zh, en', {}, 'zhcn'],
  ['zh-CN', { lanCode: 'en' }, 'en'],
  ['zh-CN', { lanCode: 'fr' }, 'zhcn'],
  // a channel without a choice
  ['en', { lanCode: 'en', qarn_channel: String(SDK_ENUM.Business) }, 'zhcn'],
])('a device in %s with %o plays in %s', (language, texts, code) => {
  expect(start(language, texts).lanCode).toBe(code);
  // The result is stored even when the stored code was refused, so 'fr' is overwritten with
  // 'zhcn'.
  expect(stored.get('lanCode')).toBe(code);
});

test('another language starts the game again', () => {
  const lan = start('en');
  lan.changeLan('en');
  expect(restart).not.toHaveBeenCalled();
  lan.changeLan('zhtw');
  expect(restart).toHaveBeenCalledOnce();
  expect(stored.get('lanCode')).toBe('zhtw');
});

test('the preview plays on the channel that is chosen there, always with account and password', () => {
  start('en', { qarn_channel: String(SDK_ENUM.Ostrel_SQ) });
  expect([configEnum.getChannel(), configEnum.getGameConfig()?.login_type]).toEqual([SDK_ENUM.Ostrel_SQ, 0]);
  start('en', { qarn_channel: String(SDK_ENUM.Vantor_Android) });
  expect(configEnum.getChannel()).toBe(SDK_ENUM.NONE);
});

test('a released game refuses a channel that has no record, and an app’s own channel holds', () => {
  start('en', { qarn_channel: '' });
  configEnum.setChannel(SDK_ENUM.Vantor_Android);
  expect(configEnum.getChannel()).toBe(SDK_ENUM.NONE);
  // The app answers with text, as channelOfApp expects, which turns it into a number.
  start('en', {}, { globals: { nativeApp: { os: 'android', call: () => String(SDK_ENUM.Vantor_Android_DC) } } });
  expect(configEnum.getChannel()).toBe(SDK_ENUM.Vantor_Android_DC);
  configEnum.setChannel(SDK_ENUM.Vantor);
  expect(configEnum.getChannel()).toBe(SDK_ENUM.Vantor_Android_DC);
});
