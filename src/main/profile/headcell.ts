/*
 * Draws one entry of the look list and passes a click on it back to the pop-up. Each call of show
 * sets lock, sign and highlight both ways, on or off, so a cell can be given another entry without
 * keeping traces of the last.
 */
import type { Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { c_faceicon } from '../../widgets/icons/c_faceicon';
import { showLight } from '../../widgets/icons/iconlights';
import { playerdata } from '../player/playerdata';
import type { LookChoice } from './looks';

/** A face, or the player's own face in a frame, to choose from. */
export class headcell extends basecomponent {
  face!: Part<c_faceicon>;
  img_lock!: Part<Sprite>;
  node_curSign!: Part<Label>;

  show({ ID, isLock }: LookChoice, isFrame: boolean, isCurrent: boolean, isChosen: boolean, choose: () => void): void {
    const { face } = this;
    // For a frame the ID goes in as the last argument, around the player's own face; otherwise the
    // ID is the face itself.
    if (isFrame) face.setData(playerdata.instance.getFaceID(), false, null, undefined, ID);
    else face.setData(ID);
    if (isLock) face.gray();
    else face.ungray();
    face.enableIconClick(choose);
    this.img_lock.node.active = isLock;
    // The parent also holds the ground picture, which would stay visible if the label alone were
    // hidden.
    this.node_curSign.node.parent!.active = isCurrent;
    showLight(face.node, 'img_sel', 'ui_select_2', isChosen);
  }
}
