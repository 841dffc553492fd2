// Prints the figures of the benchmark and remembers whether each was within its limit.

/** The figures that were beyond their limits. */
export const missed: string[] = [];

/** Prints a figure. One without isWithin has no limit. */
export function tell(what: string, found: string, isWithin = true): void {
  console.log(`${what.padEnd(28)} ${found}${isWithin ? '' : '   BEYOND THE LIMIT'}`);
  if (!isWithin) missed.push(what);
}

/** The five largest of these figures by name, or more when more exceed `most`. */
export function tellWorst(what: string, figures: ReadonlyMap<string, number>, most: number, unit: string, digits = 0): void {
  const sorted = [...figures].sort(([, a], [, b]) => b - a);
  const beyond = sorted.filter(([, figure]) => figure > most).length;
  tell(what, `${sorted[0][1].toFixed(digits)} ${unit} at worst, of ${figures.size} (limit ${most})`, !beyond);
  for (const [name, figure] of sorted.slice(0, Math.max(5, Math.min(beyond, 20)))) console.log(`${figure.toFixed(digits).padStart(34)}  ${name}`);
}

/** Milliseconds by the clock and of the processor, whose time counts neither other programs nor waiting for the disk. */
export function timed(run: () => void): { clock: number; processor: number } {
  const [begun, used] = [performance.now(), process.cpuUsage()];
  run();
  const clock = performance.now() - begun;
  const { user, system } = process.cpuUsage(used);
  // the process's time includes the threads that compile and collect garbage beside this one
  return { clock, processor: Math.min(clock, (user + system) / 1000) };
}
