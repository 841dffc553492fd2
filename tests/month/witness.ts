// Watches the server, and notes what comes of one player's requests.
import type { Game } from '../../server/core/game';
import type { Diary } from './diary';

/** Requests that the client sends by itself, or that only look. */
const NO_DEED = /^PetBox\.(recruit|savePetPack|advanceEnd)|\.(query(?!OrderID)|callSync|recommend|challengeList|log$)|^Arena\.(getArenaData|refresh)/;

/** Counts a player's requests that change the game, and reports his refusals. */
export class Witness {
  /** How often a request of his own has changed the game. */
  deeds = 0;
  /** His last touch. */
  after = '';
  /** Deeds and refusals since somebody last asked. */
  readonly news: string[] = [];

  constructor(
    game: Game,
    private readonly diary: Diary,
  ) {
    const { protocol, store } = game;
    const [read, step, commit] = [protocol.request.bind(protocol), game.step.bind(game), store.commit.bind(store)];
    let request = '';
    protocol.request = data => {
      const asked = read(data);
      request = `${asked.module}.${asked.name}`;
      return asked;
    };
    store.commit = (changes = store.changes()) => {
      if (request && changes.size) this.noteDeed(request);
      commit(changes);
    };
    const say = game.say.bind(game);
    game.say = (session, message) => {
      this.noteGoods(message);
      say(session, message);
    };
    game.step = run => {
      const refusal = step(run);
      if (request && refusal) this.noteRefusal(request, refusal);
      request = '';
      return refusal;
    };
  }

  private noteDeed(request: string): void {
    this.diary.did(request);
    // automatic recruiting sends visitors away while he is elsewhere
    if (NO_DEED.test(request) || (request === 'PetBox.sell' && !/^(petcontrast|recruitsell)/.test(this.after))) return;
    this.deeds++;
    this.news.push(request);
  }
  private noteRefusal(request: string, code: string): void {
    this.news.push(`${request} refused: ${code}`);
    this.diary.fault('refusal', `${request}: ${code}`, `after ${this.after}`);
  }
  private noteGoods(message: unknown[]): void {
    for (const [, id] of JSON.stringify(message).matchAll(/"objectID":(\d+)/g)) this.diary.goodsHad.add(Number(id));
  }
}
