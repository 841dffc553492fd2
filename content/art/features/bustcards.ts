// Motes of light that rise over the finest cards, and round the seal of the Moon.
import { circle, glow, path } from '../draw/shape';
import { type Layer, moving, type Track } from '../effects/tracks';
import { pictures } from '../family';
import { spinePath } from '../paths';

const MS = 2400;
const RISE = 36;

/** One mote over a tile. Half of the motes fade while the others appear. */
function mote(_: unknown, i: number): Layer {
  const [x, y] = [((i * 37) % 96) - 48, ((i * 53) % 70) - 16];
  const at = (risen: number, a: number) => ({ x, y: y - risen * RISE, a });
  const early: Track = [
    [0, at(0, 0)],
    [MS / 2, at(0.5, 1)],
    [MS, at(1, 0)],
  ];
  const late: Track = [
    [0, at(0.5, 1)],
    [MS / 2 - 1, at(1, 0)],
    [MS / 2, at(0, 0)],
    [MS, at(0.5, 1)],
  ];
  return { art: glow(0, 0, 7, 7, '#f1dcff', 1) + path(circle(0, 0, 1.6), '#ffffff'), box: [16, 16], light: true, track: i % 2 ? early : late };
}

export default pictures({
  moves: { ui_motes: () => moving({ ms: MS, loop: true, events: [], layers: Array.from({ length: 10 }, mote) }, 2) },
  paths: [spinePath('ui_motes')],
});
