/*
 * Lays out the pop-up with an activity's description, its support contact on a paper ground and a
 * button to copy the number.
 */
import { prefab } from '../../engine/layout';
import { button, paper, popup, text } from '../../widgets/kit';
import type { activitykefutip } from './activitykefutip';

/**
 * The heading goes by text_head, which leaves the name text_title to the line above the contact
 * number.
 */
export default prefab<activitykefutip>('prefab/activity/activitykefutip', {
  ...popup({ box: [80, 400, 560, 470], title: 'supportContactTitle', titleName: 'text_head' }),
  text_desc: text('body', { box: [112, 450, 496, 120], wrap: true }),
  ground: paper({ box: [104, 584, 512, 150] }),
  text_title: text('paperSoft', { box: [128, 598, 464, 40] }),
  text_num: text('paper', { box: [128, 644, 464, 60], font: 32 }),
  Btn_copy: button('primary', { box: [230, 758, 260, 80], text: 'copyContactNumber' }),
});
