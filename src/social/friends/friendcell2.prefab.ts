/*
 * Lays out a row for a recommended person. Its texts are given after the spread of personParts, so
 * they win over entries of the same name there. The button and the two stamps share one place,
 * centred on x 524, since friendcell2 shows one of them at a time.
 */
import { prefab } from '../../engine/layout';
import { button, stamp, text } from '../../widgets/kit';
import type { friendcell2 } from './friendcell2';
import { personParts, ROW } from './parts';

export default prefab<friendcell2>(
  'prefab/friend/friendcell2',
  {
    ...personParts,
    text_name: text('paper', { box: [118, 22, 300, 36], align: 'left' }),
    text_power: text('paperSoft', { box: [118, 62, 210, 30], align: 'left' }),
    text_online: text('paperSoft', { box: [330, 62, 94, 30], align: 'right', font: 21 }),
    btn_add: button('secondary', { box: [434, 26, 180, 64], text: 'addFriend' }),
    img_asked: stamp({ box: [442, 26, 164, 64], text: 'friendRequested' }),
    img_friend: stamp({ box: [442, 26, 164, 64], text: 'friendStamp' }),
  },
  { size: ROW },
);
