import { type Button, type Label, type Node, type Part, Skeleton, type Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { uihelper } from '../../foundation/uihelper';
import { showFigure } from '../../heroes/figure';
import { showName } from '../../heroes/names';
import type { petdata } from '../../heroes/petdata';
import { CAMP_NAMES } from '../../rules/colours';
import { petboxmanager } from '../petboxmanager';

const SCALE = 1.05;

/** A visitor's figure before a picture of the road. A tap makes him show a move. */
export class visitorpicture extends basecomponent {
  btn_pet!: Part<Button>;
  img_ring!: Part<Sprite>;
  node_pet!: Part<Node>;
  img_camp!: Part<Sprite>;
  label_name!: Part<Label>;
  label_job!: Part<Label>;
  /** The mark of an invited visitor. */
  img_up!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.btn_pet.onClick(() => {
      const figure = this.node_pet.children[0]?.get(Skeleton);
      figure?.play('atk', false);
      figure?.queue('wait', true);
    });
  }

  show(hero: petdata): void {
    const { camp, petJob } = hero.getBase();
    this.img_ring.path = `ui/kit/ring_${CAMP_NAMES[camp - 1] ?? CAMP_NAMES[0]}`;
    this.img_camp.path = uihelper.instance.getCampIconFgRes(camp);
    showFigure(this.node_pet, hero, SCALE);
    showName(this.label_name, hero);
    this.label_job.text = petJob;
    this.img_up.active = petboxmanager.instance.isUpPetById(hero.getBaseID());
  }
}
