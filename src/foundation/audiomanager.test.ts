import { expect, test, vi } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import type { AudioClip, AudioSource } from '../engine';
import { AudioConfig } from './audioconfig';
import { audiomanager } from './audiomanager';
import { resmanager } from './resmanager';

test('a tap clicks, unless it makes a sound of its own', () => {
  engineOn({});
  const audio = new audiomanager();
  audio.setEffectSoundIsOpen(false);
  const played = vi.spyOn(audio, 'playEffect');
  audio.heard(() => {});
  audio.heard(() => audio.playUIWarningEffect());
  expect(played.mock.calls.flat()).toEqual([AudioConfig.UI_DIANJI_1, AudioConfig.UI_Warning]);
});

test('a sound that comes late is not played, nor a voice over a newer one', () => {
  const engine = engineOn({});
  const audio = new audiomanager();
  const heard: string[] = [];
  const source = { isValid: true, stop() {}, play: () => heard.push(source.clip), clip: '', playOneShot: (clip: string) => heard.push(clip) };
  audio.setEffectSound(source as unknown as AudioSource);
  const arrive: Record<string, () => void> = {};
  vi.spyOn(resmanager.instance, 'loadResource').mockImplementation((_kind, path, done) => {
    arrive[path!] = () => done!(null, path as unknown as AudioClip as never);
  });
  audio.playEffect('click');
  audio.playPetSay('first words');
  audio.playPetSay('next words');
  arrive['next words']();
  arrive['first words']();
  engine.run(2);
  arrive.click();
  audio.playEffect('click');
  arrive.click();
  audio.playPetSay('last words');
  audio.stopPetSay();
  arrive['last words']();
  expect(heard).toEqual(['next words', 'click']);
});
