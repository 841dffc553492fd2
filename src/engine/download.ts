// Fetches files over a phone's line, which drops now and then, or goes silent without a word.

/** Seconds without a byte after which the line counts as dead. */
const SILENCE = 10;
const TRIES = 3;
/** Milliseconds before the next try. */
const PAUSE = 1000;

/** All that is on its way. Files wait for each other in the browser, so the line is silent only when nothing comes for any of them. */
const underWay = new Set<XMLHttpRequest>();
let silence = 0;
const hear = () => void (silence = 0);
let watch = 0;
/** Counts seconds one by one, since a page that slept or was busy has heard nothing. */
function listen() {
  if (++silence > SILENCE) for (const request of underWay) request.abort();
}

/** What the game calls a file's form, and what the browser does. */
const FORMS = { text: 'text', bytes: 'arraybuffer', picture: 'blob' } as const;
type Form = keyof typeof FORMS;

/** One try. Not with fetch(), which tells of progress only when the script copies every byte. */
function ask(url: string, as: Form): Promise<string | ArrayBuffer | Blob> {
  return new Promise((done, failed) => {
    const request = new XMLHttpRequest();
    request.open('GET', url);
    request.responseType = FORMS[as];
    request.onprogress = hear;
    request.onload = () => (request.status < 400 ? done(request.response) : failed(request.status));
    request.onerror = () => failed('no connection');
    request.onabort = () => failed('no answer');
    request.onloadend = () => {
      underWay.delete(request);
      if (!underWay.size) window.clearInterval(watch);
    };
    request.send();
    hear();
    if (!underWay.size) watch = window.setInterval(listen, 1000);
    underWay.add(request);
  });
}

export const download = (url: string, as: Form, tries = TRIES): ReturnType<typeof ask> =>
  ask(url, as).catch(async why => {
    if (tries <= 1) throw why;
    await new Promise(done => window.setTimeout(done, PAUSE));
    return download(url, as, tries - 1);
  });
