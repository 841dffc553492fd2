/*
 * Fits windows of several sizes and checks the visible width and the filled edges. Both tests work
 * on the one shared screen, so the first ends by taking its wider limit back.
 */
import { expect, test } from 'vitest';
import { screen } from './screen';

test.each([
  ['a phone', 390, 844, 720],
  ['a tablet', 768, 1024, 960],
  ['a desk', 1920, 1080, 1024],
])('a widened screen fills %s up to its limit, until it is narrow again', (_, width, height, seen) => {
  screen.fit(width, height, 1);
  const { scale } = screen;
  screen.widen(1024);
  expect([screen.width, screen.scale]).toEqual([seen, scale]);
  screen.widen();
  expect(screen.width).toBe(720);
});

test.each([
  [320, 568],
  [375, 667],
  [411, 731],
  [430, 932],
])('a phone of %i by %i is filled to its edges', (width, height) => {
  // The 0.001 allows for rounding when a size is divided by the scale and multiplied again.
  screen.fit(width, height, 1);
  expect(screen.width * screen.scale).toBeGreaterThan(width - 0.001);
  expect(screen.height * screen.scale).toBeGreaterThan(height - 0.001);
});
