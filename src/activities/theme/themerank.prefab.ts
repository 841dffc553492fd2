import { prefab } from '../../engine/layout';
import { button, text } from '../../widgets/kit';
import { PAGE, rankBoard } from '../pieces/parts';
import type { themerank } from './themerank';

export default prefab<themerank>('prefab/activity/themerank', {
  text_desc: text('tiny', { box: [58, 246, 340, 58], align: 'left', wrap: 'fit', text: 204177 }),
  btn_go: button('secondary', { box: [496, 364, 178, 56], text: 204020 }),
  board: rankBoard({ box: PAGE.framed }),
});
