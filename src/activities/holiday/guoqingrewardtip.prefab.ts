/*
 * Lays out the result of a draw, with ten prize cells, two buttons and a panel. The cells start
 * inactive, and the pop-up turns on as many as there are prizes.
 */
import { prefab } from '../../engine/layout';
import { node, spine, use } from '../../engine/specs';
import type { drawbutton } from '../../recruit/summon/drawbutton';
import { button, numbered, panel, titlePlate } from '../../widgets/kit';
import { tapToContinue } from '../../widgets/pieces';
import type { prizecell } from '../pieces/prizecell';
import type { guoqingrewardtip } from './guoqingrewardtip';

/**
 * The content covers the whole 720 by 1280 area and starts hidden. The effect's node stands
 * outside it, so the effect can play before the content appears.
 */
const WHOLE = [0, 0, 720, 1280] as const;

export default prefab<guoqingrewardtip>('prefab/activity/guoqingrewardtip', {
  node_eft: node({ at: [0, 70] }),
  node_content: node({ box: WHOLE, active: false }),
  rays: spine('spine/ui_backlight/ui_backlight', { in: 'node_content', animation: 'wait', at: [0, 400], scale: 2.4 }),
  panel: panel({ in: 'node_content', box: [30, 230, 660, 680], curls: true }),
  text_title: titlePlate({ in: 'node_content', box: [180, 194, 360, 72], text: 'youDrew' }),
  prize: numbered(10, () => use<prizecell>('prefab/activity/prizecell', { in: 'node_content', active: false })),
  btn_leave: button('secondary', { in: 'node_content', box: [40, 978, 290, 88], text: 'leaveDraw' }),
  btn_again: use<drawbutton>('prefab/summon/drawten', { in: 'node_content', name: 'drawbutton', box: [360, 930, 320, 136] }),
  text_continue: tapToContinue(1089, { in: 'node_content' }),
});
