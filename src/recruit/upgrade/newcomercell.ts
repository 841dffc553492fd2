import type { Label, Node, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import { showFigure } from '../../heroes/figure';
import { petmanager } from '../../heroes/petmanager';

/** A hero who becomes available with the Card Box's next level. quality: the best in which he may come. */
export class newcomercell extends basecomponent {
  node_pet!: Part<Node>;
  img_quality!: Part<Sprite>;
  label_name!: Part<Label>;

  setData(kind: number, quality: number): void {
    showFigure(this.node_pet, petmanager.instance.createPetByTypeID(kind));
    this.img_quality.path = uihelper.instance.getPetQualityResPath(quality);
    this.label_name.text = clientdb.instance.getBaseVoById_not_Clone('pet', kind)?.name ?? '';
  }
}
