/*
 * Lays out a row for three kinds of people. The gift buttons and the request buttons each hang
 * under a node of the row's full size, so friendcell1 can show or hide a pair by switching its
 * node; the unblock button stands alone.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, type Face, picture } from '../../widgets/kit';
import type { friendcell1 } from './friendcell1';
import { personParts, ROW } from './parts';

/**
 * Left edges of the two button columns: 376 + 116 = 492, which leaves a gap of 6 before 498.
 */
const [LEFT, RIGHT] = [376, 498];
const pair = (page: string, x: number) => ({ in: page, box: [x, 26, 116, 64] }) as const;
const withSign = (face: Face, x: number, sign: string) => ({
  ...button(face, pair('node_gifts', x)),
  inner: { sign: picture(sign, { at: [0, 3], size: [46, 46] }) },
});

export default prefab<friendcell1>(
  'prefab/friend/friendcell1',
  {
    ...personParts,
    node_gifts: node({ box: [0, 0, ...ROW] }),
    btn_send: withSign('secondary', LEFT, 'ui/sign/dove'),
    btn_claim: withSign('primary', RIGHT, 'ui/sign/present_blood'),
    node_request: node({ box: [0, 0, ...ROW] }),
    btn_refuse: button('secondary', { ...pair('node_request', LEFT), text: 'refuseRequest' }),
    btn_agree: button('primary', { ...pair('node_request', RIGHT), text: 'acceptRequest' }),
    btn_unblock: button('secondary', { box: [444, 26, 170, 64], text: 'unblockPlayer' }),
  },
  { size: ROW },
);
