/*
 * Lays out the button for one draw, from the shared parts with the 'secondary' face.
 */
import { prefab } from '../../engine/layout';
import type { drawbutton } from './drawbutton';
import { drawButtonParts, SIZE } from './drawbuttonparts';

export default prefab<drawbutton>('prefab/summon/drawone', drawButtonParts('secondary'), { name: 'drawbutton', size: SIZE });
