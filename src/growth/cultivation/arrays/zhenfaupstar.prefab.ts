/*
 * Lays out the third page: the skill at its present star on the left, at the next on the right
 * with a glow, and an arrow between them. Below come the attributes with room for the next values,
 * and at the foot either the cost with its button or the text for the last star, which
 * zhenfaupstar.updateUI switches.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, inkPlate, mark, numbered, paper, sign, text } from '../../../widgets/kit';
import { costItem } from '../../../widgets/pieces';
import { arrayAttrs, arraySkill, seam } from './parts';
import type { zhenfaupstar } from './zhenfaupstar';

/**
 * Side 0 gives 190 and side 1 gives 530, each 170 from 360, which is the middle of the arrow.
 */
const middle = (side: number) => 190 + 340 * side;

export default prefab<zhenfaupstar>(
  'prefab/zhenfa/zhenfaupstar',
  {
    glow: mark('glow', { box: [middle(1) - 170, 320, 340, 340] }),
    skill: numbered(2, i => arraySkill({ box: [middle(i) - 56, 434, 112, 112], scale: 1.6 })),
    arrow: sign('plain_arrow', { box: [328, 458, 64, 64], angle: 90 }),
    ink: numbered(2, i => inkPlate({ box: [middle(i) - 150, 604, 300, 52] })),
    text_name: numbered(2, i => text('name', { box: [middle(i) - 120, 610, 240, 40] })),

    paper: paper({ box: [34, 814, 652, 250], hill: true }),
    title: text('paperSoft', { box: [70, 824, 580, 36], align: 'left', text: 'formationStarEffect' }),
    attrs: arrayAttrs({ box: [70, 862, 580, 190], hasNext: true }),
    node_cost: node({ box: [34, 1070, 652, 180] }),
    cost: costItem({ in: 'node_cost', box: [120, 1074, 130, 176] }),
    title_cost: text('soft', { in: 'node_cost', box: [346, 1084, 292, 32], text: 'formationStarCost' }),
    btn_star: button('primary', { in: 'node_cost', box: [346, 1126, 292, 96], text: 'starUpFormation' }),
    text_max: text('name', { box: [60, 1130, 600, 56], text: 'formationAllStarsReached', font: 30 }),
  },
  { seam },
);
