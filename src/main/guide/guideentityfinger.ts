// A step that wants something touched: the screen is dark but for that place, and a finger points at it.
import {
  type Button,
  type Graphics,
  type Node,
  type Part,
  type RichText,
  type Skeleton,
  type Sprite,
  screen,
  stopTweens,
  type Touch,
  tween,
} from '../../engine';
import type { RowOf } from '../../foundation/clientdb';
import { server } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { guideentity } from './guideentity';
import { guidemanager } from './guidemanager';
import { findTarget, isFree, isIncomplete, isShown } from './target';

/** Seconds between the touch and the next step, so that the target reacts first. */
const ADVANCE_AFTER = 0.05;
/** Seconds that a step waits for a target that is missing, and for one that is covered or still to come. */
const PATIENCE = { missing: 6, covered: 40 };
/** How far the lit area reaches beyond the target. */
const MARGIN = 8;
/** The dark around it reaches beyond every screen. */
const FAR = 5200;
const DARK = '#040c10';
/** The radius of the lit area's corners, as that of its frame. */
const CORNER = 22;
/** Closer to the edge of the screen than this, the hand comes from the other side. */
const HAND = 120;

export class guideentityfinger extends guideentity {
  /** All that shows and catches touches. */
  node_show!: Part<Node>;
  node_shield!: Part<Button>;
  /** Follows the target, and holds the lit area around it. */
  node_finger!: Part<Node>;
  /** The dark with the lit area in it: one shape, since pieces would leave light lines where they meet. */
  mask_click!: Part<Graphics>;
  mask_bg!: Part<Sprite>;
  mask_bg2!: Part<Sprite>;
  btn_rect!: Part<Node>;
  sp_finger!: Part<Skeleton>;
  node_tip!: Part<Node>;
  img_actor!: Part<Sprite>;
  img_frame!: Part<Sprite>;
  rich_desc!: Part<RichText>;

  private _data!: RowOf<'guide'>;
  private target?: Node;
  private waited = 0;
  private isDone = false;

  override onLoad(): void {
    super.onLoad();
    this.node_tip.active = false;
    for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const) this.btn_rect.on(type, touch => this.touched(type, touch));
    // the shield blocks touches outside the target
    this.node_shield.node.on('touchstart', touch => (this.isInside(touch) ? touch.passOn() : this.close()));
    tween(this.mask_bg.node).to(0.7, { opacity: 130 }).to(0.7, { opacity: 255 }).repeatForever().start();
  }

  setData(row: RowOf<'guide'>): void {
    this._data = row;
    const { fingerPos, clickSize, instruction } = row;
    const [width = 100, height = 100] = clickSize;
    this.layOut(fingerPos[0] ?? 0, fingerPos[1] ?? 0, width, height, Math.floor(0.9 * width), Math.floor(0.9 * height));
    this.square(Math.max(clickSize[0] ?? 200, clickSize[1] ?? 200));
    if (instruction) this.instruct(instruction);
    this.node_show.active = !row.target;
    if (!row.target) this.close();
  }

  // ---- where it points ----

  override update(dt: number): void {
    if (!this._data?.target || this.isDone) return;
    const found = isShown(this.target) ? this.target : findTarget(this._data.target);
    const isNew = found !== this.target || !this.node_show.active;
    this.target = found;
    // while something covers the target, the step waits for the player to close it
    const isReady = !!found && isFree(found);
    this.node_show.active = isReady;
    // what the step waits for may be on its way, which takes long on a slow or a lost line
    const isComing = server.isAway() || scenemanager.instance.isOpening;
    this.waited = isReady || isComing ? 0 : this.waited + dt;
    if (isReady) this.follow(found, isNew);
    else if (this.waited > PATIENCE.missing && (this.waited > PATIENCE.covered || !(found || isIncomplete()))) guidemanager.instance.goAstray();
  }

  private follow(target: Node, isNew: boolean): void {
    const { x, y, w, h } = target.worldBox();
    const middle = this.node.toLocal(x + w / 2, y + h / 2);
    this.layOut(middle.x, middle.y, w, h, w + 2 * MARGIN, h + 2 * MARGIN);
    if (!isNew) return;
    this.square(Math.max(w, h, 120));
    this.close();
  }

  private layOut(x: number, y: number, width: number, height: number, holeWidth: number, holeHeight: number): void {
    this.node_finger.setPosition(x, y);
    this.btn_rect.setSize(width, height);
    this.darken(holeWidth, holeHeight);
    this.mask_bg.node.setSize(holeWidth + 16, holeHeight + 16);
    // the hand lies beside what it points at, and never beyond the edge
    const fromLeft = x > screen.width / 2 - HAND ? -1 : 1;
    const fromAbove = y < HAND - screen.height / 2 ? -1 : 1;
    this.sp_finger.node.setPosition(0.28 * width * fromLeft, -0.24 * height * fromAbove);
    this.sp_finger.node.setScale(fromLeft, fromAbove);
  }

  private darken(width: number, height: number): void {
    const { node } = this.mask_click;
    if (node.width === width && node.height === height) return;
    node.setSize(width, height);
    this.mask_click.clear().surround(FAR, [width, height, CORNER], DARK);
  }

  private square(side: number): void {
    this.mask_bg2.node.setSize(side, side);
  }
  /** Plays a ring that closes in on the target. */
  private close(): void {
    const ring = this.mask_bg2.node;
    stopTweens(ring);
    ring.setScale(2.4);
    ring.opacity = 255;
    tween(ring).to(0.5, { scale: 1 }, { easing: 'quadOut' }).to(0.25, { opacity: 0 }).start();
  }

  // ---- what is written ----

  private instruct(words: string): void {
    const [x = 0, y = 0] = this._data.instructionPos;
    this.node_tip.active = true;
    this.node_tip.setPosition(x, y);
    this.rich_desc.text = words;
    const isMirrored = x < 340;
    const side = isMirrored ? 0 : -480;
    for (const { node } of [this.img_actor, this.img_frame]) node.setScale(isMirrored ? -1 : 1, 1);
    this.img_frame.node.setPosition(side, 106);
    this.rich_desc.node.setPosition(isMirrored ? side + 10 : side - 10, 106);
  }

  // ---- touches ----

  /** Watches for the touch that completes the step; every touch is passed on to the target. */
  private touched(type: 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel', touch: Touch): void {
    if (type === 'touchstart') touch.passOn();
    if (type !== 'touchend' || !this.isInside(touch) || this.isDone) return;
    this.isDone = true;
    this.scheduleOnce(() => guidemanager.instance.nextStep(), ADVANCE_AFTER);
  }
  private isInside({ x, y }: Touch): boolean {
    const at = this.btn_rect.toLocal(x, y);
    return this.btn_rect.contains(at.x, at.y);
  }
}
