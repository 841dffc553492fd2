/*
 * Stacks the two draw sections on one screen, from 116 to 678 and from 704 to 1266, with a gap of
 * 26 between them.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { scene } from '../../widgets/kit';
import { titleBar } from '../../widgets/pieces';
import type { itemdrawsection } from './itemdrawsection';
import type { itemsummonview } from './itemsummonview';

/**
 * The size repeats that of the itemdrawsection layout and must change with it.
 */
const section = (y: number) => use<itemdrawsection>('prefab/summon/itemdrawsection', { box: [0, y, 720, 562] });

export default prefab<itemsummonview>('prefab/summon/itemsummonview', {
  scenery: scene('night'),
  node_holy: section(116),
  node_treasure: section(704),
  node_top: titleBar(),
});
