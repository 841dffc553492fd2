// Which characters and words players may write in names and messages.
import { clearNote } from './formats';
import { AssetType, resmanager } from './resmanager';

/** Does the text hold only Chinese characters, or with flag 1 also letters and digits? */
export function checkWords(value: string, flag: number): boolean {
  return [...words(value)].every(code => isAllowed(code, flag));
}

/** The text without the characters that checkWords refuses; '' when one of those has a code of 192 or more. */
export function filterWords(value: string, flag: number): string {
  const codes = [...words(value)];
  if (codes.some(code => code >= 192 && !isAllowed(code, flag))) return '';
  return String.fromCharCode(...codes.filter(code => isAllowed(code, flag)));
}

/** Filters a text and checks it for forbidden words. Callers go on with checkString, not with the original text. */
export function checkSensitiveWords(value: string, callback: (answer: { isOk: boolean; checkString: string }) => void): void {
  const filtered = filterWords(value.replace(/[& ]/g, ''), 1);
  if (!filtered) {
    callback({ isOk: false, checkString: '' });
    return;
  }
  resmanager.instance.loadResource(AssetType.TextAsset, 'config/sensitivewords', (_error, list) => {
    const listed = list ? clearNote(list.text).replaceAll('\r', '').split('|') : [];
    const isOk = !listed.some(word => word.trim() && filtered.toLowerCase().includes(word.trim().toLowerCase()));
    callback({ isOk, checkString: isOk ? filtered : '' });
  });
}

/** A text's length, and its characters from the second on with their widthOf(); the list stops at the first of width 0. */
export function stringToChar(value: string): { list: { char: string; len: number }[]; len: number } {
  const list = [];
  for (let i = 1; i < value.length; i++) {
    const len = widthOf(value.charCodeAt(i));
    if (!len) break;
    list.push({ char: value.charAt(i), len });
  }
  return { list, len: value.length };
}

/** The length of a UTF-8 sequence that begins with this byte; 0 when none can. */
function widthOf(code: number): number {
  if (code >= 1 && code <= 127) return 1;
  if (code >= 192 && code <= 223) return 2;
  if (code >= 224 && code <= 239) return 3;
  return code >= 240 && code <= 247 ? 4 : 0;
}

/** Codes of the characters up to a NUL. */
function* words(value: string): Generator<number> {
  for (let i = 0; i < value.length && value.charCodeAt(i); i++) yield value.charCodeAt(i);
}
const isAllowed = (code: number, flag: number): boolean =>
  code < 192 ? flag === 1 && /[0-9A-Za-z]/.test(String.fromCharCode(code)) : code > 0x4e00 && code < 0x9fa5;
