import { prefab } from '../engine/layout';
import { node, progress, spine, sprite } from '../engine/specs';
import { bar, inkPlate, mark, picture, text } from '../widgets/kit';
import type { battlesoldier } from './battlesoldier';

/** Energy stands under the bar in four slanted pieces. */
const pip = (i: number, name: string) => picture(`ui/battle/${name}`, { in: 'node_hp', at: [-21 + 20 * i, 187], size: [24, 9] });

/** A fighter's layout, feet at (0, 0). The bars above the head are 184 over the feet, whatever the hat. */
export default prefab<battlesoldier>('prefab/battle/soldier/battlesoldier', {
  shadow: mark('shadow', { size: [110, 26], at: [0, 2] }),
  node_btmEft: node(),
  node_holy: node(),
  figure: spine(''),
  node_msg: node(),
  img_name: inkPlate({ in: 'node_msg', at: [8, 217], size: [150, 26], deep: true }),
  node_hp: node({ in: 'node_msg' }),
  bar_shield: bar('shield', { in: 'node_hp', at: [9, 198], size: [94, 14] }),
  bar_hp: progress({ in: 'node_hp', at: [9, 198], size: [94, 14], inner: { fill: sprite('ui/kit/bar_hp', { type: 'sliced', size: [90, 10] }) } }),
  pip_1: pip(0, 'pip'),
  pip_2: pip(1, 'pip'),
  pip_3: pip(2, 'pip'),
  pip_4: pip(3, 'pip'),
  sp_power_1: pip(0, 'pip_on'),
  sp_power_2: pip(1, 'pip_on'),
  sp_power_3: pip(2, 'pip_on'),
  sp_power_4: pip(3, 'pip_on'),
  sp_maxPower: picture('ui/battle/pips_full', { in: 'node_hp', at: [9, 187], size: [108, 24] }),
  img_camp: picture('', { in: 'node_hp', at: [-42, 199], size: [30, 30] }),
  label_name: text('fine', { in: 'node_msg', at: [8, 216], size: [180, 26], font: 18 }),
  node_topEft: node(),
});
