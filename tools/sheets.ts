// Draws all heroes and foes on one sheet and all small pictures on another, to look for twins and empty places: npm run sheets [folder]
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { type Picture, paths, picture } from '../content/art';
import { hero } from '../content/art/hero';
import { at, el, svg } from '../content/art/shape';
import { foes } from '../content/world/foes';
import { heroes } from '../content/world/heroes';

const GROUND = '#6f8f88';
const folder = process.argv[2] ?? 'dist/sheets';

function figures(columns = 14, w = 176, h = 190): string {
  const all = [...heroes, ...foes];
  const height = Math.ceil(all.length / columns) * h;
  const drawn = all.map(({ look }, i) => at((i % columns) * w + w / 2, Math.floor(i / columns) * h + h - 24, hero(look), 0.56));
  return svg(columns * w, height, el('rect', { width: columns * w, height, fill: GROUND }) + drawn.join(''));
}
/** Pictures in rows, each under its own coordinates. */
function gallery(pictures: readonly Picture[], width = 2000, gap = 10): string {
  let [x, y, row, drawn] = [gap, gap, 0, ''];
  for (const { svg: inner, size } of pictures) {
    if (x + size[0] > width) [x, y, row] = [gap, y + row + gap, 0];
    drawn += inner.replace('<svg ', `<svg x="${x}" y="${y}" `);
    x += size[0] + gap;
    row = Math.max(row, size[1]);
  }
  const height = y + row + gap;
  return svg(width, height, el('rect', { width, height, fill: GROUND }) + drawn);
}
const small = paths()
  .filter(path => !path.startsWith('spine/') && !/lihui|battle\/map/.test(path))
  .flatMap(path => picture(path) ?? [])
  .sort((a, b) => a.group.localeCompare(b.group));

mkdirSync(folder, { recursive: true });
for (const [name, drawing] of Object.entries({ heroes: figures(), icons: gallery(small) })) {
  const file = join(folder, `${name}.png`);
  writeFileSync(file, new Resvg(drawing, { font: { loadSystemFonts: false } }).render().asPng());
  console.log(file);
}
