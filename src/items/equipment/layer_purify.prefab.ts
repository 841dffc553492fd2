/*
 * Lays out the refining page: the piece before and after the step side by side, a mastery strip
 * below, and the foot with the price and the button. The frames, the strip and the foot come from
 * shared helpers in pieces.
 */
import { prefab } from '../../engine/layout';
import { spine } from '../../engine/specs';
import { C } from '../../rules/colours';
import { text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { layer_purify } from './layer_purify';
import { growthFoot, masteryStrip, nowAndNext } from './pieces';

/**
 * The right half repeats the left one 336 further on, so a box moved on one side has to move on
 * the other too. eft_refined has the same box as icon_now and so plays right over it.
 */
export default prefab<layer_purify>(
  'prefab/equip/layer_purify',
  {
    ...nowAndNext(805, 154),
    icon_now: icon({ box: [62, 811, 92, 92] }),
    caption_now: text('paperSoft', { box: [186, 818, 156, 30], align: 'left', text: 'gearBeforeRefining' }),
    text_now: text('paper', { box: [186, 848, 156, 102], align: 'left', wrap: 'fit', font: 22 }),
    icon_next: icon({ box: [398, 811, 92, 92] }),
    caption_next: text('paperSoft', { box: [522, 818, 156, 30], align: 'left', text: 'gearAfterRefining' }),
    text_next: text('paper', { box: [522, 848, 156, 102], align: 'left', wrap: 'fit', font: 22, color: C.gainInk }),
    eft_refined: spine('spine/ui_soul/ui_soul', { box: [62, 811, 92, 92] }),
    mastery: masteryStrip(962),
    ...growthFoot({ caption: 'materials', button: 'refine', max: 'gearHighestQualityReached' }),
  },
  { seam: 550 },
);
