/*
 * Draws one building of the list and sends its unlock or upgrade. setData compares the present
 * level with the next row and the player's level, and from that chooses between padlock, unlock
 * button, upgrade group and the mark for the highest level. Both buttons go through build, which
 * checks the price, asks the server and celebrates the answer. The new level itself appears only
 * when setData is called again.
 */
import { type Button, type Label, type Node, type Part, type Sprite, setGray } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb, countOf, type RowOf, type TextName, text } from '../../foundation/clientdb';
import { playerdata } from '../../main/player/playerdata';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { C } from '../../rules/colours';
import { celebrate } from '../../widgets/celebrate';
import { checkPrice } from '../../widgets/obtain/paying';
import { showIcon } from '../../widgets/showicon';
import { buildingPicture } from './territoryitem';
import { territorymanager } from './territorymanager';

const [REACHED, NOT_REACHED] = ['#0a8101', '#bc3131'];

/** A building in the list: what it yields now and at its next level, and what that level asks. */
export class territorybuildcell extends basecomponent {
  img_building!: Part<Sprite>;
  text_name!: Part<Label>;
  text_level!: Part<Label>;
  text_yield!: Part<Label>;
  node_next!: Part<Node>;
  text_nextlevel!: Part<Label>;
  text_next!: Part<Label>;
  text_condition!: Part<Label>;
  img_lock!: Part<Sprite>;
  img_max!: Part<Sprite>;
  btn_unlock!: Part<Button>;
  node_upgrade!: Part<Node>;
  text_cost!: Part<Label>;
  btn_upgrade!: Part<Button>;

  /**
   * The building now shown. The click handlers are attached once and read it at the time of the
   * click, so the cell can be given another building.
   */
  private buildID = 0;

  override onLoad(): void {
    super.onLoad();
    this.btn_unlock.onClick(() => this.build(id => Server.Territory.lock(id)));
    this.btn_upgrade.onClick(() => this.build(id => Server.Territory.upgrade(id)));
  }

  setData(buildID: number): void {
    const homestead = territorymanager.instance;
    // There is no next row once the highest level is reached; the parts below that depend on it
    // are then hidden.
    const [row, next] = [homestead.getRow(buildID), homestead.getNextRow(buildID)];
    const level = homestead.getBuilding(buildID)?.level ?? 0;
    // With lockLv 30, a player of level 30 has reached it and one of level 29 has not. Without a
    // next row this is false, which also hides the upgrade group at the highest level.
    const isReached = !!next && next.lockLv <= playerdata.instance.getLevel();
    this.buildID = buildID;
    this.img_building.path = buildingPicture(buildID);
    setGray(this.img_building.node, !level);
    this.text_name.text = row.name;
    // The index is added to the level, so a building at level 3 shows 3 and 4. Both labels are
    // hidden for an unbuilt building that is still out of reach.
    for (const [i, label] of [this.text_level, this.text_nextlevel].entries()) {
      label.node.active = level > 0 || isReached;
      label.text = `${text('levelLabel')}${level + i}`;
    }
    // An unbuilt building shows 0, whatever amount its row names, because it yields nothing yet.
    showAmount(this.text_yield, row.rewardItem, level ? row.rewardNum : 0);
    // At most one of padlock, unlock button and upgrade group is active. A built building whose
    // next level is out of reach shows none of them, and the condition in red gives the reason.
    this.img_lock.node.active = !level && !isReached;
    this.btn_unlock.node.active = !level && isReached;
    this.node_upgrade.active = level > 0 && isReached;
    this.img_max.node.active = !next;
    this.node_next.active = !!next;
    if (next) this.showNext(next, level ? 'nextBuildingLevelNeeds' : 'newBuildingNeeds', isReached);
  }

  private showNext(next: RowOf<'territory'>, condition: TextName, isReached: boolean): void {
    showAmount(this.text_next, next.rewardItem, next.rewardNum);
    this.text_condition.text = text(condition, clientdb.instance.playerLvToLvStr(next.lockLv));
    this.text_condition.color = isReached ? REACHED : NOT_REACHED;
    showAmount(this.text_cost, next.costItem, next.costNum);
    // The colour only warns of a shortage. The button stays usable, and build checks the price
    // when it is pressed.
    this.text_cost.color = countOf(next.costItem) < next.costNum ? C.shortInk : C.text;
  }

  /** Sends an unlock or an upgrade. */
  private build(request: (id: number) => void): void {
    // Kept apart from the field, since the cell may show another building by the time the answer
    // comes; the celebration is then skipped.
    const id = this.buildID;
    const next = territorymanager.instance.getNextRow(id);
    // A price that cannot be met ends the attempt before anything is sent.
    if (next && !checkPrice([{ itemId: next.costItem, need: next.costNum }])) return;
    askServer(
      this,
      () => request(id),
      isAnswered => isAnswered && id === this.buildID && celebrate(this.img_building.node, { quality: 3 }),
    );
  }
}

function showAmount(label: Label, item: number, count: number): void {
  label.text = intToString(count);
  showIcon(label, item);
}
