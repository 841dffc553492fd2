// Chi: one chain of steps, each merged from the one before.
import { type Effect, effectsIn } from './effects';
import { GROWTH } from './growth';
import { clamp } from './maths';

/** The place on a hero that the chain's Chi takes. */
export const CHAIN = 3;
export const CHI_STEPS = GROWTH.chi.rows;
export const chiId = (step: number) => 60300 + step;

/** What a record of the server stands for: a Chi, or the luck gathered for making one, with a Patron's or without. */
export const CHI_STATE = { LUCK: 0, COMPOSED: 1, PATRONS_LUCK: 2 } as const;
/** Chances are in 1/10000. */
export const CERTAIN = 10_000;
export const PATRONS_LUCK = 2_000;
export const mergeChance = (row: { integrateProb: number }, luck: number): number => Math.min(CERTAIN, row.integrateProb + luck);

export const chiEffects = (row: object): Effect[] => effectsIn(row, 8, 'effectType', 'effectValue');

/** Player levels after which a draw gives a better step. */
export const LEVELS_A_STEP = 3;
/** The best step that a draw gives at this player level. */
export const bestStep = (level: number): number => clamp(Math.ceil((level - GROWTH.chi.opens + 1) / LEVELS_A_STEP), 1, CHI_STEPS);

/** The chances of a draw, in percent: of the best step, of the one below, and of the one below that. */
export const CHI_CHANCES = [10, 30, 60] as const;
/** The id of a drawn Chi. */
export function drawChi(level: number, random: () => number): number {
  const [best, next] = CHI_CHANCES;
  const roll = 100 * random();
  const below = roll >= 100 - best ? 0 : roll >= 100 - best - next ? 1 : 2;
  return chiId(Math.max(1, bestStep(level) - below));
}
