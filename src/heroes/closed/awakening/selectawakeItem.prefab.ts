/*
 * Lays out the popup for filling one awakening slot: a grid of four columns, a notice for when it
 * is empty, a count and a button.
 */
import { prefab } from '../../../engine/layout';
import { thingGrid } from '../../../growth/pieces/parts';
import { button, popup, text, well } from '../../../widgets/kit';
import { nothing } from '../../../widgets/pieces';
import type { selectawakeItem } from './selectawakeItem';

/**
 * The popup's parts are spread first, so a part named again below would replace them.
 */
export default prefab<selectawakeItem>('prefab/team/selectawakeItem', {
  ...popup({ box: [60, 260, 600, 760], title: 'awakeningItemPreview' }),
  ground: well({ box: [88, 320, 544, 510] }),
  grid: thingGrid({ box: [104, 328, 512, 494], columns: 4 }),
  node_nobody: nothing('notEnoughToAwaken', { box: [110, 450, 500, 240] }),
  text_count: text('body', { box: [110, 846, 500, 40] }),
  btn_ok: button('primary', { box: [230, 904, 260, 84], text: 'okChoice' }),
});
