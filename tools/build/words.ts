// All texts of the game in its three languages. Traditional Chinese is derived from the simplified one.
import { Converter } from 'opencc-js/cn2t';
import type { Text } from '../../content/schema';
import { textId } from '../../content/schema';

export const LANGUAGES = ['zhcn', 'zhtw', 'en'] as const;
export type Language = (typeof LANGUAGES)[number];

export const traditional = Converter({ from: 'cn', to: 'twp' });

export const inLanguage = ([zh, en]: Text, language: Language) => (language === 'en' ? en : language === 'zhtw' ? traditional(zh) : zh);

/** Texts by id, as the game's two text tables hold them. */
export class Words {
  private readonly rows = new Map<number, Text>();
  constructor(private readonly problems: string[]) {}

  has = (id: number) => this.rows.has(id);
  ids = () => this.rows.keys();

  add(id: number, text: Text, where: string) {
    const known = this.rows.get(id);
    if (known && (known[0] !== text[0] || known[1] !== text[1])) {
      this.problems.push(`${where}: text ${id} is both “${known[0]}” and “${text[0]}”; change one of them by a word`);
    }
    this.rows.set(id, text);
  }
  /** Takes in a table's text and returns the digits that stand in its place. */
  take(text: Text, where: string): string {
    if (text[0] === '' && text[1] === '') return '';
    const id = textId(text);
    this.add(id, text, where);
    return String(id);
  }
  /** The table asset for one language. */
  asset(language: Language) {
    return [['int', 'string'], ['ID', 'value'], ...[...this.rows].sort(([a], [b]) => a - b).map(([id, text]) => [id, inLanguage(text, language)])];
  }
  all(language: Language): string[] {
    return [...this.rows.values()].map(text => inLanguage(text, language));
  }
}
