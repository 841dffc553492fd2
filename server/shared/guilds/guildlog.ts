// A guild's log. It keeps what happened and to whom; the lines are written for each reader, in his language and with today's names.
import type { Text } from '../../../content/schema';
import type { Player, Realm } from '../../frame';
import { person } from '../people';
import { wordedFor } from '../wording';
import type { Guild } from './guilds';

/** The texts of the log's lines: {0} and {1} are people, {n} is a number. */
export const LINES = {
  founded: ['{0}创建了联盟', '{0} founded the guild'],
  joined: ['{0}加入了联盟', '{0} joined the guild'],
  left: ['{0}退出了联盟', '{0} left the guild'],
  kicked: ['{0}将{1}踢出了联盟', '{0} removed {1} from the guild'],
  promoted: ['{0}任命{1}为副盟主', '{0} made {1} a deputy'],
  demoted: ['{0}罢免了{1}的职务', '{0} demoted {1}'],
  handedOver: ['{0}将盟主之位移交给了{1}', '{0} handed the lead to {1}'],
  impeached: ['{0}弹劾了{1}，接任盟主', '{0} impeached {1} and took the lead'],
  checkedIn: ['{0}签到，联盟经验+{n}', '{0} checked in: Guild EXP +{n}'],
  neighboursCheckedIn: ['邻家们签到，联盟经验+{n}', 'The neighbours checked in: Guild EXP +{n}'],
  grew: ['联盟升到了{n}级', 'The guild has reached level {n}'],
} as const satisfies Record<string, Text>;
const NAME_COLOUR = 'a4432c';
const KEPT = 50;

export interface LogEntry {
  time: number;
  kind: keyof typeof LINES;
  who: number[];
  n: number;
}

export function note(realm: Realm, guild: Guild, kind: LogEntry['kind'], who: number[] = [], n = 0): void {
  guild.log = [{ time: realm.now, kind, who, n }, ...guild.log].slice(0, KEPT);
}

/** The log as the client gets it: a map from each line to its time, the newest first. */
export function readLog(p: Player, guild: Guild): Record<string, number> {
  const times: Record<string, number> = {};
  for (const { time, kind, who, n } of guild.log) {
    let line = wordedFor(p, LINES[kind]).replace(/\{(\w)\}/g, (_, blank) =>
      blank === 'n' ? String(n) : `[fontColor=${NAME_COLOUR}]${person(p, who[blank]).name}[/fontColor]`,
    );
    // lines are keys, so one that comes again has to differ
    while (line in times) line += ' ';
    times[line] = time;
  }
  return times;
}
