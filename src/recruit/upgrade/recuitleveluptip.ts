import type { Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { invitecell } from '../invitations/invitecell';
import { petboxmanager } from '../petboxmanager';

/** Height of the list of new heroes; the pop-up shrinks by it when there are none. */
const NEWCOMERS = 184;

/** The Card Box's level-up pop-up: its new level, and the heroes who can come from now on. */
export class recuitleveluptip extends basetip {
  text_level!: Part<Label>;
  line_3!: Part<Label>;
  lv_pet!: Part<hvlistview>;

  override isHideOtherTip = false;

  override start(): void {
    super.start();
    this.text_level.text = text('cardBoxLevelOf', petboxmanager.instance.getLevel() || 1);
    const newcomers = petboxmanager.instance.getRow()?.newPetShow.filter(Boolean) ?? [];
    this.lv_pet.show(newcomers, invitecell, (cell, kind) => cell.setData(kind));
    if (newcomers.length) return;
    this.line_3.node.active = false;
    this.stretch(-NEWCOMERS, this.lv_pet.node, this.node.child('panel')!);
  }
}
