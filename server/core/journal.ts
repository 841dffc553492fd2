// Reads the save of earlier versions: a file with one line of changes a step.
import { readFileSync } from 'node:fs';
import { patched } from './store';

/** The documents as they were after the last step, or before the first damaged line. */
export function readJournal(path: string): { documents: Record<string, unknown>; damagedLine?: number } {
  const documents: Record<string, unknown> = {};
  // What follows the last line end was being written when the process was killed.
  const lines = readFileSync(path, 'utf8').split('\n').slice(0, -1);
  for (const [at, line] of lines.entries()) {
    try {
      for (const [key, patch] of Object.entries(JSON.parse(line))) documents[key] = patched(documents[key], patch);
    } catch {
      return { documents, damagedLine: at + 1 };
    }
  }
  // Every start wrote lines, so a journal without any has been emptied.
  return { documents, damagedLine: lines.length ? undefined : 1 };
}
