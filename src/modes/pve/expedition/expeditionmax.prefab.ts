/*
 * Lays out the full-screen celebration: veil, touch area, rays and victory animation, with the
 * words after them.
 */
import { prefab } from '../../../engine/layout';
import { node, spine } from '../../../engine/specs';
import { mark, text, touchArea, veil, WHOLE } from '../../../widgets/kit';
import { onInk } from '../pieces/parts';
import type { expeditionmax } from './expeditionmax';

/**
 * Both texts hang under node_words, which starts at opacity 0, so expeditionmax can fade them in
 * with one tween.
 */
export default prefab<expeditionmax>('prefab/expedition/expeditionmax', {
  night: veil(),
  cover: touchArea({ size: WHOLE }),
  rays: mark('rays', { at: [0, 100], size: [1100, 1100] }),
  node_skel: spine('spine/ui_victory_2/ui_victory_2', { at: [0, 100] }),
  node_words: node({ opacity: 0 }),
  text_title: text('title', { in: 'node_words', box: [70, 490, 580, 100], text: 'expeditionCleared', font: 76 }),
  text_tip: onInk('name', { in: 'node_words', box: [110, 750, 500, 110], text: 'expeditionRoadWalked' }),
});
