/*
 * Draws a furnace record as a tile and turns taps and drags on it into requests. setData stores
 * the record that the tap and drag steps read later, so it has to come before a tap. onTouch
 * receives the row of tiles; from then on a drag moves node_ui and marks the nearest waiting tile,
 * and letting go asks the server to swap the two. isLifted joins both paths: it keeps a drag from
 * also counting as a tap.
 */
import type { Button, Label, Node, Part, Skeleton, Sprite, Touch } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { askServer } from '../../../net/waiting';
import { FURNACE_STATE, PRIVILEGE_PACK_ID } from '../../../rules/constants';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { furnacedb } from '../minestore';
import { showOre, showOreName } from './showore';

/** A dragged furnace lands on the nearest that is no further away than this, sideways and upwards. */
const REACH = 100;
/** How far the finger moves before the furnace comes with it. */
const LIFT = 18;

/** One furnace. A tap does what its state asks for; one that waits can be dragged onto another, to swap their turns. */
export class c_smelter extends basecomponent {
  node_ui!: Part<Node>;
  img_furnace!: Part<Sprite>;
  node_ore!: Part<Node>;
  fire!: Part<Skeleton>;
  node_lock!: Part<Node>;
  text_name!: Part<Label>;
  text_melting!: Part<Label>;
  text_complete!: Part<Label>;
  point!: Part<Node>;
  btn_furnace!: Part<Button>;

  /** Set by the layout: true for the large furnace, which has no caption. */
  isMain = false;

  /**
   * Unset until the first setData; a tile that has not been given a record yet still takes part in
   * the row.
   */
  private furnace!: furnacedb;
  /**
   * Stays true after the furnace is dropped, so that a click arriving at the end of a drag is
   * ignored. The next touchstart clears it.
   */
  private isLifted = false;
  private target?: c_smelter;

  override onLoad(): void {
    super.onLoad();
    this.btn_furnace.onClick(() => this.isLifted || this.act());
  }

  getData = (): furnacedb => this.furnace;

  setData(furnace: furnacedb): void {
    const { materialID, state, islock } = furnace;
    this.furnace = furnace;
    showOre(this.node_ore, materialID);
    // Id 0 has no ore to name, which leaves the large furnace without a caption.
    showOreName(this.text_name, this.isMain ? 0 : materialID);
    this.img_furnace.node.opacity = islock ? 90 : 255;
    this.node_lock.active = islock;
    this.fire.node.active = state === FURNACE_STATE.MELTING;
    this.text_melting.node.active = state === FURNACE_STATE.MELTING && !this.isMain;
    this.text_complete.node.active = this.point.active = state === FURNACE_STATE.COMPLETE && !this.isMain;
  }

  /**
   * The lock is tested before the state, so a locked furnace leads to the privilege view whatever
   * its state. The last branch takes the furnaces that are neither complete nor empty.
   */
  private act(): void {
    const { furnaceID, state, islock } = this.furnace;
    if (islock) {
      tipsmanager.instance.refuse(text('needsFurnacePrivilege'));
      scenemanager.instance.changeViewBySysID(S.PRIVILEGE, { index: PRIVILEGE_PACK_ID.SMELTER });
    } else if (state === FURNACE_STATE.COMPLETE) askForGoods(this.btn_furnace, () => Server.Dig.complSmelt(furnaceID));
    else if (state === FURNACE_STATE.NULL) tipsmanager.instance.flyMsg(text('furnaceEmpty'));
    else tipsmanager.instance.showSmelterInfo(this.furnace);
  }

  // ---- dragging ----

  /** Lets this furnace be dragged onto the others of `row`. */
  onTouch(row: readonly c_smelter[]): void {
    const { node } = this.btn_furnace;
    node.on('touchstart', () => {
      this.isLifted = false;
    });
    node.on('touchmove', (touch: Touch) => this.drag(touch, row));
    for (const end of ['touchend', 'touchcancel'] as const) node.on(end, () => this.drop());
  }

  /**
   * The optional chaining covers a tile without a record, which then counts as not waiting.
   */
  private get isWaiting(): boolean {
    return this.furnace?.state === FURNACE_STATE.WAIT;
  }

  /**
   * Works out how far each tile would be from this one at its dragged place. With tiles 112 apart,
   * a drag of 90 sideways leaves the right neighbour 22 away and this tile's own place 90 away, so
   * the neighbour is chosen. After a drag of 40 they are 72 and 40, and its own place wins.
   */
  private drag({ x, y, startX, startY }: Touch, row: readonly c_smelter[]): void {
    if (!this.isWaiting) return;
    const [dx, dy] = [x - startX, y - startY];
    const away = ({ node }: c_smelter) => [node.x - this.node.x - dx, node.y - this.node.y - dy] as const;
    const distance = (other: c_smelter) => Math.hypot(...away(other));
    // Once lifted it stays lifted, even if the finger comes back within LIFT of its start.
    this.isLifted ||= Math.hypot(dx, dy) > LIFT;
    if (!this.isLifted) return;
    this.node_ui.setPosition(dx, dy + 10);
    // The row includes this tile, which lets a short drag aim at itself. filter makes a new array,
    // so sort leaves the row in order; with no candidate, [0] is undefined and clears the target.
    this.aimAt(row.filter(other => other.isWaiting && away(other).every(way => Math.abs(way) <= REACH)).sort((a, b) => distance(a) - distance(b))[0]);
  }

  /**
   * The old target shrinks before the new one grows; in the other order, aiming at the same tile
   * twice would leave it at normal size.
   */
  private aimAt(target?: c_smelter): void {
    this.target?.node_ui.setScale(1);
    this.target = target;
    target?.node_ui.setScale(1.12);
  }

  private drop(): void {
    // Taken before aimAt clears the field. After a plain tap it is undefined and nothing is sent.
    const { target } = this;
    this.aimAt();
    this.node_ui.setPosition(0, 0);
    if (target && target !== this) askServer(this, () => Server.Dig.changePosition(this.furnace.furnaceID, target.furnace.furnaceID));
  }
}
