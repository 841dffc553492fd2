// Before tests that play the game: builds what has changed.
import { buildAll } from '../tools/build/all';

export async function setup() {
  await buildAll();
}
