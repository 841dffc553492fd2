/*
 * Draws a job as a card and keeps its cart moving. A subclass hands the job to showJob, which
 * fills in the fixed parts; after that tick redraws clock, bar and marker each second from the
 * server's time. When the cart is due, tick calls onArrival, through which agencyhall asks the
 * server again.
 */
import type { BountyTask } from '../../../content/protocol/Bounty';
import type { Label, Node, Part, ProgressBar, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { server } from '../../foundation/ports';
import { formatclock } from '../../foundation/timewords';
import { JOB } from '../../rules/escorts';
import type { c_icon } from '../../widgets/icons/c_icon';
import { showDrop } from '../../widgets/icons/rewardcell';
import { jobOf, showTeam } from './jobs';

/** A job on a sheet of paper: what it pays, who is with it, and how far they have come. */
export class cartcard extends basecomponent {
  img_quality!: Part<Sprite>;
  text_star!: Part<Label>;
  text_name!: Part<Label>;
  reward!: Part<c_icon>;
  hero!: Part<c_icon[]>;
  node_road!: Part<Node>;
  progress!: Part<ProgressBar>;
  img_marker!: Part<Sprite>;
  text_clock!: Part<Label>;
  text_horses!: Part<Label>;

  /** Called once for each trip, when its time is up. */
  onArrival = (): void => {};

  private task?: BountyTask;
  /**
   * The endTime already reported. Another trip has another endTime, so it is reported in its turn.
   */
  private lastArrival = 0;

  override onLoad(): void {
    super.onLoad();
    this.eachSecond(this.tick);
  }

  protected showJob(task: BountyTask, marker: string): void {
    const { name, frame, item, count } = jobOf(task);
    this.task = task;
    this.img_quality.path = frame;
    this.text_star.text = `x${task.star}`;
    this.text_name.text = name;
    showDrop(this.reward, { objectID: item, objectCount: count });
    showTeam(this.hero, task.team);
    this.text_horses.text = `x${task.horseNum}`;
    this.img_marker.path = marker;
    this.node_road.active = task.status !== JOB.FREE;
    this.showRoad(task);
  }

  private showRoad({ status, startTime, endTime }: BountyTask): void {
    if (status === JOB.FREE) return;
    const left = Math.max(0, endTime - server.getNowServerTime());
    // For a trip from 1000 to 1600, at 1450 there are 150 left and the share is 0.75. The inner
    // limit keeps the share from falling below 0 while the clock is still before startTime.
    const share = 1 - Math.min(1, left / (endTime - startTime));
    const { x, width } = this.progress.node;
    this.text_clock.text = formatclock(Math.floor(left));
    this.progress.progress = share;
    // The way is shortened by the marker's own width: on a bar 300 wide a marker of 60 runs from x
    // - 120 to x + 120.
    this.img_marker.node.x = x + (share - 0.5) * (width - this.img_marker.node.width);
  }

  private tick(): void {
    const { task } = this;
    if (!task || task.status === JOB.FREE) return;
    this.showRoad(task);
    // a second late: this clock may be ahead of the server's
    if (server.getNowServerTime() < task.endTime + 1 || this.lastArrival === task.endTime) return;
    this.lastArrival = task.endTime;
    this.onArrival();
  }
}
