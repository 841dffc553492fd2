import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import { Label } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { type TextName, text } from '../../foundation/clientdb';
import { activitySeconds } from '../../foundation/formats';
import { server } from '../../foundation/ports';
import { getActivityOverTimeStr } from '../../foundation/timewords';
import { DAY } from '../../rules/time';

/** An event that lasts longer than this shows no clock. */
const YEAR = 365 * DAY;

/** A countdown by the server's clock, written into the label on its node. */
export class countdown extends basecomponent {
  private end?: { time: number; words: (left: number) => string; over?: () => void };

  override onLoad(): void {
    super.onLoad();
    this.eachSecond(() => this.tick());
  }
  override onEnable(): void {
    super.onEnable();
    this.tick();
  }

  /** Counts down to `time`. `words` formats the seconds left; `over` is called once at zero. */
  until(time: number, words = (left: number) => getActivityOverTimeStr(left), over?: () => void): void {
    this.end = { time, words, over };
    this.tick();
  }

  /**
   * Counts down to the end of an event, then to the end of its claiming time; after that, or without a record, says that it is over. Returns false, and shows
   * nothing, for an event that never ends.
   */
  showEvent(control: ActivityControl | undefined, whileRunning: TextName = 'event'): boolean {
    const now = server.getNowServerTime();
    const [end, deadline] = [control?.to_end_time, control?.podium_deadline].map(time => activitySeconds(time ?? ''));
    const [time, title] = end > now ? [end, text(whileRunning)] : [deadline, text('claimPeriod')];
    this.end = undefined;
    const words = (left: number) => title.trimStart() + getActivityOverTimeStr(left);
    if (time > now) this.until(time, words, () => this.showEvent(control, whileRunning));
    else this.label.text = text('eventOver');
    this.node.active = time - now <= YEAR;
    return this.node.active;
  }

  private get label(): Label {
    return this.node.get(Label)!;
  }

  private tick(): void {
    if (!this.end) return;
    const { time, words, over } = this.end;
    const left = Math.max(0, time - server.getNowServerTime());
    this.label.text = words(left);
    if (left) return;
    this.end = undefined;
    over?.();
  }
}
