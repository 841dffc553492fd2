/*
 * Lays out the soul page as two columns on one paper: the level, attributes and soul skill of now
 * on the left, those of the next level on the right. The small helpers below fix sizes and styles,
 * so both columns keep the same rows and differ only in their left edge, colour and parent. The
 * texts of the right column belong to node_next, which lets the page hide them together at the
 * highest level.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { C } from '../../rules/colours';
import { text, type Words } from '../../widgets/kit';
import type { layer_soul } from './layer_soul';
import { growthFoot, nowAndNext } from './pieces';

/**
 * Left edges of the two columns. Texts are 284 wide, so the left column ends at 340, just before
 * the arrow at 343, and the right one at 678, inside the paper's edge at 686.
 */
const [LEFT, RIGHT] = [56, 394];
type More = { in?: string };
const caption = (x: number, y: number, words: Words, o: More = {}) => text('paperSoft', { ...o, box: [x, y, 150, 34], align: 'left', text: words });
const words = (x: number, y: number, color: string = C.text, o: More = {}) =>
  text('paper', { ...o, box: [x, y, 284, 58], align: 'left', wrap: 'fit', font: 22, color });
/**
 * The number stands on the caption's line: captions are 150 wide, so an offset of 156 leaves a gap
 * of 6.
 */
const level = (x: number, color: string = C.text, o: More = {}) => text('paper', { ...o, box: [x + 156, 820, 120, 40], align: 'left', font: 32, color });
const next = { in: 'node_next' };

export default prefab<layer_soul>(
  'prefab/equip/layer_soul',
  {
    ...nowAndNext(812, 240),
    text_caption_now: caption(LEFT, 822, 'soulforgeThisLevel'),
    text_curLevel: level(LEFT),
    attr_caption: caption(LEFT, 862, 'soulforgeAttributesNow'),
    text_curAttr: words(LEFT, 894),
    soul_caption: caption(LEFT, 956, 'soulSkill'),
    text_curSoul: words(LEFT, 988),
    node_next: node({ box: [384, 812, 300, 240] }),
    next_caption: caption(RIGHT, 822, 'soulforgeNextLevel', next),
    text_nextLevel: level(RIGHT, C.gainInk, next),
    next_attr_caption: caption(RIGHT, 862, 'soulforgeAttributesNext', next),
    text_nextAttr: words(RIGHT, 894, C.gainInk, next),
    next_soul_caption: caption(RIGHT, 956, 'soulSkill', next),
    text_nextSoul: words(RIGHT, 988, C.text, next),
    ...growthFoot({ caption: 'soulforgeCost', button: 'forgeGear', max: 'gearFullyForged' }),
  },
  { seam: 550 },
);
