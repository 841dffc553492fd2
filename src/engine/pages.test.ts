/*
 * Takes 5000 spots of random size from a fixed seed, so that a failure repeats, and checks each
 * against the page's edges and all spots still held.
 */
import { expect, test } from 'vitest';
import { seeded } from '../rules/chance';
import { giveSpot, type Spot, takeSpot } from './pages';

test('texts of all sizes come and go: none lies on another, and the room of those that have gone serves any other', () => {
  const random = seeded(7);
  const spots = new Set<Spot>();
  const makeRoom = () => {
    // A Set keeps insertion order, so the 20 newest spots stay.
    for (const spot of [...spots].slice(0, -20)) {
      spots.delete(spot);
      giveSpot(spot);
    }
  };
  const pages = new Set<Spot['page']>();
  for (let i = 0; i < 5000; i++) {
    // The fourth power keeps most heights low: 0.5 gives 10 + 25 = 35 pixels.
    const spot = takeSpot(10 + Math.ceil(random() * 300), 10 + Math.ceil(random() ** 4 * 400), makeRoom);
    const { x, y, w, h, page } = spot;
    const isFree = [...spots].every(other => other.page !== page || other.x >= x + w || x >= other.x + other.w || other.y >= y + h || y >= other.y + other.h);
    expect([isFree, x + w <= page.width, y + h <= page.height], `text ${i}`).toEqual([true, true, true]);
    spots.add(spot);
    pages.add(page);
  }
  expect(pages.size).toBeLessThanOrEqual(2);
});
