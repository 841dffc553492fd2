/*
 * Checks that drawSharedPose keeps poses by clip, skin and beat, and lends the same arrays to
 * every list that shows one. Each test loads its own data, but all use the one clip slide, so the
 * cache lives on from test to test.
 */
import { expect, test } from 'vitest';
import { SkeletonData, type SpriteFrame } from './assets';
import { Texture, TextureSource } from './pixi';
import { drawPose, drawSharedPose } from './poses';
import { Quads } from './quads';
import type { Clip } from './rig';

/** One piece, which goes a unit to the right with every beat. */
const slide: Clip = {
  ms: 1000,
  keys: [
    [0, { joints: {} }],
    [1000, { joints: { body: [0, 30, 0, 1, 1] } }, 'line'],
  ],
};
/**
 * The piece has no ink, so a pose is a single quad: positions[0] is its left edge, positions[2]
 * its right.
 */
function loaded() {
  const data = new SkeletonData('SkeletonData', 'spine/x/x', 'x');
  const own = { x: 0, y: 0, w: 8, h: 8, art: [0, 0] as const };
  const pieces = [{ name: 'body', joint: 'body', show: 'own', looks: { own, wide: { ...own, w: 16 } } }];
  data.figure = { size: 1, top: 8, line: [0, 0], scale: 1, joints: [{ name: 'body', x: 0, y: 0 }], pieces, clips: { slide } };
  data.frame = {
    entry: { at: [0, 0, 8, 8] },
    sheet: { texture: new Texture({ source: new TextureSource({ width: 8, height: 8 }) }) },
  } as unknown as SpriteFrame;
  return data;
}

test('a crowd shares its poses, and who leaves it spoils none', () => {
  const [data, first, second] = [loaded(), new Quads(), new Quads()];
  for (const quads of [first, second]) drawSharedPose(quads, data, slide, 12);
  expect(second.positions).toBe(first.positions);
  // The list only borrows the shared arrays, so begin() must allocate new ones, or this would move
  // the second figure too.
  drawPose(first, data, { joints: {} });
  expect(first.positions[0]).toBe(0);
  drawSharedPose(first, data, slide, 20);
  // Beat 12 is at 400 ms, and 0.4 of the way to 30 is 12.
  expect([first.positions[0], second.positions[0]]).toEqual([20, 12]);
});

test('each skin has its own shared poses', () => {
  const [data, plain, wide] = [loaded(), new Quads(), new Quads()];
  drawSharedPose(plain, data, slide, 0);
  drawSharedPose(wide, data, slide, 0, 'wide');
  expect([plain.positions[2], wide.positions[2]]).toEqual([8, 16]);
});

// Both figures use the same clip, skin and beat, so only the texture tells the cached pose is
// stale.
test('a figure that is loaded again is not drawn from its old texture', () => {
  const [old, again, quads] = [loaded(), loaded(), new Quads()];
  drawSharedPose(quads, old, slide, 3);
  drawSharedPose(quads, again, slide, 3);
  expect(quads.texture).toBe(again.frame!.sheet.texture);
});
