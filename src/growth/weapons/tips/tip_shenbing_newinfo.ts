/*
 * Presents a single weapon and then celebrates it. It gets an id, not a weapon, and has the
 * manager create an object from it to fill the stand, the description and the skill. The sound and
 * the celebration wait for showOver, and the caller's callback waits until the popup is destroyed.
 */
import type { Label, Node, Part } from '../../../engine';
import { AudioConfig } from '../../../foundation/audioconfig';
import { audiomanager } from '../../../foundation/audiomanager';
import { basetip } from '../../../foundation/basetip';
import { WEAPON_QUALITY } from '../../../rules/weapons';
import { celebrate } from '../../../widgets/celebrate';
import { shenbingmanager } from '../shenbingmanager';
import { showSkill } from '../showing';
import type { weaponstand } from '../weaponstand';

/** A weapon that has just come out of an ore. */
export class tip_shenbing_newinfo extends basetip {
  stand!: Part<weaponstand>;
  text_desc!: Part<Label>;
  node_skill!: Part<Node>;

  private closed?: () => void;

  override receive({ objectID, hidecallfun }: { objectID: number; hidecallfun?(): void }): void {
    // The id must be one that the manager can make a weapon from, as the result is used without a
    // test.
    const weapon = shenbingmanager.instance.createObjByID(objectID)!;
    this.closed = hidecallfun;
    this.stand.show(weapon);
    this.text_desc.text = weapon.getBase().desc;
    showSkill(this.node_skill, weapon);
  }

  override showOver(): void {
    audiomanager.instance.playEffect(AudioConfig.UI_GetPet);
    celebrate(this.stand.img_draw.node, { quality: WEAPON_QUALITY });
  }

  override onDestroy(): void {
    super.onDestroy();
    // Running it here covers each way in which the popup can be destroyed, and the base class has
    // finished its own part by then. A caller may leave it out.
    this.closed?.();
  }
}
