// A client reports a fight again when the answer to its report was lost. Such a report is answered like the first time, and changes nothing. Of what
// brings goods it only asks for the answer again, by the negative number: a draw that never came is not carried out later, when the player may not want it
// any more.
import type { Game } from './game';
import type { Session } from './session';

/** The answers that are remembered. A player begins no other fight before his last report is answered, so more than one is only left by several devices. */
const ANSWERS = 5;
/** The reports that are known: one may have waited on another device for days. */
const KNOWN = 500;
/** What is said to one that is known, but whose answer is forgotten. */
const NOTHING = '[]';

/** Remembers the answers to each player's last reports, by the numbers that his client gives them, as part of the save. */
export class Reports {
  constructor(private readonly game: Game) {}

  /** Inside a step: carries a report out, or repeats the answer that one with this number has had. */
  answer(session: Session, player: number, report: number, carryOut: () => void): void {
    const remembered = () => this.game.store.get(`reports/${player}`, () => ({ answers: [] as [report: number, messages: string][] }));
    const known = remembered().answers.find(([number]) => number === Math.abs(report));
    if (known) {
      for (const message of JSON.parse(known[1])) this.game.say(session, message);
      return;
    }
    if (report < 0) return;
    carryOut();
    const memory = remembered(); // anew: what tries a change out and takes it back replaces the records
    // as a text, since the messages may share records with the save, which go on changing
    memory.answers = [...memory.answers, [report, JSON.stringify(this.game.saidTo(session))] as [number, string]].slice(-KNOWN);
    const forgotten = memory.answers.at(-1 - ANSWERS);
    if (forgotten) forgotten[1] = NOTHING;
  }
}
