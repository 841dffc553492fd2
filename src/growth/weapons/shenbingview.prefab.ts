/*
 * Lays out the frame of the weapon view: the scenery, the panel with its tabs, the wearer's
 * picture and name, the weapon's type, the lock button, two arrows and the notice for an empty
 * list. The wearer's parts all sit in node_hero, so they can be shown or hidden together.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { C } from '../../rules/colours';
import { arrow, disc, inkPlate, panel, picture, scene, text } from '../../widgets/kit';
import { nothing, titleBar, viewTabs } from '../../widgets/pieces';
import { seam } from './parts';
import type { shenbingview } from './shenbingview';

/**
 * Takes the same seam as the star and upgrade pages, so a change to it in parts.ts reaches the
 * frame and those pages alike.
 */
export default prefab<shenbingview>(
  'prefab/shenbing/shenbingview',
  {
    scenery: scene('ember'),
    panel: panel({ box: [14, 668, 692, 598] }),
    tabs: viewTabs({ box: [24, 608, 672, 62] }),
    node_content: node(),
    node_hero: node({ box: [8, 100, 250, 110] }),
    ink: inkPlate({ in: 'node_hero', box: [50, 118, 220, 72] }),
    img_hero: picture('', { in: 'node_hero', box: [0, 94, 116, 116] }),
    text_wielder: text('tiny', { in: 'node_hero', box: [108, 124, 140, 26], align: 'left', text: 'weaponWielder', color: C.gold }),
    text_hero: text('name', { in: 'node_hero', box: [108, 150, 150, 34], align: 'left', font: 22 }),
    img_type: picture('', { box: [556, 120, 64, 64] }),
    btn_lock: disc({ box: [632, 116, 72, 72], icon: 'ui/sign/padlock_open' }),
    btn_left: arrow({ box: [10, 300, 64, 64], left: true }),
    btn_right: arrow({ box: [646, 300, 64, 64] }),
    node_none: nothing('noWeaponsHereYet', { box: [110, 840, 500, 240] }),
    node_top: titleBar(),
  },
  { seam },
);
