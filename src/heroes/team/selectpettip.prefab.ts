import { prefab } from '../../engine/layout';
import { paper, popup, text, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import { campTabs, heroSummary } from '../pieces/parts';
import type { selectpettip } from './selectpettip';

export default prefab<selectpettip>('prefab/team/selectpettip', {
  ...popup({ box: [20, 96, 680, 1136], title: 101026, close: 'returnBtn' }),
  text_now: text('soft', { box: [50, 146, 500, 30], align: 'left', text: 402030 }),
  now: paper({ box: [46, 180, 628, 184], gold: true }),
  text_no: text('paperSoft', { box: [46, 250, 628, 44], text: 207001, font: 26 }),
  node_petInfo: heroSummary({ box: [46, 180, 628, 184] }),
  tabs: campTabs({ box: [150, 378, 420, 72] }),
  well: well({ box: [34, 458, 652, 750] }),
  list: list('prefab/team/selectpetcell', { box: [46, 468, 628, 730], gap: 8 }),
});
