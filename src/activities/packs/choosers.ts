// The pop-ups in which the player chooses what lies in a pack.
import type { LotsRow } from '../../../content/events/packs';
import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import type { GoodsList } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitydata } from '../activitydata';
import { gifttile } from '../pieces/gifttile';

/** Base of the pop-ups with tiles to choose from. Nothing is sent before OK. */
abstract class chooser extends basetip {
  lv_item!: Part<hvlistview>;
  btn_ok!: Part<Button>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    // confirm decides whether the pop-up closes, since a choice may be incomplete.
    this.btn_ok.onClick(() => this.confirm());
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.showTiles);
  }

  /**
   * Draws a tile for each good, in the order of goods. The index of a tile is what isChosen and
   * toggle get, so goods must keep its order between a draw and a tap. A good without data gets an
   * empty name.
   */
  private showTiles(): void {
    this.lv_item.show(this.goods, gifttile, (cell, good, index) =>
      cell.show({
        words: clientdb.instance.getDataByID(good[0])?.getBase().name ?? '',
        good,
        isChosen: this.isChosen(index),
        // toggle has to come before redraw, because the tiles read isChosen while they are drawn.
        tap: () => {
          this.toggle(index);
          this.redraw();
        },
      }),
    );
  }

  /**
   * The base holds no choice of its own: the subclass supplies the tiles, keeps what is chosen,
   * and says what OK does with it.
   */
  protected abstract get goods(): GoodsList;
  protected abstract isChosen(index: number): boolean;
  protected abstract toggle(index: number): void;
  protected abstract confirm(): void;
}

/** Chooses the hero whose shards the sale brings. */
export class supersalechoosetip extends chooser {
  private heroes: readonly number[] = [];
  /**
   * The id of the chosen hero, or 0 for none.
   */
  private chosen = 0;
  private callBack?: (hero: number) => void;

  override receive({ heroList, chooseId, callBack }: { heroList: readonly number[]; chooseId: number; callBack(hero: number): void }): void {
    [this.heroes, this.chosen, this.callBack] = [heroList, chooseId, callBack];
  }

  protected get goods(): GoodsList {
    // A good is a pair of id and amount; the amount is 0 here, as only the hero matters. Heroes
    // [12, 7] become [[12, 0], [7, 0]].
    return this.heroes.map(id => [id, 0]);
  }
  protected isChosen(index: number): boolean {
    return this.heroes[index] === this.chosen;
  }
  /**
   * One hero at most: a tap on another replaces the choice, a tap on the chosen one clears it.
   */
  protected toggle(index: number): void {
    this.chosen = this.isChosen(index) ? 0 : this.heroes[index];
  }
  /**
   * Closes in either case, but with nothing chosen the caller isn't called back.
   */
  protected confirm(): void {
    if (this.chosen) this.callBack?.(this.chosen);
    this.close();
  }
}

/**
 * Pairs each item with the number at the same position; a missing number counts as 0. Items [501,
 * 502] with numbers [10] give [[501, 10], [502, 0]].
 */
export const lotsOf = ({ choice_item, buy_number }: LotsRow): GoodsList => choice_item.map((id, i) => [id, buy_number[i] ?? 0]);

/** Chooses four lots for today's pack. Each slot holds a lot's position, from 1; 0 is an empty slot. */
export class activitychoosetip37 extends chooser {
  btn_cancel!: Part<Button>;

  protected override _isCanTouchMask = false;

  private event!: activitydata<object, LotsRow>;
  private picks: number[] = [];

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_cancel);
  }

  /**
   * Has to run before the tiles are drawn, since goods reads the event that is set here.
   */
  override receive({ viewInfo, selectList }: { viewInfo: Pick<ActivityControl, 'activity'>; selectList: readonly number[] }): void {
    this.event = new activitydata(viewInfo.activity);
    // A copy, because toggle writes into the array: the caller's list stays as it was if the
    // player cancels.
    this.picks = [...selectList];
  }

  protected get goods(): GoodsList {
    const row = this.event.casesByKey[1];
    return row ? lotsOf(row) : [];
  }
  protected isChosen(index: number): boolean {
    return this.picks.includes(index + 1);
  }
  /**
   * Frees the slot of a lot that is already picked, or puts a new one into the first empty slot;
   * the other slots don't move. From [2, 0, 5, 0], a tap on index 2 gives [2, 3, 5, 0], and then
   * one on index 4 gives [2, 3, 0, 0]. With no empty slot the tap is refused and nothing changes.
   */
  protected toggle(index: number): void {
    const { picks } = this;
    const pick = index + 1;
    if (picks.includes(pick)) picks[picks.indexOf(pick)] = 0;
    else if (picks.includes(0)) picks[picks.indexOf(0)] = pick;
    else tipsmanager.instance.refuse(text('pickedFourAlready'));
  }

  protected confirm(): void {
    // Only a full set is sent; otherwise the pop-up stays open with the picks made so far.
    if (this.picks.includes(0)) {
      tipsmanager.instance.refuse(text('pickFourItems'));
      return;
    }
    const choose = () => Server.ActivityDaily.dailyOptionalChooseItem(this.event.id, this.picks);
    // Closes only once the server has answered. Without an answer the picks stay on the screen, so
    // the player can press OK again.
    askServer(this.btn_ok, choose, isAnswered => isAnswered && this.close());
  }
}
