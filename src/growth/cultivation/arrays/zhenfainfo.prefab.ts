/*
 * Lays out the first page from top to bottom: the picture in its ring, name and description, three
 * skills with their texts, and a foot. The foot holds two groups in the same place, the attributes
 * and the activation, and zhenfainfo.updateUI shows one of them. Parts inside a group keep the
 * page's coordinates, as the paper shows, whose box equals that of its parent.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, inkPlate, mark, numbered, paper, picture, text, well } from '../../../widgets/kit';
import { costItem } from '../../../widgets/pieces';
import { arrayAttrs, arraySkill, seam } from './parts';
import type { zhenfainfo } from './zhenfainfo';

/**
 * The skill counts from 0, so the rows begin at 818, 898 and 978, and the last ends at 1050,
 * inside the well that ends at 1058.
 */
const top = (skill: number) => 818 + 80 * skill;
/**
 * Left, top, width and height, shared by both groups so that one can stand in for the other.
 */
const FOOT = [34, 1064, 652, 186] as const;

export default prefab<zhenfainfo>(
  'prefab/zhenfa/zhenfainfo',
  {
    ring: mark('ring', { box: [195, 286, 330, 330] }),
    img_array: picture('', { box: [235, 326, 250, 250] }),
    ink: inkPlate({ box: [150, 590, 420, 58] }),
    text_name: text('proper', { box: [190, 594, 340, 50] }),
    about: well({ box: [34, 654, 652, 70] }),
    text_desc: text('body', { box: [54, 658, 612, 62], font: 22, wrap: 'fit' }),

    well: well({ box: [34, 810, 652, 248] }),
    skill: numbered(3, i => arraySkill({ box: [30, top(i) - 20, 112, 112], scale: 0.64 })),
    title: numbered(3, i => text('body', { box: [132, top(i), 90, 72], align: 'left', text: `formationInfoSkill${i + 1}`, color: '#ffe3a0' })),
    text_skill: numbered(3, i => text('body', { box: [226, top(i), 448, 72], align: 'left', font: 22, wrap: 'fit' })),

    node_info: node({ box: FOOT }),
    paper: paper({ in: 'node_info', box: FOOT }),
    title_info: text('paperSoft', { in: 'node_info', box: [56, 1110, 150, 34], text: 'formationAttributes' }),
    text_level: text('paper', { in: 'node_info', box: [56, 1148, 150, 44], font: 30 }),
    attrs: arrayAttrs({ in: 'node_info', box: [236, 1077, 424, 160] }),

    node_activate: node({ box: FOOT }),
    cost: costItem({ in: 'node_activate', box: [120, 1072, 130, 176] }),
    title_activate: text('soft', { in: 'node_activate', box: [346, 1084, 292, 32], text: 'formationActivation' }),
    btn_active: button('primary', { in: 'node_activate', box: [346, 1126, 292, 96], text: 'activateFormation' }),
  },
  { seam },
);
