/*
 * Lets the player lay Currents of one kind into five places and asks the server to merge them, or
 * to merge a whole type at once. A tap in the list or on a place changes the set of taken places
 * and redraws; updateView derives everything on screen from the type, the kind and that set. A
 * merge first locks the page, then plays its animation, then sends the request. Each path ends in
 * choose, which empties the places, puts the moved nodes back and lifts the lock.
 */
import { type Button, type Label, type Node, type Part, type Sprite, setGray, stopTweens, tween } from '../../../engine';
import { audiomanager } from '../../../foundation/audiomanager';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, text } from '../../../foundation/clientdb';
import { obtain } from '../../../foundation/ports';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { waitsForServer } from '../../../net/waiting';
import { MERGED, TOP_CURRENT } from '../../../rules/core';
import { animationOf, playEffect } from '../../../widgets/effects';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { thingcell } from '../../pieces/thingcell';
import { dantianmanager } from './dantianmanager';
import type { gangqidata } from './gangqidata';
import type { mergeplace } from './mergeplace';

/**
 * Used both for the flight of the outer places and for the delay before the effect, so that the
 * whirl starts just as they arrive in the middle.
 */
const GATHER_SECONDS = 0.5;

/** The page on which five Currents of a kind are merged into one of the next level. */
export class layer_tiaoqi extends basecomponent {
  btn_type!: Part<Button[]>;
  img_chosen!: Part<Sprite>;
  /** The five places of a merge. The first is the middle one, where the result shows. */
  place!: Part<mergeplace[]>;
  /**
   * Carries the delay before the request as well as the effect itself, so choose has to clear both
   * its children and its tweens.
   */
  node_eft!: Part<Node>;
  img_chance!: Part<Sprite>;
  text_chance!: Part<Label>;
  levels!: Part<hvlistview>;
  btn_merge!: Part<Button>;
  btn_onekey!: Part<Button>;

  /**
   * Counts from 1, so the button of a type is btn_type[type - 1].
   */
  private type = 1;
  /** The kind that is being merged, and the places that hold one. */
  private kind: gangqidata | undefined;
  /**
   * Holds indices into place, in the order in which they were taken; updateView relies on that
   * order when it drops some.
   */
  private readonly taken = new Set<number>();
  /** True from the tap on Merge until the server has answered. */
  private isMerging = false;
  /**
   * Where the places stood before a merge drew them together. Empty when nothing has been moved,
   * and then choose restores nothing.
   */
  private homes: { x: number; y: number }[] = [];

  override onLoad(): void {
    super.onLoad();
    this.btn_type.forEach((button, i) => void button.onClick(() => this.isMerging || this.choose(i + 1)));
    this.btn_merge.onClick(this.mergePicks, this);
    this.btn_onekey.onClick(this.mergeAll, this);
  }

  /**
   * Adds a running merge to the reasons that the base class has for keeping still.
   */
  override keepsStill(): boolean {
    return this.isMerging || super.keepsStill();
  }

  /** Called when the page is shown. Gives up a merge that was under way when the page was left. */
  setData(): void {
    this.choose(1);
  }

  /**
   * Starts afresh with a type, and is also the way out of a merge, finished or given up. Tweens
   * are stopped before the positions are set, or a running one would carry the node off again.
   * Taking the homes out with splice empties the list, so a second call moves nothing. The opacity
   * is reset because the outer places fade to 0.
   */
  private choose(type: number): void {
    this.type = type;
    this.taken.clear();
    this.isMerging = false;
    this.node_eft.destroyAllChildren();
    stopTweens(this.node_eft);
    for (const [i, { x, y }] of this.homes.splice(0).entries()) {
      const { node } = this.place[i];
      stopTweens(node);
      node.setPosition(x, y);
      node.opacity = 255;
    }
    this.keepDrawn(this.updateView);
  }

  /**
   * Reads the kind anew by its ID, since the number owned may have changed. If five are laid out
   * and only 3 are left, slice(3) yields the two taken last, and these are dropped; without a kind
   * all places are emptied.
   */
  updateView(): void {
    const core = dantianmanager.instance;
    const { taken } = this;
    // what lies in the places stays there, as far as the player still has it
    const kind = (this.kind = this.kind && core.createGangQiByTypeID(this.kind.svrID));
    for (const place of [...taken].slice(kind?.num ?? 0)) taken.delete(place);
    this.img_chosen.node.x = this.btn_type[this.type - 1].node.x;
    this.btn_type.forEach(({ node }, i) => {
      node.child('point')!.active = core.isCanUpgrade(i + 1);
    });
    // A row shows what remains after the picks: with 7 owned and 5 laid out it says 2. A row at 0
    // turns grey but keeps its touch, which leads to the hint on where to get more.
    this.levels.show(core.getGangQiList(this.type), thingcell, (cell, current) => {
      const count = this.leftOf(current);
      cell.show(current, { count }, () => this.pick(current));
      if (count) cell.icon.ungray();
      else cell.icon.gray();
    });

    // With all places taken, the middle one shows the result instead of an ingredient; the next
    // level of a Current has the next ID.
    const isReady = !!kind && taken.size === MERGED;
    this.place.forEach((place, i) => {
      const shown = isReady && i === 0 ? core.createGangQiByTypeID(kind.svrID + 1) : kind;
      place.show(taken.has(i) ? shown : undefined, () => this.putBack(i));
    });
    // The chance is stored in hundredths of a percent and looked up by the level of the
    // ingredients, so a prob of 7500 reads 75%. A level without a row reads 0%.
    this.img_chance.node.active = isReady;
    if (isReady)
      this.text_chance.text = `${text('currentMergeChance')}${(clientdb.instance.getBaseVoById_not_Clone('dantianhecheng', kind.level)?.prob ?? 0) / 100}%`;
    setGray(this.btn_merge.node, !isReady);
    setGray(this.btn_onekey.node, !core.isCanUpgrade(this.type));
  }

  // ---- picking ----

  private leftOf = ({ svrID, num }: gangqidata): number => Math.max(0, num - (svrID === this.kind?.svrID ? this.taken.size : 0));

  /**
   * The checks run from the most general refusal to the most particular, and the first that
   * applies gives the message. The kind is compared only while something is laid out, so with
   * empty places any kind below the top level can begin a merge.
   */
  private pick(current: gangqidata): void {
    if (this.isMerging) return;
    const { taken } = this;
    if (current.level >= TOP_CURRENT) tipsmanager.instance.refuse(text('topCurrentsCannotMerge'));
    else if (taken.size === MERGED) tipsmanager.instance.refuse(text('allFivePlacesTaken'));
    else if (taken.size && current.svrID !== this.kind?.svrID) tipsmanager.instance.refuse(text('onlyOneKindOfCurrent'));
    else if (!this.leftOf(current)) obtain.showObtainTip(current.svrID, true);
    else {
      this.kind = current;
      // Takes the lowest free place: with 0 and 2 taken, the next is 1. Full places were turned
      // away above, so there is one to find.
      taken.add(this.place.findIndex((_, i) => !taken.has(i)));
      this.redraw();
    }
  }

  /**
   * Set.delete tells whether the place was taken, so a tap on an empty one gets the hint instead.
   */
  private putBack(place: number): void {
    if (this.isMerging) return;
    if (this.taken.delete(place)) this.redraw();
    else tipsmanager.instance.flyMsg(text('tapCurrentToAdd'));
  }

  // ---- merging ----

  private mergePicks(): void {
    // The server is given the ID of the result, not that of the five that are spent.
    const { kind } = this;
    if (kind && this.taken.size === MERGED) this.merge(() => Server.DanTian.callGangqiLevelUp(kind.svrID + 1));
    else tipsmanager.instance.refuse(text('notEnoughCurrentsToMerge'));
  }

  /**
   * Works on the whole type and pays no heed to what lies in the places, though they play the same
   * animation.
   */
  private mergeAll(): void {
    if (dantianmanager.instance.isCanUpgrade(this.type)) this.merge(() => Server.DanTian.callOneClickToGangqiLevelUp(this.type));
    else tipsmanager.instance.refuse(text('notEnoughCurrentsToMerge'));
  }

  /** The places draw together and whirl; only then is the server asked. */
  private merge(request: () => void): void {
    // Once set, the flag blocks picking, putting back, changing the type and a second merge until
    // choose clears it.
    if (this.isMerging || waitsForServer(this)) return;
    this.isMerging = true;
    // Must be noted before the tweens start: the first is the target of the flight, and choose
    // needs all of them to put the places back.
    this.homes = this.place.map(({ node: { x, y } }) => ({ x, y }));
    for (const { node } of this.place.slice(1)) tween(node).to(GATHER_SECONDS, this.homes[0], { easing: 'backIn' }).to(0.2, { opacity: 0 }).start();
    const onDone = () => askForGoods(this, request, () => this.choose(this.type));
    audiomanager.instance.playEffect('audio/ui/current_whirl');
    // If choose stops this tween during the delay, neither the effect nor the request follows, so
    // leaving and returning that early costs nothing.
    tween(this.node_eft)
      .delay(GATHER_SECONDS)
      .call(() => playEffect({ path: animationOf('ui_dt_merge'), clip: 'wait', in: this.node_eft, onDone }))
      .start();
  }
}
