/*
 * Shows one MiniGame in a list cell and calls its callFunc on a tap. The click handler is
 * registered once in onLoad and reads _data at tap time, so a later setData also changes what the
 * tap starts; before the first setData, a tap starts nothing.
 */
import { Button, type Label, type Part, type Sprite } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import { text } from '../foundation/clientdb';
import { btnClickDelayTime } from '../foundation/nodes';
import type { MiniGame } from './minigames';

/** One game in the list: its picture, its name and the player's best. A tap starts it. */
export class cell_minigame_select extends basecomponent {
  img_bg!: Part<Sprite>;
  text_name!: Part<Label>;
  text_hint!: Part<Label>;
  text_score!: Part<Label>;
  private _data?: MiniGame;

  override onLoad(): void {
    super.onLoad();
    this.get(Button)!.onClick(() => {
      btnClickDelayTime(this.node);
      this._data?.callFunc();
    });
  }

  setData(game: MiniGame): void {
    this._data = game;
    this.img_bg.path = game.showRes;
    this.text_name.text = game.gamename;
    this.text_hint.text = game.hint;
    // A string score is shown as it is; any other value is put into the miniGameBest text.
    this.text_score.text = typeof game.score === 'string' ? game.score : text('miniGameBest', game.score);
  }
}
