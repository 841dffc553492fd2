// Named openers of the draws. Every screen that draws shows what it has given by tipsmanager.instance.showDrawResults(this, data.dropData, kind).
import type { Node } from '../../engine';
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { callrewardtips } from './callrewardtips';
import type { DrawEntry } from './drawresult';
import { s_drawten } from './s_drawten';
import { s_petshow } from './s_petshow';

/** The result pop-up that is open; the next draw's replaces it. */
let shown: Node | undefined; // lasts: the pop-up goes with its scene

const tips = openers({
  /** Exchanges the score that draws have brought. */
  showCallRewardTips: opens<callrewardtips>('prefab/tips/callrewardtips'),
  /** opener: the screen that can draw again, see registerDraw. */
  showDrawResults(opener: object, results: readonly DrawEntry[] = [], kind?: number, camp?: number, activity?: unknown): void {
    const [first] = results;
    if (!first) return;
    const isTen = results.length > 1;
    this.showTip(isTen ? 'prefab/summon/s_drawten' : 'prefab/summon/s_petshow', undefined, node => {
      if (shown?.isValid && shown !== node) shown.destroy();
      shown = node;
      const ten = node.get(s_drawten);
      const one = node.get(s_petshow);
      (ten ?? one)?.setDelegate(opener);
      ten?.setData(results, kind, camp, activity);
      one?.setData(first, kind, camp, activity);
    });
  },
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
