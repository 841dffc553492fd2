/*
 * Lays out a hero's page of Arts: two slots down the left side, the two pages that take turns
 * beside them, and a hidden layer for the cards. The touch area fills that layer, so that a touch
 * beside the cards can close them.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { numbered, text, touchArea, veil, WHOLE } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { layer_artifact } from './layer_artifact';
import type { layer_artifactbase } from './layer_artifactbase';
import type { layer_artifactinfo } from './layer_artifactinfo';
import type { layer_artifactlist } from './layer_artifactlist';

/**
 * Cards at -178 and 178 stand 356 apart; as a card is 348 wide, a gap of 8 is left. APART in
 * layer_artifact repeats the 178 and has to change with it.
 */
const card = (x: number) => use<layer_artifactinfo>('prefab/artifact/layer_artifactinfo', { in: 'node_cards', at: [x, 0] });

export default prefab<layer_artifact>(
  'prefab/team/layer_artifact',
  {
    slot: numbered(2, i => icon({ box: [40, 836 + 190 * i, 112, 112], hold: 'top' })),
    text_slot: numbered(2, i => text('body', { box: [28, 954 + 190 * i, 136, 48], font: 20, lineHeight: 23, wrap: 'fit', hold: 'top' })),
    page_base: use<layer_artifactbase>('prefab/artifact/layer_artifactbase'),
    page_list: use<layer_artifactlist>('prefab/artifact/layer_artifactlist'),
    node_cards: node({ active: false, hold: 'middle', inner: { dark: veil() } }),
    btn_beside: touchArea({ in: 'node_cards', size: WHOLE }),
    card_worn: card(-178),
    card_chosen: card(178),
  },
  { seam: 1000 },
);
