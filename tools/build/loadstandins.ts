// For commands that import the sources themselves: lets Node.js load a broken file's stand-in, as the bundles do.
import { register } from 'node:module';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { ROOT } from './places';

const HOOKS = `
let sources;
export const initialize = data => void (sources = data);
export const load = (url, context, next) => (url in sources ? { format: 'module', source: sources[url], shortCircuit: true } : next(url, context));`;

/** Prints the faults, and installs the stand-ins for all later imports. */
export async function useStandIns(faults: readonly string[], standIns: Readonly<Record<string, string>>): Promise<void> {
  for (const fault of faults) console.error(fault);
  if (!Object.keys(standIns).length) return;
  const { transformWithOxc } = await import('vite');
  const data: Record<string, string> = {};
  for (const [file, text] of Object.entries(standIns)) data[pathToFileURL(resolve(ROOT, file)).href] = (await transformWithOxc(text, file)).code;
  register(`data:text/javascript,${encodeURIComponent(HOOKS)}`, { data });
}
