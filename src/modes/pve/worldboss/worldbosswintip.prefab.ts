/*
 * Lays out the result of a boss fight on one curled panel, from top to bottom: his life, the
 * damage, and the rewards below a divider. worldbosswintip fills in the life, the damage and the
 * drops; the heading above the drops is fixed here.
 */
import { victory, waysOn } from '../../../battle/result/pieces';
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { divider, panel, text } from '../../../widgets/kit';
import { rewards } from '../../../widgets/pieces';
import type { bosslife } from './bosslife';
import type { worldbosswintip } from './worldbosswintip';

export default prefab<worldbosswintip>('prefab/worldboss/worldbosswintip', {
  ...victory('bossWellFought'),
  panel: panel({ box: [24, 640, 672, 410], curls: true }),
  life: use<bosslife>('prefab/worldboss/bosslife', { box: [60, 660, 600, 86] }),
  text_hurt: text('power', { box: [60, 756, 600, 48] }),
  line: divider({ box: [150, 812, 420, 16] }),
  text_tip: text('name', { box: [200, 830, 320, 36], text: 'rewards' }),
  sv_drop: rewards({ box: [40, 876, 640, 150], isCentred: true }),
  ...waysOn(),
});
