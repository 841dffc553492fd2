// Chance that is only for the eye. What decides a fight is rolled on the run's own dice, by its manager.
import { platform } from '../../engine';

/** Each of them equally likely, both ends too. */
export const wholeBetween = (low: number, high: number): number => low + Math.floor(platform.random() * (high - low + 1));

export const anyOf = <T>(all: readonly T[]): T => all[wholeBetween(0, all.length - 1)];
