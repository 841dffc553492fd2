import { instantiate, type Label, type Node, type Part, type Prefab, type Sprite, stopTweens, tween } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basecomponent } from '../../foundation/basecomponent';
import { keepTouches } from '../../foundation/touchmask';
import { sparkle } from '../fair/sparkle';
import { blessingcell2, type CardActions, TURN } from './blessingcell2';
import type { BlessingCard } from './floors';

const IN_A_ROW = 5;
const STEP = { x: 120, y: 164 };
const DOOR_SECONDS = 0.5;
/** Speed of the cards in the shuffle, in units a second. */
const SPEED = 400;

/** One floor: its cards, behind doors until the player stands on it. */
export class blessingcell1 extends basecomponent {
  node_cards!: Part<Node>;
  door_left!: Part<Sprite>;
  door_right!: Part<Sprite>;
  text_name!: Part<Label>;
  /** Keeps touches from the cards while they move. */
  node_block!: Part<Node>;
  card: Prefab | null = null;

  private table!: CardActions;
  private isFinal = false;
  private isOpen = false;
  isShuffling = false;
  private readonly cards: blessingcell2[] = [];

  setDelegate(table: CardActions, name: string, isFinal: boolean): void {
    this.table = table;
    this.isFinal = isFinal;
    this.text_name.text = name;
    keepTouches(this.node_block);
  }

  /** Lays the cards out, at once; the doors open if they are shut. */
  setData(cards: readonly BlessingCard[]): void {
    this.unscheduleAll();
    while (this.cards.length < cards.length) this.addCard();
    this.cards.forEach((cell, i) => {
      stopTweens(cell.node);
      Object.assign(cell.node, this.homeOf(i));
      cell.setData(cards[i]);
    });
    this.node_block.active = this.isShuffling = false;
    if (!this.isOpen) this.openDoorAni();
  }

  turn(position: number, card: BlessingCard): void {
    audiomanager.instance.playEffect('audio/ui/fair_card');
    const cell = this.cards[position - 1];
    cell.startOrbitAction(card);
    if (card.isChoice) this.scheduleOnce(() => sparkle(cell.node, 'eft_ui_43'), TURN / 2);
  }

  /** The shuffle: the cards turn face down, meet in the middle and go home. */
  refreshCell(): void {
    const ways = this.cards.map((_, i) => Math.hypot(this.homeOf(i).x, this.homeOf(i).y) / SPEED);
    const longest = Math.max(...ways);
    this.node_block.active = this.isShuffling = true;
    audiomanager.instance.playEffect('audio/ui/fair_card');
    this.cards.forEach((cell, i) => {
      cell.startOrbitAction({});
      tween(cell.node)
        .delay(TURN)
        .to(ways[i], { x: 0, y: 0 })
        .delay(longest - ways[i] + 0.2)
        .to(ways[i], this.homeOf(i))
        .start();
    });
    this.scheduleOnce(() => audiomanager.instance.playEffect('audio/ui/fair_shuffle'), TURN + longest);
    this.scheduleOnce(() => (this.node_block.active = this.isShuffling = false), TURN + 2 * longest + 0.2);
  }

  closeDoorAni(): void {
    this.isOpen = false;
    this.node_block.active = true;
    this.slideDoors(1);
  }

  private openDoorAni(): void {
    this.isOpen = true;
    this.slideDoors(0);
    if (this.isFinal) sparkle(this.node, 'eft_ui_43', 2);
  }

  /** Places both doors. shut: 0 is open, 1 is closed. */
  private slideDoors(shut: number): void {
    for (const [{ node }, side] of [
      [this.door_left, 1],
      [this.door_right, -1],
    ] as const) {
      stopTweens(node);
      tween(node)
        .to(DOOR_SECONDS, { scaleX: side * shut }, { easing: 'sineInOut' })
        .start();
    }
  }

  private addCard(): void {
    const position = this.cards.length + 1;
    const node = Object.assign(this.node_cards.addChild(instantiate(this.card!)), { name: `card_${position}` });
    const cell = node.get(blessingcell2)!;
    cell.setDelegate(this.table, position, this.isFinal);
    this.cards.push(cell);
  }

  /** The resting position of a card. The first row is centred, and a short last one begins below its first card. */
  private homeOf(index: number): { x: number; y: number } {
    const { length } = this.cards;
    const row = Math.floor(index / IN_A_ROW);
    const inRow = Math.min(IN_A_ROW, length);
    return { x: STEP.x * ((index % IN_A_ROW) - (inRow - 1) / 2), y: STEP.y * ((Math.ceil(length / IN_A_ROW) - 1) / 2 - row) };
  }
}
