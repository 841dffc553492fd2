import { basecomponent } from '../../foundation/basecomponent';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { uihelper } from '../../foundation/uihelper';
import { starrow } from '../../growth/pieces/starrow';
import { constants } from '../../rules/constants';
import { labelOf } from '../../widgets/icons/iconparts';

const PER_FRAME = constants.PET_UP_QUALITY_AWAKE;
const FINEST = 8;

/** Shows an awakening level: its number on a plate whose quality rises every six levels, and the stars since then. See awakeStars in parts.ts. */
export class awakestars extends basecomponent {
  show(quality: number, awake: number): void {
    const tier = Math.min(FINEST, quality + Math.floor(awake / PER_FRAME));
    replaceSpriteFrame(this.node.child('img_frame')!, uihelper.instance.getPetIconAwakeRes(tier));
    labelOf(this.node, 'text_level').text = String(awake);
    this.node.getInChildren(starrow)!.show(awake % PER_FRAME);
  }
}
