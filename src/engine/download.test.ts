/*
 * Checks in which order waiting downloads are sent and how a silent request is repeated. A fake
 * XMLHttpRequest puts itself into `sent` and stays there until a test answers it or the downloader
 * aborts it. Fake timers drive the count of silent seconds and the pauses between tries.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { download, moveUp } from './download';
import { turns } from './turns';

/** What the browser has been asked for and hasn't answered. */
let sent: Line[] = [];
class Line {
  url = '';
  status = 200;
  response = '';
  onprogress?: () => void;
  onload?: () => void;
  onabort?: () => void;
  onloadend?: () => void;
  open(_: string, url: string) {
    this.url = url;
  }
  send() {
    sent.push(this);
  }
  abort() {
    this.end(() => this.onabort?.());
  }
  answer() {
    this.response = this.url;
    this.end(() => this.onload?.());
  }
  /**
   * Leaves the list before telling, since onloadend sends the next request, which joins `sent` at
   * once.
   */
  private end(tell: () => void) {
    sent = sent.filter(other => other !== this);
    tell();
    this.onloadend?.();
  }
}
const urls = () => sent.map(({ url }) => url);

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('XMLHttpRequest', Line);
  vi.stubGlobal('window', globalThis);
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('the newest screen comes first, each in its own order, and what nobody waits for yet comes last and alone', async () => {
  const all: Promise<unknown>[] = [];
  const ask = (...names: string[]) => all.push(...names.map(name => download(name, 'text')));
  turns.later(() => ask('next1', 'next2', 'next3', 'next1'));
  expect(urls()).toEqual(['next1']); // one file at a time, and no file twice at once
  ask('old1', 'old2', 'old3', 'old4', 'shared');
  turns.newScreen();
  ask('new1', 'new2');
  for (const wanted of ['shared', 'next3']) moveUp(wanted);
  const order: string[] = [];
  while (sent.length) {
    order.push(sent[0].url);
    sent[0].answer();
  }
  // next3 precedes shared although it was moved up later: within a turn the order of asking
  // counts. The second next1 keeps its low turn and comes last.
  expect(order).toEqual(['next1', 'old1', 'old2', 'old3', 'next3', 'shared', 'new1', 'new2', 'old4', 'next2', 'next1']);
  await Promise.all(all);
});

test('a request that hears nothing is sent again and given up at last, though others are answered all the time', async () => {
  const lost = download('lost', 'text').catch(why => why);
  const slow = download('slow', 'text');
  const asked = new Set<Line>();
  for (let second = 0; second < 40; second++) {
    for (const line of sent) {
      if (line.url === 'lost') asked.add(line);
      else line.onprogress?.();
    }
    // The async form also lets promises settle between timers, which the next try needs. Three
    // tries of about 11 seconds with pauses of one second fit into the 40.
    await vi.advanceTimersByTimeAsync(1000);
  }
  expect([asked.size, await lost, urls()]).toEqual([3, 'no answer', ['slow']]);
  sent[0].answer();
  expect(await slow).toBe('slow');
});
