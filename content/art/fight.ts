// Small pictures of the battle screen: energy under the bars of fighters, places of the camp halo that nobody has lit.
import { C } from '../../src/rules/colours';
import { centred, type Family } from './family';
import { circle, glow, path } from './shape';

const PIP = 'M-8.5 -2.5H8.5L5.5 2.5H-11.5Z';
const pip = (fill: string) => centred('fight', 24, 9, path(PIP, fill, { stroke: C.line, 'stroke-width': 2, 'stroke-linejoin': 'round' }));
const PICTURES: Readonly<Record<string, () => ReturnType<typeof pip>>> = {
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

export const FIGHT: readonly Family[] = [[/^ui\/battle\/(\w+)$/, name => PICTURES[name]?.()]];
