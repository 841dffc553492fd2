// Waiting for the server. It works through a connection in order, so the answer to a heartbeat sent behind a request says that the request is over,
// whatever came of it. Nobody has to name a reply, and no wait outlives a refusal or a lost connection.
import { Button, Component, clock, guarded, noteAnswer, taps } from '../engine';
import type { basecomponent } from '../foundation/basecomponent';
import { allIsNew, drawings, newsCame } from '../foundation/current';
import { UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { heroes } from '../foundation/ports';

/** Called when a request is over. isRefused: the player has been told why; isFault: the server wasn't able to deal with it. */
type RequestDone = (isAnswered: boolean, isRefused: boolean, isFault: boolean) => void;

/** Who waits: a button, a screen or, where rows don't wait for each other, the name of one: `letter ${id}`. Rows themselves move on and show somebody else. */
export type RequestHolder = object | string;

interface Wait {
  holder?: RequestHolder;
  /** The button whose tap has sent the request. */
  button?: Button | null;
  /** Sends the request again after a lost connection; false: that isn't possible. */
  again?: () => unknown;
  done?: RequestDone;
  isAnswered: boolean;
  isRefused?: boolean;
  isFault?: boolean;
  /** It was sent again after a lost connection; it may only ask for an answer that there never was. */
  isRepeated?: boolean;
}

/** Seconds for which the tapped button rests after the answer, so that a double tap doesn't pay twice. */
const REST = 0.2;
function rest(button: Button): void {
  button.enabled = false;
  const wake = () => {
    if (!button.isValid) return;
    noteAnswer(button.node);
    // it may offer what it has just given, as long as a list rolls and isn't drawn anew
    if (drawings.isBehind) clock.scheduleOnce(wake, 0);
    else button.enabled = !waitsForServer(button);
  };
  clock.scheduleOnce(wake, REST);
}

/** One wait for each unanswered heartbeat, the oldest first. */
const waits: Wait[] = [];
/** Something has come since the last heartbeat's answer: the rest of an answer may follow. */
let isInPart = false;

/**
 * Sends a request, unless this holder still waits for its last one; a button takes no taps meanwhile.
 * done comes once, after the replies: with false after a refusal, or when the player is back after a lost connection. It doesn't come to a holder that is
 * destroyed; a name never is.
 * Only a request that can't happen twice has an `again`, see reports.ts.
 */
export function askServer(holder: RequestHolder, request: () => void, done?: RequestDone, again?: () => boolean): void {
  if (waitsForServer(holder)) return;
  request();
  const button = holder instanceof Button ? holder : taps.button;
  waits.push({ holder, button, done, again, isAnswered: true });
  if (button === holder) button.enabled = false;
  line.sendBeat();
}

/** Asks for what a screen shows. Such a request changes nothing, so it is repeated if the connection is lost before its answer. */
export function queryServer(request: () => void): void {
  request();
  waits.push({ again: request, isAnswered: true });
  line.sendBeat();
}

/**
 * Asks for a list that the server tells only then, and keeps it drawn from the first answer on: until then the store holds what was shown last time.
 * askBy: askForGoods, when the answer may bring some.
 */
export function askThenDraw(
  screen: basecomponent,
  request: () => void,
  draw: () => void,
  askBy: (holder: RequestHolder, request: () => void, done: (isAnswered: boolean) => void) => void = askServer,
): void {
  const ask = (): void => {
    // after a return or at midnight the screen may still wait for something else
    if (waitsForServer(screen)) screen.scheduleOnce(ask);
    else askBy(screen, request, isAnswered => isAnswered && screen.keepDrawn(draw));
  };
  screen.keepAsked(ask);
}

/** Whether the answer to something that the player has done is still due. */
export const isAnswering = (): boolean => waits.some(wait => wait.holder);
/** Whether an answer has come in part only. */
export const isArriving = (): boolean => isInPart && isAnswering();
export const waitsForServer = (holder: RequestHolder): boolean => waits.some(wait => wait.holder === holder);

/** The side of askServer that the connection calls: heartbeats, refusals, reconnections. */
export const line = {
  /** The server remembers the answers to reports by their numbers. */
  knowsReports: false,

  /** Sends a heartbeat; socketmanager replaces this default. */
  sendBeat(): void {},

  /** Sends a heartbeat that no request waits for. done comes with its answer, behind all that was asked before. */
  beat(done?: () => void): void {
    waits.push({ isAnswered: true, done });
    line.sendBeat();
  },
  /** The server has sent something that may be seen. */
  onNews(): void {
    isInPart = true;
    newsCame();
  },
  onBeat(): void {
    const hasCome = isInPart;
    isInPart = false;
    const { holder, button, done, isAnswered = false, isRefused = false, isFault = false, isRepeated = false } = waits.shift() ?? {};
    if (button?.isValid) rest(button);
    if (holder instanceof Component && !holder.isValid) return;
    guarded(() => done?.(isAnswered && (hasCome || !isRepeated), isRefused, isFault));
  },
  onRefusal(isFault = false): void {
    if (waits[0]) Object.assign(waits[0], { isAnswered: false, isRefused: true, isFault });
  },
  /**
   * After a reconnection the pending answers are lost, but for those to what is sent again. The waits end after the initial data, so that screens redraw with
   * it; first of all the heroes' strength is worked out.
   */
  onReturn(): void {
    const done = () => {
      heroes.recompute();
      emit(UI_EVT.ITEM_NUM_UPDATE);
      emit(UI_EVT.DATA_RENEWED);
      allIsNew();
    };
    waits.unshift({ isAnswered: true, done });
    for (const wait of waits) {
      wait.isAnswered = false;
      guarded(() => {
        if (wait.again) wait.isAnswered = wait.isRepeated = wait.again() !== false;
      });
      line.sendBeat();
    }
  },
  /** Drops all waits. The login scene calls it, since the last player's screens may ask until it stands. */
  forget(): void {
    waits.length = 0;
  },
};
