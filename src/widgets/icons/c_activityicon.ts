/*
 * Shows an activity's picture and name, and reports a tap by its index. The tap handler is set
 * once in onLoad and reads the index and callback that setData stored last, so new data needs no
 * new handler.
 */
import type { Button, Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { replaceSpriteFrame } from '../../foundation/hvuitool';

/** One activity in the row of a group of activities. */
export class c_activityicon extends basecomponent {
  btn_activity!: Part<Button>;
  img_nor!: Part<Sprite>;
  text_nor!: Part<Label>;
  img_select!: Part<Sprite>;
  text_select!: Part<Label>;
  img_icon!: Part<Sprite>;

  private index = 0;
  private callback?: ((index: number) => void) | null;

  override onLoad(): void {
    super.onLoad();
    this.btn_activity.onClick(() => {
      if (!this.callback) return;
      this.callback(this.index);
    });
  }

  setData(index: number, activity: { activity_name: string | number; groupIcon: string }, callback?: ((index: number) => void) | null): void {
    this.index = index;
    this.callback = callback;
    // Both captions get the same words, so changing the look needs no new text.
    this.text_nor.text = this.text_select.text = clientdb.instance.getConfigTextByID(activity.activity_name);
    replaceSpriteFrame(this.img_icon.node, `ui/${activity.groupIcon}`);
  }

  showSelEft(isChosen: boolean | number): void {
    // False or 0 gives the plain look, true or 1 the chosen one; another number, such as 2, hides
    // both and leaves only the picture.
    for (const part of [this.img_nor, this.text_nor]) part.node.active = Number(isChosen) === 0;
    for (const part of [this.img_select, this.text_select]) part.node.active = Number(isChosen) === 1;
  }
}
