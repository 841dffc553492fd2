// Guilds: their emblems, the view above the hall, the three lights of the check-in, and large figures of the raid's bosses.
import { C } from '../../../src/rules/colours';
import { raidFoes } from '../../world/guildraid';
import { at, clip, glow, mix, path, pts, stroke, svg } from '../draw/shape';
import { centred, pictures } from '../family';
import { building } from '../land/buildings';
import { type HourName, motes, scene } from '../land/scenery';
import { numbered, spinePath } from '../paths';
import { itemIcon, plainIcon } from '../things/icon';
import type { Picture } from '../types';

/**
 * Draws the guild emblems, the hall and the check-in lights, and adds the paths of the raid
 * bosses' large figures. Emblems are drawn about their middle; the hall and the lights are small
 * landscapes made by view, which lays a front over hills. The numbers in the paths start at 1 or 2
 * and are brought down to 0 before they index EMBLEMS or LIGHTS.
 */
const EMBLEMS = [
  ['lantern-flame', '#c9452f'],
  ['mountains', '#2f6a68'],
  ['wave-crest', '#3f6fa8'],
] as const;

/**
 * The same shield is painted three times, from the widest edge inwards: the dark stroke reaches 5
 * beyond the outline and the gold one 2, so 3 of the dark stay visible.
 */
function emblem(n: number): Picture {
  const [outline, colour] = EMBLEMS[n];
  const shield = 'M-34 -40H34V22L0 42L-34 22Z';
  return centred(
    'guilds',
    96,
    96,
    path(shield, C.line, { stroke: C.line, 'stroke-width': 10, 'stroke-linejoin': 'round' }) +
      path(shield, C.gold, { stroke: C.gold, 'stroke-width': 4 }) +
      path(shield, colour) +
      clip(shield, path(stroke(pts('-40,30 0,10 40,24'), 30, 0.6, 0.3), C.night, { opacity: 0.3 })) +
      at(0, -6, plainIcon(outline, 50, '#fff0cc', mix(colour, C.night, 0.6))),
  );
}

/** A background of hills at a time of day, with `front` before them. */
function view(w: number, h: number, hour: HourName, seed: number, front: string): Picture {
  // The further ridge is the taller one: at h 184 they measure about 99 and 55. A wider view gets
  // more hills, six at 644 and two at 192.
  const layers = [0.2, 0.5].map(depth => ({ depth, height: h * (0.7 - depth * 0.8), count: Math.ceil(w / 110), kind: 'hill' as const, step: 4 }));
  const land = scene({ w, h, hour, seed, horizon: 0.78, ground: 'stone', layers });
  return { svg: svg(w, h, land + front), size: [w, h], scale: 1.5, group: 'guild_views' };
}

const dim = (w: number, h: number) => path(`M0 0H${w}V${h}H0Z`, C.night, { opacity: 0.42 });
/**
 * dim comes first, so that it darkens the hills but neither the glow nor the hall.
 */
const hall = () => view(644, 184, 'night', 7, dim(644, 184) + glow(116, 130, 150, 110, '#ffc860', 0.35) + at(116, 172, building('hall', 0.82)));

/** The three levels of the check-in: the larger the donation, the brighter the light. */
const LIGHTS = [
  ['candle-light', 'paper', 'night'],
  ['asian-lantern', 'blood', 'dusk'],
  ['campfire', 'gold', 'ember'],
] as const;
/**
 * n runs from 0 to 2 and enlarges everything that shines: the glow's radius is 70, 92, 114, the
 * motes number 5, 14, 23 and the icon measures 96, 108, 120.
 */
function light(n: number): Picture {
  const [outline, material, hour] = LIGHTS[n];
  const shine = glow(96, 88, 70 + 22 * n, 70 + 22 * n, '#ffc860', 0.65) + motes(192, 150, 5 + 9 * n, '#ffe3a0', n + 1, 2.4);
  return view(192, 170, hour, 20 + n, dim(192, 170) + shine + at(96, 92, itemIcon(outline, material, 96 + 12 * n)));
}

/**
 * Two families of paths share the emblems with numbers one apart: common7_002 under common and
 * common7_001 under common7 are both emblem 0.
 */
export default pictures({
  draws: [
    [/^ui\/common\/common7_00([2-4])$/, n => emblem(Number(n) - 2)],
    [/^ui\/common7\/common7_00([1-3])$/, n => emblem(Number(n) - 1)],
    [/^ui\/guild\/hall$/, hall],
    [/^ui\/guild\/light_([1-3])$/, n => light(Number(n) - 1)],
  ],
  paths: [
    ...numbered('ui/common7/common7_00', 1, 3),
    ...numbered('ui/common/common7_00', 2, 4),
    ...numbered('ui/guild/light_', 1, 3),
    ...raidFoes.map(({ petID }) => spinePath(`pet_${petID}_large`)),
  ],
});
