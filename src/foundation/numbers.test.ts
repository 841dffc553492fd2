/*
 * Checks the English way of writing numbers through commontool, with the language pinned to 'en'.
 */
import { expect, test, vi } from 'vitest';
import { commontool } from './commontool';
import { lanmanager } from './lanmanager';

const { instance: tool } = commontool;
// Must stand before the table below, whose calls run while the array is built. There 999,990,000
// rounds up to 1.0B, and 125.4M loses its decimal because three digits stand before the point.
vi.spyOn(lanmanager.instance, 'lanCode', 'get').mockReturnValue('en');

test.each([
  [tool.intToString(599_121), '599,121'],
  [tool.intToString(30_060_000), '30.1M'],
  [tool.intToString(125_400_000), '125M'],
  [tool.intToString(999_990_000), '1.0B'],
  [tool.intOnTile(12_345), '12.3K'],
  [tool.intInFull(-8_754_085), '-8,754,085'],
])('English writes %s as %s', (written, expected) => expect(written).toBe(expected));
