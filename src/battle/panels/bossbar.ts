// The panel with a great foe's hit points and buffs, below the round counter.
import type { Label, Part, ProgressBar } from '../../engine';
import { intInFull } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { BATTLE_MSG, keyed, UI_EVT } from '../../foundation/eventdef';
import { battlemanager } from '../battlemanager';
import { bufficons } from '../bufficons';
import type { BuffIconEvent } from '../buffshows';
import type { HpMoment } from '../core/moments';

/**
 * Distance between the centres of neighbouring buff icons.
 */
const PITCH = 36;

export class bossbar extends basecomponent {
  bar_hp!: Part<ProgressBar>;
  text_hp!: Part<Label>;
  private icons!: bufficons;

  override onLoad() {
    super.onLoad();
    // Centres the row below the bar: for places 0 to 2 of 3 icons, x comes to -36, 0 and 36.
    this.icons = new bufficons(this.node, 26, (i, count) => [(i + 0.5 - count / 2) * PITCH, -40]);
    // The key holds the battle type, read from the config as each listener is added, so the config
    // must be set before this panel loads.
    const hear = <T>(event: string, fn: (value: T) => void) => this.addEvt(keyed(event, battlemanager.instance.getBattleConfig().battleType), fn);
    hear<HpMoment>(BATTLE_MSG.CHANGE_ENEMYHP_EVT, ({ soldier, curHp, hp }) => soldier.soldierCfg.isBoss && this.show(curHp, hp));
    hear<BuffIconEvent>(UI_EVT.BATTLE_ADD_BUFF_ICON, ({ buffEnity, round }) => this.icons.add(buffEnity, round));
    hear<BuffIconEvent>(UI_EVT.BATTLE_UPDATE_BUFF_ICON, ({ buffEnity, round }) => this.icons.update(buffEnity, round));
    hear<BuffIconEvent>(UI_EVT.BATTLE_REMOVE_BUFF_ICON, ({ buffEnity }) => this.icons.remove(buffEnity));
    // The events tell only of changes, so the first values come from the config. A team may have
    // empty places, hence the optional access.
    const boss = battlemanager.instance
      .getBattleConfig()
      .enemyFightList.flat()
      .find(fighter => fighter?.isBoss);
    // A curHp of -1 stands for full hit points: with _hp 5000 the bar opens at 5000/5000.
    if (boss) this.show(boss.curHp === -1 ? boss.attr._hp : boss.curHp, boss.attr._hp);
  }
  private show(curHp: number, hp: number) {
    // A maximum of 0 gives an empty bar instead of a division by zero.
    this.bar_hp.progress = hp ? curHp / hp : 0;
    this.text_hp.text = `${intInFull(Math.floor(curHp))}/${intInFull(hp)}`;
  }
}
