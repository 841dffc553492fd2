/*
 * Lays out the page of a pack with gifts as three papers below the shared picture: what it does,
 * what it gives at once and what it gives daily. They begin at 534, 788 and 968 and leave gaps of
 * 10 between them; the last ends at 1138, above the price buttons at 1156.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, paper, stamp, text, type Words } from '../../widgets/kit';
import { icons, list, redPoint } from '../../widgets/pieces';
import type { layer_privilege_model2 } from './layer_privilege_model2';
import { packParts } from './packparts';

/**
 * Heading of a paper. Only height and words vary; each y is 10 to 12 below the top of its paper.
 */
const caption = (y: number, words: Words) => text('paper', { box: [38, y, 440, 38], align: 'left', font: 27, text: words });
/**
 * Shared by the claim button, the claimed stamp and the condition, which lie on top of one
 * another; updateView must leave just one of them active.
 */
const ACTION = [510, 1034, 170, 72] as const;

export default prefab<layer_privilege_model2>(
  'prefab/privilege/layer_privilege_model2',
  {
    ...packParts,
    text_title: text('head', { box: [44, 204, 450, 100], align: 'left', wrap: 'fit' }),
    text_desc: text('name', { box: [46, 316, 350, 186], align: 'left', wrap: 'fit', font: 23 }),

    details: paper({ box: [14, 534, 692, 244], hill: true }),
    text_details: caption(546, 'whatPrivilegeDoes'),
    lv_lines: list('prefab/privilege/privilegeline', { box: [36, 594, 632, 170], gap: 8 }),

    pack: paper({ box: [14, 788, 692, 170] }),
    text_pack: caption(798, 'privilegeAtOnce'),
    lv_pack: icons({ box: [36, 842, 640, 100] }),

    daily: paper({ box: [14, 968, 692, 170] }),
    text_daily: caption(978, 'privilegeEveryDay'),
    lv_daily: icons({ box: [36, 1022, 450, 100] }),
    btn_claim: button('primary', { box: ACTION, text: 'claim' }),
    redPoint: redPoint({ in: 'btn_claim', at: [78, 30], active: true }),
    node_claimed: node({ box: ACTION, inner: { seal: stamp({ size: [140, 64], text: 'claimed' }) } }),
    text_condition: text('paperSoft', { box: ACTION, wrap: 'fit', text: 'oncePrivilegeIsYours' }),
  },
  { seam: 700 },
);
