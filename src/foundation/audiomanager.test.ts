/*
 * Checks which sounds audiomanager plays and when. The first test spies on the calls, the second
 * delivers each clip by hand in an order of its choosing, and the last lets the engine load tracks
 * and looks at what stays in memory.
 */
import { expect, test, vi } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { type AudioClip, AudioSource, assets, Node, scene } from '../engine';
import { AudioConfig } from './audioconfig';
import { audiomanager } from './audiomanager';
import { resmanager } from './resmanager';

test('a tap clicks, unless it makes a sound of its own', () => {
  engineOn({});
  const audio = new audiomanager();
  // playEffect counts a request before it looks at this switch, so heard() still works with
  // effects off and nothing is loaded.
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
  // Voices set clip and then call play(), effects go through playOneShot; both end up in one list,
  // in order.
  const source = { isValid: true, stop() {}, play: () => heard.push(source.clip), clip: '', playOneShot: (clip: string) => heard.push(clip) };
  audio.setEffectSound(source as unknown as AudioSource);
  const arrive: Record<string, () => void> = {};
  const loading = vi.spyOn(resmanager.instance, 'loadResource').mockImplementation((_kind, path, done) => {
    arrive[path!] = () => done!(null, path as unknown as AudioClip as never);
  });
  audio.playEffect('click');
  audio.playPetSay('first words');
  audio.playPetSay('next words');
  arrive['next words']();
  arrive['first words']();
  // Two seconds exceed the limit of 1000 ms, so the first click is dropped; the second arrives at
  // once and is heard.
  engine.run(2);
  arrive.click();
  audio.playEffect('click');
  arrive.click();
  audio.playPetSay('last words');
  audio.stopPetSay();
  arrive['last words']();
  expect(heard).toEqual(['next words', 'click']);
  // The loader is a shared instance, and the next test needs its real loadResource.
  loading.mockRestore();
});

test('the old track plays until the new one has come, and is let go of then', () => {
  const tracks = ['audio/inn', 'audio/road'];
  const engine = engineOn({ res: { AudioClip: { 'audio/inn': 60, 'audio/road': 60 } } });
  resmanager.instance.init();
  resmanager.instance.loadBundle('res');
  engine.run(0.1);
  const loaded = () => tracks.filter(path => assets.find('AudioClip', path)?.get('AudioClip', path));
  const source = scene.current.addChild(new Node('music')).add(AudioSource);
  const audio = new audiomanager();
  audio.setBgAudioSound(source);
  audio.playBgMusic(0, 'audio/inn');
  engine.run(2);
  expect([source.playing, loaded()]).toEqual([true, ['audio/inn']]);

  // a short look at another screen doesn't begin the music again
  audio.playBgMusic(0, 'audio/road');
  // The inn track is still on the source and playing, so it isn't restarted: its time runs on.
  audio.playBgMusic(0, 'audio/inn');
  const { time } = source;
  engine.run(2);
  expect([source.time > time, loaded()]).toEqual([true, ['audio/inn']]);

  audio.playBgMusic(0, 'audio/road');
  // The source keeps its old clip until the new one is loaded.
  expect(source.playing).toBe(true);
  engine.run(2);
  expect([source.clip?.path, source.playing, loaded()]).toEqual(['audio/road', true, ['audio/road']]);
});
