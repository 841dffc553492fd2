import { type Button, type Label, type Node, type Part, type Sprite, stopTweens, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { BlessingCard } from './floors';

/** Seconds in which a card turns over. */
export const TURN = 0.6;

/** What a tapped card may ask of its pop-up. */
export interface CardActions {
  chooseItem(): void;
  flop(position: number): void;
  nextFloor(): void;
}

/** One card: face down, a prize, the jackpot, or the place where that is chosen. */
export class blessingcell2 extends basecomponent {
  img_light!: Part<Sprite>;
  node_face!: Part<Node>;
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  node_mark!: Part<Node>;
  point!: Part<Node>;
  btn_back!: Part<Button>;

  private table!: CardActions;
  private isFinalFloor = false;

  setDelegate(table: CardActions, position: number, isFinalFloor: boolean): void {
    this.table = table;
    this.isFinalFloor = isFinalFloor;
    this.btn_back.onClick(() => table.flop(position));
  }

  /** Shows the card at once, stopping any animation. */
  setData(card: BlessingCard): void {
    stopTweens(this);
    this.node.setScale(1);
    this.showFace(card);
  }

  /** Turns the card over, changing it to `card` halfway. */
  startOrbitAction(card: BlessingCard): void {
    const { node } = this;
    const half = (scaleX: number, scaleY: number, easing: 'sineIn' | 'sineOut') => tween(node).to(TURN / 2, { scaleX, scaleY }, { easing });
    stopTweens(this);
    tween<blessingcell2>(this)
      .sequence(half(0, 1.15, 'sineIn'))
      .call(() => this.showFace(card))
      .sequence(half(1, 1, 'sineOut'))
      .start();
  }

  private showFace({ prize, isChoice = false }: BlessingCard): void {
    this.node_face.active = !!prize || isChoice;
    this.btn_back.node.active = !this.node_face.active;
    this.img_light.node.active = isChoice || this.isFinalFloor;
    this.node_mark.active = isChoice && !!prize;
    this.point.active = isChoice && !prize;
    if (prize) {
      const name = this.icon.setItemId(prize.objectID)?.getBase()?.name ?? '';
      this.icon.setCount(prize.objectNum);
      this.icon.enableIconClick(isChoice ? () => this.table.nextFloor() : null);
      this.text_name.text = isChoice ? text(this.isFinalFloor ? 'topFloor' : 'nextFloor') : name;
    } else if (isChoice) {
      this.icon.showAdd();
      this.icon.enableIconClick(() => this.table.chooseItem());
      this.text_name.text = text('pickPrize');
    }
  }
}
