// Named opener of what a draw has given: tipsmanager.instance.showDrawResults(this, data.dropData, kind). Every screen that draws does it so.
import type { Node } from '../../engine';
import { type Openers, openers } from '../../foundation/tipsmanager';
import type { drawentry } from './drawresult';
import { s_drawten } from './s_drawten';
import { s_petshow } from './s_petshow';

/** One draw's results take the place of the last ones. */
let shown: Node | undefined;

const tips = openers({
  /** opener: the screen that can draw again, see registerDraw. */
  showDrawResults(opener: object, results: readonly drawentry[] = [], kind?: number, camp?: number, activity?: unknown): void {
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
