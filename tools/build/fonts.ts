// Cuts fonts down to the letters that the game needs.
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';
import type { Font } from './bundle';
import { heavier } from './heavier';

const FACES = {
  /** The font of all ordinary text. */
  text: '@fontsource/lxgw-wenkai/files/lxgw-wenkai-latin-700-normal.woff2',
  /** Brush letters for titles; it has no traditional characters, and its Latin letters and digits misread. */
  brush: '@fontsource/ma-shan-zheng/files/ma-shan-zheng-chinese-simplified-400-normal.woff2',
  latinbrush: '@fontsource/caveat-brush/files/caveat-brush-latin-400-normal.woff2',
};
export type Face = keyof typeof FACES;
/** How far the outlines of thin letters move outwards, in thousandths of their size, so that they can be read on a phone. */
const HEAVIER: Partial<Record<Face, number>> = { text: 15 };

/** Cuts a font down to these letters. A draft stays uncompressed: compressing takes many times as long as the cut. */
export async function cutFont(face: Face, letters: string, isDraft: boolean): Promise<Font> {
  const whole = readFileSync(createRequire(import.meta.url).resolve(FACES[face]));
  const cut = await subsetFont(whole, letters, { targetFormat: 'sfnt' });
  const by = HEAVIER[face];
  // after the cut, for the whole font has 16 MB; the second one works out the checksums
  return { type: isDraft ? 'ttf' : 'woff2', data: await subsetFont(by ? heavier(cut, by) : cut, letters, { targetFormat: isDraft ? 'sfnt' : 'woff2' }) };
}

/** The 3,755 most common characters: a player may type them, and a new text seldom needs another. */
export function commonLetters(): string {
  const codes: number[] = [];
  for (let row = 0xb0; row <= 0xd7; row++) for (let cell = 0xa1; cell <= 0xfe; cell++) codes.push(row, cell);
  return new TextDecoder('gb18030').decode(new Uint8Array(codes)).replaceAll('\ufffd', '');
}
export const LATIN = Array.from({ length: 95 }, (_, at) => String.fromCharCode(32 + at)).join('');
/** Characters that code puts between texts, which the fonts need too. */
export const SIGNS = '\u00a0×−·›…●★';
