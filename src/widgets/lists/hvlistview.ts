// Every scrolling list of the game. It builds only the cells in sight, and uses those that leave again.
//   this.list.show(ways, obtaincell, (cell, way) => cell.setWay(way));     one cell of the list's layout for each thing
//   this.list.setDelegate((list, tag, index, cell) => …);                  cells of any kind and size, made by the screen
//   this.list.addItem(cell); this.list.reload();                           a few cells that the screen has built itself
import { type Class, type Component, instantiate, Node, type Prefab, ScrollView } from '../../engine';
import { guide } from '../../foundation/ports';
import { hvlistitem, type Size } from './hvlistitem';

export const DelegateType = { COUNT_TAG: 'COUNT_TAG', CELL_TAG: 'CELL_TAG' } as const;
export const UIListDirection = { VERTICAL: 0, HORIZONTAL: 1 } as const;
export type UIListDirection = (typeof UIListDirection)[keyof typeof UIListDirection];

/** COUNT_TAG: how many cells are there? CELL_TAG: make this cell show that index; give it a content node when it has none. */
export type listdelegate = (
  ...ask: [list: Node, tag: 'COUNT_TAG', index: null, cell: null] | [list: Node, tag: 'CELL_TAG', index: number, cell: hvlistitem]
) => number | hvlistitem | null | undefined;

export class hvlistview extends ScrollView {
  /** For show(): the layout of a cell and its scale, how many stand side by side, and the gap between them. */
  cell: Prefab | null = null;
  cellScale = 1;
  columns = 1;
  gap = 0;
  /** Cells that don't fill the list are centred. Upright, the lines share the room that is left. */
  isCentred = false;

  private _delegateFunc: listdelegate | null = null;
  private _direction: UIListDirection = UIListDirection.VERTICAL;
  /** The cells that are built, by their index; the content holds them in the same order. */
  private readonly _itemList = new Map<number, hvlistitem>();
  private readonly _itemCacheList: hvlistitem[] = [];
  /** The length of every cell that has no entry in lengths. */
  private base = 0;
  private readonly lengths = new Map<number, number>();
  private _isReloaded = false;
  private _isAllShow = false;
  private isPrepared = false;
  private finished = Number.POSITIVE_INFINITY;
  /** The list was made during a step of the tutorial, and can't be scrolled until the tutorial is over. */
  private isHeldByGuide = false;

  override onLoad(): void {
    super.onLoad();
    this.prepare();
  }
  override onDestroy(): void {
    super.onDestroy();
    this.emptyPool();
  }

  /** A list that has grown longer builds more cells. */
  override resized(): void {
    super.resized();
    if (this._isReloaded) this.onContentTranChange();
  }

  private prepare(): void {
    if (this.isPrepared) return;
    this.isPrepared = true;
    this.isHeldByGuide = !guide.isFinished();
    this.direction = this.horizontal && !this.vertical ? UIListDirection.HORIZONTAL : UIListDirection.VERTICAL;
    this.onScroll(event => event === 'scrolling' && this.onContentTranChange());
  }

  protected override canMove(axis: 'x' | 'y'): boolean {
    if (this.isHeldByGuide) this.isHeldByGuide = !guide.isFinished();
    return !this.isHeldByGuide && super.canMove(axis);
  }

  // ---- what it shows ----

  /** Shows each item in a cell. Called again with other items, it keeps its scroll position unless toStart. */
  show<T, C extends Component>(items: readonly T[], type: Class<C>, fill: (cell: C, item: T, index: number) => void, toStart = false): void {
    this.setDelegate((_list, tag, line, cell) => {
      if (tag === DelegateType.COUNT_TAG) return Math.ceil(items.length / this.columns);
      cell.content ??= this.createLine();
      this.spread(cell.content, this.isCentred ? Math.min(this.columns, items.length) : this.columns);
      cell.content.children.forEach((node, column) => {
        const index = line * this.columns + column;
        node.active = index < items.length;
        if (node.active) fill(node.get(type)!, items[index]!, index);
      });
      this.fitLine(cell);
      return cell;
    });
    this.updateAllItems(null, toStart);
  }

  private newCell(): Node {
    if (!this.cell) throw new Error(`${this.node.name}: the layout names no cell`);
    return instantiate(this.cell);
  }
  /** Creates one line of cells that stand side by side. */
  private createLine(): Node {
    const line = new Node('line');
    const cells = Array.from({ length: this.columns }, () => line.addChild(this.newCell()));
    for (const cell of cells) cell.scale = cell.restingScale = this.cellScale;
    return line;
  }
  /** Puts the cells of a line side by side, with the first `count` of them centred. */
  private spread(line: Node, count: number): void {
    const { width, height } = line.children[0]!;
    const step = (this.isVertical ? width : height) * this.cellScale + this.gap;
    line.children.forEach((cell, column) => {
      const beside = (column - (count - 1) / 2) * step;
      if (this.isVertical) cell.setPosition(beside, 0);
      else cell.setPosition(0, -beside);
    });
  }

  /** A line is as long as its longest cell is now: cells may grow with their words. */
  private fitLine(line: hvlistitem): void {
    const cells = line.content!.children.filter(cell => cell.active);
    const length = Math.max(0, ...cells.map(cell => (this.isVertical ? cell.height : cell.width))) * this.cellScale + this.gap;
    if (this.isVertical) line.setSize(this.node.width, length);
    else line.setSize(length, this.node.height);
  }

  setDelegate(delegate: listdelegate): void {
    this._delegateFunc = delegate;
  }

  /** Builds everything anew, from the start. */
  reload(callback?: (() => void) | null): void {
    this.prepare();
    if (!this._delegateFunc) {
      this.updateItemPos();
      return;
    }
    this.stop();
    this.removeAllItems();
    if (this.count()) {
      this._isReloaded = true;
      this.fillView();
    }
    callback?.();
  }

  /** Fills the cells again after the data has changed, and keeps the scroll position where the list is still long enough. */
  updateAllItems(callback?: (() => void) | null, toStart = false): void {
    if (!this._delegateFunc) return;
    if (!this._isReloaded) {
      this.reload(callback);
      return;
    }
    this.stop();
    const count = this.count();
    for (const cell of [...this._itemList.values()]) if (cell.itemIdx >= count) this.removeItem(cell);
    // a list that is only pulled past its end hasn't become shorter; lengths with fractions don't add up exactly
    const offset = Math.min(this.offset, this.maxOffset()[this.isVertical ? 'y' : 'x']);
    if (toStart || this.distance(0, count) - this.viewLength < offset - 0.5) this.place(0);
    this.poolUnseen();
    for (const cell of this._itemList.values()) this.fill(cell);
    this.fillView();
    this.updateItemPos();
    this.refresh();
    callback?.();
  }

  /** Moves at once, so that this cell comes first in sight or as near to it as the list goes. */
  scrollToItem(index: number): void {
    if (!this._delegateFunc) return;
    this.prepare();
    this.stop();
    this._isReloaded = true;
    const last = this.count() - 1;
    const wanted = Math.min(index, last);
    if (wanted < 0) return;
    for (const cell of this._itemList.values()) this.fill(cell);
    if (!this.base) this.build(wanted);
    // cells that are measured for the first time may shift the target position
    do {
      this.updateItemPos();
      this.place(Math.min(this.distance(0, wanted), Math.max(0, this.distance(0, last + 1) - this.viewLength)));
    } while (this.fillView());
  }

  /**
   * For lists whose finished rows come first: call it after each show(). The list opens at the first row after them, and again when all has begun anew.
   * Otherwise it stays where the player has scrolled it.
   */
  openAfter(finished: number): void {
    if (!this.count()) return;
    if (finished < this.finished) this.scrollToItem(finished);
    this.finished = finished;
  }

  /** Keeps built cells even when they are out of sight, for cells with a state of their own. */
  setAllShow(): void {
    this._isAllShow = true;
  }

  // ---- single cells ----

  /** Puts a cell in, at the end unless there is an index. */
  addItem(cell: hvlistitem, index = this.content.children.length): void {
    cell.itemIdx = index;
    cell.setHVListView(this);
    this._itemList.set(index, cell);
    const next = this.cells.findIndex(other => other.itemIdx > index);
    this.content.addChild(cell, next < 0 ? undefined : next);
  }

  createItem(): hvlistitem {
    return this._itemCacheList.pop() ?? new hvlistitem('hvlistitem');
  }

  removeItem(cell: hvlistitem): void {
    this._itemList.delete(cell.itemIdx);
    cell.removeFromParent();
    this._itemCacheList.push(cell);
  }

  removeItemByIdx(index: number): void {
    const cell = this._itemList.get(index);
    if (!cell) return;
    this.removeItem(cell);
    this.updateItemPos();
  }

  removeAllItems(): void {
    this.emptyPool();
    for (const cell of this.cells) cell.destroy();
    this.content.removeAllChildren();
    this._itemList.clear();
    this.lengths.clear();
    this.base = 0;
    this.place(0);
  }

  private emptyPool(): void {
    for (const cell of this._itemCacheList.splice(0)) cell.destroy();
  }

  /** A cell that is built, to change a detail of it. */
  getItemByIdx(index: number): hvlistitem | undefined {
    return this._itemList.get(index);
  }

  getBottomItemIdx(): number {
    return this.cells.at(-1)?.itemIdx ?? 0;
  }

  // ---- places ----

  get direction(): UIListDirection {
    return this._direction;
  }
  set direction(direction: UIListDirection) {
    this._direction = direction;
    this.vertical = this.isVertical;
    this.horizontal = !this.isVertical;
    this.updateViewPosSize();
  }

  get contentSize(): Size {
    return { width: this.node.width, height: this.node.height };
  }
  set contentSize({ width, height }: Size) {
    if (width === this.node.width && height === this.node.height) return;
    this.node.setSize(width, height);
    this.updateViewPosSize();
    this.updateItemPos();
    this.onContentTranChange();
  }

  private updateViewPosSize(): void {
    this.content.setAnchor(this.isVertical ? 0.5 : 0, this.isVertical ? 1 : 0.5);
    this.content.setSize(this.node.width, this.node.height);
    this.place(0);
  }

  /** The length of all cells together, as far as their lengths are known. */
  get contentLength(): number {
    return this.distance(0, this.count());
  }

  private get isVertical(): boolean {
    return this._direction === UIListDirection.VERTICAL;
  }
  private get cells(): readonly hvlistitem[] {
    return this.content.children as hvlistitem[];
  }
  private get viewLength(): number {
    return this.isVertical ? this.node.height : this.node.width;
  }
  private lengthOf(cell: hvlistitem): number {
    return this.isVertical ? cell.height : cell.width;
  }
  /** How far the list is scrolled from its start. */
  private get offset(): number {
    const { x, y } = this.getOffset();
    return this.isVertical ? y : x;
  }
  private place(offset: number): void {
    const { width, height, anchorX, anchorY } = this.node;
    const [middleX, middleY] = [(0.5 - anchorX) * width, (0.5 - anchorY) * height];
    if (this.isVertical) this.content.setPosition(middleX, middleY + height / 2 + offset);
    else this.content.setPosition(middleX - width / 2 - offset, middleY);
  }

  /** The distance from the start of one cell to that of another. */
  private distance(from: number, to: number): number {
    if (!this.lengths.size) return (to - from) * this.base;
    let sum = 0;
    for (let i = from; i < to; i++) sum += this.lengths.get(i) ?? this.base;
    return sum;
  }

  /** Lays all cells end to end. Screens call it when they have resized one. */
  updateItemPos(): void {
    const { cells } = this;
    if (!cells.length) return;
    const count = this._delegateFunc ? this.count() : cells.length;
    const spare = this.isCentred ? Math.max(0, this.viewLength - this.distance(0, count)) : 0;
    const apart = this.isVertical ? spare / (count + 1) : 0;
    let at = this.isVertical ? apart : spare / 2;
    let index = 0;
    for (const cell of cells) {
      this.measure(cell);
      at += this.distance(index, cell.itemIdx) + apart * (cell.itemIdx - index);
      index = cell.itemIdx;
      const middle = at + this.lengthOf(cell) / 2;
      if (this.isVertical) cell.y = -middle;
      else cell.x = middle;
    }
    const length = Math.max(at + this.distance(index, count), this.viewLength);
    if (this.isVertical) this.content.height = length;
    else this.content.width = length;
  }

  private measure(cell: hvlistitem): void {
    const length = this.lengthOf(cell);
    this.base ||= length;
    if (length === this.base) this.lengths.delete(cell.itemIdx);
    else this.lengths.set(cell.itemIdx, length);
  }

  // ---- cells come and go ----

  private count(): number {
    return Number(this._delegateFunc?.(this.node, DelegateType.COUNT_TAG, null, null) ?? 0);
  }

  private fill(cell: hvlistitem): void {
    this._delegateFunc?.(this.node, DelegateType.CELL_TAG, cell.itemIdx, cell);
    if (!this.lengthOf(cell) && cell.content) cell.itemSize = cell.content;
    this.measure(cell);
  }

  private build(index: number): void {
    const cell = this.createItem();
    this.addItem(cell, index);
    this.fill(cell);
  }

  private onContentTranChange(): void {
    // also without a single cell in sight: a short list may have been flung wholly out of it
    if (!this.isValid || !this._delegateFunc || !this._isReloaded) return;
    this.poolUnseen();
    this.fillView();
  }

  /** Cells that lie wholly outside go back to the pool. */
  private poolUnseen(): void {
    if (this._isAllShow) return;
    const { offset, viewLength } = this;
    for (const cell of [...this._itemList.values()]) {
      const middle = this.isVertical ? -cell.y : cell.x;
      const half = this.lengthOf(cell) / 2;
      if (middle + half < offset || middle - half > offset + viewLength) this.removeItem(cell);
    }
  }

  /** Builds the cells that are in sight but missing; true when it built any. */
  private fillView(): boolean {
    const count = this.count();
    const { offset } = this;
    const end = offset + this.viewLength;
    const anchor = this.cells[0];
    const before = anchor && this.distance(0, anchor.itemIdx);
    let isNew = false;
    let index = this.indexAt(offset, count);
    for (let at = this.distance(0, index); index < count && (at < end || !this.cells.length); index++) {
      if (!this._itemList.has(index)) {
        this.build(index);
        isNew = true;
      }
      at += this.lengths.get(index) ?? this.base;
    }
    if (!isNew) return false;
    this.updateItemPos();
    // cells before it turned out longer or shorter: what is in sight stays where it is
    const moved = anchor?.parent === this.content ? this.distance(0, anchor.itemIdx) - before! : 0;
    if (moved) this.place(offset + moved);
    return true;
  }

  private indexAt(offset: number, count: number): number {
    if (offset <= 0 || !this.base) return 0;
    if (!this.lengths.size) return Math.min(count, Math.floor(offset / this.base));
    let index = 0;
    for (let end = this.lengths.get(0) ?? this.base; index < count && end <= offset; end += this.lengths.get(index) ?? this.base) index++;
    return index;
  }
}
