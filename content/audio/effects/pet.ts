// Calls of the heroes, without words. Each register breathes (0.5 s), shouts (0.8 s) and hums (1.2 s): <register>_<call>.
import { finish } from '../effect';
import { echo } from '../mixer';
import { CALLS, call, REGISTERS } from '../voice';

function speak(who: string, what: string, seed: number) {
  const x = call(CALLS[what], who, seed),
    [a, b] = echo(x, 'near');
  return finish(
    x.map((v, i) => v + (a[i] + b[i]) * 0.08),
    'call',
    true,
  );
}

export default Object.fromEntries(
  Object.keys(REGISTERS).flatMap((who, i) => Object.keys(CALLS).map((what, k) => [`${who}_${what}`, () => speak(who, what, 10 * i + k + 1)])),
);
