// Pictures that the screens of the Trials choose by code.

const VIEWS = 4;

export const starPicture = (isLit: boolean): string => (isLit ? 'ui/common3/common3_1405' : 'ui/common3/common3_1409');
/** A chapter's picture; the pictures repeat every few chapters. */
export const chapterPicture = (chapter: number): string => `ui/trialroad/trialroad_00${1 + ((chapter - 1) % VIEWS)}`;
