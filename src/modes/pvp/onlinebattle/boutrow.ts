import type { Button, Label, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { hasWon, SIDES, showFighter, verdictOf } from './bouts';
import { onlinebattlemanager } from './onlinebattlemanager';

/** One bout in the result of a fight: both teams, and who won. A touch opens its figures. */
export class boutrow extends basecomponent {
  text_bout!: Part<Label>;
  img_verdict!: Part<Sprite[]>;
  ours!: Part<c_icon[]>;
  theirs!: Part<c_icon[]>;
  btn_detail!: Part<Button>;

  /** Sets the row up; call it only once. `bout` counts from 0. */
  show(bout: number): void {
    this.text_bout.text = text('boutNumber', bout + 1);
    this.btn_detail.onClick(() => tipsmanager.instance.showOnlineBattleContentTip({ bout }));
    SIDES.forEach((side, i) => {
      const fighters = onlinebattlemanager.instance.getFightList(side, bout);
      this.img_verdict[i].path = verdictOf(hasWon(side, bout));
      [this.ours, this.theirs][i].forEach((icon, place) => {
        icon.node.active = place < fighters.length;
        if (icon.node.active) showFighter(icon, fighters[place], side, bout);
      });
    });
  }
}
