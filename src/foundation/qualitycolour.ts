import { commondefine as D } from './commondefine';

const COLOURS = { dark: D.QUALITY_COLOR_2, paper: D.QUALITY_COLOR_1 } as const;
/** The background of a text; dark means lacquer, or any picture if the text has an outline. */
export type Ground = keyof typeof COLOURS;

/** The colour in which a quality is written: a pale tint on dark ground, a deep one on paper. */
export const qualityColour = (quality: number, ground: Ground = 'dark'): string => COLOURS[ground][`COLOR_${quality}`] ?? COLOURS[ground].COLOR_1!;
