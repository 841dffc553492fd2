// Small pictures of the battle screen: the energy under fighters' bars, and the unlit places of the camp halo.
import { C } from '../../../src/rules/colours';
import activeskill from '../../tables/activeskill';
import battleres from '../../tables/battleres';
import { circle, glow, path, pts, stroke } from '../draw/shape';
import { splash } from '../effects/strokes';
import { centred, pictures } from '../family';
import { named, spinePath } from '../paths';
import type { Picture } from '../types';

const PIP = 'M-8.5 -2.5H8.5L5.5 2.5H-11.5Z';
const pip = (fill: string) => centred('fight', 24, 9, path(PIP, fill, { stroke: C.line, 'stroke-width': 2, 'stroke-linejoin': 'round' }));
/** The band behind the hero and the name of his Ultimate. Its middle is that of a band from y 80 to 280. */
const skillband = () => {
  const dry = [-50, -30, -8, 16, 40].map((y, i) => stroke(pts(`420,${186 + y} 600,${176 + y} ${(i % 2 ? 770 : 806) - i * 9},${162 + y}`), 24, 0.8, 0, 0.4));
  const ink = path(stroke(pts('-60,196 180,182 420,186 700,170'), 136, 0.9, 0.76, 0.4) + dry.join(''), C.night, { opacity: 0.95 });
  const edges = path(stroke(pts('-20,256 300,246 560,232 760,214'), 8, 0.2, 0, 0.3) + stroke(pts('250,122 460,122 750,104'), 6, 0, 0, 0.5), C.amber);
  return centred('skillband', 840, 210, `<g transform="translate(-360 -180)">${ink}${edges}${splash(640, 176, 76, C.ember, 9, 12)}</g>`);
};
const PICTURES: Readonly<Record<string, () => Picture>> = {
  skillband,
  pip: () => pip('#0a181e'),
  pip_on: () => pip('#efb23e'),
  pips_full: () =>
    centred(
      'fight',
      108,
      24,
      glow(0, 0, 52, 11, '#ffd25e', 0.75) + [-30, -10, 10, 30].map(x => path(PIP, '#fff0a8', { transform: `translate(${x + 1.5} 0)` })).join(''),
    ),
  halo_none: () => centred('fight', 34, 34, path(circle(0, 0, 13), '#0a181e', { stroke: C.goldLo, 'stroke-width': 2 })),
};

export default pictures({
  draws: [[/^ui\/battle\/(\w+)$/, name => PICTURES[name]?.()]],
  paths: [
    ...named(activeskill, ['processEftRes', 'topHurtEftRes', 'btmHurtEftRes', 'allyTopHurtEftRes', 'allyBtmHurtEftRes'], spinePath),
    ...named(battleres, ['topEftRes', 'btmEftRes'], spinePath),
  ],
});
