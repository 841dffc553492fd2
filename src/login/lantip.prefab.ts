/*
 * Lays out the language pop-up, with one inactive cell that lantip clones for each language. The
 * tick has to keep the name mark, by which lantip finds it in each clone.
 */
import type { Button } from '../engine';
import { prefab } from '../engine/layout';
import { comp, node } from '../engine/specs';
import { paper, picture, popup, text } from '../widgets/kit';
import type { lantip } from './lantip';

export default prefab<lantip>('prefab/playerinfo/lantip', {
  ...popup({ box: [80, 420, 560, 400], title: 'languageTitle' }),
  node_list: node({ box: [112, 478, 496, 320] }),
  node_cell: comp<Button>('Button', {}, paper({ in: 'node_list', box: [112, 484, 496, 88], active: false })),
  Label: text('paper', { in: 'node_cell', box: [150, 504, 360, 48], font: 29, align: 'left' }),
  mark: picture('ui/kit/tick', { in: 'node_cell', box: [540, 510, 36, 36] }),
});
