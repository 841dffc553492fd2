/*
 * Shows one tab with its title, in the colours of a chosen or an unchosen one. It keeps no
 * selection of its own: a click only runs the callback from the latest show, and the owner must
 * call show again to move the highlight.
 */
import { type Button, type Part, Sprite } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import { C } from '../rules/colours';

/** A tab in a column at the left of a pop-up. */
export class sidetab extends basecomponent {
  btn_tab!: Part<Button>;

  private choose = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_tab.onClick(() => this.choose());
  }

  show(title: string, isChosen: boolean, choose: () => void): void {
    this.choose = choose;
    this.btn_tab.text = title;
    this.btn_tab.get(Sprite)!.path = isChosen ? 'ui/kit/tab_on' : 'ui/kit/tab';
    this.btn_tab.label!.color = isChosen ? C.onGold : C.lightSoft;
  }
}
