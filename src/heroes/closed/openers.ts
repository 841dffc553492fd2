// Named openers of the pop-ups that belong to the closed pages.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { petdata } from '../petdata';
import type { awakechoice, ChosenEntry } from './awakening/awakechoice';
import type { awakesuccesstip } from './awakening/awakesuccesstip';
import type { selectawakeItem } from './awakening/selectawakeItem';
import type { gradesuccesstip } from './grade/gradesuccesstip';
import type { petpanoramatip } from './panorama/petpanoramatip';

/**
 * The pop-up classes come in as types alone, so naming one here doesn't load its module; the path
 * decides which layout opens.
 */
const tips = openers({
  showGradeSuccessTip: opens<gradesuccesstip>('prefab/tips/gradesuccesstip'),
  showAwakeSuccessTip: opens<awakesuccesstip>('prefab/tips/awakesuccesstip'),
  /** Chooses what goes into the slot idx of an awakening. */
  showAwakeItemPreview(
    itemID: number,
    pet: petdata,
    needNum: number,
    choose: awakechoice,
    idx: number,
    callBack: (list: ChosenEntry[], count: number) => void,
  ) {
    // The six arguments travel as one object, so their names here are the keys under which the
    // pop-up gets them.
    this.showTip<selectawakeItem>('prefab/team/selectawakeItem', { itemID, pet, needNum, choose, idx, callBack });
  },
  showPetPanoramaTip: opens<petpanoramatip>('prefab/genius/petpanoramatip'),
});
declare module '../../foundation/tipsmanager' {
  // Types only, with no effect at run time. It is derived from tips, so an opener added there can
  // be called on tipsmanager without a second declaration.
  interface tipsmanager extends Openers<typeof tips> {}
}
