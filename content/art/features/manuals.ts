// Chi: its beads, and an aura for each quality.
import { QUALITIES } from '../../../src/rules/colours';
import gongfa from '../../tables/gongfa';
import { range } from '../../world/words';
import { circle, glow, path, pts, stroke } from '../draw/shape';
import { breathing, type Layer, moving } from '../effects/tracks';
import { pictures } from '../family';
import { iconPath, named, spinePath } from '../paths';

const ROUND = 3000;

/** The aura of a Chi: wisps that rise from the feet and fade. A higher quality has more of them. */
function aura(quality: number) {
  const { main, hi } = QUALITIES[quality];
  const art = glow(0, 0, 16, 30, main, 0.4) + path(stroke(pts('0,22 -4,4 3,-10 0,-24'), 7, 0.2, 0), hi) + path(circle(5, -28, 2), hi);
  const count = 4 + quality;
  const wisps = range(count, 0).map((i): Layer => {
    const x = (i % 2 ? 1 : -1) * (42 + ((13 * i) % 30));
    const at = (height: number) => ({ x, y: -10 - 130 * height, a: Math.sin(Math.PI * height) });
    // each wisp is at another height when the loop begins, and starts over when it reaches the top
    const begun = (i + 0.5) / count;
    const top = ROUND * (1 - begun);
    const rise = (from: number, to: number, ms: number) =>
      range(4, 0).map(k => [ms + (k / 3) * (to - from) * (ROUND - 2), at(from + (k / 3) * (to - from))] as const);
    return { art, box: [36, 64], light: true, track: [...rise(begun, 1, 0), ...rise(0, begun, top)] };
  });
  const halo: Layer = { art: glow(0, 0, 86, 110, main, 0.35), box: [176, 224], light: true, track: breathing(ROUND, { y: -70, a: 0.5 }, { y: -70, a: 0.9 }) };
  return moving({ ms: ROUND, loop: true, events: [], layers: [halo, ...wisps] });
}

export default pictures({
  moves: Object.fromEntries(range(8).map(quality => [`aura_chi_${quality}`, () => aura(quality)])),
  paths: [...named(gongfa, ['code'], iconPath), ...named(gongfa, ['spine'], spinePath)],
});
