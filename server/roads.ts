// Routes the GET requests that are not for files: login, payment notices and the stand-in publisher.
import { takeNotice } from './channels/notices';
import { type Publisher, SERVICES, SWITCH_FILE } from './channels/publisher';
import type { Game } from './core/game';
import { isOnLoginRoad, loginRoad } from './core/loginroad';
import { PAY_URL } from './modules/Topup';

/** Handles a GET and calls `done` with its JSON, at once or later. */
type Road = (done: (text: string) => void) => void;

/** Finds the handler for a GET request. */
export class Roads {
  /** The local publisher signs tickets and payments for whoever asks, so only developers and tests have one. */
  constructor(
    private readonly game: Game,
    private readonly publisher?: Publisher,
  ) {}

  /**
   * The handler for a full URL, with the host by which the client reached us; undefined when the URL may name a file. `from` is the network address from which
   * he comes.
   */
  to(url: string, from = ''): Road | undefined {
    const { pathname, searchParams } = new URL(url);
    if (isOnLoginRoad(pathname)) return done => loginRoad(this.game, { url, from }, done);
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
