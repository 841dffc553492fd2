/*
 * Lays out the tall card that s_bustIcon fills at run time. Pictures, lights and words lie inside
 * panel_touch, while the glow, the star row and the padlock are parts beside it. The glow, the
 * star plate and the padlock start hidden, and the card ignores taps until enableIconClick makes
 * the Button interactable.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { inkPlate, mark, picture, pictureButton, sign, text } from '../kit';
import type { s_bustIcon } from './s_bustIcon';

const [WIDTH, HEIGHT] = [160, 232];
/** The size of tile for which the lights are drawn. */
const TILE = 112;
/**
 * Built apart so that panel_touch can swap the Button's settings alone; spreading its components
 * keeps the Sprite, which a plain override would drop.
 */
const touch = pictureButton('', { size: [WIDTH, HEIGHT] });

/**
 * node_eft stretches lights drawn for a square tile to the card: 160/112 is about 1.43 across,
 * 232/112 about 2.07 up. node_moon and img_camp must share one position, or the light leaves its
 * seal.
 */
export default prefab<s_bustIcon>(
  'prefab/summon/s_bustIcon',
  {
    img_light: mark('glow', { size: [330, 420], active: false }),
    panel_touch: { ...touch, components: { ...touch.components, Button: { interactable: false, grays: false } } },
    img_bg: picture('', { in: 'panel_touch', size: [WIDTH, HEIGHT] }),
    img_icon: picture('', { in: 'panel_touch', at: [0, 3], size: [146, 212] }),
    img_thing: picture('', { in: 'panel_touch', at: [0, 18], size: [112, 112] }),
    node_eft: node({ in: 'panel_touch', at: [0, 0], scale: [WIDTH / TILE, HEIGHT / TILE] }),
    node_moon: node({ in: 'panel_touch', at: [-58, 94] }),
    img_camp: picture('', { in: 'panel_touch', at: [-58, 94], size: [36, 36] }),
    img_fragement: picture('', { in: 'panel_touch', at: [-14, 0], size: [124, 124] }),
    ink: inkPlate({ in: 'panel_touch', at: [0, -86], size: [154, 52] }),
    text_name: text('name', { in: 'panel_touch', at: [0, -86], size: [136, 60], font: 22 }),
    text_level: text('tiny', { in: 'panel_touch', at: [68, 92], anchor: [1, 0.5], size: [92, 28], align: 'right', font: 21 }),
    text_num: text('num', { in: 'panel_touch', at: [70, -52], anchor: [1, 0.5], size: [110, 32], align: 'right', font: 25 }),
    img_starBg: picture('ui/common/common_1004', { at: [0, -52], size: [130, 26], active: false }),
    // one picture, since a list shows a hundred stars
    img_stars: { place: { at: [0, -52], size: [30, 30], scale: 2 / 3 }, main: 'Sprite', components: { Sprite: { type: 'tiled' } } },
    img_lock: sign('padlock', { size: [56, 56], active: false }),
  },
  { size: [WIDTH, HEIGHT] },
);
