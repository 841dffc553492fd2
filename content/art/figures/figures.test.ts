/*
 * Holds the figures to rules that one picture alone would not reveal: distinct looks, one strike
 * per attack, soles on the ground, narrow packs, and no overlap on the texture. The checks read
 * looks, clips and solved joints; only the last one needs finished textures. Three of them gather
 * offenders and compare with an empty list, so a failure shows which they are.
 */
import { expect, test } from 'vitest';
import { solve } from '../../../src/engine/rig';
import { foes } from '../../world/foes';
import { heroes } from '../../world/heroes';
import { skeleton } from '../index';
import { limbs, spanOf } from './hero';
import { clip, poseAt } from './moves';

const all = [...heroes, ...foes];

// A beast is compared by its kind alone, so two entries of one kind fail whatever their colours.
test('no two heroes or foes can be taken for each other', () => {
  // what one sees from afar: the outline, and the colours of the largest parts
  const seen = all.map(({ look }) =>
    look.beast ? look.beast : [look.hat, look.front, look.back, look.weapon, look.cape, look.pack, look.beard, look.mask, look.size, look.main].join(),
  );
  expect(seen.filter((one, at) => seen.indexOf(one) !== at)).toEqual([]);
});

test('every blow and every cast lands exactly once, while it is played', () => {
  for (const { look, name } of all)
    for (const move of ['atk', 'cast'] as const) {
      const { ms, events = [] } = clip(move, look);
      expect(
        events.map(([at, event]) => [event, at > 0 && at < ms]),
        `${name[1]}, ${move}`,
      ).toEqual([['attack', true]]);
    }
});

// Beasts are left out because the 11 holds for a person's shoe; the wolf's foot joint, for one,
// sits at the top of a foreleg. Only the lower sole counts, so one foot may be raised.
test('who waits stands on the ground, and nobody sinks into it', () => {
  for (const { look, name } of all) {
    if (look.beast) continue;
    for (const ms of [0, 450, 900]) {
      const at = solve(limbs(look), poseAt('wait', ms, look));
      // a sole lies 11 below its ankle
      const soles = ['footN', 'footF'].map(foot => at[foot][5] + 11);
      expect(Math.max(...soles), `${name[1]} at ${ms}`).toBeGreaterThan(-4);
      expect(Math.max(...soles), `${name[1]} at ${ms}`).toBeLessThan(6);
    }
  }
});

test('what a dancing hero carries on his back hides nobody beside him', () => {
  const wide = heroes.filter(({ look }) => {
    const [left, , right] = spanOf(look, 'win', ['pack0', 'pack1', 'pack2', 'pack3']);
    return right - left > 200;
  });
  expect(wide.map(({ name }) => name[1])).toEqual([]);
});

test.each(['pet_10001', 'pet_10118_large', 'eft_burn', 'state_stun', 'ui_select'])('the pictures of %s lie on its texture, side by side', code => {
  const { size, figure } = skeleton(code)!;
  // sheet gives equal pictures one shared place. Keying by place counts it once; otherwise it
  // would seem to overlap itself.
  const places = new Map<string, readonly [x: number, y: number, w: number, h: number]>();
  for (const { looks } of figure.pieces)
    for (const { w, h, ink, art } of Object.values(looks))
      for (const place of [ink, art]) if (place) places.set(place.join(), [...place, w * figure.scale, h * figure.scale]);
  const boxes = [...places.values()];
  for (const [x, y, w, h] of boxes) expect(x >= 0 && y >= 0 && x + w <= size[0] && y + h <= size[1]).toBe(true);
  const touching = boxes.filter(([x, y, w, h], i) => boxes.some(([a, b, c, d], j) => j < i && x < a + c && a < x + w && y < b + d && b < y + h));
  expect(touching).toEqual([]);
});
