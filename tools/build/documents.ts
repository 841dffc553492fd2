// Long plain texts: NAME.txt in simplified Chinese, NAME.en.txt in English; without an English one, the same text serves all languages.
import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { filesBelow } from '../files';
import { type Language, traditional } from './words';

/** The documents of one language by name. */
export function documents(language: Language): Record<string, string> {
  const files = new Map(filesBelow('content/documents', '.txt').map(file => [basename(file, '.txt'), readFileSync(file, 'utf8')]));
  const names = [...files.keys()].filter(name => !name.endsWith('.en'));
  return Object.fromEntries(
    names.map(name => {
      const english = files.get(`${name}.en`);
      const chinese = files.get(name)!;
      return [name, !english || language === 'zhcn' ? chinese : language === 'en' ? english : traditional(chinese)];
    }),
  );
}
