// The fonts' files by the time at which the language needs them. On a slow line they are the heaviest things to wait for.
import { lanmanager } from './lanmanager';
import { isEnglish } from './numbers';

interface Letters {
  /** Stand before the login's first text. */
  login: readonly string[];
  /** Stand before the main scene. */
  soon: readonly string[];
  /** Rare letters, in names and what players write. */
  rest: readonly string[];
}

const CHINESE = ['font/text_soon', 'font/brush_soon'];
const RARE = ['font/text_rest', 'font/brush_rest'];

/** The font of all ordinary text. */
export function bodyFont(): string {
  const { lanCode } = lanmanager.instance;
  return lanCode && lanCode !== 'zhcn' ? `font/font_${lanCode}` : 'font/font';
}

export const letters = (): Letters =>
  isEnglish()
    ? { login: [bodyFont(), 'font/latinbrush'], soon: [], rest: ['font/brush', ...CHINESE, ...RARE] }
    : { login: [bodyFont(), 'font/brush'], soon: ['font/latinbrush', ...CHINESE], rest: RARE };
