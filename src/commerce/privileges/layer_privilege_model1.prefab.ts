/*
 * Lays out the page that is one long list of privileges, adding a name, a description and the list
 * to the shared packParts. The list ends at 604 + 520 = 1124, within the sheet that ends at 1138
 * and above the price buttons at 1156.
 */
import { prefab } from '../../engine/layout';
import { paper, text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { layer_privilege_model1 } from './layer_privilege_model1';
import { packParts } from './packparts';

export default prefab<layer_privilege_model1>(
  'prefab/privilege/layer_privilege_model1',
  {
    ...packParts,
    text_name: text('title', { box: [44, 226, 350, 80], align: 'left', font: 64 }),
    text_about: text('name', { box: [46, 316, 350, 170], align: 'left', wrap: 'fit', text: 'aboutPatronPrivilege' }),
    sheet: paper({ box: [14, 534, 692, 604], hill: true }),
    caption: text('paper', { box: [44, 550, 632, 44], font: 30, text: 'patronPrivileges' }),
    lv_lines: list('prefab/privilege/privilegeline', { box: [44, 604, 632, 520], gap: 8 }),
  },
  { seam: 700 },
);
