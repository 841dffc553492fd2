/*
 * Fills one line of the log. agencyrow supplies the face, the name and the button; setData adds
 * the flag, its words and the moment it happened.
 */
import type { BountyLog } from '../../../../content/protocol/Bounty';
import type { Label, Part, Sprite } from '../../../engine';
import { type TextName, text } from '../../../foundation/clientdb';
import { twoDigits } from '../../../foundation/formats';
import { LOG } from '../../../rules/escorts';
import { FLAG } from '../jobs';
import { agencyrow } from './agencyrow';

const WORDS: Readonly<Record<number, TextName | undefined>> = { [LOG.ROBBED]: 'escortRobbed', [LOG.EXPELLED]: 'robbersExpelled' };

/** One line of the log: who, what and when. */
export class bountyrecordcell extends agencyrow {
  img_state!: Part<Sprite>;
  text_state!: Part<Label>;
  text_date!: Part<Label>;
  text_time!: Part<Label>;

  setData(line: BountyLog): void {
    // createTime is in seconds and Date takes milliseconds. The getters below give the device's
    // local time.
    const at = new Date(line.createTime * 1000);
    const words = WORDS[line.type];
    this.showKeeper(line, text('nameOnServer', line.serverId, line.roleName));
    // A type other than EXPELLED gets the robbed flag, but one missing from WORDS has no words on
    // it.
    this.img_state.path = line.type === LOG.EXPELLED ? FLAG.EXPELLED : FLAG.ROBBED;
    this.text_state.text = words ? text(words) : '';
    // getMonth counts from 0, so March comes as 2 and needs the 1 added.
    this.text_date.text = [at.getFullYear(), at.getMonth() + 1, at.getDate()].map(twoDigits).join(':');
    this.text_time.text = [at.getHours(), at.getMinutes(), at.getSeconds()].map(twoDigits).join(':');
  }
}
