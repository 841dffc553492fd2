/*
 * Shows a moment and a line of text, turning the server's markup into what the rich text takes.
 * Rows for applications extend it and use the same setData.
 */
import type { Label, Part, RichText } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { dateAndTime, logMarkup } from '../words';

/** A line of the log. */
export class guildnotecell extends basecomponent {
  text_date!: Part<Label>;
  text_time!: Part<Label>;
  text_line!: Part<RichText>;

  setData({ time, str }: { time: number; str: string }): void {
    // The order matters: dateAndTime gives the date first, then the time of day.
    [this.text_date.text, this.text_time.text] = dateAndTime(time);
    this.text_line.text = logMarkup(str);
  }
}
