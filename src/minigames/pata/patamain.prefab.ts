/*
 * Lays out the map of Storeys: a backdrop, the effects that mark the current scene, a button with
 * a tower for each scene, and the title bar. The buttons carry all their states at once; patamain
 * shows, hides and fills in the parts.
 */
import { prefab } from '../../engine/layout';
import { button, node, spine } from '../../engine/specs';
import { STOREYS } from '../../rules/storeys';
import { backdrop, inkPlate, numbered, paper, picture, plate, sign, stamp, text } from '../../widgets/kit';
import { titleBar } from '../../widgets/pieces';
import type { patamain } from './patamain';

/** Where the towers stand, from near to far; the painting has a crag under each. */
const PLACES = [
  [-165, -500],
  [170, -270],
  [-165, -40],
  [165, 190],
] as const;

/**
 * i counts from 0: the first button stands at [-165, -500] and shows tower_1. PLACES needs an
 * entry for each scene. patamain looks up node_name, node_lock and img_pass by these names.
 */
const sceneButton = (i: number) =>
  button({
    at: PLACES[i],
    size: [250, 340],
    anchor: [0.5, 0.12],
    grays: false,
    inner: {
      img_tower: picture(`ui/minigame_pata/tower_${i + 1}`, { at: [0, 36], anchor: [0.5, 0] }),
      node_name: { ...plate({ size: [124, 48] }), inner: { text_name: text('power', { size: [104, 40] }) } },
      node_lock: node({
        at: [0, 40],
        inner: {
          img_lock: sign('padlock', { at: [0, 58], size: [64, 64] }),
          ink: inkPlate({ size: [260, 46] }),
          text_lock: text('name', { size: [210, 36] }),
        },
      }),
      img_pass: { ...paper({ at: [0, 104], size: [164, 80], angle: 8 }), inner: { stamp: stamp({ size: [144, 62], angle: 0, text: 'cleared' }) } },
    },
  });

/**
 * node_eft has no place of its own here, since patamain moves it onto the current tower.
 */
export default prefab<patamain>('prefab/minigame/pata/patamain', {
  img_bg: backdrop('ui/minigame_pata/map_1'),
  node_eft: node({
    inner: {
      eft_ui_42: spine('spine/eft_ui_42/eft_ui_42', { at: [0, 90], animation: 'wait' }),
      ui_button_2: spine('spine/ui_button_2/ui_button_2', { at: [0, 20], scale: 2, animation: 'wait' }),
    },
  }),
  btn: numbered(STOREYS.scenes, sceneButton),
  node_top: titleBar(),
});
