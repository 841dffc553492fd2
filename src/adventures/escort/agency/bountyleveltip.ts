/*
 * Fills a pop-up that sets the agency's present level beside the next one. Level and experience
 * come from bountymanager, the rows from the level table, and one order runs through the whole
 * drawing: index 0 is the present level, index 1 the next. A missing second row means that the top
 * has been reached.
 */
import type { Button, Label, Node, Part, ProgressBar } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { clientdb, text } from '../../../foundation/clientdb';
import { labelOf } from '../../../widgets/icons/iconparts';
import { bountymanager } from '../bountymanager';

/** What the agency's level gives, what the next one will, and how far off that is. */
export class bountyleveltip extends basetip {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  /** The sheets of this level and of the next. */
  sheet!: Part<Node[]>;
  node_next!: Part<Node>;
  text_need!: Part<Label>;
  progress!: Part<ProgressBar>;
  text_exp!: Part<Label>;
  text_limit!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.keepDrawn(this.updateView);
  }

  private updateView(): void {
    const { level: known, exp = 0 } = bountymanager.instance.getBountyBaseData();
    // Level 0 counts as 1, so the rows looked up are then 1 and 2.
    const level = known || 1;
    const rows = [level, level + 1].map(id => clientdb.instance.getBaseVoById_not_Clone('biaojuactivetasklevel', id));
    const [, next] = rows;
    this.text_title.text = text('agencyLevel') + level;
    this.sheet.forEach((sheet, i) => {
      sheet.active = !!rows[i];
      labelOf(sheet, 'text_level').text = text('agencyLevel') + (level + i);
      labelOf(sheet, 'text_desc').text = rows[i]?.levelDesc ?? '';
    });
    this.node_next.active = !!next;
    this.text_limit.node.active = !next;
    // Without a next row there is no exp to count towards, so drawing ends here and the remaining
    // sheet moves to x 0.
    if (!next) {
      this.sheet[0].x = 0;
      return;
    }
    this.text_need.text = text('nextAgencyLevelAt', next.exp);
    this.text_exp.text = `${exp}/${next.exp}`;
    // With 30 of 120 gained the bar stands at 0.25.
    this.progress.progress = exp / next.exp;
  }
}
