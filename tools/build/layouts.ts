// Layouts as they lie in a bundle, and a check that all that they name exists.
import type { NodeData, PrefabData } from '../../src/engine/bundle';
import type { Prefab } from '../../src/engine/layout';

/** Compiles all layouts; one that is wrong is named and left out. */
export function layoutAssets(layouts: Readonly<Record<string, Prefab>>, compile: (layout: Prefab) => PrefabData, problems: string[]): Map<string, PrefabData> {
  const assets = new Map<string, PrefabData>();
  const files = new Map<string, string>();
  for (const [path, layout] of Object.entries(layouts)) {
    const file = path.slice(1); // they begin with a slash
    if (files.has(layout.path)) problems.push(`${files.get(layout.path)} and ${file} are both the layout ${layout.path}`);
    // Noted before compiling, so a layout that fails still counts as a duplicate. The message
    // names the file that last claimed the path.
    files.set(layout.path, file);
    try {
      // Keyed by the layout's own path, not its file. Of two with one path the later replaces the
      // earlier, unless it throws: then the earlier stays.
      assets.set(layout.path, compile(layout));
    } catch (error) {
      problems.push(`${file}: ${(error as Error).message}`);
    }
  }
  return assets;
}

export interface Known {
  picture(path: string): boolean;
  layout(path: string): boolean;
  component(name: string): boolean;
}

/**
 * Only adds to problems, so one call reports every fault it finds. The caller must have drawn the
 * pictures first, since known.picture asks for the result.
 */
export function checkLayout(path: string, { root, pictures, prefabs }: PrefabData, known: Known, problems: string[]) {
  const wrong = (text: string) => problems.push(`layout ${path}: ${text}`);
  for (const picture of pictures) if (!known.picture(picture)) wrong(`nobody draws ${picture}`);
  for (const prefab of prefabs) if (!known.layout(prefab)) wrong(`there is no layout ${prefab}`);
  const visit = (node: NodeData) => {
    for (const [name, props] of node.components ?? []) {
      if (!known.component(name)) wrong(`${node.name} has the component ${name}, which no class is called`);
      // Two small letters in a row or six digits give away an unresolved name: “login” and 100023
      // are reported, “OK” and 12345 pass. Without the empty default, a missing text would become
      // “undefined” and match.
      for (const words of [props.text, props.hint])
        if (/[a-z]{2}|\d{6}/.test(String(words ?? ''))) wrong(`${node.name} shows “${words}”, which is the name of no text`);
    }
    for (const child of node.children ?? []) visit(child);
  };
  visit(root);
}
