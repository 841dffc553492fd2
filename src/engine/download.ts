// Fetches files over a phone's line, which drops now and then, or goes silent without a word.
import { LATER, turns } from './turns';

/** Seconds without a byte after which a request counts as lost. */
const SILENCE = 10;
const TRIES = 3;
/** Why a file doesn't come that the server doesn't have. */
export const GONE = 404;
/** Milliseconds before the next try. */
const PAUSE = 1000;
/**
 * Files that are fetched at once: fewer than a browser's connections to one server, so that none of them waits there unseen. Those of older screens leave lanes
 * free for the next one, and what nobody waits for yet goes alone.
 */
const lanesFor = (turn: number) => (turn === turns.newest ? 4 : turn === LATER ? 1 : 2);

/** What the game calls a file's form, and what the browser does. */
const FORMS = { text: 'text', bytes: 'arraybuffer', picture: 'blob' } as const;
type Form = keyof typeof FORMS;

/** A file that is wanted, until it has come or is given up. */
interface Wish {
  readonly url: string;
  turn: number;
  /** Sends the request, while it waits for a lane. */
  send?: () => void;
}
/** In the order in which they were asked for. */
const wishes = new Set<Wish>();

/** The requests on their way, each with the seconds since it was heard of. */
const underWay = new Map<XMLHttpRequest, number>();
/** Their addresses. A file that several assets share is fetched once: the browser would hold back a second request, unheard, and then has the file at hand. */
const asked = new Set<string>();
let watch = 0;
/** Counts seconds one by one, since a page that slept or was busy has heard nothing. */
function listen() {
  for (const [request, silence] of underWay) {
    underWay.set(request, silence + 1);
    if (silence >= SILENCE) request.abort();
  }
}

function sendNext() {
  for (;;) {
    let next: Wish | undefined;
    for (const wish of wishes) if (wish.send && !asked.has(wish.url) && (!next || wish.turn > next.turn)) next = wish;
    if (!next || underWay.size >= lanesFor(next.turn)) return;
    const { send } = next;
    next.send = undefined;
    send!();
  }
}

/** One try. Not with fetch(), which tells of progress only when the script copies every byte. */
function ask(wish: Wish, as: Form): Promise<string | ArrayBuffer | Blob> {
  return new Promise((done, failed) => {
    const request = new XMLHttpRequest();
    request.open('GET', wish.url);
    request.responseType = FORMS[as];
    request.onprogress = () => void underWay.set(request, 0);
    request.onload = () => (request.status < 400 ? done(request.response) : failed(request.status));
    request.onerror = () => failed('no connection');
    request.onabort = () => failed('no answer');
    request.onloadend = () => {
      underWay.delete(request);
      asked.delete(wish.url);
      if (!underWay.size) window.clearInterval(watch);
      sendNext();
    };
    wish.send = () => {
      if (!underWay.size) watch = window.setInterval(listen, 1000);
      underWay.set(request, 0);
      asked.add(wish.url);
      request.send();
    };
    sendNext();
  });
}

export async function download(url: string, as: Form): ReturnType<typeof ask> {
  const wish: Wish = { url, turn: turns.now };
  wishes.add(wish);
  try {
    for (let tries = TRIES; ; ) {
      try {
        return await ask(wish, as);
      } catch (why) {
        if (!--tries) throw why;
        await new Promise(done => window.setTimeout(done, PAUSE));
      }
    }
  } finally {
    wishes.delete(wish);
  }
}

/** The screen that opens now wants a file, too: one that still waits moves up with it. */
export function moveUp(url: string) {
  for (const wish of wishes) if (wish.url === url) wish.turn = Math.max(wish.turn, turns.now);
  sendNext();
}
