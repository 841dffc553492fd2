import type { Button, Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { askForGoods } from '../../net/reports';
import { askServer } from '../../net/waiting';
import { TASK } from '../../rules/tasks';
import { type GoodsList, showNamedGoods } from '../../widgets/icons/goods';
import { labelOf } from '../../widgets/icons/iconparts';
import type { hvlistview } from '../../widgets/lists/hvlistview';

export interface Gift {
  words: string;
  goods: GoodsList;
  note?: string;
  /** Open, ready or taken, as for tasks. */
  state: number;
  /** Sends the request for the gift. */
  claim?(): void;
  /** The button's caption and action while the gift is open. Without a way the button is grey. */
  wayWords?: string;
  way?(): void;
  /** The words on a taken gift, if they aren't "Claimed". */
  takenWords?: string;
}

/** One gift or pack on a sheet of paper: its goods by name, and one button. */
export class giftsheet extends basecomponent {
  text_words!: Part<Label>;
  lv_goods!: Part<hvlistview>;
  text_note!: Part<Label>;
  btn_get!: Part<Button>;
  btn_way!: Part<Button>;
  btn_wait!: Part<Button>;
  img_received!: Part<Sprite>;

  private gift!: Gift;

  override onLoad(): void {
    super.onLoad();
    this.btn_get.onClick(() => askForGoods(this.btn_get, () => this.gift.claim?.()));
    this.btn_way.onClick(() => askServer(this.btn_way, () => this.gift.way?.()));
    this.btn_wait.onClick(() => tipsmanager.instance.refuse(this.gift.wayWords ?? text('taskNotFinishedYet')));
  }

  show(gift: Gift): void {
    this.gift = gift;
    const { state, way, wayWords = text('notYet') } = gift;
    this.text_words.text = gift.words;
    this.text_note.text = gift.note ?? '';
    showNamedGoods(this.lv_goods, gift.goods);
    this.btn_get.node.active = state === TASK.READY;
    this.btn_way.node.active = state === TASK.OPEN && !!way;
    this.btn_wait.node.active = state === TASK.OPEN && !way;
    this.img_received.node.active = state === TASK.TAKEN;
    labelOf(this.btn_way.node, 'Label').text = labelOf(this.btn_wait.node, 'Label').text = wayWords;
    labelOf(this.img_received.node, 'Label').text = gift.takenWords ?? text('eventGiftClaimed');
  }
}
