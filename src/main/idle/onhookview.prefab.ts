/*
 * Lays out the idle screen: the scene, the gate with its picture of the stage, the yard with the
 * fight and the team, the sky gift, the houses and the buttons. onhookview fills the parts and
 * switches them by name. Some nodes are empty holders: node_gate and node_front take the layouts
 * that features register, and node_houses takes one idlehouse for each entry.
 */
import { prefab } from '../../engine/layout';
import { comp, mask, node, spine, use } from '../../engine/specs';
import type { godtaskpanel } from '../../growth/cultivation/lamps/godtaskpanel';
import { disc, hanging, picture, pictureButton, scene, text, type Words } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import type { onhookview } from './onhookview';
import type { skygift } from './skygift';
import type { teamyard } from './teamyard';
import type { yardfight } from './yardfight';

/**
 * Layers with this box cover the full 720 by 1280, so what lies in them, such as the places in
 * teamyard, can use screen positions.
 */
const whole = { box: [0, 0, 720, 1280] } as const;
/**
 * x and y are the centre: 50 and 284 give a box from 20, 254. The red dot is added to the inner
 * parts of the disc, because onhookview looks for it as a child of the button.
 */
const tool = (x: number, y: number, icon: string, words: Words) => {
  const button = disc({ box: [x - 30, y - 30, 60, 60], icon, text: words });
  return { ...button, inner: { ...button.inner, redPoint: redPoint({ at: [24, 24] }) } };
};

/**
 * Parts with 'in' hang under another part, but their boxes still count from the corner of the
 * screen. When btn_battle is switched off, its text, dot and number go with it.
 */
export default prefab<onhookview>(
  'prefab/onhook/onhookview',
  {
    img_bg: scene('home'),
    /** The round gate, which shows the map that the player has reached. */
    gate: mask({ box: [216, 368, 288, 288], type: 'ellipse' }),
    img_place: picture('', { in: 'gate', box: [180, 100, 360, 800] }),
    gate_front: picture('ui/home/gate', { box: [180, 350, 360, 390] }),
    img_lantern: hanging({ angle: 4 }, picture('ui/home/lantern', { box: [320, 366, 80, 90], anchor: [0.5, 1], hold: 'middle' })),
    fireflies: spine('spine/effect_ui_hd/effect_ui_hd', { box: [360, 800, 0, 0], animation: 'wait' }),
    // behind the pills at the gate, which stay readable
    node_fight: comp<yardfight>('yardfight', {}, whole),
    node_gate: node(whole),
    node_team: use<teamyard>('prefab/onhook/teamyard', whole),
    node_front: node(whole),
    node_ad: {
      ...comp<skygift>('skygift', {}, whole),
      inner: { btn_ad: pictureButton('ui/home/skygift', { at: [-90, 300], size: [150, 150], hold: 'middle' }) },
    },
    node_houses: node({ at: [-298, -344] }),
    btn_battle: pictureButton('ui/home/journey', { box: [564, 920, 136, 140] }),
    text_battle: text('title', { in: 'btn_battle', box: [572, 1006, 120, 48], text: 'startTravel', font: 38, color: '#fff1cf' }),
    img_red: picture('ui/kit/dot_count', { in: 'btn_battle', box: [664, 926, 36, 36] }),
    img_battle: picture('ui/sign/crossed_swords_bone', { in: 'btn_battle', box: [670, 932, 24, 24] }),
    text_mysterynum: text('num', { in: 'btn_battle', box: [664, 930, 36, 28], font: 20 }),
    btn_idle: tool(50, 284, 'ui/sign/campfire', ''),
    btn_stagebox: tool(50, 402, 'ui/sign/open_treasure_chest', 'stageChests'),
    panel_godtask: use<godtaskpanel>('prefab/onhook/godtaskpanel', { box: [14, 1066, 692, 90] }),
  },
  { seam: [420, 900] },
);
