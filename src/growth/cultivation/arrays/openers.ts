// Named openers of the pop-ups about Formations.
import { type Openers, openers, opens } from '../../../foundation/tipsmanager';
import type { zhenfaselecttip } from './zhenfaselecttip';
import type { zhenfaskillmsg } from './zhenfaskillmsg';

const tips = openers({
  /** The choice of a Formation for a team. */
  showZhenFaSelectTip: opens<zhenfaselecttip>('prefab/zhenfa/zhenfaselecttip'),
  /** What one of its skills does. */
  showZhenfaSkillMsg: opens<zhenfaskillmsg>('prefab/zhenfa/zhenfaskillmsg'),
});
declare module '../../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
