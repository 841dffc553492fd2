// The panel of a duel, three fighters a side: whose turn it is, and who is beaten.
import { Label, type Node, type Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { BATTLE_MSG } from '../../foundation/eventdef';
import { player } from '../../foundation/ports';
import { c_icon } from '../../widgets/icons/c_icon';
import { battlemanager } from '../battlemanager';
import { battleTypeOf } from '../battletypes';

/**
 * Fills the tiles once on load. After that an event moves the frame and grays the beaten, without
 * reading the fighters again.
 */
export class duelpanel extends basecomponent {
  node_mine!: Part<Node>;
  node_enemy!: Part<Node>;
  text_mine_name!: Part<Label>;
  text_enemy_name!: Part<Label>;

  override onLoad() {
    super.onLoad();
    const { instance } = battlemanager;
    const start = instance.getBattleStart();
    const { ourFightList, enemyFightList } = instance.getBattleConfig();
    this.text_mine_name.text = player.getRoleName();
    // The name stays empty when there is no start, or when the mode names no rival.
    this.text_enemy_name.text = (start && battleTypeOf(start.type).rival?.(start)?.name) ?? '';
    // The index is the side: 0 ours, 1 the enemy's.
    [ourFightList, enemyFightList].forEach((teams, side) => {
      this.tiles(side).forEach((tile, i) => {
        // Each place in the column is a team, and only its first fighter is shown. A side with
        // fewer than three teams hides the tiles left over.
        const fighter = teams[i]?.[0];
        tile.active = !!fighter;
        if (!fighter) return;
        const { petID, quality } = fighter;
        // The spread makes a new object, so the quality set here doesn't change the row of the
        // table.
        const hero = { ...clientdb.instance.getBaseVoById_not_Clone('pet', petID), quality }; // his quality may have risen above that of his row
        tile.getInChildren(c_icon)!.setItem({ getBase: () => hero });
        tile.child('text_petName')!.get(Label)!.text = hero.name ?? '';
      });
    });
    this.addEvt(BATTLE_MSG.BOUNTY_BATTLE_CHANGE, (ours: number, enemies: number) => this.updateBountChoose(ours, enemies));
    this.updateBountChoose(1, 1);
  }
  /**
   * Tiles are indexed from 0 but named from 1: index 0 is pet_1.
   */
  private tiles(side: number): Node[] {
    return [1, 2, 3].map(i => (side ? this.node_enemy : this.node_mine).child(`pet_${i}`)!);
  }

  /** Marks the current duellists, counted from 1. */
  private updateBountChoose(...due: [ours: number, enemies: number]) {
    // The two numbers arrive as a pair whose index is the side, as in tiles().
    due.forEach((number, side) => {
      const tiles = this.tiles(side);
      tiles.forEach((tile, i) => {
        const icon = tile.getInChildren(c_icon)!;
        // Whoever stands before the current duellist is beaten: number 3 grays the first two tiles
        // and leaves the third in colour.
        if (i < number - 1) icon.gray();
        else icon.ungray();
      });
      // A number past the last tile, such as 4, grays all three and leaves the frame where it was.
      const now = tiles[number - 1];
      if (now) (side ? this.node_enemy : this.node_mine).child('ui_select_2')!.setPosition(now.x, now.y);
    });
  }
}
