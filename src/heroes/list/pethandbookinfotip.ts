// A hero's page in the handbook: his picture, his skills, his story.
import type { Label, Node, Part, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, text } from '../../foundation/clientdb';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { createDrawPet } from '../../foundation/spinemanager';
import { uihelper } from '../../foundation/uihelper';
import { CAMP_NAMES } from '../../rules/colours';
import type { c_skillicon } from '../../widgets/icons/c_skillicon';
import { showName } from '../names';
import { petmanager } from '../petmanager';

/**
 * Needs only the ID of a hero's type, so it can also show heroes whom the player doesn't own.
 */
export class pethandbookinfotip extends basetip {
  node_panel!: Part<Node>;
  img_ring!: Part<Sprite>;
  node_draw!: Part<Node>;
  img_camp!: Part<Sprite>;
  label_name!: Part<Label>;
  label_job!: Part<Label>;
  text_story!: Part<Label>;
  skill1!: Part<c_skillicon>;
  skill2!: Part<c_skillicon>;
  label_skill1!: Part<Label>;
  label_skill2!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    // The full-size node takes the taps, so it passes them on as if the mask behind it had been
    // touched.
    this.node_panel.on('click', () => this.onTouchMask());
  }

  override receive(petID: number): void {
    // A hero made for this page from his type, not one of the player's own.
    const hero = petmanager.instance.createPetByTypeID(petID);
    const row = hero.getBase();
    // Set before showName, which is given this hero, so that he appears with the quality of his
    // table row.
    hero.setQuality(row.quality);
    showName(this.label_name, hero);
    this.label_job.text = text('heroRole') + row.petJob;
    this.text_story.text = row.instruction;
    replaceSpriteFrame(this.img_camp.node, uihelper.instance.getCampIconFgRes(row.camp));
    // Camps count from 1 and the names from 0: camp 1 takes the first name.
    replaceSpriteFrame(this.img_ring.node, `ui/kit/ring_${CAMP_NAMES[row.camp - 1]}`);
    this.node_draw.addChild(createDrawPet(row.drawCode));
    // The order matters: the first skill goes to the left icon, the second to the right.
    const [normal, big] = clientdb.instance.getNeedShowSkillByPetID(hero);
    for (const [icon, name, skill] of [
      [this.skill1, this.label_skill1, normal],
      [this.skill2, this.label_skill2, big],
    ] as const) {
      // Either skill may be missing; the icon then gets undefined and its name stays empty.
      icon.setData(hero, skill?.skillData, 0);
      name.text = skill?.skillData.name ?? '';
    }
  }
}
