// Names under which every feature opens the shared pop-ups; the plainest ones stand in the tipsmanager itself.
import type { iconrecord } from '../foundation/basedata';
import { type Openers, openers, opens } from '../foundation/tipsmanager';
import type { addattrtip } from './popups/addattrtip';
import type { attrfulltip } from './popups/attrfulltip';
import type { BoxReward, boxrewardtip } from './popups/boxrewardtip';
import type { leveluptip } from './popups/leveluptip';
import type { onekeychoosetip } from './popups/onekeychoosetip';
import type { optionalitemstip } from './popups/optionalitemstip';

const tips = openers({
  /** The player has reached the next level. */
  showLevelUpTip: opens<leveluptip>('prefab/tips/leveluptip'),
  /** All values of an attribute record. */
  showAddAttrTip: opens<addattrtip>('prefab/tips/addattrtip'),
  /** The summed attributes of a hero. */
  showAttrFullTip: opens<attrfulltip>('prefab/tips/attrfulltip'),
  /** What a box holds: entries {itemID, itemNum}. */
  showBoxRewardTip(data: Readonly<Record<number, BoxReward>> | readonly BoxReward[], desc?: string): void {
    this.showTip<boxrewardtip>('prefab/sevenday/boxrewardtip', { data, desc });
  },
  /** One thing out of a grid: {canChoiceList} of {objectID, objectNum}; the callback gets the chosen one. */
  showOptionalItemsTip(data: object, callback?: (chosen: { objectID: number; objectNum: number }) => void): void {
    this.showTip<optionalitemstip>('prefab/activity/optionalitemstip', { data, callback });
  },
  /** Which reward of a box, and how many boxes, `most` at once: the callback gets the place in the list and the count. */
  showOneKeyChooseTips(data: iconrecord, func?: (index: number, count: number) => void, most?: number): void {
    this.showTip<onekeychoosetip>('prefab/bag/onekeychoosetip', { data, func, most });
  },
});
declare module '../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
