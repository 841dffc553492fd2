/*
 * Draws some letters of a real font before and after heavier() and compares the edges of their
 * ink, which must move outwards by about the same distance on all four sides while the set width
 * stays.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import subsetFont from 'subset-font';
import { expect, test } from 'vitest';
import { heavier } from './heavier';

/**
 * One pixel is a thousandth of the letters' size here, so the 15 thousandths given to heavier()
 * show as about 15 pixels, between the limits of 10 and 20.
 */
const SIZE = 1000;
const pen = createCanvas(1200, 1200).getContext('2d');

/** How wide a letter is set, and the first and last column and row that have ink. */
function measure(font: string, letter: string) {
  pen.clearRect(0, 0, 1200, 1200);
  pen.font = `${SIZE}px ${font}`;
  pen.fillText(letter, 100, 900);
  const { data } = pen.getImageData(0, 0, 1200, 1200);
  const box = { left: 1200, right: 0, top: 1200, bottom: 0 };
  for (let y = 0; y < 1200; y++)
    for (let x = 0; x < 1200; x++) {
      // Pixels of an edge that are less than half covered don't count as ink.
      if (data[4 * (1200 * y + x) + 3] < 128) continue;
      box.left = Math.min(box.left, x);
      box.right = Math.max(box.right, x);
      box.top = Math.min(box.top, y);
      box.bottom = Math.max(box.bottom, y);
    }
  return { ...box, width: pen.measureText(letter).width };
}

test('letters reach further on all sides, and stand where they stood', async () => {
  const file = createRequire(import.meta.url).resolve('@fontsource/lxgw-wenkai/files/lxgw-wenkai-latin-700-normal.woff2');
  const letters = '十回礁gB8é';
  const thin = await subsetFont(readFileSync(file), letters, { targetFormat: 'sfnt' });
  GlobalFonts.register(Buffer.from(thin), 'light');
  // The second cut is needed for the checksums, which heavier() leaves out.
  GlobalFonts.register(Buffer.from(await subsetFont(heavier(thin, 15), letters, { targetFormat: 'sfnt' })), 'heavy');
  for (const letter of letters) {
    const [before, after] = [measure('light', letter), measure('heavy', letter)];
    expect(after.width).toBe(before.width);
    // Rows count downwards, so each difference is positive when that edge has moved outwards.
    const further = [before.left - after.left, after.right - before.right, before.top - after.top, after.bottom - before.bottom];
    expect(Math.min(...further), letter).toBeGreaterThan(10);
    expect(Math.max(...further), letter).toBeLessThan(20);
  }
});
