/*
 * Draws one player's row for two uses. setData fills the row and leaves it without buttons; a list
 * of opponents then calls setCost to show one button and its price, and a ranking may call
 * setFight to replace the power. Both must come after setData, which would undo what they show.
 */
import type { Button, Label, Part, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { countOf, text } from '../../../foundation/clientdb';
import { C } from '../../../rules/colours';
import { powerLine, rivalrow } from '../../../widgets/ranks/rivalrow';
import { arenaplayer } from '../arenaplayer';
import { type Allowance, showPass } from '../passes';

const MEDALS = 3;

/** A player in a ranking or among the opponents: with his score, or with a button and what it costs. */
export class arenaplayercell extends rivalrow {
  ground!: Part<Sprite>;
  img_score!: Part<Sprite>;
  text_score!: Part<Label>;
  btn_challenge!: Part<Button>;
  btn_sweep!: Part<Button>;
  text_free!: Part<Label>;
  text_cost!: Part<Label>;

  /**
   * Set by setData and read by setCost, to choose between the two buttons.
   */
  protected isSwept = false;
  private challenge?: () => void;

  override onLoad(): void {
    super.onLoad();
    // The buttons are tied once, and the action is looked up at the click, so a row that gets
    // another opponent needs only a new setCost.
    for (const button of [this.btn_challenge, this.btn_sweep]) button.onClick(() => this.challenge?.());
  }

  /** touchFace: what a touch on the face does, in place of opening the usual profile. */
  setData(who: arenaplayer, { hasScore = false, touchFace }: { hasScore?: boolean; touchFace?: () => void } = {}): void {
    const hasMedal = who._rank >= 1 && who._rank <= MEDALS;
    this.isSwept = who._challengeType === arenaplayer.ArenaLoser;
    this.showRival(who.rival, powerLine(who._power));
    this.head.enableIconClick(touchFace);
    // Ranks 1, 2 and 3 take the grounds 005, 006 and 007; any other rank, 0 included, takes 008.
    this.ground.path = `ui/ranking/ranking_00${hasMedal ? who._rank + 4 : 8}`;
    this.img_score.node.active = this.text_score.node.active = hasScore;
    this.text_score.text = intToString(who._score);
    // A row may be filled again for another use, so whatever setCost had switched on goes off
    // here. The cost is hidden by its parent, which also holds the pass's picture.
    for (const node of [this.btn_challenge.node, this.btn_sweep.node, this.text_free.node, this.text_cost.node.parent!]) node.active = false;
  }

  /**
   * Shows the sweep button for an opponent marked as beaten, else the challenge button; both run
   * the same action. With free fights left their number is shown, otherwise the price: with 3
   * passes it reads (3/1).
   */
  setCost({ free, pass }: Allowance, challenge: () => void): void {
    const count = countOf(pass);
    this.challenge = challenge;
    (this.isSwept ? this.btn_sweep : this.btn_challenge).node.active = true;
    this.text_free.node.active = free > 0;
    this.text_free.text = text('freeLeft') + free;
    this.text_cost.node.parent!.active = free <= 0;
    // One fight costs one pass, so only a count below 1 is coloured as short.
    this.text_cost.color = count < 1 ? C.shortInk : C.gainInk;
    showPass(this.text_cost, pass, `(${intToString(count)}/1)`);
  }

  /**
   * Replaces only the line of power that setData wrote, for a caller with a fresher figure.
   */
  setFight(power: number): void {
    this.text_line.text = powerLine(power);
  }
}
