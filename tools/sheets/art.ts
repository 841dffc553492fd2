// Sheets of the art: all heroes and foes on one, and all pictures on one for each kind.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import type * as Art from '../../content/art';
import type { Picture } from '../../content/art';
import { at, el, svg } from '../../content/art/draw/shape';
import { hero } from '../../content/art/figures/hero';
import { foes } from '../../content/world/foes';
import { heroes } from '../../content/world/heroes';
import { bundleModule, importModule } from '../build/sources';

const GROUND = '#6f8f88';

function figures(columns = 14, w = 176, h = 190): string {
  const all = [...heroes, ...foes];
  const height = Math.ceil(all.length / columns) * h;
  const drawn = all.map(({ look }, i) => at((i % columns) * w + w / 2, Math.floor(i / columns) * h + h - 24, hero(look), 0.56));
  return svg(columns * w, height, el('rect', { width: columns * w, height, fill: GROUND }) + drawn.join(''));
}
/** Pictures in rows, each as large as a player sees it in a list. */
function gallery(pictures: readonly Picture[], cell: number, columns: number): string {
  const gap = 8;
  const drawn = pictures.map(({ svg: inner, size: [w, h] }, i) => {
    const scale = Math.min(1, cell / Math.max(w, h));
    const [x, y] = [i % columns, Math.floor(i / columns)].map(n => gap + n * (cell + gap));
    const place = `x="${x + (cell - w * scale) / 2}" y="${y + (cell - h * scale) / 2}" width="${w * scale}" height="${h * scale}"`;
    return inner.replace(/ width="[^"]*" height="[^"]*"/, ` ${place}`);
  });
  const [width, height] = [columns, Math.ceil(pictures.length / columns)].map(n => gap + n * (cell + gap));
  return svg(width, height, el('rect', { width, height, fill: GROUND }) + drawn.join(''));
}
const TILE = 98;
/** The sheet of a picture: icons by their folder, all else by its size. */
function kindOf(path: string, [, height]: Picture['size']): string {
  if (path.startsWith('icon/')) return path.split('/')[1];
  return height > 1000 ? 'scenes' : 'interface';
}

export async function drawArt(folder: string) {
  // the art must be bundled, because it finds its files by import.meta.glob
  const { paths, picture } = await importModule<typeof Art>(await bundleModule('content/art/index.ts'));
  const kinds = new Map<string, Picture[]>();
  for (const path of paths()) {
    const found = path.startsWith('spine/') ? undefined : picture(path);
    if (!found) continue;
    const kind = kindOf(path, found.size);
    kinds.set(kind, [...(kinds.get(kind) ?? []), found]);
  }
  const galleries = [...kinds].map(([kind, pictures]) => {
    const isLarge = pictures[0].size[1] > 400;
    return [kind, gallery(pictures, isLarge ? 360 : TILE, isLarge ? 8 : 16)] as const;
  });

  for (const [name, drawing] of [['heroes', figures()], ...galleries]) {
    const file = join(folder, `${name}.png`);
    writeFileSync(file, new Resvg(drawing, { font: { loadSystemFonts: false } }).render().asPng());
    console.log(file);
  }
}
