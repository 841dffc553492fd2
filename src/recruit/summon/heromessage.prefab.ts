/*
 * Lays out the words beside a hero who was won: name, three icons, job, level, power, and the note
 * about the gate. heromessage.show() fills them and hides what doesn't apply.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { inkPlate, picture, text } from '../../widgets/kit';
import type { heromessage } from './heromessage';

/**
 * The power's caption and number both lie in node_power, so that show() can hide them with one
 * switch. A text added outside it would stay when there is no power.
 */
export default prefab<heromessage>(
  'prefab/summon/heromessage',
  {
    ink: inkPlate({ box: [-30, 0, 290, 64] }),
    text_name: text('proper', { box: [0, 4, 230, 56], font: 42 }),
    img_quality: picture('', { box: [20, 76, 48, 48] }),
    img_camp: picture('', { box: [80, 78, 44, 44] }),
    img_job: picture('', { box: [136, 78, 44, 44] }),
    text_job: text('name', { box: [14, 134, 200, 34], align: 'left' }),
    text_level: text('name', { box: [14, 172, 200, 34], align: 'left', font: 23 }),
    node_power: node({ box: [0, 0, 230, 300] }),
    power: text('name', { in: 'node_power', box: [14, 212, 80, 34], align: 'left', text: 'powerLabel', font: 22 }),
    text_power: text('power', { in: 'node_power', box: [14, 240, 220, 52], align: 'left' }),
    text_door: text('gain', { box: [14, 300, 214, 60], align: 'left', wrap: 'fit', text: 'waitingAtTheGate' }),
  },
  { size: [230, 300] },
);
