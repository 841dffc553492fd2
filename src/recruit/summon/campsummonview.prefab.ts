/*
 * Lays out the screen on which a camp is picked and heroes are drawn: the gate on top, three camp
 * seals under it, then a panel with the rare rewards and the two draw buttons. Keys such as
 * node_camp1 and btn_one match the fields of campsummonview, so rename them together.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { mark, panel, pictureButton, scene, text } from '../../widgets/kit';
import { list, titleBar } from '../../widgets/pieces';
import type { campsummonview } from './campsummonview';
import type { drawbutton } from './drawbutton';
import type { opengate } from './opengate';

/**
 * x is the seal's centre: 170 gives a box from 118 to 222, flush with the left edge of seals. The
 * marker starts hidden, and updateUI shows the chosen camp's.
 */
const camp = (x: number, name: string) => ({
  ...pictureButton(`ui/kit/seal_${name}`, { in: 'seals', box: [x - 52, 756, 104, 104] }),
  inner: { imgsel: mark('chosen', { size: [132, 132], active: false }) },
});

export default prefab<campsummonview>(
  'prefab/summon/campsummonview',
  {
    ground: scene('night'),
    node_gate: use<opengate>('prefab/summon/opengate', { box: [360, 650, 0, 0] }),
    // follows the window's foot, while the seals float in it
    seals: node({ box: [118, 756, 484, 104] }),
    node_camp1: camp(170, 'pine'),
    node_camp2: camp(360, 'flame'),
    node_camp3: camp(550, 'tide'),
    panel: panel({ box: [14, 896, 692, 370], curls: 'top' }),
    text_rewardTitle: text('name', { box: [210, 910, 300, 36], text: 'rareRewards' }),
    lv_content: list('prefab/petbox/invitecell', { box: [60, 950, 600, 142], horizontal: true, isCentred: true, gap: 16 }),
    btn_one: use<drawbutton>('prefab/summon/drawone', { box: [32, 1104, 320, 136], name: 'drawbutton' }),
    btn_ten: use<drawbutton>('prefab/summon/drawten', { box: [368, 1104, 320, 136], name: 'drawbutton' }),
    node_top: titleBar(),
  },
  { seam: [100, 740] },
);
