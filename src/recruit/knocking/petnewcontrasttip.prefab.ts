/*
 * Lays out the pop-up for a visitor of a new kind, from top to bottom: his picture with title,
 * power and stamp over it, the sheet of attributes, the auto-join tick and the button that keeps
 * him. The keys view_pet, label_power, sheet, btn_autojoin and btn_save are also the fields
 * through which petnewcontrasttip reaches these parts.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { button, panel, stamp, text, tick } from '../../widgets/kit';
import type { herosheet } from './herosheet';
import type { petnewcontrasttip } from './petnewcontrasttip';
import type { visitorpicture } from './visitorpicture';

/**
 * Kept apart because the panel entry spreads its components again: a bare components object there
 * would replace those that panel() gave instead of adding the Button.
 */
const ground = panel({ box: [20, 212, 680, 820], curls: 'top' });

export default prefab<petnewcontrasttip>('prefab/petbox/petnewcontrasttip', {
  panel: { ...ground, components: { ...ground.components, Button: { zoom: 1 } } },
  view_pet: use<visitorpicture>('prefab/petbox/visitorpicture', { box: [38, 230, 644, 286] }),
  title: text('name', { box: [50, 270, 168, 36], text: 'visitor' }),
  power: text('name', { box: [502, 270, 168, 34], text: 'powerLabel', font: 21 }),
  label_power: text('name', { box: [502, 304, 168, 40], font: 30, color: '#ffe3a0' }),
  img_new: stamp({ box: [96, 318, 76, 56], text: 'newHeroStamp' }),
  sheet: use<herosheet>('prefab/petbox/herosheetwide', { box: [38, 532, 644, 288], name: 'herosheet' }),
  btn_autojoin: tick({ box: [250, 832, 280, 64], text: 'autoJoin' }),
  btn_save: button('primary', { box: [189, 912, 342, 92], text: 'keepVisitor', font: 38 }),
});
