import type { Label, Part, ProgressBar, RichText } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, text } from '../../foundation/clientdb';
import { playerdata } from '../../main/player/playerdata';

const POINTS_A_YUAN = 10;

/** The player's prestige, and how far it is to the next level. */
export class prestigebar extends basecomponent {
  text_level!: Part<Label>;
  bar_exp!: Part<ProgressBar>;
  text_exp!: Part<Label>;
  text_next!: Part<RichText>;

  updateView(): void {
    const level = playerdata.instance.getMyVipLevel();
    const points = playerdata.instance.getVipDB().vipExp ?? 0;
    // the id of a level's row is level + 1, so the next level's is level + 2
    const next = clientdb.instance.getBaseVoById_not_Clone('vip', level + 2);
    const target = next?.exp ?? points;
    this.text_level.text = String(level);
    this.bar_exp.progress = next ? points / target : 1;
    this.text_exp.text = [points, target].map(count => intToString(count)).join('/');
    this.text_next.text = next ? text('topUpMoreForPrestige', Math.ceil((target - points) / POINTS_A_YUAN), level + 1) : text('barAtMaxLevel');
  }
}
