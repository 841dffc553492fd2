/*
 * Lays out one row of the list in zhenfaselecttip, 628 by 150: icon on the left, name over three
 * skills in the middle, state on the right. The two buttons have the same box and the stamp lies
 * within it, because zhenfacell.setData switches them by the Formation's state.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { button, numbered, paper, stamp, text } from '../../../widgets/kit';
import type { c_zhenfaicon } from './c_zhenfaicon';
import { arraySkill } from './parts';
import type { zhenfacell } from './zhenfacell';

/**
 * The skill discs step by 92 while each is 112 * 0.68, about 76, wide, which leaves 16 between
 * them.
 */
export default prefab<zhenfacell>(
  'prefab/zhenfa/zhenfacell',
  {
    ground: paper({ box: [0, 0, 628, 150] }),
    icon: use<c_zhenfaicon>('prefab/common/c_zhenfaicon', { box: [10, 11, 140, 168] }),
    text_name: text('paper', { box: [160, 12, 280, 38], align: 'left', font: 27 }),
    skill: numbered(3, i => arraySkill({ box: [142 + 92 * i, 37, 112, 112], scale: 0.68 })),
    btn_select: button('primary', { box: [454, 40, 156, 62], text: 'chooseThisFormation' }),
    btn_active: button('secondary', { box: [454, 40, 156, 62], text: 'goActivateFormation' }),
    img_using: stamp({ box: [466, 42, 132, 62], text: 'formationInUseStamp' }),
    text_usedBy: text('paperSoft', { box: [440, 106, 180, 30], font: 20 }),
  },
  { size: [628, 150] },
);
