/*
 * Lays out the enhancing page: the level and value of now beside those of the next level, then the
 * mastery strip and the shared foot. The paper ends at 946 and the strip starts at 956. The foot
 * gets no caption here, because the page writes one with a level in it at each refresh.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { text } from '../../widgets/kit';
import type { layer_strong } from './layer_strong';
import { growthFoot, masteryStrip, nowAndNext } from './pieces';

const now = (y: number, h: number) => text('paper', { box: [54, y, 284, h], align: 'left', wrap: 'fit' });
const next = (y: number, h: number) => text('paper', { box: [390, y, 284, h], align: 'left', wrap: 'fit', color: C.gainInk });

export default prefab<layer_strong>(
  'prefab/equip/layer_strong',
  {
    ...nowAndNext(816, 130),
    text_level: now(824, 40),
    text_nextLevel: next(824, 40),
    text_value: now(868, 68),
    text_nextValue: next(868, 68),
    mastery: masteryStrip(956),
    ...growthFoot({ button: 'enhanceAllGear', max: 'gearAsHighAsYourLevel' }),
  },
  { seam: 550 },
);
