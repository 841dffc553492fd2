/*
 * Lays out the list of remembered accounts around one hidden cell, which idchoose clones for each
 * name. The clones are stacked from btn_other, and ground is resized to hold them.
 */
import { prefab } from '../../engine/layout';
import { button, closeButton, panel, text } from '../../widgets/kit';
import type { idchoose } from './idchoose';

/**
 * Makes the name and the delete button children of the cell, so that each clone brings its own.
 */
const row = { in: 'cell' };

export default prefab<idchoose>('prefab/login/idchoose', {
  ground: panel({ box: [100, 632, 520, 296] }),
  cell: { ...button('secondary', { box: [118, 650, 484, 60], active: false }), inner: {} },
  name: text('name', { ...row, box: [140, 660, 370, 40], align: 'left', font: 25 }),
  delete: closeButton({ ...row, box: [542, 656, 48, 48] }),
  btn_other: button('primary', { box: [118, 850, 484, 60], text: 'otherAccount', font: 25 }),
});
