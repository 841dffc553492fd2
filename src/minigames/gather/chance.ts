// Random numbers that only affect looks. What decides a fight is rolled on the run's seeded streams, by gathermanager.
import { platform } from '../../engine';
import * as chance from '../../rules/chance';

export const wholeBetween = (low: number, high: number): number => chance.wholeBetween(low, high, platform.random);
export const anyOf = <T>(all: readonly T[]): T => chance.pick(all, platform.random);
