// Puts the credits beside the built game, with the licence of everything in it that others have made.
import { copyFileSync, mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { DIST, ROOT } from './places';

const PACKAGES = join(ROOT, 'node_modules');
/** Licences that come with no package: that of the icon set. */
const KEPT = join(ROOT, 'docs/licences');

const needsOf = (folder: string): string[] => Object.keys(JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8')).dependencies ?? {});

export function shipCredits(): void {
  const licences = join(DIST, 'licences');
  mkdirSync(licences, { recursive: true });
  copyFileSync(join(ROOT, 'CREDITS.md'), join(DIST, 'CREDITS.md'));
  for (const file of readdirSync(KEPT)) copyFileSync(join(KEPT, file), join(licences, file));

  const fonts = needsOf(ROOT).filter(name => name.startsWith('@fontsource/'));
  // packages of types don't end up in the game
  const drawing = ['pixi.js', ...needsOf(join(PACKAGES, 'pixi.js')).filter(name => !/^@(types|webgpu)\//.test(name))];
  for (const name of [...fonts, ...drawing]) {
    const file = readdirSync(join(PACKAGES, name)).find(file => /^licen[cs]e/i.test(file));
    if (!file) throw new Error(`${name} comes without its licence`);
    copyFileSync(join(PACKAGES, name, file), join(licences, `${name.replace(/^.*\//, '')}.txt`));
  }
}
