/*
 * Fills a small plate with a hero's name, rank, job and power and slides it into place. show()
 * does it all in one call: it writes the texts and icons first, then activates the node and starts
 * the slide.
 */
import { type Label, type Node, type Part, type Sprite, tween } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import { showName } from '../../heroes/names';
import type { petdata } from '../../heroes/petdata';

/**
 * How far to the right of its resting place the plate starts.
 */
const HIDDEN = 420;

/** A few words on the hero who was won. They slide in from the right. */
export class heromessage extends basecomponent {
  text_name!: Part<Label>;
  text_level!: Part<Label>;
  text_job!: Part<Label>;
  text_power!: Part<Label>;
  node_power!: Part<Node>;
  /** The note that the hero waits at the gate, since the player has one of his kind. */
  text_door!: Part<Label>;
  img_quality!: Part<Sprite>;
  img_camp!: Part<Sprite>;
  img_job!: Part<Sprite>;

  show(hero: petdata): void {
    const { camp, deviation, petJob, quality } = hero.getBase();
    showName(this.text_name, hero);
    // The grade is appended, so showName() must have set the name before: grade 2 adds '+2', grade
    // 0 adds nothing.
    if (hero.getGrade() > 0) this.text_name.text += `+${hero.getGrade()}`;
    this.text_level.text = hero.getLevel() ? `${text('recruitedHeroLevel')}${hero.getLevel()}` : '';
    this.text_job.text = petJob;
    this.node_power.active = hero.getPower() > 0;
    // The note needs both an ID above 0 and state 0.
    this.text_door.node.active = hero.getID() > 0 && hero.getState() === 0;
    this.text_power.text = intToString(hero.getPower());
    // The hero's own quality goes first; the one of his base record stands in when it is 0.
    this.img_quality.path = uihelper.instance.getPetQualityResPath(hero.getQuality() || quality);
    this.img_camp.path = uihelper.instance.getCampIconFgRes(camp);
    this.img_job.path = uihelper.instance.getPetDeviationRes(deviation);
    this.node.active = true;
    // The resting x is read before the shift: from 100 the plate jumps to 520 and slides back to
    // 100. A second call during the slide would take a halfway x for the resting place.
    const { x } = this.node;
    this.node.x = x + HIDDEN;
    tween(this.node).to(0.3, { x }, { easing: 'quadOut' }).start();
  }
}
