// The foes of the Night Run: small versions of the road's people and beasts, and the lantern ghost.
import { C } from '../../../src/rules/colours';
import { range } from '../../world/words';
import { at, group, oval, path, pts, stroke } from '../draw/shape';
import { pictures, piece } from '../family';
import { figure, sheet } from '../figures/cutout';
import { heightOf } from '../figures/hero';
import type { Look } from '../figures/look';
import { personOf } from '../figures/people';
import { lantern } from '../land/landmarks';
import { spinePath } from '../paths';
import type { Skeleton } from '../types';

/**
 * By code: the road foe whose look it takes, its height, and changes to that look. Only the hero wears a straw hat; only dangerous foes have strong colours.
 */
const FOES: Readonly<Record<string, readonly [foe: number, height: number, more?: Partial<Look>]>> = {
  bandit: [10101, 115],
  spearman: [10102, 120, { weapon: 'spear', hat: 'hood', mask: 'cloth' }],
  crab: [10103, 60],
  wolf: [10117, 76, { main: '#7d8794' }],
  brute: [10112, 140],
  archer: [10124, 150, { hat: 'fur', main: '#c8503a' }],
  shieldman: [10120, 155, { weapon: 'umbrella', canopy: '#d8b050' }],
  sorcerer: [10144, 150, { weapon: 'lantern', main: '#7a52b0' }],
  huang: [10105, 230],
  detention: [10110, 230],
  snuff: [10135, 230],
  kunlun: [10143, 300],
};
/** Texture pixels per design pixel. SHARPEST caps the pixels per unit of the figure, or a boss's texture would be huge. */
const SHARP = 2;
const SHARPEST = 1.4;
/** The clip names that the world boss uses, and the moves that play for them. */
const BOSS_MOVES = { move: 'cast', fail: 'die', atk1: 'atk', atk2: 'cast', atk3: 'atk', atk4: 'cast', atk5: 'atk' };

function foe(code: string): Skeleton | undefined {
  if (!(code in FOES)) return undefined;
  const [id, height, more] = FOES[code];
  const look = { ...personOf(String(id))!.look, ...more, size: 1 } as Look;
  const size = height / heightOf(look);
  const whole = figure({ ...look, size });
  return sheet({ ...whole, also: BOSS_MOVES }, Math.min(SHARPEST, Math.round(size * SHARP * 10) / 10));
}

/** The number of frames in each clip of the lantern ghost, at thirty a second. */
const FRAMES: Readonly<Record<string, number>> = { wait: 24, run: 14, die: 12 };

/** One frame of the lantern ghost; t goes from 0 to 1 through the clip. It floats, leans as it runs, and folds up when it dies. */
function runaway(clip: string, t: number) {
  const wave = Math.sin(t * 2 * Math.PI);
  const isOut = clip === 'die';
  const eye = (x: number) => path(isOut ? stroke(pts(`${x - 4},17 ${x},20 ${x + 4},17`), 3, 0.6, 0.6) : oval(x, 18, 3.4, 5.5), C.line);
  const tongue = path(stroke(pts(`8,29 ${11 + wave * 2},38 ${7 - wave * 4},48`), 8, 0.8, 0.3), '#c9577a', { stroke: C.line, 'stroke-width': 1.5 });
  const outline = path(`${oval(0, 22, 32, 26)}M-23 -8h46v60h-46Z`, C.line);
  const body = outline + lantern(0, 0, 48, { colour: '#4f9ad0', cord: 12, shine: 0.1 }) + eye(2) + eye(16) + path(oval(8, 30, 8, 3.5), C.line) + tongue;
  if (isOut) return group(at(48, 22 + 62 * t * t, body, [1 + 0.2 * t, 1 - 0.7 * t], -14 * t), { opacity: 1 - 0.4 * t });
  return at(clip === 'run' ? 54 : 48, 22 + 4 * wave, body, 1, clip === 'run' ? 12 + 5 * Math.cos(t * 2 * Math.PI) : 3 * wave);
}

export default pictures({
  draws: [
    [
      /^ui\/gather\/lantern\/lantern\/(wait|run|die)_(\d\d)$/,
      (clip, n) => piece('nightlantern', 96, 108, runaway(clip, Number(n) / FRAMES[clip]), { scale: 1.5 }),
    ],
  ],
  figure: code => (code.startsWith('night_') ? foe(code.slice('night_'.length)) : undefined),
  paths: [
    ...Object.keys(FOES).map(code => spinePath(`night_${code}`)),
    ...Object.entries(FRAMES).flatMap(([clip, count]) => range(count, 0).map(n => `ui/gather/lantern/lantern/${clip}_${String(n).padStart(2, '0')}`)),
  ],
});
