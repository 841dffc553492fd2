import type { Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { type TextName, text } from '../../foundation/clientdb';
import { askForGoods } from '../../net/reports';
import type { drawbutton } from '../../recruit/summon/drawbutton';

/** What a draw button offers: `times` draws for `need` of the item. */
export interface DrawOffer {
  times: number;
  need: number;
}

/** Two buttons that draw for an item. Both are blocked while either waits for the server; when the item is short they show where it is to be had. */
export class drawbuttons extends basecomponent {
  btn_one!: Part<drawbutton>;
  btn_many!: Part<drawbutton>;

  /** The text of both buttons, which takes the number of draws. */
  words: TextName = 'drawTimes';

  /** draw sends the request; done hears whether it was answered, as with askServer. */
  show(item: number, one: DrawOffer, many: DrawOffer, draw: (times: number) => void, done?: (isAnswered: boolean) => void): void {
    const both = [
      [this.btn_one, one],
      [this.btn_many, many],
    ] as const;
    for (const [button, { times, need }] of both) {
      button.setDraw(text(this.words, times), () => askForGoods(this, () => draw(times), done));
      button.showPrice({ itemId: item, need });
    }
  }
}
