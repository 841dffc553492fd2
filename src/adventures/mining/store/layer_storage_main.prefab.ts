/*
 * Builds the store page from a table, one wide touch area for each entry, holding a picture, a
 * name, a short description and an arrow.
 */
import type { Button } from '../../../engine';
import { prefab, type Spec } from '../../../engine/layout';
import { mark, numbered, panel, picture, text, touchArea } from '../../../widgets/kit';
import type { layer_storage_main } from './layer_storage_main';

/**
 * The order matters: a button's position is the index with which layer_storage_main picks what to
 * open, so both tables must be reordered together.
 */
const ENTRIES = [
  ['icon/item/item_ammonite_bone', 'storeFinds', 'completeSetOfFinds'],
  ['icon/treasure/treasure_weapon_200201_2', 'storeWeapons', 'allFromTheFurnaces'],
  ['icon/item/item_stone_1_6', 'goMergeStones', 'aboutMergingStones'],
] as const;

/**
 * Entries are 180 high and 192 apart, so their tops are at 690, 882 and 1074, with gaps of 12.
 */
function door(i: number): Spec<Button> {
  const [path, name, about] = ENTRIES[i];
  return {
    ...touchArea({ box: [40, 690 + 192 * i, 640, 180], hold: 'foot' }),
    inner: {
      panel: panel({ size: [640, 180] }),
      glow: mark('glow', { at: [-220, 0] }),
      picture: picture(path, { at: [-220, 0], size: [148, 148] }),
      text: text('head', { at: [60, 36], size: [380, 50], align: 'left', text: name }),
      about: text('soft', { at: [60, -26], size: [380, 64], align: 'left', text: about, wrap: 'fit' }),
      arrow: picture('ui/kit/next', { at: [278, 0], size: [48, 48] }),
    },
  };
}

export default prefab<layer_storage_main>('prefab/mining/layer_storage_main', { btn: numbered(ENTRIES.length, door) }, { seam: [170, 680] });
