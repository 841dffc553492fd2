import { expect, test } from 'vitest';
import item from '../../tables/item';
import { picture } from '..';

test('every item has a picture of its own', () => {
  // gradients and clips are numbered as they are drawn
  const looks = item.rows.map(({ code }) => picture(`icon/item/${code}`)?.svg.replace(/id="[^"]+"|url\(#[^)]+\)/g, ''));
  expect(item.rows.filter((_, i) => !looks[i] || looks.indexOf(looks[i]) < i).map(({ ID }) => ID)).toEqual([]);
});
