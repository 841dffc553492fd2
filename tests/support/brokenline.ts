// Breaks the line at the very request that matters, at each of its moments, and sees the player through.
import { onTestFinished, vi } from 'vitest';
import type { Role } from '../../server/core/player';
import { modules, refuse } from '../../server/frame';
import type { Player } from '../driver';
import { dismiss } from './results';

/** Something that a player does once and must have once, and see, whatever happens to the line. */
export interface Deed {
  /** By what the server hears of it, as Tower.challenge. */
  request: `${string}.${string}`;
  /** Gives him on the server what it takes, before each time. */
  ready?(p: Role): void;
  /** Does his part of it. */
  does(me: Player): void;
  /** What he does each second until the request goes out. */
  waits?(me: Player): void;
  /** Whether he sees now what it has brought; after a reload that may be told otherwise. */
  isSeen(me: Player): boolean;
}

/** What gets lost, and how: the line breaks, it goes silent, or the player closes the game and opens it again. */
export type Mishap = readonly [lost: 'request' | 'answer', how: 'closed' | 'silent' | 'reloaded'];
export const MISHAPS: readonly Mishap[] = (['request', 'answer'] as const).flatMap(lost =>
  (['closed', 'silent', 'reloaded'] as const).map(how => [lost, how] as const),
);

/** Does it under this mishap, until the player has seen what it has brought. counted: how often the server has carried it out. patience: seconds. */
export function suffer(me: Player, deed: Deed, [lost, how]: Mishap, patience = 200): { counted: number; isSeen: boolean } {
  me.change(p => deed.ready?.(p));
  const [module, request] = deed.request.split('.');
  const requests = modules.get(module)!.requests as Record<string, (...values: unknown[]) => void>;
  const real = requests[request];
  let [counted, isBroken, isReloaded] = [0, false, false];
  const carryOut = (values: unknown[]) => {
    real(...values);
    counted++;
  };
  const spy = vi.spyOn(requests, request).mockImplementation((...values) => {
    if (isBroken) return carryOut(values);
    isBroken = true;
    if (lost === 'answer') carryOut(values);
    me.break(how === 'closed' ? 'closed' : 'silent');
    // undoes the step, as if the request had never come
    if (lost === 'request') refuse('common_game_interval');
  });
  onTestFinished(() => spy.mockRestore());

  me.client.said.length = 0;
  deed.does(me);
  let isSeen = false;
  for (let seconds = 0; seconds < patience && !isSeen; seconds++) {
    if (!isBroken) deed.waits?.(me);
    else if (how === 'reloaded' && !isReloaded) {
      isReloaded = true;
      me.days(0);
    }
    if (me.sees('confirmtip/btn_1')) me.tap('confirmtip/btn_1');
    // what his team has earned meanwhile is told first
    if (me.sees('onhookrewardtip')) dismiss(me);
    me.seconds(1);
    isSeen = isBroken && deed.isSeen(me);
  }
  spy.mockRestore();
  return { counted, isSeen };
}
