// Items on pages of rows and columns, one page in sight; a drag or gotoPage turns them. It is built in code:
//   const view = new hvpageview({ viewRect, row: 2, column: 3 });  view.addItem(view.newItem()).onTouch(event => …).reload();
import { Node, stopTweens, type Touch, tween } from '../../engine';
import { DESIGN } from '../../engine/design';

/** An item of an hvpageview. */
export class hvpageviewitem extends Node {
  static readonly CONTENT_TAG = 11;

  addContent(content?: Node | null): void {
    if (content) this.addChild(content).name = String(hvpageviewitem.CONTENT_TAG);
  }
  getContent = (): Node | null => this.child(String(hvpageviewitem.CONTENT_TAG));
  additem(key: string, value: unknown): void {
    this.data[key] = value;
  }
}

export interface PageViewParams {
  direction?: number;
  /** The view's box, from its lower left corner. */
  viewRect?: { x: number; y: number; width: number; height: number };
  column?: number;
  row?: number;
  columnSpace?: number;
  rowSpace?: number;
  padding?: { left?: number; right?: number; top?: number; bottom?: number };
  /** The first page follows the last. */
  bCirc?: boolean;
  /** The share of the view that a drag must pass to turn the page. */
  nScrollAutoPercent?: number;
}
export interface PageViewEvent {
  name: 'began' | 'moved' | 'pageChange' | 'clicked';
  pageView: hvpageview;
  /** pageIdx and itemIdx both count from 1. */
  pageIdx: number;
  itemIdx: number;
  item?: Node;
  dir?: 'x' | 'y';
}

/** A touch that moves further than this is a drag. */
const DRAG = 32;
/** A drag whose last move is longer than this is a flick: it turns the page, however short the drag. */
const FLICK = 10;
const SLIDE_SECONDS = 0.3;
const FIRST_PAGE_NAME = 1501;
const TOUCHES = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;

/** A view that shows its items one page at a time. */
export class hvpageview extends Node {
  static readonly DIRECTION_VERTICAL = 1;
  static readonly DIRECTION_HORIZONTAL = 2;

  private readonly viewRect: NonNullable<PageViewParams['viewRect']>;
  private readonly column: number;
  private readonly row: number;
  private readonly axis: 'x' | 'y';
  private bCirc: boolean;
  private bBounce = true;
  private _disableScroll = false;
  private touchListener?: (event: PageViewEvent) => void;

  private items_: Node[] = [];
  private pages_: Node[] = [];
  private curPageIdx_ = 0;
  /** The touch under way began inside the view. */
  private isTouched = false;
  private bDrag_ = false;
  private speed = 0;

  constructor(private readonly params: PageViewParams = {}) {
    super('hvpageview');
    this.viewRect = params.viewRect || { x: 0, y: 0, width: DESIGN.width, height: DESIGN.height };
    this.column = params.column || 1;
    this.row = params.row || 1;
    this.axis = params.direction === hvpageview.DIRECTION_VERTICAL ? 'y' : 'x';
    this.bCirc = !!params.bCirc;
    this.cellSized(this);
    // touches on the items bubble up to the view
    for (const type of TOUCHES) this.on(type, touch => this.onTouch_(type, touch));
  }

  // ---- items and pages ----

  newItem = (): hvpageviewitem => this.cellSized(new hvpageviewitem());
  addItem(item: Node): this {
    this.items_.push(item);
    return this;
  }
  getItemByIdx = (index: number): Node | undefined => this.items_[index];
  getPageCount = (): number => Math.ceil(this.items_.length / (this.row * this.column));
  getCurPageIdx = (): number => this.curPageIdx_;
  /** The page's item, where each page has one. */
  getCurPageItem = (): Node | undefined => this.items_[this.curPageIdx_];

  /** Builds the pages; once, after the items are added. */
  reload(): this {
    this.pages_ = Array.from({ length: this.getPageCount() }, (_, index) => this.addChild(this.buildPage(index)));
    this.showOnly(0);
    return this;
  }
  removeAllPages(): void {
    this.items_ = [];
    this.pages_ = [];
    this.destroyAllChildren();
  }

  private cellSized<N extends Node>(node: N): N {
    node.setSize(this.viewRect.width / this.column, this.viewRect.height / this.row);
    return node;
  }

  private buildPage(index: number): Node {
    const { row, column, viewRect } = this;
    const { columnSpace = 0, rowSpace = 0, padding: { left = 0, right = 0, top = 0, bottom = 0 } = {} } = this.params;
    const width = (viewRect.width - left - right - columnSpace * (column - 1)) / column;
    const height = (viewRect.height - top - bottom - rowSpace * (row - 1)) / row;
    const page = this.cellSized(new Node(String(FIRST_PAGE_NAME + index)));
    page.setPosition(viewRect.x, viewRect.y);
    this.items_.slice(index * row * column, (index + 1) * row * column).forEach((item, i) => {
      item.setAnchor(0.5);
      item.setPosition(
        left + (i % column) * (width + columnSpace) + width / 2,
        viewRect.height - top - Math.floor(i / column) * (height + rowSpace) - height / 2,
      );
      item.on('touchstart', () => {}); // only a node that listens is hit
      page.addChild(item);
    });
    return page;
  }

  // ---- options and commands ----

  onTouch(listener: (event: PageViewEvent) => void): this {
    this.touchListener = listener;
    return this;
  }
  setCirculatory(isOn: boolean): void {
    this.bCirc = isOn;
  }
  /** Whether a drag beyond the first or last page is damped, or stopped. */
  setBounceable(isOn: boolean): void {
    this.bBounce = isOn;
  }
  disableScroll(): void {
    this._disableScroll = true;
  }
  enableScroll(): void {
    this._disableScroll = false;
  }

  /** Turns to a page. When the pages form a circle it takes the shorter way, unless isForward. */
  gotoPage(index: number, isAnimated = false, isForward = false): void {
    const count = this.pages_.length;
    if (index < 0 || index >= count || (isAnimated && index === this.curPageIdx_)) return;
    if (!isAnimated) {
      this.arrive(index);
      return;
    }
    let travel = index - this.curPageIdx_;
    if (this.bCirc) {
      const forward = (travel + count) % count;
      travel = isForward || forward < count - forward ? forward : forward - count;
    }
    this.slide(travel, travel);
  }

  // ---- moving ----

  private get size(): number {
    return this.axis === 'x' ? this.viewRect.width : this.viewRect.height;
  }
  /** How far the current page is from its resting place, to the right or upwards. */
  private get offset(): number {
    return this.pages_[this.curPageIdx_][this.axis] - this.viewRect[this.axis];
  }
  /** The index of the page this many steps on; undefined when there is none. */
  private indexAt(steps: number): number | undefined {
    const [count, index] = [this.pages_.length, this.curPageIdx_ + steps];
    if (this.bCirc && count > 1) return (index + count) % count;
    return index >= 0 && index < count ? index : undefined;
  }

  /** Puts the current page at an offset, and `reach` pages beside it (before it when negative). Returns them all. */
  private lineUp(offset: number, reach: number): Node[] {
    const steps = Array.from({ length: Math.abs(reach) + 1 }, (_, i) => i * Math.sign(reach));
    return steps.flatMap(step => {
      const page = this.pages_[this.indexAt(step) ?? -1];
      if (!page) return [];
      page.active = true;
      page[this.axis] = this.viewRect[this.axis] + offset + step * this.size;
      return page;
    });
  }

  /** Slides this many pages on; with 0, back to the resting place. */
  private slide(travel: number, reach: number): void {
    const { offset } = this;
    const goal = this.indexAt(travel)!;
    this.stopSliding();
    this.lineUp(offset, reach).forEach((page, i) => {
      tween(page)
        .by(SLIDE_SECONDS, { [this.axis]: -offset - travel * this.size })
        .call(() => i === 0 && this.arrive(goal))
        .start();
    });
  }
  private stopSliding(): void {
    for (const page of this.pages_) stopTweens(page);
  }

  private arrive(index: number): void {
    this.stopSliding();
    this.showOnly(index);
    this.tell('pageChange', true);
  }
  private showOnly(index: number): void {
    this.curPageIdx_ = index;
    for (const page of this.pages_) page.active = false;
    this.lineUp(0, 0);
  }

  // ---- touches ----

  onTouch_(type: (typeof TOUCHES)[number], touch: Touch): void {
    if (type === 'touchstart') this.begin(touch);
    else if (!this.isTouched || !this.pages_.length) return;
    else if (type === 'touchmove') this.drag(touch);
    else {
      this.isTouched = false;
      if (type === 'touchend' || this.speed || this.offset) this.snap();
      if (type === 'touchend' && !this.bDrag_ && Math.abs(this.offset) < DRAG) this.tell('clicked', true);
    }
  }

  private begin(touch: Touch): void {
    const { x, y } = this.toLocal(touch.x, touch.y);
    const view = this.viewRect;
    this.isTouched = x >= view.x && x <= view.x + view.width && y >= view.y && y <= view.y + view.height;
    if (!this.isTouched) return;
    this.stopSliding();
    this.bDrag_ = false;
    this.speed = 0;
    this.tell('began');
  }

  private drag(touch: Touch): void {
    if (this._disableScroll) return;
    const dir = Math.abs(touch.x - touch.startX) > DRAG ? 'x' : Math.abs(touch.y - touch.startY) > DRAG ? 'y' : undefined;
    this.bDrag_ ||= dir === 'x';
    if (dir) this.tell('moved', false, dir);

    const { offset, curPageIdx_ } = this;
    this.speed = this.axis === 'x' ? touch.dx : touch.dy;
    const isAtEnd = this.speed > 0 ? curPageIdx_ === 0 && offset >= 0 : curPageIdx_ === this.pages_.length - 1 && offset <= 0;
    if (isAtEnd) this.speed *= this.bBounce ? 1 / (Math.abs(offset) / this.size + 2) : 0;

    const moved = offset + this.speed;
    // of two pages in a circle the other one is on both sides: the side that comes into sight is placed last
    for (const side of moved > 0 ? [1, -1] : [-1, 1]) this.lineUp(moved, side);
  }

  private snap(): void {
    const { offset, speed } = this;
    const side = offset > 0 ? -1 : 1;
    const far = this.size * (this.params.nScrollAutoPercent || 0.5);
    const isPulled = (way: number) => (-way * offset > far || -way * speed > FLICK) && this.indexAt(way) !== undefined;
    const turns = (isPulled(-1) || isPulled(1)) && this.indexAt(side) !== undefined;
    this.slide(turns ? side : 0, side);
  }

  private tell(name: PageViewEvent['name'], hasItem = false, dir?: 'x' | 'y'): void {
    const pageIdx = this.curPageIdx_ + 1;
    this.touchListener?.({ name, pageView: this, pageIdx, itemIdx: hasItem ? pageIdx : Number.NaN, item: hasItem ? this.getCurPageItem() : undefined, dir });
  }
}
