/*
 * Fills a boon card from its row in expeditionbuff; the quality sets both the band's colour and
 * the name's.
 */
import type { Label, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import { uihelper } from '../../../foundation/uihelper';
import { QUALITIES } from '../../../rules/colours';
import { EVERY_CAMP } from '../../../rules/scaledfoes';

/** The picture number of the seal for all camps; those of the single camps follow. */
const SEALS = 135;

/** One boon on its card. */
export class expeditionbuffcell extends basecomponent {
  img_band!: Part<Sprite>;
  text_quality!: Part<Label>;
  img_icon!: Part<Sprite>;
  img_camp!: Part<Sprite>;
  text_name!: Part<Label>;
  text_desc!: Part<Label>;

  setData(id: number): void {
    // The id must have a row: taking fields from a missing one would throw.
    const { effectQuality, desc, effectDesc, campNum, icon } = clientdb.instance.getBaseVoById_not_Clone('expeditionbuff', id)!;
    this.img_band.color = QUALITIES[effectQuality].main;
    this.text_quality.text = uihelper.instance.getDescByQuality(effectQuality);
    this.img_icon.path = `ui/expedition/${icon}`;
    // The remainder turns EVERY_CAMP into 0 and leaves smaller numbers as they are, so a boon for
    // all camps gets picture 135 and camp 1 gets 136.
    this.img_camp.path = `ui/common/common_${SEALS + (campNum % EVERY_CAMP)}`;
    this.text_name.text = desc;
    this.text_name.color = qualityColour(effectQuality, 'paper');
    this.text_desc.text = effectDesc;
  }
}
