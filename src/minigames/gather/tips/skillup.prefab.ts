/*
 * Lays out the learnt skills in two rows, three cards above two. All start hidden in the middle;
 * skillup.receive shows those it needs and spreads them sideways.
 */
import { prefab } from '../../../engine/layout';
import { mark, numbered, titlePlate } from '../../../widgets/kit';
import { card } from './skillparts';
import type { skillup } from './skillup';

export default prefab<skillup>('prefab/minigame/gather/tips/skillup', {
  rays: mark('rays', { at: [0, 140], size: [900, 900] }),
  title: titlePlate({ box: [150, 230, 420, 72], text: 'skillLearnt' }),
  // the wheel has five winners at most
  card: numbered(5, i => card('large', { at: [0, i < 3 ? 145 : -180], active: false })),
});
