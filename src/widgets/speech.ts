import type { RichText } from '../engine';
import { isEnglish } from '../foundation/numbers';

/** Typing speed of speeches; English needs three times as many letters to say the same. */
const LETTERS_A_SECOND = { chinese: 20, english: 60 };

/** Writes out what somebody says, letter by letter. */
export const speak = (words: RichText, done: () => void): void => words.typeOut(LETTERS_A_SECOND[isEnglish() ? 'english' : 'chinese'], done);
