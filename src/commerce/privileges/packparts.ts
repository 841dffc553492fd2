// What the layouts of both kinds of a pack's page share: the picture above, the prices at the foot.
import { button, frame, picture, text } from '../../widgets/kit';

const PICTURE = [14, 182, 692, 340] as const;

export const packParts = {
  img_bg: picture('', { box: PICTURE }),
  rim: frame({ box: PICTURE }),
  btn_month: button('primary', { box: [200, 1156, 320, 96] }),
  btn_forever: button('primary', { box: [200, 1156, 320, 96] }),
  text_held: text('power', { box: [30, 1172, 660, 60] }),
};
