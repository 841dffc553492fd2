import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { text } from '../../widgets/kit';
import type { layer_strong } from './layer_strong';
import { growthFoot, masteryStrip, nowAndNext } from './pieces';

const now = (y: number) => text('paper', { box: [54, y, 284, 40], align: 'left' });
const next = (y: number) => text('paper', { box: [390, y, 284, 40], align: 'left', color: C.gainInk });

export default prefab<layer_strong>('prefab/equip/layer_strong', {
  ...nowAndNext(816, 130),
  text_level: now(836),
  text_nextLevel: next(836),
  text_value: now(886),
  text_nextValue: next(886),
  mastery: masteryStrip(956),
  ...growthFoot({ caption: 204144, button: 203882, max: 402086 }),
});
