/*
 * Shows one opponent and decides what a tap on his button does. The click handler is set once on
 * load and calls a stored function, so setData can swap that function without touching the button.
 */
import { type Button, type Part, setGray } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { type TextName, text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { rivalrow } from '../../../widgets/ranks/rivalrow';
import type { arenaplayer } from '../arenaplayer';

/** An opponent in the Gauntlet, with the points that he still carries. */
export class breakbattlecell extends rivalrow {
  btn_challenge!: Part<Button>;

  /**
   * Until the first setData, a tap does nothing.
   */
  private challenge = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_challenge.onClick(() => this.challenge());
  }

  setData(who: arenaplayer, hasFights: boolean, challenge: () => void): void {
    const line = (words: TextName, value: number) => text('labelled', text(words), intToString(value));
    this.showRival(who.rival, line('gauntletPower', who._power), line('points', who._score));
    // Without fights the button is grey but keeps the given function, which has to refuse by
    // itself; the refusal for no points is chosen here.
    setGray(this.btn_challenge.node, !hasFights || who._score <= 0);
    this.challenge = who._score > 0 ? challenge : () => tipsmanager.instance.refuse(text('noPointsLeftHere'));
  }
}
