// The client's own dice. What they decide is only looks, or a game that the client plays by itself.
import { platform } from '../engine';

/** A whole number from low to high; each end comes half as often as a number between. */
export const getRandomNum = (low: number, high: number): number => low + Math.round(platform.random() * (high - low));

/** Rolls a chance, given as a whole percentage. */
export const isChanceHitRand = (percent: number): boolean => getRandomNum(1, 10000) <= 100 * Math.min(100, Math.abs(Math.floor(percent)));
