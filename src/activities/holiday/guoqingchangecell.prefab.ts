/*
 * Lays out one card of the holiday's shop: name, icon, exchanges left, and below them either the
 * price button or a seal.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, paper, stamp, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { guoqingchangecell } from './guoqingchangecell';

/**
 * The button and the seal share this box, which works because setData shows just one of them at a
 * time.
 */
const ACTION = [20, 190, 166, 58] as const;

export default prefab<guoqingchangecell>(
  'prefab/activity/guoqingchangecell',
  {
    ground: paper({ box: [0, 0, 206, 262] }),
    text_name: text('paper', { box: [10, 10, 186, 36] }),
    icon: icon({ box: [53, 48, 100, 100] }),
    text_left: text('paperSoft', { box: [10, 152, 186, 32] }),
    btn_buy: button('secondary', { box: ACTION, icon: 'ui/sign/ticket' }),
    node_none: node({ box: ACTION, inner: { seal: stamp({ size: [140, 56], text: 'allExchanged' }) } }),
  },
  { size: [206, 262] },
);
