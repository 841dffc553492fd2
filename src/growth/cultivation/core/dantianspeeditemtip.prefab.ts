/*
 * Gives the shared hurry parts, unchanged, to the tip that dantianspeedtip opens.
 */
import { prefab } from '../../../engine/layout';
import { hurryParts } from '../../../widgets/popups/parts';
import type { dantianspeeditemtip } from './dantianspeeditemtip';

export default prefab<dantianspeeditemtip>('prefab/dantian/dantianspeeditemtip', hurryParts);
