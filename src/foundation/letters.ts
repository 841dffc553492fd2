// The fonts' files by the time at which the language needs them. On a slow line they are the heaviest things to wait for.
import { lanmanager } from './lanmanager';

export interface Letters {
  /** Stand before the login's first text. */
  login: readonly string[];
  /** Stand before the main scene. */
  soon: readonly string[];
  /** Rare letters, in names and what players write. */
  rest: readonly string[];
}

const CHINESE = ['font/text_soon', 'font/brush_soon'];
const RARE = ['font/text_rest', 'font/brush_rest'];

export function letters(): Letters {
  const { lanCode } = lanmanager.instance;
  if (lanCode === 'en') return { login: ['font/font_en', 'font/latinbrush'], soon: [], rest: ['font/brush', ...CHINESE, ...RARE] };
  return { login: [lanCode === 'zhtw' ? 'font/font_zhtw' : 'font/font', 'font/brush'], soon: ['font/latinbrush', ...CHINESE], rest: RARE };
}
