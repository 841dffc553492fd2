// Reports tell the server what the player has achieved and can't do again by hand, such as the outcome of a fight. Draws go the same way, so that the player
// sees what he got also when the connection is lost.
import { platform } from '../engine';
import { recordIn } from '../foundation/formats';
import { localstoragemanager } from '../foundation/localstoragemanager';
import { logindata } from './logindata';
import { kSocketMsgTypeUser, socketmanager } from './socketmanager';
import { askServer, line } from './waiting';

/** Messages to the server by the numbers under which it remembers them. A negative number only asks for the answer again. */
type messages = Record<string, readonly unknown[]>;

const keyOfKept = () => `reports${logindata.instance.getGameServerID()}`;

/** Keeps every report on the device until the server has answered it, and sends it again after a lost connection or a reload. */
export class reports {
  static readonly instance = new reports();

  /** The answers that come now are to reports from before a reload: nobody waits for them. */
  isLate = false;
  /** The messages of the request that is just being made, if it is a report. */
  private made?: messages;
  /** Whether that request pays for something: it is never carried out again. */
  private isPaid = false;
  private lastNumber = 0;

  /** Makes a request as a report. done comes once, after the answer or with false after a refusal, whatever happens to the connection meanwhile. */
  send(request: () => void, done: (isAnswered: boolean, isRefused: boolean) => void, isPaid = false): void {
    const made: messages = (this.made = {});
    this.isPaid = isPaid;
    const make = () => {
      try {
        request();
      } finally {
        this.made = undefined;
      }
    };
    const answered = (isAnswered: boolean, isRefused: boolean) => {
      this.forget(made);
      done(isAnswered, isRefused);
    };
    askServer({}, make, answered, () => this.repeat(made));
  }

  /** Every request passes here. One that is a report is kept, and gets the number that it is sent with. */
  note(message: readonly unknown[]): number | undefined {
    if (!this.made) return undefined;
    this.lastNumber = Math.max(Math.floor(platform.now()), this.lastNumber + 1);
    this.made[this.isPaid ? -this.lastNumber : this.lastNumber] = message;
    this.keep({ ...this.kept, ...this.made });
    return this.lastNumber;
  }

  /** Sends what was left unanswered when the game was closed. */
  resume(): void {
    const { kept } = this;
    this.isLate = Object.keys(kept).length > 0;
    if (!this.isLate) return;
    const repeat = () => this.repeat(kept);
    const answered = () => {
      this.isLate = false;
      this.forget(kept);
    };
    askServer({}, repeat, answered, repeat);
  }

  /** False: this server would take a report that comes again for another one. */
  private repeat(sent: messages): boolean {
    if (line.knowsReports) for (const [number, message] of Object.entries(sent)) socketmanager.instance.send(kSocketMsgTypeUser, message, Number(number));
    return line.knowsReports;
  }

  private get kept(): messages {
    return recordIn<messages>(localstoragemanager.instance.getItem(keyOfKept())) as messages;
  }
  private keep(kept: messages): void {
    if (Object.keys(kept).length) localstoragemanager.instance.setItem(keyOfKept(), JSON.stringify(kept));
    else localstoragemanager.instance.removeItem(keyOfKept());
  }
  private forget(answered: messages): void {
    this.keep(Object.fromEntries(Object.entries(this.kept).filter(([number]) => !(number in answered))));
  }
}

/** askServer for what chance decides, a draw or a merge: an answer that was lost comes again, and nothing is paid twice. */
export function askChance(holder: object, request: () => void, done?: (isAnswered: boolean, isRefused: boolean) => void): void {
  let how: [isAnswered: boolean, isRefused: boolean] = [false, false];
  const ask = () =>
    reports.instance.send(
      request,
      (...answer) => {
        how = answer;
      },
      true,
    );
  askServer(holder, ask, () => done?.(...how));
}
