/*
 * Frames the choice of a Formation as a titled pop-up around a list of zhenfacell rows, whose
 * width of 628 matches the cell's own.
 */
import { prefab } from '../../../engine/layout';
import { popup, well } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import type { zhenfaselecttip } from './zhenfaselecttip';

export default prefab<zhenfaselecttip>('prefab/zhenfa/zhenfaselecttip', {
  ...popup({ box: [20, 140, 680, 1040], title: 'chooseFormation' }),
  well: well({ box: [34, 196, 652, 966] }),
  list: list('prefab/zhenfa/zhenfacell', { box: [46, 206, 628, 946], gap: 8 }),
});
