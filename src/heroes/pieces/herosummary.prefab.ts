/*
 * Lays out the hero card, 628 by 184: the portrait at the left, name, stage, job and power beside
 * it, two skills and two entries to the right, and four attributes along the bottom. The keys that
 * herosummary declares as fields are filled by it; hp, atk, def and speed are fixed captions.
 */
import { prefab } from '../../engine/layout';
import { picture, text, type Words } from '../../widgets/kit';
import { icon, skillIcon } from '../../widgets/pieces';
import type { herosummary } from './herosummary';
import { heroEntry } from './parts';

/**
 * Caption and value share the line at y 142, and each value starts where its caption ends: hp runs
 * from 18 to 18 + 44 = 62, where label_hp begins. Widen a caption and its value must move, too.
 */
const attribute = (x: number, width: number, words: Words) => text('paperSoft', { box: [x, 142, width, 30], align: 'left', text: words, font: 20 });
const value = (x: number, width: number) => text('paper', { box: [x, 142, width, 30], align: 'left', font: 22 });

/**
 * The x of label_gain is only a start, because updateAttr moves it behind the power text.
 */
export default prefab<herosummary>(
  'prefab/team/herosummary',
  {
    icon: icon({ box: [14, 16, 104, 104] }),
    label_name: text('paper', { box: [132, 10, 160, 36], align: 'left', font: 28 }),
    img_deviation: picture('', { box: [284, 72, 30, 30] }),
    label_stage: text('paperSoft', { box: [132, 46, 170, 30], align: 'left', font: 21 }),
    label_job: text('paperSoft', { box: [132, 74, 148, 28], align: 'left', font: 21 }),
    power_sign: picture('ui/sign/crossed_swords_blood', { box: [130, 104, 30, 30] }),
    label_power: text('paper', { at: [-148, -29], align: 'left', font: 27 }),
    label_gain: text('paper', { at: [-70, -29], align: 'left', font: 21, color: '#2f7a4c' }),
    skill1: skillIcon({ box: [306, 18, 72, 72] }),
    skill2: skillIcon({ box: [397, 18, 72, 72] }),
    btn_artifact: heroEntry('artifact', { at: [200, 44], width: 62 }),
    btn_shenbing: heroEntry('shenbing', { at: [270, 44], width: 62 }),
    hp: attribute(18, 44, 'heroHp'),
    label_hp: value(62, 100),
    atk: attribute(166, 68, 'heroAttack'),
    label_atk: value(234, 88),
    def: attribute(326, 82, 'heroDefence'),
    label_def: value(408, 84),
    speed: attribute(496, 62, 'heroSpeed'),
    label_speed: value(558, 62),
  },
  { size: [628, 184] },
);
