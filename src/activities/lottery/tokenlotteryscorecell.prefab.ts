/*
 * Lays out the lottery's score rows from the shared claim row parts and size.
 */
import { prefab } from '../../engine/layout';
import { claimRowParts, ROW } from '../pieces/parts';
import type { tokenlotteryscorecell } from './tokenlotteryscorecell';

export default prefab<tokenlotteryscorecell>('prefab/activity/tokenlotteryscorecell', claimRowParts, { size: ROW });
