import { expect, test, vi } from 'vitest';
import { device } from '../../tools/device';
import { Node, Sprite, scene, startHeadless } from '../engine';
import type { BundleIndex, FrameEntry } from '../engine/bundle';
import { replaceSpriteFrame } from './hvuitool';
import { resmanager } from './resmanager';

const picture: FrameEntry = { sheet: 0, at: [0, 0, 8, 8], size: [8, 8] };
const index: BundleIndex = {
  ...{ name: 'res', sheets: [{ file: 'a.webp', scale: 1 }], frames: { 'icon/cap': picture, 'icon/boot': picture } },
  ...{ atlases: {}, packs: [], json: {}, audio: {}, fonts: {} },
};

test('an icon that the line has lost comes when it is back, unless another is wanted by then', () => {
  const engine = startHeadless(device({ 'res/index.json': JSON.stringify(index) }));
  const res = resmanager.instance;
  res.init();
  res.loadBundle('res');
  engine.run(0.1);
  const line = vi.spyOn(res, 'loadResource').mockImplementation((_kind, _path, done) => done?.(new Error('lost'), null));
  const icons = [new Node(), new Node()].map(node => scene.current.addChild(node).add(Sprite));
  for (const { node } of icons) replaceSpriteFrame(node, 'icon/cap');
  line.mockRestore();
  replaceSpriteFrame(icons[1]!.node, 'icon/boot');
  engine.run(6);
  expect(icons.map(({ frame }) => frame?.path)).toEqual(['icon/cap', 'icon/boot']);
});
