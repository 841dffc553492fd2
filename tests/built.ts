// Before tests that play the game: builds what has changed.
import { buildAll } from '../tools/build/all';

export async function setup() {
  for (const problem of (await buildAll()).problems) if (problem.includes("can't be built")) console.error(problem);
}
