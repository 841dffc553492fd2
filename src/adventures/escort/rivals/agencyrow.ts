/*
 * Serves as the base of list rows that stand for another player. A subclass calls showKeeper from
 * its own setData; that draws the face and the name and stores the role ID, which the button reads
 * at the press.
 */
import type { Button, Label, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { scenemanager } from '../../../foundation/scenemanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { c_faceicon } from '../../../widgets/icons/c_faceicon';

/** A player in a list, with the button that opens his agency. */
export class agencyrow extends basecomponent {
  head!: Part<c_faceicon>;
  text_name!: Part<Label>;
  btn_go!: Part<Button>;

  private roleID = 0;

  override onLoad(): void {
    super.onLoad();
    this.btn_go.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.BOUNTY_OTHER, { roleID: this.roleID }));
  }

  /**
   * The name is passed apart from the record because bountyrecordcell words it together with the
   * server.
   */
  protected showKeeper({ roleId, face, frame }: { roleId: number; face: number; frame: number }, name: string): void {
    this.roleID = roleId;
    this.head.setData(face, false, undefined, undefined, frame);
    this.text_name.text = name;
  }
}
