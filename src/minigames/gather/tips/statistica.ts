import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { rowsOf } from '../../../foundation/clientdb';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { gathermanager } from '../gathermanager';
import { statisticacell } from './statisticacell';

/** Each skill's share of the damage that the player has dealt in this run. The pop-up below it resumes the run. */
export class statistica extends basetip {
  lv_skill!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_close!: Part<Button>;

  override start(): void {
    const run = gathermanager.instance;
    const total = run.getThisTimeDamage();
    const rows = rowsOf('gatherskill');
    // a skill's first row, since the later forms of the sword are skills without a level 1
    const shares = Object.entries(run.getStatistica()).flatMap(([id, damage]) => {
      const row = rows.find(({ skillID }) => skillID === Number(id));
      return row && total ? [{ row, damage }] : [];
    });
    run.pause = true;
    this.closeWith(this.btn_close);
    this.node_none.active = !shares.length;
    this.lv_skill.show(shares, statisticacell, (cell, { row, damage }) => cell.show(row, damage, total));
    if (shares.length) fitToList(this, this.lv_skill);
  }
}
