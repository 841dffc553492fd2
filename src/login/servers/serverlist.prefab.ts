import type { Button } from '../../engine';
import { prefab } from '../../engine/layout';
import { comp, scroll } from '../../engine/specs';
import { paper, picture, popup, tab, text, well } from '../../widgets/kit';
import type { serverlist } from './serverlist';

const legend = (x: number, lamp: string, words: number) => ({
  [`lamp_${lamp}`]: picture(`ui/login/state_${lamp}`, { box: [x, 1086, 26, 26] }),
  [`text_${lamp}`]: text('soft', { box: [x + 34, 1082, 110, 34], text: words, align: 'left' }),
});

export default prefab<serverlist>('prefab/login/serverlist', {
  ...popup({ box: [20, 170, 680, 970], title: 500353 }),
  tabs: scroll({ box: [40, 226, 176, 836] }),
  ground: well({ box: [226, 220, 454, 848] }),
  servers: scroll({ box: [236, 230, 434, 828] }),

  cell_tab: tab({ box: [40, 226, 176, 62], active: false }),
  cell_server: comp<Button>('Button', {}, paper({ box: [236, 230, 434, 92], active: false })),
  serstate: picture('ui/login/state_normal', { in: 'cell_server', box: [256, 263, 26, 26] }),
  name: text('paper', { in: 'cell_server', box: [296, 240, 250, 40], align: 'left' }),
  fight: picture('ui/login/power', { in: 'cell_server', box: [296, 282, 26, 26] }),
  power: text('paperSoft', { in: 'fight', box: [328, 280, 200, 30], align: 'left' }),
  new: picture('ui/login/new', { in: 'cell_server', box: [590, 232, 66, 34] }),
  text_new: text('tiny', { in: 'new', box: [592, 234, 62, 30], text: 208011, font: 19 }),

  ...legend(66, 'down', 500349),
  ...legend(220, 'normal', 500350),
  ...legend(374, 'hot', 500351),
  ...legend(528, 'full', 500352),
});
