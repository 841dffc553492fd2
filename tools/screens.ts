// The screens that the last build has, and what a command line may call them.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { EVENT_ID } from '../content/events/calendar';
import type { BundleIndex } from '../src/engine/bundle';
import { SYS_VIEW_ENUM } from '../src/rules/systems';
import { BUNDLES } from './build/places';

export function builtLayouts(): string[] {
  return readdirSync(BUNDLES).flatMap(bundle => {
    const { json } = JSON.parse(readFileSync(join(BUNDLES, bundle, 'index.json'), 'utf8')) as BundleIndex;
    return Object.keys(json.Prefab ?? {});
  });
}

/** The full name of a screen: on a command line, a pop-up may be named by the end of its layout's path alone. */
export function fullName(screen: string): string {
  if (screen in SYS_VIEW_ENUM || Number(screen) || screen.includes('/')) return screen;
  const found = builtLayouts().find(path => path.endsWith(`/${screen}`));
  if (!found) throw new Error(`There is no screen and no layout called ${screen}.`);
  return found;
}

/** The id of an event, which a command line calls by the name of its type. */
export function eventNamed(name: string): number {
  const id = EVENT_ID[name as keyof typeof EVENT_ID] ?? Number(name);
  if (!id) throw new Error(`There is no event called ${name}.`);
  return id;
}
