// Words that several of the guild's screens write.
import { text } from '../../foundation/clientdb';
import { twoDigits } from '../../foundation/formats';

export const levelText = (level = 1): string => text('guildLevelOf', level);
export const officeText = (office: number): string => text(`guildOffice${office}`);

/** A time as "2020.5.30" and "09:05", by the device's clock. */
export function dateAndTime(seconds: number): [date: string, time: string] {
  const at = new Date(seconds * 1000);
  return [`${at.getFullYear()}.${at.getMonth() + 1}.${at.getDate()}`, `${twoDigits(at.getHours())}:${twoDigits(at.getMinutes())}`];
}

const COLOURED = /\[fontColor=([0-9a-f]{3,8})\](.*?)\[\/fontColor\]/gi;
/** A line of the log as rich text. Only its colour marks become markup; everything else is escaped. */
export const logMarkup = (line: string): string =>
  line.trim().replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replace(COLOURED, '<color=#$1>$2</color>');
