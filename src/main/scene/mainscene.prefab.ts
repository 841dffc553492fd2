/*
 * Stacks the main scene from back to front in the order of its entries: ground, view, bars, news,
 * chat button, tips, guide, flying tips and the mask on top. The order also decides what the chat
 * button avoids, since freeSpot looks only at siblings before it.
 */
import { layoutAt, prefab } from '../../engine/layout';
import { node, spine, use } from '../../engine/specs';
import { backdrop, disc, touchArea, WHOLE } from '../../widgets/kit';
import type { btm } from './btm';
import type { mainscene } from './mainscene';
import type { top } from './top';

const whole = { box: [0, 0, 720, 1280] } as const;

/**
 * The middle lies at 680, 440 of 720 by 1280, so 320 right of the centre and 200 above it: the
 * EDGE and HIGHEST between which chatbutton keeps it.
 */
const chat = disc({ box: [648, 408, 64, 64], icon: 'ui/sign/talk' });

/**
 * Layouts handed to the mainscene component as properties; they are not placed in the tree here.
 */
const steps = { prefab_guideFinger: layoutAt('prefab/guide/guideentityfinger'), prefab_guideTalk: layoutAt('prefab/guide/guideentitytalk') };

export default prefab<mainscene>(
  'scene/mainscene',
  {
    ground: backdrop('ui/loginbg/startup_005'),
    node_view: node(whole),
    top: use<top>('prefab/main/top', { box: [0, 0, 720, 190] }),
    btm: use<btm>('prefab/main/btm', { box: [0, 1168, 720, 112] }),
    // news stay behind what the player has opened
    broadcast: use('prefab/main/broadcast', { name: 'broadcastmanager' }),
    btn_chat: { ...chat, components: { ...chat.components, chatbutton: {} } },
    node_tip: node(whole),
    node_guide: node({
      ...whole,
      inner: { node_catch: touchArea({ size: WHOLE }), node_guideskip: use('prefab/guide/guideskip', { at: [292, 391], hold: 'top' }) },
    }),
    node_flytip: node(whole),
    node_topmask: { ...touchArea({ size: WHOLE }), inner: { sign: spine('spine/ui_waiting/ui_waiting', { animation: 'wait', active: false }) } },
  },
  { seam: [260, 880], components: { mainscene: steps } },
);
