/*
 * Lets the player fill the places with stones of one level and asks the server to merge them. The
 * ids in chosen are the only record of the choice: putIn and takeOut change them, updateView
 * checks them against the stock and draws places and grid. Nothing is taken from the stock here;
 * leftOf merely subtracts what is chosen. The answer comes as STONE_COMPOSE, and showResult then
 * clears the choice and shows the new stone before the reward pop-up.
 */
import type { Button, Node, Part } from '../../../engine';
import { AudioConfig } from '../../../foundation/audioconfig';
import { audiomanager } from '../../../foundation/audiomanager';
import { basepagecontent } from '../../../foundation/basepagecontent';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { qualityColour } from '../../../foundation/qualitycolour';
import { type dropentry, tipsmanager } from '../../../foundation/tipsmanager';
import { showAfter } from '../../../main/gains';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { waitsForServer } from '../../../net/waiting';
import { sumOf } from '../../../rules/effects';
import { STONES_A_MERGE } from '../../../rules/weapons';
import { celebrate } from '../../../widgets/celebrate';
import { c_icon } from '../../../widgets/icons/c_icon';
import { labelOf } from '../../../widgets/icons/iconparts';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { thingcell } from '../../pieces/thingcell';
import type { stonedata } from '../stonedata';
import { stonemanager } from '../stonemanager';

/** Seconds from the answer to its pop-up, in which the new stone is seen to appear. */
const MERGING = 1.2;

/** The page on which three stones of one level are merged into one of the next. */
export class layer_compose_stone extends basepagecontent {
  slot!: Part<Node[]>;
  node_result!: Part<Node>;
  grid!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_compose!: Part<Button>;
  btn_onekey!: Part<Button>;

  /** The stone in each place; 0: none. */
  private chosen: number[] = Array(STONES_A_MERGE).fill(0);
  /**
   * True from a successful answer until its pop-up. Through isBusy it keeps taps from changing the
   * places meanwhile.
   */
  private isMerging = false;

  override onLoad(): void {
    super.onLoad();
    this.btn_compose.onClick(() => this.isBusy || this.compose());
    this.btn_onekey.onClick(() => this.isBusy || this.composeAll());
    this.addEvt(NET_EVT.STONE_COMPOSE, this.showResult);
    showStone(this.node_result, 0);
  }

  override updatePage(): void {
    this.keepDrawn(this.updateView);
  }

  private get isBusy(): boolean {
    return this.isMerging || waitsForServer(this);
  }
  private get stones(): stonedata[] {
    return stonemanager.instance.getIdleStoneList().sort((a, b) => a.level - b.level || a.baseID - b.baseID);
  }
  /**
   * With 5 free stones of a kind and 2 of them chosen, 3 are left.
   */
  private leftOf = (stone: stonedata): number => stone.getCount() - this.chosen.filter(id => id === stone.baseID).length;
  /**
   * While all places are empty, any level fits. A chosen id without a stack makes every stone
   * unfit.
   */
  private fits = ({ level }: stonedata): boolean => this.chosen.every(id => !id || stonemanager.instance.getObjBySvrId(id)?.level === level);

  updateView(): void {
    const { stones } = this;
    // what was chosen stays, as far as it is still there
    this.chosen = this.chosen.map((id, place, all) => {
      // Counts the same id in earlier places, so each place needs a copy of its own. With [7, 7,
      // 7] chosen and 2 stones of kind 7 left, nth is 0, 1, 2 and the result is [7, 7, 0].
      const nth = all.slice(0, place).filter(other => other === id).length;
      return stones.some(stone => stone.baseID === id && stone.getCount() > nth) ? id : 0;
    });
    for (const [i, place] of this.slot.entries()) showStone(place, this.chosen[i]).enableIconClick(() => this.isBusy || this.takeOut(i));
    this.grid.show(stones, thingcell, (cell, stone) =>
      cell.show(stone, { count: this.leftOf(stone), isLocked: !this.fits(stone) }, () => this.isBusy || this.putIn(stone)),
    );
    this.node_none.active = !stones.length;
  }

  private putIn(stone: stonedata): void {
    // The first empty place, or -1 when all are filled. The fullness is tested last, so a fitting
    // stone without copies left gets the message about copies even then.
    const place = this.chosen.indexOf(0);
    if (stone.isMaxLevel) tipsmanager.instance.flyMsg(text('stoneAtHighestLevel'));
    else if (this.fits(stone) && this.leftOf(stone) < 1) tipsmanager.instance.flyMsg(text('noMoreCopiesOfStone'));
    else if (!this.fits(stone) || place < 0) tipsmanager.instance.flyMsg(text('onlyThreeStonesOfOneLevel'));
    else {
      this.chosen[place] = stone.baseID;
      // The result of the last merge may still be on show; a new choice clears it.
      showStone(this.node_result, 0);
      this.updateView();
    }
  }

  private takeOut(place: number): void {
    if (!this.chosen[place]) tipsmanager.instance.flyMsg(text('tapStoneToAdd'));
    this.chosen[place] = 0;
    this.updateView();
  }

  /**
   * Each place gives sumOf a record of its own: [7, 7, 8] gives {7: 1}, {7: 1} and {8: 1}.
   */
  private compose(): void {
    if (!this.chosen.some(Boolean)) tipsmanager.instance.refuse(text('chooseStonesFirst'));
    else if (this.chosen.includes(0)) tipsmanager.instance.flyMsg(text('needThreeStones'));
    else this.ask(() => Server.ShenBing.compose(sumOf(...this.chosen.map(id => ({ [id]: 1 })))));
  }

  private composeAll(): void {
    // Asks for enough stones of a single kind. By hand, different kinds of one level may be mixed,
    // so a choice that compose accepts can still leave this button with nothing to do.
    if (this.stones.some(stone => !stone.isMaxLevel && stone.getCount() >= STONES_A_MERGE)) this.ask(() => Server.ShenBing.oneKeyCompose());
    else tipsmanager.instance.refuse(text('noStonesToMerge'));
  }

  private ask(request: () => void): void {
    askForGoods(this, request, this.startOver);
  }
  /**
   * An arrow function in a field, so it keeps its this when handed to askForGoods.
   */
  private readonly startOver = (): void => {
    this.chosen.fill(0);
    this.redraw();
  };

  private showResult({ dropData: drops = [] }: { dropData?: dropentry[] }): void {
    // Looks among the player's stacks, so the new stone must have reached stonemanager before this
    // event. Without drops nothing is found and the merge counts as failed.
    const made = stonemanager.instance.getObjBySvrId(drops[0]?.objectID);
    this.startOver();
    if (!made) {
      tipsmanager.instance.flyMsg(text('stoneMergeFailed'));
      return;
    }
    this.isMerging = true;
    audiomanager.instance.playEffect(AudioConfig.UI_PetPeiYang1);
    celebrate(showStone(this.node_result, made.baseID).node, { quality: made.level, words: text('stoneMergeSucceeded') });
    showAfter(this, MERGING, drops, () => {
      this.isMerging = false;
      tipsmanager.instance.showGetRewardTip(drops);
    });
  }
}

/** Fills one of the four places, and returns its tile. */
function showStone(place: Node, id: number): c_icon {
  // For an empty place there is no stone: the tile shows its add sign, the texts are blank and the
  // colour is that of quality 1.
  const stone = stonemanager.instance.createObjByID(id);
  const tile = place.child('icon')!.get(c_icon)!;
  if (stone) tile.setItem(stone);
  else tile.showAdd();
  labelOf(place, 'text_name').text = stone?.base.name ?? '';
  labelOf(place, 'text_name').color = qualityColour(stone?.level ?? 1);
  labelOf(place, 'text_attr').text = stone?.getAttrText() ?? '';
  return tile;
}
