// Parses the tags (marks) of rich text.
import type { Run, Style } from './text';

/**
 * The name has to be letters directly after "<" or "</", so "<3" never matches. Anything after the
 * name must begin with "=" or a space.
 */
const MARK = /<(\/?)([a-z]+)((?:\s*=\s*|\s+)[^<>]*?)?\s*(\/?)>/gi;
const ENTITIES: Readonly<Record<string, string>> = { '&lt;': '<', '&gt;': '>', '&quot;': '"', '&apos;': "'", '&nbsp;': '\u00a0', '&amp;': '&' };
/**
 * One pass only, so what comes out isn't read again: "&amp;lt;" becomes "&lt;", not "<".
 */
const words = (text: string) => text.replace(/&(lt|gt|quot|apos|nbsp|amp);/g, found => ENTITIES[found]);
const colour = (value: string) => (/^#?[0-9a-f]{3,8}$/i.test(value) ? `#${value.replace('#', '')}` : value);

type Change = (style: Style, value: string, fields: Readonly<Record<string, string>>) => Partial<Style>;
const CHANGES: Readonly<Record<string, Change>> = {
  color: (_, value) => ({ color: colour(value) }),
  size: (_, value) => ({ size: Number(value) || 24 }),
  b: () => ({ bold: true }),
  u: () => ({ underline: true }),
  outline: (_, __, { color = '#000000', width = '2' }) => ({ outline: { color: colour(color), width: Number(width) || 2 } }),
};
/** Marks that are understood and change nothing. */
const QUIET = new Set(['i', 'on', 'a', 'p']);

/** Parses rich text into runs. What isn't a mark stays as it stands: a player may write "<3". */
export function parseMarks(source: string, base: Style): Run[] {
  const runs: Run[] = [];
  const open: { name: string; style: Style }[] = [];
  let style = base;
  let at = 0;
  const add = (text: string) => {
    // Neighbouring marks leave empty text between them, which makes no run. Runs under the same
    // marks share one style object, so changing it in place would change them all.
    if (text) runs.push({ text: words(text), style });
  };
  for (const found of source.matchAll(MARK)) {
    const [whole, closes, mark, rest = ''] = found;
    const name = mark.toLowerCase();
    const change = CHANGES[name];
    // An unknown mark leaves "at" where it was, so the next slice carries it along as plain text.
    if (!change && name !== 'br' && name !== 'img' && !QUIET.has(name)) continue;
    add(source.slice(at, found.index));
    at = found.index + whole.length;
    const value = unquote(rest.replace(/^\s*=\s*/, '').trim());
    const fields: Record<string, string> = {};
    for (const [, key, set] of rest.matchAll(/([a-z]+)\s*=\s*('[^']*'|"[^"]*"|[^\s>]+)/gi)) fields[key.toLowerCase()] = unquote(set);
    if (name === 'br') add('\n');
    else if (name === 'img') {
      const path = fields.src ?? '';
      // A missing, zero or unreadable side falls back to the text size in force here.
      runs.push({ text: '', style: { ...style }, picture: { path, w: Number(fields.width) || style.size, h: Number(fields.height) || style.size } });
    } else if (!change) continue;
    else if (closes) {
      // Closing a mark also drops whatever was opened after it: in "<b><u>x</b>y", y is neither
      // bold nor underlined. A closing mark that was never opened only vanishes from the text.
      const last = open.findLastIndex(o => o.name === name);
      if (last >= 0) style = open.splice(last)[0].style;
    } else {
      // Keeps the style from before the mark, which is what closing it brings back.
      open.push({ name, style });
      style = { ...style, ...change(style, value, fields) };
    }
  }
  add(source.slice(at));
  return runs;
}
const unquote = (text: string) => text.replace(/^(['"])(.*)\1$/, '$2');
