/*
 * Lays out the page on which Currents are merged: the type buttons at the top, the ring with its
 * five places in the middle, and the list of Currents above two buttons at the bottom. The keys
 * match the fields that layer_tiaoqi declares, and the numbered entries reach it as arrays.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { button, inkPlate, mark, numbered, pictureButton, text, well } from '../../../widgets/kit';
import { redPoint } from '../../../widgets/pieces';
import { thingGrid } from '../../pieces/parts';
import type { layer_tiaoqi } from './layer_tiaoqi';
import type { mergeplace } from './mergeplace';
import { seam } from './parts';

/** The positions of a merge's five places, the middle one first. */
const PLACES = [
  [360, 530],
  [130, 400],
  [590, 400],
  [130, 660],
  [590, 660],
] as const;

/**
 * The index counts from 0, but pictures and types count from 1: i = 2 gives dantian_103 at x = 48
 * + 128 * 2 = 304. The inner point is switched by layer_tiaoqi for each type.
 */
const typeButton = (i: number) => ({
  ...pictureButton(`ui/dantian/dantian_10${i + 1}`, { box: [48 + 128 * i, 112, 112, 112], hold: 'top' }),
  inner: { point: redPoint({ at: [44, 44] }) },
});

/**
 * PLACES holds centres, so half of 120 is taken off for each box: the middle place starts at 300,
 * 470. The node for the effect has no size and sits right on that centre.
 */
export default prefab<layer_tiaoqi>(
  'prefab/dantian/layer_tiaoqi',
  {
    types: well({ box: [14, 100, 692, 136], hold: 'top' }),
    img_chosen: mark('chosen', { box: [44, 108, 120, 120], hold: 'top' }),
    btn_type: numbered(5, typeButton),
    ink: inkPlate({ box: [30, 254, 660, 54] }),
    text_tip: text('name', { box: [70, 260, 580, 42], text: 'aboutMergingCurrents', font: 23 }),
    ring: mark('ring', { box: [200, 370, 320, 320] }),
    place: numbered(5, i => use<mergeplace>('prefab/dantian/mergeplace', { box: [PLACES[i][0] - 60, PLACES[i][1] - 60, 120, 120] })),
    node_eft: node({ box: [...PLACES[0], 0, 0] }),
    img_chance: inkPlate({ box: [200, 770, 320, 56] }),
    text_chance: text('gain', { in: 'img_chance', box: [230, 776, 260, 44], font: 28 }),

    well: well({ box: [34, 938, 652, 180] }),
    levels: thingGrid({ box: [40, 948, 640, 162] }),
    btn_onekey: button('secondary', { box: [44, 1146, 272, 92], text: 'mergeAllCurrents' }),
    btn_merge: button('primary', { box: [336, 1146, 340, 92], text: 'mergeCurrents' }),
  },
  { seam },
);
