// Outlines of things, from the open icon set (CC BY 3.0, see CREDITS.md).
import { createRequire } from 'node:module';

const set: Readonly<Record<string, { body: string }>> = createRequire(import.meta.url)('@iconify-json/game-icons/icons.json').icons;
const known = new Map<string, string>();

/** The SVG path data of an outline, in a box of 512 by 512. */
export function outline(name: string): string {
  let d = known.get(name);
  if (d === undefined) {
    if (!set[name]) throw new Error(`the icon set has no ${name}`);
    known.set(name, (d = [...set[name].body.matchAll(/ d="([^"]+)"/g)].map(m => m[1]).join('')));
  }
  return d;
}
export const hasOutline = (name: string) => name in set;
