// Layouts as they stand in their files, ready to build nodes from, without bundles or pictures.
import { Prefab } from '../../src/engine';
import { compile } from '../../src/engine/compile';
import type { Prefab as Layout } from '../../src/engine/layout';

/** The prefab of `layout`; `within` are the layouts that it may hold. */
export function prefabOf(layout: Layout, ...within: Layout[]): Prefab {
  const prefab = new Prefab('Prefab', layout.path, layout.path);
  prefab.data = compile(layout);
  for (const path of prefab.data.prefabs) {
    const inner = within.find(other => other.path === path);
    if (!inner) throw new Error(`${layout.path} also needs ${path}`);
    prefab.nested.set(path, prefabOf(inner, ...within));
  }
  return prefab;
}
