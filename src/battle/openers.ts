// Named openers of the pop-ups about skills and halos.
import type { Node } from '../engine';
import { type Openers, openers, opens } from '../foundation/tipsmanager';
import type { halotip } from './tips/halotip';
import type { SkillMsgData, skillmsg } from './tips/skillmsg';

const tips = openers({
  /** All halos, with the one lit that these counts of heroes by camp earn. */
  showHaloTip: opens<halotip>('prefab/tips/halotip'),
  /** What a skill does, beside the node that was touched. */
  showSkillMsg(node: Node, petData: SkillMsgData['petData'], skillData: SkillMsgData['skillData'], needAwakeLv?: number, frameType?: number): void {
    this.showTip<skillmsg>('prefab/tips/skillmsg', { node, petData, skillData, needAwakeLv, frameType });
  },
});
declare module '../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
