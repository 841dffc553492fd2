// Finds the assets and classes that the code names literally, so that the build can check that they exist.
import { readFileSync } from 'node:fs';
import { filesBelow } from '../files';

export interface Names {
  /** Classes that layouts can use. */
  classes: Set<string>;
  /** Assets by full path, each with the first file that names it. */
  pictures: Map<string, string>;
  skeletons: Map<string, string>;
  sounds: Map<string, string>;
  layouts: Map<string, string>;
}

export function namesInCode(): Names {
  const names: Names = { classes: new Set(), pictures: new Map(), skeletons: new Map(), sounds: new Map(), layouts: new Map() };
  const note = (found: Map<string, string>, name: string, file: string) => found.has(name) || found.set(name, file);
  for (const file of filesBelow('src', '.ts')) {
    if (/\.(test|prefab)\.ts$/.test(file)) continue;
    const code = readFileSync(file, 'utf8').replace(/^\s*(\/\/|\*|\/\*).*$/gm, '');
    for (const [, name] of code.matchAll(/\bclass (\w+)/g)) names.classes.add(name);
    // a path that ends in a slash or an underscore is the beginning of one that code completes
    for (const [, path] of code.matchAll(/['"`]((?:ui|icon|spine|audio|prefab|scene)\/[\w/]*[^\W_])(?:\.png|\/spriteFrame)?['"`]/g)) {
      const kind = path.slice(0, path.indexOf('/'));
      note(
        kind === 'spine' ? names.skeletons : kind === 'audio' ? names.sounds : kind === 'prefab' || kind === 'scene' ? names.layouts : names.pictures,
        path,
        file,
      );
    }
    // effects go by their codes
    for (const [, effect] of code.matchAll(/'((?:ui|eft)_\w+)'/g)) note(names.skeletons, `spine/${effect}/${effect}`, file);
    // pages and pop-ups of events go by their names
    for (const [, name] of code.matchAll(/\b(?:activityLayout\(|page: )'(\w+)'/g)) note(names.layouts, `prefab/activity/${name}`, file);
  }
  return names;
}
