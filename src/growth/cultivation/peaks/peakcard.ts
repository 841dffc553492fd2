/*
 * Draws a peak as a card that follows the clock by itself. show fills in what comes from the row;
 * showTime works out what depends on the hour, and runs from show, from the figure's callback and
 * each second. The isOpen it stores steers the ring in update and decides whether a tap enters the
 * peak or is refused with its open days.
 */
import { Button, type Label, type Node, type Part, type Sprite, setGray } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, type RowOf, text } from '../../../foundation/clientdb';
import { scenemanager } from '../../../foundation/scenemanager';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { showFigure } from '../../../heroes/figure';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { c_icon } from '../../../widgets/icons/c_icon';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { zhenfacopymanager } from './zhenfacopymanager';

/**
 * A weekday list of this length means a peak without closed days, whose card shows no closing
 * time.
 */
const EVERY_DAY = 7;
/** The speed at which the card's ring turns while the peak is open. */
const DEGREES_A_SECOND = 18;

export const enterPeak = (mapID: number): void => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ZHENFA_COPY_STAGE, { mapID });

/** A peak: its lord, its days, what it pays, and how long it stays open. */
export class peakcard extends basecomponent {
  img_land!: Part<Sprite>;
  img_1!: Part<Sprite>;
  node_lord!: Part<Node>;
  Text_name!: Part<Label>;
  text_msg!: Part<Label>;
  text_over!: Part<Label>;
  node_icons!: Part<hvlistview>;
  img_lock!: Part<Sprite>;
  point!: Part<Node>;

  private row!: RowOf<'zhenfamap'>;
  private isOpen = false;

  override onLoad(): void {
    super.onLoad();
    this.get(Button)!.onClick(() => (this.isOpen ? enterPeak(this.row.id) : tipsmanager.instance.refuse(this.row.openDesc)));
    this.eachSecond(() => this.showTime());
  }

  override update(dt: number): void {
    // Scaled by dt, so the speed doesn't hang on the frame rate: a full turn takes 360 / 18 = 20
    // seconds.
    if (this.isOpen) this.img_1.node.angle -= DEGREES_A_SECOND * dt;
  }

  show(row: RowOf<'zhenfamap'>): void {
    this.row = row;
    this.node.name = `peak_${row.id}`;
    this.img_land.path = `ui/zhenfacopy/peak_${row.id}`;
    this.Text_name.text = row.name;
    this.text_msg.text = row.openDesc;
    this.node_icons.show(row.dropItem, c_icon, (icon, id) => icon.setItemId(id));
    // showTime runs again in the callback, so that a figure which arrives after the call below is
    // greyed too if the peak is closed.
    showFigure(this.node_lord, clientdb.instance.getBaseVoById_not_Clone('pet', row.petID)?.spineCode, 0.62, () => this.showTime());
    this.showTime();
  }

  private showTime(): void {
    // Needs a row, so show has to come before the first tick of the timer.
    const { id, weekday } = this.row;
    const left = zhenfacopymanager.instance.getSecondsOpen(id);
    this.isOpen = left > 0;
    for (const node of [this.img_land.node, this.img_1.node, this.node_lord]) setGray(node, !this.isOpen);
    this.img_lock.node.active = !this.isOpen;
    this.point.active = zhenfacopymanager.instance.isWaiting(id);
    this.text_over.node.active = this.isOpen && weekday.length < EVERY_DAY;
    this.text_over.text = text('closesIn', formatclock(left, 3));
  }
}
