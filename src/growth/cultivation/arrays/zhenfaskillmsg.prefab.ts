/*
 * Lays out a small card with a skill's icon, name, kind and effect. All of them lie in img_bg,
 * because zhenfaskillmsg.receive moves that one node to place the whole card.
 */
import { prefab } from '../../../engine/layout';
import { panel, text } from '../../../widgets/kit';
import { arraySkill } from './parts';
import type { zhenfaskillmsg } from './zhenfaskillmsg';

export default prefab<zhenfaskillmsg>('prefab/zhenfa/zhenfaskillmsg', {
  img_bg: panel({ box: [176, 530, 368, 224] }),
  skill: arraySkill({ in: 'img_bg', box: [184, 534, 112, 112], scale: 0.72 }),
  text_name: text('name', { in: 'img_bg', box: [296, 552, 230, 38], align: 'left' }),
  text_type: text('soft', { in: 'img_bg', box: [296, 592, 230, 30], align: 'left' }),
  text_desc: text('body', { in: 'img_bg', box: [200, 640, 322, 96], align: 'left', font: 22, wrap: 'fit' }),
});
