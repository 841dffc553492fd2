/*
 * Draws one side of a bout from two sources: onlinebattlemanager knows who fought, battlemanager
 * what each of them did. `FIGURES` ties the sums to the bars and sets their order within a hero's
 * row.
 */
import { battlemanager } from '../../../battle/battlemanager';
import type { Label, Part, ProgressBar, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import type { c_faceicon } from '../../../widgets/icons/c_faceicon';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { hasWon, showFighter, showKeeper, verdictOf } from './bouts';
import { FIGURES } from './figures';
import { onlinebattlemanager } from './onlinebattlemanager';

const { BattleOnline } = G_BATTLE_TYPE_TAB;

/** One side of a bout: its keeper, and for each hero three bars, as his share of all that both sides did. */
export class onlinebattlecontent extends basecomponent {
  head!: Part<c_faceicon>;
  text_name!: Part<Label>;
  img_verdict!: Part<Sprite>;
  hero!: Part<c_icon[]>;
  /** Three bars for each hero. */
  bar!: Part<ProgressBar[]>;
  /**
   * Shares its index with `bar`.
   */
  text_value!: Part<Label[]>;

  show(side: number, bout: number): void {
    // `getFightList` builds a new array, so sorting it in place leaves the stored teams as they
    // are.
    const fighters = onlinebattlemanager.instance.getFightList(side, bout).sort((a, b) => a.battlePos - b.battlePos);
    // A bout without results gives an empty table, and each value below then falls back to 0.
    const sums = battlemanager.instance.getPetResult(BattleOnline, bout) ?? {};
    showKeeper(side, this.head, this.text_name);
    this.img_verdict.path = verdictOf(hasWon(side, bout));
    this.hero.forEach((icon, row) => {
      // Rows are filled from the top without gaps: fighters at places 2 and 5 take rows 0 and 1,
      // and the other rows are hidden.
      const fighter = fighters[row];
      icon.node.active = !!fighter;
      if (fighter) showFighter(icon, fighter, side, bout);
      FIGURES.forEach(({ sum }, k) => {
        const [bar, label] = [this.bar[FIGURES.length * row + k], this.text_value[FIGURES.length * row + k]];
        const value = sums[fighter?.battlePos]?.[sum] ?? 0;
        bar.node.active = label.node.active = !!fighter;
        // A value of 0 is used as it is, since 0 of a total of 0 would be NaN. 300 of a total of
        // 1200 fills a quarter of the bar.
        bar.progress = value && value / battlemanager.instance.getPetResultTotalValue(BattleOnline, bout, sum);
        label.text = intToString(Math.round(value));
      });
    });
  }
}
