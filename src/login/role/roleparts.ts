// The parts of the pop-up in which a role is named, which has two looks.
import { node, spine } from '../../engine/specs';
import { C } from '../../rules/colours';
import { backdrop, bubble, button, edit, field, inkPlate, panel, picture, rich, step, text, touchArea } from '../../widgets/kit';

/**
 * Both looks differ only in the ground picture, so one class, rolecreatetip, can serve them; its
 * fields rely on these keys. Whatever lies in node_content grows with it from 0.1 to full size at
 * the start, while btn_confirm stands outside and keeps its size. The field accepts 24 characters
 * although confirm allows 18, because confirm strips spaces and & before it counts: 20 characters
 * with 2 spaces among them still pass.
 */
export const roleParts = (ground: string) => ({
  img_bg: backdrop(ground),
  spine_role: spine('spine/pet_10034/pet_10034', { box: [214, 860, 0, 0], scale: [-1.5, 1.5], animation: 'wait' }),
  bubble: bubble({ box: [300, 470, 390, 230], tail: 'left' }),
  rich_content: rich('paper', { box: [354, 502, 308, 170], font: 26 }),
  name_ink: inkPlate({ box: [110, 872, 210, 46] }),
  text_name: text('name', { box: [120, 874, 190, 42] }),
  img_arror: node({ box: [640, 660, 32, 32], active: false }),
  node_guide: touchArea({ box: [20, 440, 680, 500] }),

  node_content: node({ box: [80, 944, 560, 150] }),
  panel: panel({ in: 'node_content', box: [80, 944, 560, 150] }),
  field: field({ in: 'node_content', box: [108, 984, 420, 70] }),
  edit_input: edit({
    in: 'node_content',
    box: [130, 996, 376, 46],
    hint: 'nameWithoutSpaces',
    font: 28,
    color: C.light,
    hintColor: C.lightSoft,
    maxLength: 24,
  }),
  btn_random: step({ in: 'node_content', box: [544, 985, 68, 68], text: '' }),
  dice: picture('ui/login/dice', { in: 'btn_random', box: [560, 1001, 36, 36] }),
  btn_confirm: button('primary', { box: [190, 1118, 340, 88], text: 'goAhead', font: 38 }),
});
