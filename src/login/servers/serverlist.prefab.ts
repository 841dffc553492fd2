/*
 * Lays out the server pop-up: tabs in a column at the left, the servers of the chosen tab at the
 * right, and below them a legend for the four lamps.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { picture, popup, text, type Words, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { serverlist } from './serverlist';

/**
 * The name is used twice: 'hot' gives the keys lamp_hot and text_hot as well as the picture
 * state_hot. The text starts 8 after the lamp, since 34 - 26 = 8.
 */
const legend = (x: number, lamp: string, words: Words) => ({
  [`lamp_${lamp}`]: picture(`ui/login/state_${lamp}`, { in: 'node_legend', box: [x, 1086, 26, 26] }),
  [`text_${lamp}`]: text('soft', { in: 'node_legend', box: [x + 34, 1082, 110, 34], text: words, align: 'left' }),
});

/**
 * Each legend entry is 144 wide and they start 154 apart; the last one ends at 528 + 34 + 110 =
 * 672, inside node_legend, which ends at 680.
 */
export default prefab<serverlist>('prefab/login/serverlist', {
  ...popup({ box: [20, 170, 680, 970], title: 'chooseServer' }),
  tabs: list('prefab/login/sidetab', { box: [40, 222, 176, 840], gap: 8 }),
  ground: well({ box: [226, 220, 454, 848] }),
  servers: list('prefab/login/servercell', { box: [236, 226, 434, 832], gap: 8 }),

  node_legend: node({ box: [40, 1076, 640, 46] }),
  ...legend(66, 'down', 'serverDown'),
  ...legend(220, 'normal', 'serverNormal'),
  ...legend(374, 'hot', 'serverBusy'),
  ...legend(528, 'full', 'serverFull'),
});
