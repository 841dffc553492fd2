/*
 * Deals the cells out over the wheel at random, lets a wheelspin tell which places are lit, and
 * closes when its time is up. receive() prepares the spin, update() advances it, and hideOver()
 * hands the winners on or resumes the run.
 */
import { type Part, platform } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { getRandomNum } from '../../../foundation/dice';
import { gathermanager } from '../gathermanager';
import { showLearnt } from '../openers';
import type { WheelCell, WheelWinner } from '../skills/gatherskillpool';
import type { gatherskillslot } from './gatherskillslot';
import { offerIcon } from './skillicons';
import { wheelspin } from './wheelspin';

/** A light runs round sixteen skills and stops on those that were won. They are learnt already, so a touch may cut it short. */
export class skillwheel extends basetip {
  cell!: Part<gatherskillslot[]>;
  private winners: readonly WheelWinner[] = [];
  private spin?: wheelspin;
  private time = 0;

  override receive([cells, winners]: readonly [readonly WheelCell[], readonly WheelWinner[]]): void {
    // Shuffles by giving each cell a random lot and sorting by it. The cell keeps its own index,
    // by which the winners are found again below.
    const placed = cells.map(cell => ({ ...cell, lot: platform.random() })).sort((a, b) => a.lot - b.lot);
    for (const [place, { value }] of placed.entries()) this.cell[place].show(offerIcon(value));
    // Turns the winners' indexes into places: if the cell with index 5 was dealt to place 12, the
    // light has to stop on 12.
    const places = winners.map(({ index }) => placed.findIndex(cell => cell.index === index));
    this.winners = winners;
    this.spin = new wheelspin(places, getRandomNum(100, 150));
  }

  override update(dt: number): void {
    super.update(dt);
    // There is no spin before receive() and none after hide().
    if (!this.spin) return;
    const lit = this.spin.litAt((this.time += dt));
    for (const [place, cell] of this.cell.entries()) cell.selected.active = lit.includes(place);
    if (this.time >= this.spin.seconds) this.hide();
  }

  override hide(): void {
    // Cleared first, so that update() does not call hide() again on the frames while the pop-up
    // closes.
    this.spin = undefined;
    super.hide();
  }

  override hideOver(): void {
    const run = gathermanager.instance;
    // With winners to show the pause is left in place; otherwise it is lifted here.
    if (run.isLive && this.winners.length) showLearnt(this.winners);
    else run.pause = false;
  }
}
