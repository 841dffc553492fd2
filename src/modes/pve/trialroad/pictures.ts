// Pictures that the screens of the Trials choose by code.

const VIEWS = 4;

export const starPicture = (isLit: boolean): string => (isLit ? 'ui/common3/common3_1405' : 'ui/common3/common3_1409');
/** A chapter's picture; the pictures repeat every few chapters. */
export const chapterPicture = (chapter: number): string => `ui/trialroad/trialroad_00${1 + ((chapter - 1) % VIEWS)}`;
/** The stars below a stage's three rewards: one below the first, two below the second, three below the third. */
export const STAR_PLACES = [0, 1, 2].flatMap(reward => Array.from({ length: reward + 1 }, (_, nth) => [reward, nth] as const));
