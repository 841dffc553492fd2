// The two cards that top-ups start, by their number in the record monthDB.

export const CARD = { MONTH: 1, SUPER: 2 } as const;
/** A card's duration in calendar days, the first one included. */
export const CARD_DAYS = 30;
