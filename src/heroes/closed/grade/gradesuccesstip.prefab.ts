/*
 * Lays out the breakthrough's pop-up: the shared success parts, then a panel with the texts before
 * and after on either side of an arrow, and the gains below.
 */
import { prefab } from '../../../engine/layout';
import { spine } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { numbered, panel, picture, text } from '../../../widgets/kit';
import { successParts } from '../parts';
import type { gradesuccesstip } from './gradesuccesstip';

/**
 * The gains stand in two columns and fill row by row: 0 at 96, 924; 1 at 376, 924; 2 at 96, 978; 3
 * at 376, 978.
 */
export default prefab<gradesuccesstip>('prefab/tips/gradesuccesstip', {
  ...successParts('heroBreakthrough', spine('spine/ui_advanced/ui_advanced', { box: [360, 390, 0, 0], animation: 'wait', loop: true })),
  ground: panel({ box: [50, 700, 620, 370] }),
  text_before: text('body', { box: [76, 736, 250, 80], wrap: 'fit' }),
  arrow: picture('ui/common/common_1012', { box: [342, 758, 36, 36], angle: 90 }),
  text_after: text('body', { box: [394, 736, 250, 80], wrap: 'fit', color: C.gain }),
  gains: text('head', { box: [160, 850, 400, 50], text: 'breakthroughGains' }),
  text_gain: numbered(4, i => text('gain', { box: [96 + 280 * (i % 2), 924 + 54 * Math.floor(i / 2), 260, 40], font: 24 })),
});
