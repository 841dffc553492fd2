// Reads along with the monkey and finds words that no player should see: undefined, an unfilled blank, the number of a text.
import type { Findings } from '../support/findings';

export const BROKEN_TEXT = /undefined|NaN|\bnull\b|\{\d+\}|\[object |Infinity/;
const AMOUNT = /hp|atk|def|attr|num|count|power|value|price|cost|gold|exp|score|damage/i;
/** A number that stands in a label again after this many glances without it is not a counter that passed by. */
const GLANCES = 20;

/** Checks the labels of each glance, and reports the broken ones. */
export class Reader {
  /** Labels that showed a bare number: the id of a text, or '' once one of their numbers was none. */
  private readonly numbers = new Map<string, { id: string; example: string; glance: number; isAgain?: boolean }>();
  private glance = 0;

  constructor(
    private readonly findings: Findings,
    private readonly isTextId: (id: number) => boolean,
    private readonly example: () => string,
  ) {}

  read(words: readonly (readonly [place: string, text: string])[]): void {
    if (words.length) this.glance++;
    for (const [place, text] of words) {
      const hasId = text.match(/(?<!\d)\d{9}(?!\d)/g)?.some(id => this.isTextId(Number(id)));
      if (hasId || BROKEN_TEXT.test(text)) this.findings.add('text', `${place} shows "${text.slice(0, 80)}"`, this.example(), place);
      else if (/^\d+$/.test(text)) this.suspect(place, text);
    }
  }

  /** Notes a bare number that may be a text id. An amount may happen to be one, so a single sighting proves nothing. */
  private suspect(place: string, text: string): void {
    const isId = !AMOUNT.test(place.slice(place.lastIndexOf('/'))) && Number(text) % 1000 > 0 && this.isTextId(Number(text));
    const known = this.numbers.get(place);
    if (!known) this.numbers.set(place, { id: isId ? text : '', example: isId ? this.example() : '', glance: this.glance });
    else Object.assign(known, { id: isId ? known.id : '', isAgain: known.isAgain || this.glance > known.glance + GLANCES, glance: this.glance });
  }

  /** Reports the bare numbers that were seen again as text ids. */
  finish(): void {
    for (const [place, { id, example, isAgain }] of this.numbers) {
      if (id && isAgain) this.findings.add('text', `${place} shows the text id ${id}`, example, place);
      else if (id) this.findings.notes.add(`${place} showed ${id} once: an amount, or the id of a text`);
    }
  }
}
