/*
 * Lays out a titled pop-up whose body is one list of attrsection cells, filled by addattrtip.
 */
import { prefab } from '../../engine/layout';
import { popup } from '../kit';
import { list } from '../pieces';
import type { addattrtip } from './addattrtip';

export default prefab<addattrtip>('prefab/tips/addattrtip', {
  ...popup({ box: [40, 300, 640, 660], title: 'attributes' }),
  sv_attr: list('prefab/tips/attrsection', { box: [62, 356, 596, 584] }),
});
