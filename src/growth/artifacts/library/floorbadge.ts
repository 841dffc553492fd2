/*
 * Turns a floor's row into a small picture: the quality decides the ground, the rim and the colour
 * of the number, and the guard's row gives the face. The two functions stand outside the class, so
 * a guard or a floor's name can be had without a badge.
 */
import type { Label, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, type RowOf, text } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import { uihelper } from '../../../foundation/uihelper';
import type { LibraryFloorRow } from './wing';

/** The rim pictures, by quality from 2 on. */
const RIMS = ['ui/yao/yao_004', 'ui/yao/yao_005', 'ui/yao/yao_002', 'ui/yao/yao_003', 'ui/yao/yao_001', 'ui/yao/yao_012'];

/**
 * A floor with no petId, or 0, gets pet 10001 as its guard.
 */
export const bossOf = ({ petId }: LibraryFloorRow): RowOf<'pet'> => clientdb.instance.getBaseVoById_not_Clone('pet', petId || 10001)!;
export function showFloorName(label: Label, { difficulty, quality }: LibraryFloorRow): void {
  label.text = text('floorNumber', difficulty);
  label.color = qualityColour(quality);
}

/** A floor in short: its guard's face in the rim of its quality, and its number. */
export class floorbadge extends basecomponent {
  img_ground!: Part<Sprite>;
  img_boss!: Part<Sprite>;
  img_rim!: Part<Sprite>;
  text_floor!: Part<Label>;

  show(floor: LibraryFloorRow, isGray = false): void {
    this.img_ground.path = uihelper.instance.getIconBottomRes(floor.quality);
    this.img_boss.path = uihelper.instance.getIconResByCode(bossOf(floor).code1);
    // The list starts at quality 2, so quality 4 takes RIMS[2], 'ui/yao/yao_002'. Its six entries
    // reach up to quality 7.
    this.img_rim.path = RIMS[floor.quality - 2];
    // Set in both directions at every call, so a badge that was gray gets its colours back when it
    // is reused.
    for (const picture of [this.img_ground, this.img_boss, this.img_rim]) picture.gray = isGray;
    showFloorName(this.text_floor, floor);
  }
}
