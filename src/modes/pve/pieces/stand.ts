import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb } from '../../../foundation/clientdb';
import type { spinebase } from '../../../foundation/spinemanager';
import { showFigure } from '../../../heroes/figure';

/** A place where a hero or foe stands on his shadow. See standing() in parts.ts. */
export class stand extends basecomponent {
  /** Set by the layout. */
  figureScale = 1;

  private petID?: number;

  /** Shows a kind of table pet; 0: nobody. `ready` is called when a new figure has loaded. */
  show(petID: number, ready?: (figure: spinebase) => void): void {
    if (petID === this.petID) return;
    this.petID = petID;
    const code = clientdb.instance.getBaseVoById_not_Clone('pet', petID)?.spineCode;
    this.node.child('shadow')!.active = !!code;
    showFigure(this.node.child('figure')!, code, this.figureScale, ready);
  }
}
