/*
 * Lays out a hero: a ring on flattened ground, his figure with a shadow, and a group of gauges. On
 * load, role moves node_gauges to the battle node and has it follow his moves, so the gauge
 * offsets count from his own origin.
 */
import { prefab } from '../../../engine/layout';
import { comp, node, sprite } from '../../../engine/specs';
import { bar, picture, text } from '../../../widgets/kit';
import { COLLIDER_TYPE, ENTITY_TYPE } from '../gatherdefine';
import type { role } from './role';
import type { rolemodel } from './rolemodel';

/**
 * The hit circle spans heights 22 to 74 (48 less and plus 26). text_name stays hidden until
 * setHeroName, which addRole calls for team mates only.
 */
export default prefab<role>(
  'prefab/minigame/gather/role',
  {
    ground: node({ scale: [1, 0.35] }),
    node_arrow: node({ in: 'ground', inner: { ring: sprite('ui/gather/ring') } }),
    role_model: comp<rolemodel>('rolemodel', {}, node({ scale: 0.56, inner: { img_di: picture('ui/gather/shadow', { size: [120, 36] }) } })),
    node_gauges: node(),
    bar_hp: bar('hp', { in: 'node_gauges', at: [12, 176], size: [96, 16], value: 1 }),
    bar_exp: bar('exp', { in: 'node_gauges', at: [12, 163], size: [96, 12] }),
    badge: picture('ui/kit/disc', { in: 'node_gauges', at: [-50, 171], size: [38, 38] }),
    text_lv: text('tiny', { in: 'node_gauges', at: [-50, 171], text: '1' }),
    text_name: text('tiny', { in: 'node_gauges', at: [0, 204], active: false }),
  },
  {
    size: [0, 0],
    components: {
      role: { entityType: ENTITY_TYPE.ROLE, entity_size: { width: 80, height: 140 } },
      // smaller than he looks: what only brushes his hat is a near miss
      Collider: { radius: 26, offsetY: 48, group: COLLIDER_TYPE.ROLE },
    },
  },
);
