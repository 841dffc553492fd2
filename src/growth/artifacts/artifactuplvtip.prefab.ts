/*
 * Lays out the popup that raises an Art's level: the Art at the top, its attributes on a sheet,
 * and the price and button at the bottom. The button and the line for the highest level take the
 * same place, as artifactuplvtip shows one of them at a time. The layer for a new attribute starts
 * hidden and covers the rest while shown.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, mark, numbered, paper, popup, text, touchArea, veil, WHOLE, type Words } from '../../widgets/kit';
import { costItem, icon } from '../../widgets/pieces';
import { attrLines } from '../pieces/parts';
import type { artifactuplvtip } from './artifactuplvtip';

/**
 * A heading is 34 high, so the one at 486 ends at 520, just where the main attribute's line
 * begins; the one at 570 ends at 604, where the minor ones begin.
 */
const head = (y: number, words: Words) => text('paperSoft', { box: [90, y, 400, 34], align: 'left', text: words });

export default prefab<artifactuplvtip>('prefab/tips/artifactuplvtip', {
  ...popup({ box: [40, 270, 640, 740], title: '' }),
  icon: icon({ box: [76, 322, 116, 116] }),
  text_name: text('proper', { box: [218, 328, 424, 52], align: 'left' }),
  text_worn: text('gain', { box: [218, 386, 424, 36], align: 'left', text: 'equipped' }),
  head_attrs: text('name', { box: [66, 440, 300, 32], align: 'left', text: 'secretArtBaseAttributes', font: 23 }),
  sheet: paper({ box: [62, 474, 596, 312] }),
  head_main: head(486, 'secretArtMainAttribute'),
  main: attrLines({ box: [90, 520, 540, 42], count: 1 }),
  head_minors: head(570, 'secretArtMinorAttributes'),
  minors: attrLines({ box: [90, 604, 540, 168], count: 4 }),
  cost: numbered(2, i => costItem({ box: [76 + 164 * i, 806, 130, 176] })),
  btn_up: button('primary', { box: [410, 850, 240, 88], text: 'enhance' }),
  text_full: text('head', { box: [110, 860, 500, 60], text: 'secretArtMaxLevel' }),
  node_reveal: node({
    active: false,
    inner: {
      dark: veil(),
      block: touchArea({ size: WHOLE }),
      rays: mark('rays'),
      title: text('title', { at: [0, 110], size: [600, 64], text: 'newMinorAttribute' }),
    },
  }),
  text_reveal: text('power', { in: 'node_reveal', size: [560, 60], font: 40 }),
});
