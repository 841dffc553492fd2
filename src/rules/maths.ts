// Small arithmetic that the language lacks.

/** The value, but no less than low and no more than high. Where the two cross, low holds. */
export const clamp = (value: number, low: number, high: number): number => Math.max(low, Math.min(value, high));

export const total = (numbers: readonly number[]): number => numbers.reduce((sum, n) => sum + n, 0);

export const sumBy = <T>(list: readonly T[], amount: (item: T, i: number) => number): number => total(list.map(amount));
