import { battlemanager } from '../../../battle/battlemanager';
import type { Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { BATTLE_MSG, keyed } from '../../../foundation/eventdef';
import { guildmanager } from '../guildmanager';
import type { chestbar } from './chestbar';
import { dropChests } from './chests';

/** The raid's panel on the battle screen: the damage so far. Chests fall on the field as they are won, unless the rest of the fight is skipped. */
export class guildbossbar extends basecomponent {
  chests!: Part<chestbar>;
  node_fallen!: Part<Node>;

  private level = guildmanager.instance.getBossHurtLevel();

  override onLoad(): void {
    super.onLoad();
    const { battleType } = battlemanager.instance.getBattleConfig();
    this.addEvt(keyed(BATTLE_MSG.CHANGE_ENEMYHP_EVT, battleType), (_change: unknown, isSkipping: boolean) => this.updateGuildFightHurt(isSkipping));
    this.updateGuildFightHurt(false);
  }

  private updateGuildFightHurt(isSkipping: boolean): void {
    const manager = guildmanager.instance;
    this.chests.show(manager.getGuildBoss(), manager.getBossHurt());
    if (!isSkipping) dropChests(this.node_fallen, this.level, manager.getBossHurtLevel());
    this.level = manager.getBossHurtLevel();
  }
}
