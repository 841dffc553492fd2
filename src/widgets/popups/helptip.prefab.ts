/*
 * Lays out the help pop-up: an empty title for setData to fill, and a list of helpcell sections
 * that scrolls beyond 736.
 */
import { prefab } from '../../engine/layout';
import { popup } from '../kit';
import { list } from '../pieces';
import type { helptip } from './helptip';

export default prefab<helptip>('prefab/tips/helptip', {
  ...popup({ box: [40, 230, 640, 820], title: '' }),
  lv_text: list('prefab/tips/helpcell', { box: [62, 290, 596, 736], gap: 0 }),
});
