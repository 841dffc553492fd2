/*
 * Lays out one place of the team: its number on a disc, the hero's name beside it, and four icons
 * in a row beneath.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { picture, text, well } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { equiplistcell } from './equiplistcell';

/**
 * The icons start 156 apart: i = 0 at 46, i = 3 at 514, which ends at 604 of 652.
 */
const piece = (i: number) => icon({ box: [46 + 156 * i, 50, 90, 90] });

export default prefab<equiplistcell>(
  'prefab/equip/equiplistcell',
  {
    ground: well({ box: [0, 0, 652, 196] }),
    number: picture('ui/kit/disc', { box: [14, 6, 42, 42] }),
    label_place: text('body', { box: [14, 8, 42, 36], font: 22, color: C.goldHi }),
    label_name: text('proper', { box: [68, 4, 400, 46], align: 'left', font: 28 }),
    node_equip1: piece(0),
    node_equip2: piece(1),
    node_equip3: piece(2),
    node_equip4: piece(3),
  },
  { size: [652, 196] },
);
