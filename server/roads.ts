// All that the server answers to plain GETs, beside the client's files.
import { takeNotice } from './channels/notices';
import { type Publisher, SERVICES, SWITCH_FILE } from './channels/publisher';
import type { Game } from './core/game';
import { isOnLoginRoad, loginRoad } from './core/loginroad';
import { PAY_URL } from './modules/Topup';

/** Answers in JSON, at once or later. */
type Road = (done: (text: string) => void) => void;

export class Roads {
  /** The local publisher signs tickets and payments for whoever asks, so only developers and tests have one. */
  constructor(
    private readonly game: Game,
    private readonly publisher?: Publisher,
  ) {}

  /** `url` is whole, with the host by which the client reached us. Nothing: it may name a file. */
  to(url: string): Road | undefined {
    const { pathname, searchParams } = new URL(url);
    if (isOnLoginRoad(pathname)) return done => loginRoad(this.game, url, done);
    if (pathname === PAY_URL) return atOnce(() => ({ code: takeNotice(this.game, searchParams) }));
    const { publisher } = this;
    if (!publisher) return undefined;
    const service = SERVICES.find(name => pathname === `/publisher/${name}`);
    if (service) return atOnce(() => publisher.answer(service, searchParams));
    return pathname.endsWith('/game.json') ? atOnce(() => SWITCH_FILE) : undefined;
  }
}

const atOnce =
  (answer: () => object): Road =>
  done =>
    done(JSON.stringify(answer()));
