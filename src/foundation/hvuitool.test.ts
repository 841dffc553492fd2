/*
 * Checks what a sprite shows while its picture is late or lost. A headless engine runs on a small
 * index, and spies on the loading make it fail or take longer; running the engine for set times
 * then shows which frame each sprite has.
 */
import { expect, test, vi } from 'vitest';
import { device } from '../../tools/device';
import { Bundle, Node, platform, Sprite, scene, startHeadless } from '../engine';
import type { BundleIndex, FrameEntry } from '../engine/bundle';
import { replaceSpriteFrame } from './hvuitool';
import { resmanager } from './resmanager';

/**
 * Both icons share this area of the sheet, so only the path of a frame tells them apart.
 */
const picture: FrameEntry = { sheet: 0, at: [0, 0, 8, 8], size: [8, 8] };
const index: BundleIndex = {
  ...{ name: 'res', sheets: [{ file: 'a.webp', scale: 1 }], frames: { 'icon/cap': picture, 'icon/boot': picture } },
  ...{ atlases: {}, packs: [], json: {}, audio: {}, fonts: {} },
};

const open = () => {
  const engine = startHeadless(device({ 'res/index.json': JSON.stringify(index) }));
  resmanager.instance.init();
  resmanager.instance.loadBundle('res');
  engine.run(0.1);
  return engine;
};

test('an icon that the line has lost comes when it is back, unless another is wanted by then', () => {
  const engine = open();
  const res = resmanager.instance;
  const line = vi.spyOn(res, 'loadResource').mockImplementation((_kind, _path, done) => done?.(new Error('lost'), null));
  const icons = [new Node(), new Node()].map(node => scene.current.addChild(node).add(Sprite));
  for (const { node } of icons) replaceSpriteFrame(node, 'icon/cap');
  line.mockRestore();
  replaceSpriteFrame(icons[1]!.node, 'icon/boot');
  // Long enough for the lost icon to be asked for again; the second node must keep the boot that
  // it was given since.
  engine.run(6);
  expect(icons.map(({ frame }) => frame?.path)).toEqual(['icon/cap', 'icon/boot']);
});

test.each<[name: string, show: (sprite: Sprite, path: string) => void]>([
  ['a picture', (sprite, path) => void (sprite.path = path)],
  ['an icon', (sprite, path) => replaceSpriteFrame(sprite.node, path)],
])("%s doesn't stand for another that takes long, and leaves no gap for one that comes at once; scenery stays until the next has come", (_, show) => {
  const engine = open();
  const [small, wide] = [100, 720].map(width => {
    const node = scene.current.addChild(new Node());
    node.width = width;
    return node.add(Sprite);
  });
  const change = (path: string) => {
    for (const sprite of [small, wide]) show(sprite, path);
    engine.run(0.05);
    // Taken after 0.05 seconds, when an old picture may still stand; the other two values follow
    // at 0.25 seconds.
    const soon = small.frame?.path;
    engine.run(0.2);
    return [soon, small.frame?.path, wide.frame?.path];
  };
  expect(change('icon/cap')).toEqual(['icon/cap', 'icon/cap', 'icon/cap']);
  const { load } = Bundle.prototype;
  // Delays each load by a second. It is a function, not an arrow, because the real load has to run
  // on the bundle that was asked.
  const line = vi.spyOn(Bundle.prototype, 'load').mockImplementation(function (this: Bundle, ...asked) {
    platform.setTimeout(() => load.apply(this, asked), 1000);
  });
  // The narrow sprite bridges the first moment with the cap and is then empty, while the one 720
  // wide keeps the cap until the boot arrives.
  expect(change('icon/boot')).toEqual(['icon/cap', undefined, 'icon/cap']);
  engine.run(1);
  expect([small.frame?.path, wide.frame?.path]).toEqual(['icon/boot', 'icon/boot']);
  line.mockRestore();
});
