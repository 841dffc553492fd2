/*
 * Gives the fan two empty nodes, so that each side can swing open separately.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import type { chancefan } from './chancefan';

export default prefab<chancefan>('prefab/petbox/chancefan', { node_left: node(), node_right: node() });
