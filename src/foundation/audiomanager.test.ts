import { expect, test, vi } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { AudioConfig } from './audioconfig';
import { audiomanager } from './audiomanager';

test('a tap clicks, unless it makes a sound of its own', () => {
  engineOn({});
  const audio = new audiomanager();
  audio.setEffectSoundIsOpen(false);
  const played = vi.spyOn(audio, 'playEffect');
  audio.heard(() => {});
  audio.heard(() => audio.playUIWarningEffect());
  expect(played.mock.calls.flat()).toEqual([AudioConfig.UI_DIANJI_1, AudioConfig.UI_Warning]);
});
