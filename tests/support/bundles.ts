// Small bundles written in a test, and the engine that runs on them.
import { type Headless, startHeadless } from '../../src/engine';
import type { BundleIndex, NodeData } from '../../src/engine/bundle';
import type { Device } from '../../src/engine/headless';
import { device } from '../../tools/device';

/** Assets by path. JSON, texts, layouts and the seconds of sounds are enough here. */
export interface Contents {
  JsonAsset?: Record<string, unknown>;
  TextAsset?: Record<string, string>;
  Prefab?: Record<string, NodeData>;
  AudioClip?: Record<string, number>;
}

function files(name: string, { AudioClip = {}, ...contents }: Contents): Record<string, string> {
  const json: BundleIndex['json'] = {};
  const pack: Record<string, unknown> = {};
  for (const [kind, assets] of Object.entries(contents)) {
    json[kind] = {};
    for (const [path, value] of Object.entries(assets)) {
      if (kind === 'Prefab') pack[`${kind} ${path}`] = { root: value, pictures: [], figures: [], prefabs: [] };
      else pack[`${kind} ${path}`] = kind === 'JsonAsset' ? JSON.stringify(value) : value;
      json[kind][path] = [0, `${kind} ${path}`];
    }
  }
  const audio = Object.fromEntries(Object.entries(AudioClip).map(([path, seconds]) => [path, { file: path, seconds }]));
  const index: BundleIndex = { name, sheets: [], frames: {}, atlases: {}, packs: ['pack.json'], json, audio, fonts: {} };
  return { [`${name}/index.json`]: JSON.stringify(index), [`${name}/pack.json`]: JSON.stringify(pack) };
}

/** An engine without a screen, on these bundles by name. */
export function engineOn(bundles: Record<string, Contents>, more: Partial<Device> = {}): Headless {
  return startHeadless(device(Object.assign({}, ...Object.entries(bundles).map(([name, contents]) => files(name, contents))), more));
}

/** A layout of one node with these components. */
export const layoutOf = (name: string, ...components: string[]): NodeData => ({
  name,
  place: { x: 0, y: 0, w: 100, h: 100 },
  components: components.map(component => [component, {}]),
});
