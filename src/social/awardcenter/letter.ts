import type { AwardMail } from '../../../content/protocol/AwardCenter';
import { clientdb, text, textOf } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { server } from '../../foundation/ports';
import { awardCenterFormatTime } from '../../foundation/timewords';
import type { dropentry } from '../../foundation/tipsmanager';

/** The `from` of a news letter, whose body runs through in one line. */
const NEWS = 74;

/** Words from the server come encoded; broken ones are shown as they are. */
function decoded(words: unknown): string {
  try {
    return decodeURIComponent(String(words));
  } catch {
    return String(words);
  }
}

export const isTaken = ({ take }: AwardMail): boolean => take === D.MAIL_STATE.READ;

/** A letter of the award centre as the pop-ups read it. */
export class letter {
  readonly id: number;
  readonly isTaken: boolean;
  readonly isNews: boolean;
  /** The enclosed things that the game knows; `unknown` is one that it doesn't. */
  readonly gifts: readonly dropentry[];
  readonly unknown?: number;

  private readonly from: number;
  private readonly params: AwardMail['params'];

  constructor(private readonly mail: AwardMail) {
    this.id = mail.awardID;
    this.from = Number(mail.awardFrom);
    this.params = mail.params ?? {};
    this.isTaken = isTaken(mail);
    this.isNews = this.from === NEWS;
    const all = Object.entries(mail.objs ?? {}).map(([id, count]) => ({ objectID: Number(id), objectCount: Number(count) }));
    const isKnown = ({ objectID }: dropentry) => !!clientdb.instance.getBaseDataByID(objectID).baseData;
    this.gifts = all.filter(isKnown);
    this.unknown = all.findLast(gift => !isKnown(gift))?.objectID;
  }

  get title(): string {
    const { awardTitle } = this.params;
    const own = D.MAIL_TITLE[this.from];
    return awardTitle ? decoded(awardTitle) : own ? textOf(own) : '';
  }

  get body(): string {
    const { awardString } = this.params;
    if (awardString && String(awardString).replace('%s', '')) return decoded(awardString);
    const own = D.MAIL_CONTENT[this.from];
    const values = Object.values(this.params).map(value => (typeof value === 'string' ? decoded(value) : value));
    return own ? textOf(own, ...values) : this.from ? '' : text('thingsEnclosed');
  }

  get age(): string {
    return awardCenterFormatTime(this.mail.awardTime, server.getNowServerTime());
  }
}
