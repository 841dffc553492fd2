/*
 * Lays out the turntable's pop-up: a ring of slots round a hub that holds the chest and the bar of
 * slots won, with the spin controls below. Wheel, hub and slots share HUB as their centre, so they
 * move together when it changes.
 */
import { prefab } from '../../engine/layout';
import { node, spine, use } from '../../engine/specs';
import { TURN_SLOTS } from '../../rules/fair';
import { bar, button, numbered, picture, pictureButton, text } from '../../widgets/kit';
import { fairParts } from '../fair/parts';
import type { turnrewardcell } from './turnrewardcell';
import type { turnrewardtip } from './turnrewardtip';

const RADIUS = 258;
/** The offset of the wheel's centre from that of the screen. */
const HUB = 20;
/**
 * Shared by btn_turn and btn_go, which showGame never shows at the same time.
 */
const ACTION = [220, 1070, 280, 92] as const;

/**
 * Places slot i on the ring. i = 0 has angle 0 and stands at [0, 278]; i = 4 is a quarter turn on,
 * at [258, 20].
 */
function slot(i: number) {
  const angle = (2 * Math.PI * i) / TURN_SLOTS;
  return use<turnrewardcell>('prefab/activity/turnrewardcell', { at: [RADIUS * Math.sin(angle), HUB + RADIUS * Math.cos(angle)] });
}

export default prefab<turnrewardtip>(
  'prefab/activity/turnrewardtip',
  fairParts('ui/fair/ground_lamp', {
    wheel: picture('ui/fair/wheel', { at: [0, HUB], size: [644, 644] }),
    img_shade: picture('ui/fair/wheel_hub', { at: [0, HUB], size: [400, 400] }),
    node_box: node({ at: [0, HUB + 26] }),
    spine: node({ in: 'node_box', inner: { rays: spine('spine/ui_backlight/ui_backlight', { animation: 'wait', scale: 1.4 }) } }),
    btn_box: pictureButton('ui/fair/chest', { in: 'node_box', size: [150, 150] }),
    progressBar: bar('gold', { at: [0, HUB - 76], size: [190, 28] }),
    text_bar: text('num', { at: [0, HUB - 76], size: [160, 28], font: 21 }),
    cell: numbered(TURN_SLOTS, slot),
    text_num: text('power', { box: [110, 1006, 500, 48] }),
    btn_turn: button('primary', { box: ACTION, text: 'spinLamp' }),
    btn_go: button('secondary', { box: ACTION, text: 'topUpForSpins' }),
    text_drawn: text('name', { box: [60, 1076, 600, 80] }),
    text_desc: text('tiny', { box: [50, 1176, 620, 40], font: 22 }),
  }),
);
