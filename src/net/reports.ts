// Reports tell the server what the player has achieved and can't do again by hand, such as the outcome of a fight. Whatever brings goods goes the same way,
// so that he sees what he got also when the connection is lost.
import { platform } from '../engine';
import { recordIn } from '../foundation/formats';
import { localstoragemanager } from '../foundation/localstoragemanager';
import { DAY } from '../rules/time';
import { logindata } from './logindata';
import { kSocketMsgTypeUser, socketmanager } from './socketmanager';
import { askServer, line, type RequestHolder } from './waiting';

/** Messages to the server by the numbers under which it remembers them. A negative number only asks for the answer again. */
type Messages = Record<string, readonly unknown[]>;

/** Milliseconds for which a report is sent again while the server fails to deal with it. */
const PATIENCE = 7 * DAY * 1000;

const keyOfKept = () => `reports${logindata.instance.getGameServerID()}`;

/** Keeps every report on the device until the server has answered it, and sends it again after a lost connection or a reload. */
export class reports {
  static readonly instance = new reports();

  /** Reports from before a reload whose answers are due. */
  private late = 0;
  /** The messages of the request that is just being made, if it is a report. */
  private made?: Messages;
  /** Whether that request pays for something: it is never carried out again. */
  private isPaid = false;
  private lastNumber = 0;

  /** The answers that come now are to reports from before a reload: nobody waits for them. */
  get isLate(): boolean {
    return this.late > 0;
  }

  /** Makes a request as a report. done comes once, after the answer or with false after a refusal, whatever happens to the connection meanwhile. */
  send(request: () => void, done: (isAnswered: boolean, isRefused: boolean) => void, isPaid = false): void {
    const made: Messages = (this.made = {});
    this.isPaid = isPaid;
    const make = () => {
      try {
        request();
      } finally {
        this.made = undefined;
      }
    };
    const answered = (isAnswered: boolean, isRefused: boolean, isFault: boolean) => {
      this.settle(made, isFault);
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

  /** Sends what was left unanswered when the game was closed, each for itself. What only asks for an answer waits for whenHome, since that shows goods. */
  resume(whenHome: (ask: () => void) => void): void {
    this.late = 0;
    for (const [number, message] of Object.entries(this.kept)) {
      const sent = { [number]: message };
      const repeat = () => this.repeat(sent);
      const answered = (_isAnswered: boolean, _isRefused: boolean, isFault: boolean) => {
        this.late--;
        this.settle(sent, isFault);
      };
      const ask = () => {
        if (!(number in this.kept)) return; // answered meanwhile, after another login
        this.late++;
        askServer({}, repeat, answered, repeat);
      };
      if (Number(number) < 0) whenHome(ask);
      else ask();
    }
  }

  /** False: this server would take a report that comes again for another one. */
  private repeat(sent: Messages): boolean {
    if (line.knowsReports) for (const [number, message] of Object.entries(sent)) socketmanager.instance.send(kSocketMsgTypeUser, message, Number(number));
    return line.knowsReports;
  }

  private get kept(): Messages {
    return recordIn<Messages>(localstoragemanager.instance.getItem(keyOfKept())) as Messages;
  }
  private keep(kept: Messages): void {
    if (Object.keys(kept).length) localstoragemanager.instance.setItem(keyOfKept(), JSON.stringify(kept));
    else localstoragemanager.instance.removeItem(keyOfKept());
  }
  /** Forgets what has been answered. A fault of the server is no answer: the next login sends it again, unless that has gone on for too long. */
  private settle(sent: Messages, isFault: boolean): void {
    const isOver = (number: string) => number in sent && (!isFault || platform.now() - Math.abs(Number(number)) > PATIENCE);
    this.keep(Object.fromEntries(Object.entries(this.kept).filter(([number]) => !isOver(number))));
  }
}

/** askServer for what brings goods, as a draw, a purchase or a claim: an answer that was lost comes again, and nothing is paid twice. */
export function askForGoods(holder: RequestHolder, request: () => void, done?: (isAnswered: boolean, isRefused: boolean) => void): void {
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
