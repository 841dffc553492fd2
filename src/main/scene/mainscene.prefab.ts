import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { picture, touchArea } from '../../widgets/kit';
import type { mainscene } from './mainscene';

const whole = { box: [0, 0, 720, 1280] } as const;

export default prefab<mainscene>('scene/mainscene', {
  ground: picture('ui/loginbg/startup_005', whole),
  node_view: node(whole),
  node_tip: node(whole),
  node_flytip: node(whole),
  broadcast: use('prefab/main/broadcast', { name: 'broadcastmanager' }),
  node_topmask: touchArea(whole),
});
