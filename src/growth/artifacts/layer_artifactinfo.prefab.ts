/*
 * Lays out the card of one Art, 348 by 500, with the Art's attributes on a sheet and two buttons
 * along the bottom. The same card serves with and without those buttons.
 */
import { prefab } from '../../engine/layout';
import { button, panel, paper, pictureButton, text, touchArea, type Words } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import { attrLines } from '../pieces/parts';
import type { layer_artifactinfo } from './layer_artifactinfo';

const head = (y: number, words: Words) => text('paperSoft', { box: [30, y, 290, 30], align: 'left', text: words, font: 20 });

/**
 * The ground hangs from its top edge, so layer_artifactinfo can cut its height from 500 to 420
 * without moving the top. The buttons start at 418 and lie in the strip that goes; the touch area
 * covers the 420 that remain.
 */
export default prefab<layer_artifactinfo>(
  'prefab/artifact/layer_artifactinfo',
  {
    img_ground: panel({ box: [0, 0, 348, 500], anchor: [0.5, 1] }),
    catcher: touchArea({ box: [0, 0, 348, 420] }),
    icon: icon({ box: [18, 20, 96, 96] }),
    text_name: text('name', { box: [124, 18, 158, 60], align: 'left', wrap: 'fit', font: 23, lineHeight: 28 }),
    text_wearer: text('soft', { box: [124, 78, 212, 44], align: 'left', font: 20 }),
    btn_lock: pictureButton('ui/sign/padlock', { box: [282, 20, 52, 52] }),
    sheet: paper({ box: [14, 128, 320, 278] }),
    head_main: head(136, 'secretArtMainAttribute'),
    main: attrLines({ box: [30, 164, 290, 42], count: 1 }),
    head_minors: head(206, 'secretArtMinorAttributes'),
    minors: attrLines({ box: [30, 232, 290, 168], count: 4 }),
    btn_enhance: button('secondary', { box: [18, 418, 150, 64], text: 'enhance' }),
    btn_wear: button('primary', { box: [180, 418, 150, 64] }),
  },
  { size: [348, 500] },
);
