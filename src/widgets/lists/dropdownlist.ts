import { Button, type Label, type Node, type Part, type ScrollView, type Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { labelOf } from '../icons/iconparts';

const ABOVE_ALL = 999999;
const ROW = 52;
/** Most entries shown at once; more are scrolled. */
const MOST = 6;
/** The margin of the panel around the entries. */
const EDGE = 8;

/** A drop-down list: shows the chosen entry, and a tap opens the others above every pop-up. */
export class dropdownlist extends basecomponent {
  img_title!: Part<Button>;
  label_title!: Part<Label>;
  /** The part that opens: the entries, and a mask that catches the touches around them. */
  node_list!: Part<Node>;
  ground!: Part<Sprite>;
  lv_cell!: Part<ScrollView>;
  node_mask!: Part<Button>;
  node_cell!: Part<Node>;

  private isOpen = false;
  private readonly texts: string[] = [];
  private chosen = 0;
  private itemClickFunc: ((index: number) => boolean | undefined) | null = null;
  private home = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.home = { x: this.node_list.x, y: this.node_list.y };
    this.img_title.onClick(() => this.toggle());
    this.node_mask.onClick(() => this.toggle());
  }

  /** Adds an entry. It gets an outline only when both outline colour and width are given. */
  addItem(text: string, fontSize?: number, color?: string, outlineColor?: string, outlineWidth?: number): void {
    const index = this.texts.push(text) - 1;
    const cell = this.node_cell.clone();
    const label = labelOf(cell, 'label_cell');
    if (fontSize) label.size = fontSize;
    if (color) label.color = color;
    if (outlineColor && outlineWidth) label.outline = { color: outlineColor, width: outlineWidth };
    label.text = text;
    cell.active = true;
    cell.setPosition(this.lv_cell.content.width / 2, -ROW * (index + 0.5));
    cell.get(Button)!.onClick(() => this.choose(index));
    this.lv_cell.content.addChild(cell);
    this.lv_cell.content.height = ROW * this.texts.length;
    this.lv_cell.node.height = ROW * Math.min(MOST, this.texts.length);
    this.ground.node.height = this.lv_cell.node.height + 2 * EDGE;
  }

  setSelIndex(index: number): void {
    this.chosen = index;
    this.label_title.text = this.texts[index] ?? '';
  }
  getSelIndex = (): number => this.chosen;

  /** Sets the callback for a tapped entry; it returns true when the entry may be chosen. */
  setItemClickFunc(callback: (index: number) => boolean | undefined): void {
    this.itemClickFunc = callback;
  }

  private choose(index: number): void {
    if (this.itemClickFunc && !this.itemClickFunc(index)) return;
    this.setSelIndex(index);
    this.toggle();
  }

  private toggle(): void {
    this.isOpen = !this.isOpen;
    const node = this.node_list;
    node.active = this.isOpen;
    if (!this.isOpen) {
      this.node.addChild(node);
      node.setPosition(this.home.x, this.home.y);
      return;
    }
    // the list moves to the layer of pop-ups, but keeps its place on the screen
    const place = () => {
      const middle = this.node.toLocal(0, 0);
      node.setPosition(this.home.x - middle.x, this.home.y - middle.y);
    };
    emit(UI_EVT.ADD_NODE_TO_TIP, { rootNode: node, siblingIndex: ABOVE_ALL, callFunc: place });
  }

  /** An open list doesn't outlive its screen. */
  override onDestroy(): void {
    super.onDestroy();
    if (this.isOpen) this.node_list.destroy();
  }
}
