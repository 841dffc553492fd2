// Command-line parsing that the tools share.

export function count(word: string, option: string): number {
  if (!/^[1-9]\d*$/.test(word)) throw new Error(`${option} takes a whole number above 0`);
  return Number(word);
}

/** "3" is one seed, "1-5" five. */
export function seedsOf(word: string): number[] {
  const [first, last = first] = word.split('-').map(part => count(part, '--seed'));
  if (last < first) throw new Error('--seed counts upwards');
  return Array.from({ length: last - first + 1 }, (_, at) => first + at);
}

/** Runs `read`; exits with the usage when the command line is wrong or asks for help. */
export function orUsage<T>(usage: string, read: () => T): T {
  if (process.argv.includes('--help')) {
    console.log(usage);
    process.exit(0);
  }
  try {
    return read();
  } catch (error) {
    console.error(`${(error as Error).message}\n\n${usage}`);
    process.exit(1);
  }
}
