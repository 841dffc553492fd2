/*
 * Shows one element of a Core and sends the player's changes to the server. onLoad sets the
 * pictures and wires the buttons once; show then redraws the column for a place out of
 * dantianmanager and remembers that place for later clicks. A click on the step buttons changes
 * nothing here: the request goes out, and the column keeps its look until show is called again.
 */
import { type Button, Mask, Node, type Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { uihelper } from '../../../foundation/uihelper';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { CELLS } from '../../../rules/core';
import { animationOf, playEffect } from '../../../widgets/effects';
import { dantianmanager } from './dantianmanager';
import type { gangqidata } from './gangqidata';
import { CELL } from './parts';
import type { selectgangqitip } from './selectgangqitip';

const SPARKS = ['ui_dt_j', 'ui_dt_m', 'ui_dt_s', 'ui_dt_h', 'ui_dt_t'];

/** One element of a Core: its cells from the bottom up, the Currents in them, and the buttons that open and close a cell. */
export class corecolumn extends basecomponent {
  img_element!: Part<Sprite>;
  btn_add!: Part<Button[]>;
  node_pieces!: Part<Node>;
  btn_more!: Part<Button>;
  btn_less!: Part<Button>;
  point_more!: Part<Node>;
  point_cell!: Part<Node>;

  /** The column's element; set by the layout. */
  type = 1;
  /**
   * The place last shown. The click handlers read it when they run, so one column can serve
   * several places.
   */
  private place = 1;

  override onLoad(): void {
    super.onLoad();
    // The pictures are picked here once, so a `type` changed after loading would not show in them.
    this.img_element.path = `ui/dantian/dantian_10${this.type}`;
    for (const cell of this.btn_add) {
      cell.get(Sprite)!.path = `ui/dantian/dantian_20${this.type}`;
      cell.onClick(() => tipsmanager.instance.showTip<selectgangqitip>('prefab/dantian/selectgangqitip', { slot: this.place, gqType: this.type }));
    }
    // With no unspent point left, the player gets a refusal and no request is sent.
    this.btn_more.onClick(() => (dantianmanager.instance.backpack.remain ? this.allocate(1) : tipsmanager.instance.refuse(text('notEnoughCorePoints'))));
    this.btn_less.onClick(() => this.allocate(-1));
  }

  show(place: number): void {
    const core = dantianmanager.instance;
    const { num, gangqiIds } = core.getStream(place, this.type);
    const filled = core.getEquipDanTianCount(place, this.type);
    this.place = place;
    this.btn_add.forEach(({ node }, i) => {
      // With num 5 and filled 3, cells 0 to 4 are shown, and of these 3 and 4 carry a plus. Higher
      // cells are hidden together with their plus.
      node.active = i < num;
      node.child('plus')!.active = i >= filled;
    });
    this.btn_more.node.active = num < CELLS;
    this.btn_less.node.active = num > 0;
    this.point_more.active = core.isCanAlloc(place);
    this.point_cell.active = core.isCanEquip(place, this.type);
    // Near the upper edge of the topmost open cell. With num 0 the index is held at 0, as there is
    // no cell -1.
    this.point_cell.y = this.btn_add[Math.max(0, num - 1)].node.y + 0.4 * CELL;
    this.showCurrents(gangqiIds);
  }

  /** Stacks the Currents. One that stays keeps its node, so that its sparks don't restart. */
  private showCurrents(ids: readonly number[]): void {
    // A copy, because reused nodes are taken out of it. What is left after the loop belongs to no
    // Current any more and is destroyed.
    const left = [...this.node_pieces.children];
    let floor = 0;
    for (const id of ids) {
      const at = left.findIndex(node => node.data.current === id);
      // The splice hands a node to one id only, so two Currents of the same kind get two nodes.
      const node = at < 0 ? this.node_pieces.addChild(createGangQiSpine(dantianmanager.instance.createGangQiByTypeID(id))) : left.splice(at, 1)[0];
      // Centres the node on its own stretch: a Current of 1 cell under one of 2 cells gives
      // centres at 0.5 and 2 CELL.
      node.y = floor + node.height / 2;
      floor += node.height;
    }
    for (const node of left) {
      node.removeFromParent();
      node.destroy();
    }
  }

  private allocate(step: number): void {
    askServer(this, () => Server.DanTian.callAlloc(this.place, this.type, step));
  }
}

/** A Current as it lies in its cells. */
function createGangQiSpine({ svrID, type, dantianNum }: gangqidata): Node {
  const node = new Node('current');
  // The mark by which showCurrents finds this node again.
  node.data.current = svrID;
  Object.assign(node.add(Sprite), { sizeMode: 'custom', type: 'sliced', path: `ui/dantian/dantian_30${type}` });
  node.setSize(CELL, CELL * dantianNum);

  const inside = node.addChild(new Node('inside'));
  inside.setSize(CELL - 7, node.height - 6);
  // Clips the sparks to the box, which is a little smaller than the Current's frame.
  inside.add(Mask);
  // Types count from 1, the list from 0.
  playEffect({ path: animationOf(SPARKS[type - 1]), clip: 'wait', loop: true, in: inside });

  const whirl = node.addChild(new Node('whirl'));
  Object.assign(whirl.add(Sprite), { sizeMode: 'custom', path: uihelper.instance.getIconResByID(svrID) });
  whirl.setSize(CELL - 6, CELL - 6);
  return node;
}
