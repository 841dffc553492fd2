/*
 * Shows one visitor in two ways, as a drawing and as a moving figure, of which one is active at a
 * time. show fills both and begins with the drawing; each tap on btn_pet then calls turn, which
 * swaps them. No separate flag is kept: whether node_pet is active tells which side is seen.
 */
import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { createDrawPet } from '../../foundation/spinemanager';
import { uihelper } from '../../foundation/uihelper';
import { showFigure } from '../../heroes/figure';
import { showName } from '../../heroes/names';
import type { petdata } from '../../heroes/petdata';
import { CAMP_NAMES } from '../../rules/colours';
import { petboxmanager } from '../petboxmanager';

const SCALE = 1.05;
const DRAWN_SCALE = 0.6;

/** A visitor before a picture of the road: drawn at first, and after a tap his moving figure; another tap turns back. */
export class visitorpicture extends basecomponent {
  btn_pet!: Part<Button>;
  img_ring!: Part<Sprite>;
  node_draw!: Part<Node>;
  node_pet!: Part<Node>;
  img_camp!: Part<Sprite>;
  label_name!: Part<Label>;
  label_job!: Part<Label>;
  /** The mark of an invited visitor. */
  img_up!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.btn_pet.onClick(() => this.turn(!this.node_pet.active));
  }

  show(hero: petdata): void {
    const { camp, petJob, drawCode } = hero.getBase();
    // Camps count from 1 and the names from 0, so camp 3 takes CAMP_NAMES[2]. A camp without a
    // name gets the first ring.
    this.img_ring.path = `ui/kit/ring_${CAMP_NAMES[camp - 1] ?? CAMP_NAMES[0]}`;
    this.img_camp.path = uihelper.instance.getCampIconFgRes(camp);
    // show can be called again for somebody else; without this the earlier drawing would stay
    // beneath the new one.
    this.node_draw.destroyAllChildren();
    this.node_draw.addChild(createDrawPet(drawCode, DRAWN_SCALE));
    showFigure(this.node_pet, hero, SCALE);
    // Brings back the drawing even if the figure of an earlier visitor was left showing.
    this.turn(false);
    showName(this.label_name, hero);
    this.label_job.text = petJob;
    this.img_up.active = petboxmanager.instance.isUpPetById(hero.getBaseID());
  }

  private turn(isMoving: boolean): void {
    this.node_pet.active = isMoving;
    this.node_draw.active = !isMoving;
  }
}
