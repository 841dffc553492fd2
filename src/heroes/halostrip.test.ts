/*
 * Checks, in a headless engine with a tiny made-up bundle, that lightLamps keeps the old picture
 * while the next one is loading.
 */
import { expect, test, vi } from 'vitest';
import { device } from '../../tools/device';
import { Bundle, Node, platform, Sprite, scene, startHeadless } from '../engine';
import type { BundleIndex, FrameEntry } from '../engine/bundle';
import { resmanager } from '../foundation/resmanager';
import { lightLamps } from './halostrip';

const DARK = 'ui/battle/halo_none';
const picture: FrameEntry = { sheet: 0, at: [0, 0, 8, 8], size: [8, 8] };
const index: BundleIndex = {
  ...{ name: 'res', sheets: [{ file: 'a.webp', scale: 1 }], frames: { [DARK]: picture, 'ui/team/team_053': picture } },
  ...{ atlases: {}, packs: [], json: {}, audio: {}, fonts: {} },
};

test('a lamp stays dark until the sign that lights it has arrived', () => {
  const engine = startHeadless(device({ 'res/index.json': JSON.stringify(index) }));
  resmanager.instance.init();
  resmanager.instance.loadBundle('res');
  engine.run(0.1);
  const lamps = [1, 2].map(() => scene.current.addChild(new Node()).add(Sprite));
  const shown = () => lamps.map(({ frame }) => frame?.path);
  // With no halo both lamps get the dark picture, and the run lets it arrive before loading is
  // slowed down.
  lightLamps(lamps, { haloID: 0, haloList: {} });
  engine.run(0.1);
  // Taken before the spy replaces it, so that the delayed call reaches the real load.
  const { load } = Bundle.prototype;
  vi.spyOn(Bundle.prototype, 'load').mockImplementation(function (this: Bundle, ...asked) {
    platform.setTimeout(() => load.apply(this, asked), 1000);
  });
  lightLamps(lamps, { haloID: 1, haloList: { 2: 1 } });
  // Half a second is less than the delay of 1000 ms; the further second below goes past it.
  engine.run(0.5);
  expect(shown()).toEqual([DARK, DARK]);
  engine.run(1);
  expect(shown()).toEqual(['ui/team/team_053', DARK]);
});
