// The pictures of privilege packs and cards: somebody before his house or his sign, with the left half dark for words.
import privilegepack from '../../tables/privilegepack';
import { at, el, glow, linear, svg } from '../draw/shape';
import { shadow } from '../effects/strokes';
import { pictures } from '../family';
import { hero } from '../figures/hero';
import { personOf } from '../figures/people';
import { type Building, building } from '../land/buildings';
import { lantern } from '../land/landmarks';
import { type HourName, scene } from '../land/scenery';
import { itemIcon, type Material } from '../things/icon';
import type { Picture } from '../types';

/**
 * Paints one wide poster: a scene with its left side darkened, then what stands behind the host,
 * then the host himself in the lower right corner.
 */
function poster(name: string, [w, h]: readonly [number, number], hour: HourName, host: number, behind: string): Picture {
  // Further hills have to be higher to show above the near ones: depth 0.2 gives a height of
  // 141.6, depth 0.5 one of 84.
  const layers = [0.2, 0.5].map(depth => ({ depth, height: 240 * (0.75 - depth * 0.8), count: 5, kind: 'hill' as const, step: 4 }));
  // The shade runs from left to right and ends at 0.72 of the width, which is about x = 498 on a
  // poster of 692.
  const dark = linear(
    [
      [0, '#0b1a22', 0.82],
      [0.5, '#0b1a22', 0.6],
      [0.72, '#0b1a22', 0],
    ],
    'h',
  );
  // The feet of the host, measured from the right and lower edges, so that he keeps his corner in
  // both sizes of poster.
  const [x, y] = [w - 78, h - 20];
  // The shade covers the scene but comes before the lantern, the house or sign and the host, so
  // these stay bright.
  const art =
    scene({ w, h, hour, seed: host, horizon: 0.76, ground: 'stone', layers }) +
    dark.def +
    el('rect', { width: w, height: h, fill: dark.url }) +
    lantern(w - 40, 34, 24, { cord: 60 }) +
    behind +
    shadow(x, y, 44) +
    at(x, y, hero(personOf(String(host))!.look, 'wait', { line: 5, flip: true }), 0.8);
  // The name of the house or sign makes the group, so two posters with the same one would share
  // it.
  return { svg: svg(w, h, art), size: [w, h], scale: 1.5, opaque: true, group: `poster_${name}` };
}

const pack = (house: Building, hour: HourName, host: number) => () =>
  poster(house, [692, 340], hour, host, glow(530, 220, 190, 140, '#ffb85a', 0.55) + at(530, 296, building(house, 1.05)));
/**
 * Like pack, this returns a function, so nothing is painted until the picture is asked for.
 */
const card = (sign: string, material: Material, hour: HourName, host: number) => () =>
  poster(sign, [652, 420], hour, host, glow(420, 220, 190, 190, '#ffd88c', 0.7) + at(420, 220, itemIcon(sign, material, 210)));

/**
 * The paths come from the table, but the drawings are listed by hand. A new bgRes in the table
 * needs its own entry here.
 */
export default pictures({
  draws: [
    [/^ui\/vip\/vip_010$/, pack('hall', 'dusk', 10034)],
    [/^ui\/shenbing\/shenbing_2020$/, pack('cave', 'jade', 10012)],
    [/^ui\/shenbing\/shenbing_2019$/, pack('forge', 'ember', 10002)],
    [/^ui\/petbox\/petbox_066$/, pack('inn', 'night', 10003)],
    [/^ui\/vip\/card_month$/, card('moon', 'water', 'night', 10020)],
    [/^ui\/vip\/card_super$/, card('sun', 'gold', 'dawn', 10028)],
  ],
  paths: privilegepack.rows.map(({ bgRes }) => `ui/${bgRes}`),
});
