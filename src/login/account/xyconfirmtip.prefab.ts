/*
 * Lays out the pop-up that asks for consent: the request on paper, two red links under it and the
 * two answers at the bottom. The keys btn_1 to btn_4 must match the fields that xyconfirm wires
 * up, where btn_1 answers 1 and btn_2 answers 2.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { button, paper, popup, rich, text, touchArea, type Words } from '../../widgets/kit';
import type { xyconfirm } from './xyconfirm';

/**
 * Gives only the inner label; the touchArea spread beside it supplies the box.
 */
const link = (words: Words) => ({ inner: { Label: text('paper', { size: [260, 44], text: words, color: C.red, font: 24 }) } });

export default prefab<xyconfirm>(
  'prefab/login/xyconfirmtip',
  {
    ...popup({ box: [80, 430, 560, 440], title: 'beforeYouComeIn', close: false }),
    ground: paper({ box: [104, 476, 512, 270] }),
    text_msg: rich('paper', { box: [128, 498, 464, 160], text: 'readAgreementFirst' }),
    btn_3: { ...touchArea({ box: [112, 684, 250, 52] }), ...link('userAgreement') },
    btn_4: { ...touchArea({ box: [358, 684, 250, 52] }), ...link('privacyPolicy') },
    btn_1: button('secondary', { box: [112, 768, 220, 76], text: 'refuseAgreement' }),
    btn_2: button('primary', { box: [348, 768, 260, 76], text: 'agreeToAgreement' }),
  },
  { name: 'xyconfirm' },
);
