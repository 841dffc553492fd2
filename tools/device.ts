// The device that the game runs on in Node.js: files of the built bundles, and text measured as the browser does.
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import type { Device } from '../src/engine/headless';
import { seeded } from '../src/rules/chance';

const known = new Set<string>();

/** folder: where the bundles lie; or the files themselves by path. more: sockets, HTTP, storage and whatever else a test brings. */
export function device(files: string | Readonly<Record<string, string | Uint8Array>> = {}, more: Partial<Device> = {}): Device {
  return {
    read: path => {
      if (typeof files !== 'string') return files[path] ?? null;
      const file = join(files, path);
      return existsSync(file) ? readFileSync(file) : null;
    },
    measurer: createCanvas(1, 1).getContext('2d'),
    addFont: (family, bytes) => {
      if (known.has(family)) return; // one process, many clients
      GlobalFonts.register(Buffer.from(bytes), family);
      known.add(family);
    },
    random: seeded(1),
    ...more,
  };
}
