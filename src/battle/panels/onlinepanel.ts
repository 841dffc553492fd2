// The panel of the Grand Meet: two players, and who has won which of their three matches.
import type { Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { keyed, UI_EVT } from '../../foundation/eventdef';
import { player } from '../../foundation/ports';
import type { c_faceicon } from '../../widgets/icons/c_faceicon';
import { battlemanager } from '../battlemanager';
import { battleTypeOf } from '../battletypes';

/**
 * These replace the layout's own picture once a match is decided.
 */
const MARK = { won: 'ui/battle/battle_061', lost: 'ui/battle/battle_062' };

/**
 * Names and faces are set once on load; the marks follow the results that battlemanager keeps.
 */
export class onlinepanel extends basecomponent {
  node_obicon1!: Part<c_faceicon>;
  node_obicon2!: Part<c_faceicon>;
  text_ob_1!: Part<Label>;
  text_ob_2!: Part<Label>;
  img_obround_11!: Part<Sprite>;
  img_obround_12!: Part<Sprite>;
  img_obround_13!: Part<Sprite>;
  img_obround_21!: Part<Sprite>;
  img_obround_22!: Part<Sprite>;
  img_obround_23!: Part<Sprite>;

  override onLoad() {
    super.onLoad();
    const start = battlemanager.instance.getBattleStart();
    // Undefined when there is no start or the mode names no rival; the name is then left empty.
    const rival = start && battleTypeOf(start.type).rival?.(start);
    this.node_obicon1.setData(player.getFaceID(), true);
    this.text_ob_1.text = player.getRoleName();
    this.node_obicon2.setData(rival?.face, false, rival?.roleID, undefined, rival?.frame);
    this.text_ob_2.text = rival?.name ?? '';
    // The event is only a signal: the handler reads the results from battlemanager. Without a
    // start there is no type to key it by.
    if (start) this.addEvt(keyed(UI_EVT.OB_UPDATE_RESULT, start.type), () => this.updateOBResult(start.type));
  }

  /**
   * Goes through all three matches each time, so repeated events do no harm.
   */
  private updateOBResult(type: number) {
    const marks = [
      [this.img_obround_11, this.img_obround_21],
      [this.img_obround_12, this.img_obround_22],
      [this.img_obround_13, this.img_obround_23],
    ];
    marks.forEach((pair, round) => {
      const won = battlemanager.instance.getBigRoundResult(type, round);
      // Undefined means that the match has no result yet, and its two marks stay as they are.
      if (won === undefined) return;
      pair.forEach((mark, side) => {
        // The result is told from our side. When won is false, side 0 compares false with true and
        // loses, and side 1 compares false with false and wins.
        const isWinner = won === (side === 0);
        mark.path = isWinner ? MARK.won : MARK.lost;
        mark.gray = !isWinner;
      });
    });
  }
}
