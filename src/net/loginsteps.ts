// The login as one state machine: what is asked of the login server next, and how far the player is on the way into the game.
// Whoever works on the login asks and tells here, and keeps no flag of his own.

/** An account that the player has typed. It becomes the current one when the login server accepts it. */
export interface TypedAccount {
  name: string;
  password: string;
  /** What its registration sends. */
  form?: Record<string, string>;
}

/**
 * account: the next request logs in.
 * registration: it registers the typed account.
 * doubt: the answer to the registration was lost, so the next request logs in; an account that is unknown after all is registered again.
 * onward: the login scene has opened its next view by itself.
 * inside: the player is in the game.
 */
type Step = 'account' | 'registration' | 'doubt' | 'onward' | 'inside';

export class loginsteps {
  static readonly instance = new loginsteps();

  private step: Step = 'account';
  private _typed?: TypedAccount;
  private hasNewTicket = false;
  /** The login server has been asked to let somebody in, and hasn't answered yet. */
  isAsking = false;
  /** Counts the changes of account. */
  private round = 0;

  get typed(): TypedAccount | undefined {
    return this._typed;
  }
  get isRegistering(): boolean {
    return this.step === 'registration';
  }
  get isInside(): boolean {
    return this.step === 'inside';
  }

  /** The login scene starts, or the player turns to another account: one that he has typed, or the current one. */
  begin(typed?: TypedAccount): void {
    this.round++;
    this._typed = typed;
    this.step = typed?.form ? 'registration' : 'account';
    this.hasNewTicket = this.isAsking = false;
  }

  /** Lets an answer pass only while the player hasn't turned to another account. */
  inTime<T>(take: (answer: T) => void): (answer: T) => void {
    const { round } = this;
    return answer => {
      if (round === this.round) take(answer);
    };
  }

  /** No answer came to the registration. */
  registrationLost(): void {
    this.step = 'doubt';
  }

  /** The login server doesn't know the account. True: its registration was lost on the way, and is sent again. */
  isToRegisterAgain(): boolean {
    if (this.step !== 'doubt') return false;
    this.step = 'registration';
    return true;
  }

  /** The platform's ticket was refused. True, once: it may just have expired, so a new one is asked for without telling the player. */
  isToRenewTicket(): boolean {
    const isFirst = !this.hasNewTicket;
    this.hasNewTicket = true;
    return isFirst;
  }

  /** The login scene has opened its next view by itself. A late or repeated answer must not open it again, over the running game. */
  get hasMovedOn(): boolean {
    return this.step === 'onward' || this.isInside;
  }
  moveOn(): void {
    this.step = 'onward';
  }

  arrive(): void {
    this.step = 'inside';
  }
}
