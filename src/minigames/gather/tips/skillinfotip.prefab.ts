/*
 * Lays out one large skill card at one and a half times its size.
 */
import { prefab } from '../../../engine/layout';
import type { skillinfotip } from './skillinfotip';
import { card } from './skillparts';

export default prefab<skillinfotip>('prefab/tips/skillinfotip', { card: card('large', { scale: 1.5 }) });
