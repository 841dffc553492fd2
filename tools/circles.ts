// Finds files that import each other in a circle: which of them runs first would depend on who is asked for first.
import { dirname, join, normalize } from 'node:path/posix';

/** What a file needs when it runs. Imports of types alone cost nothing then. */
const IMPORT = /^(?:import|export)\s(?!type\s)(?:[^;']*?\sfrom )?'(\.[^']*)'/gm;

/** The circles among these files, each as "a → b → a". Of circles that share a file, the first is told; the others show when it is gone. */
export function circles(sources: ReadonlyMap<string, string>): string[] {
  const found: string[] = [];
  const done = new Set<string>();
  const path: string[] = [];

  function follow(file: string) {
    if (path.includes(file)) found.push([...path.slice(path.indexOf(file)), file].join(' → '));
    if (done.has(file)) return;
    done.add(file);
    path.push(file);
    for (const [, target] of sources.get(file)!.matchAll(IMPORT)) {
      const base = normalize(join(dirname(file), target));
      const imported = [`${base}.ts`, `${base}/index.ts`].find(name => sources.has(name));
      if (imported) follow(imported);
    }
    path.pop();
  }
  for (const file of sources.keys()) follow(file);
  return found;
}
