// The three shapes of warnings. Rectangle and sector begin at their node and point to the right.
import { prefab } from '../../../engine/layout';
import { sprite } from '../../../engine/specs';
import { BULLET_WARN_TYPE } from '../gatherdefine';
import type { firewarn } from './firewarn';

function shape(name: string, warnType: number, anchorX: number) {
  const picture = (part: string) => sprite(`ui/gather/arms/warn_${name}_${part}`, { size: [100, 100], anchor: [anchorX, 0.5], type: 'sliced' });
  const parts = { node_2: picture('fill'), node_1: picture('line') };
  return prefab<firewarn>(`prefab/minigame/gather/warn/${name}`, parts, { name: 'firewarn', size: [0, 0], components: { firewarn: { warnType } } });
}

export default [shape('box', BULLET_WARN_TYPE.方形, 0), shape('circle', BULLET_WARN_TYPE.圆形, 0.5), shape('sector', BULLET_WARN_TYPE.扇形, 0)];
