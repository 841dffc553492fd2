// How to grow stronger: teams that work well, and questions with their answers.
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { rowsOf, text } from '../../foundation/clientdb';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { strongcell1 } from './strongcell1';
import { strongcell2 } from './strongcell2';

export class strongtip extends basetip {
  btn_close!: Part<Button>;
  tabs!: Part<c_uitablist>;
  lv_team!: Part<hvlistview>;
  lv_question!: Part<hvlistview>;

  override onLoad() {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.lv_team.setAllShow();
    this.tabs.setTabTitleList([text('recommendedTeams'), text('questionsAndAnswers')]);
    // The tab function is in place before the first tab is chosen on the next line.
    this.tabs.setTabClickFunc(tab => this.showTab(tab));
    this.tabs.gotoTab(0, true);
  }

  private showTab(tab: number) {
    // Both lists fill the same box, so at most one may be active: tab 0 has the teams, tab 1 the
    // questions.
    this.lv_team.node.active = tab === 0;
    this.lv_question.node.active = tab === 1;
    const teams = rowsOf('recommendhero');
    if (tab === 0)
      this.lv_team.show(teams, strongcell1, (cell, row, i) => {
        cell.setData(row);
        // A cell keeps one callback, so filling it again replaces the old one and its row number
        // i.
        cell.setTouchEvt(() => {
          // The cell has already set its new height when it calls back, so the list can now place
          // its items anew.
          this.lv_team.updateAllItems();
          // With ten teams this holds for i 8 and 9.
          if (i >= teams.length - 2) this.lv_team.scrollToItem(i); // the last ones open and close at the foot of the list
        });
      });
    else this.lv_question.show(rowsOf('howtostrong'), strongcell2, (cell, row) => cell.setData(row));
  }
}
