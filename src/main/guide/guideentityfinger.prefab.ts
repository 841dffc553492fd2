/*
 * Lays out the pointing step of the tutorial under node_show, so that guideentityfinger can show
 * or hide all of it at once. node_finger moves to the target and carries the dark, the frame, the
 * ring and the hand. node_tip holds the speaker and her words, and stays hidden until a step has
 * an instruction.
 */
import type { Graphics, Sprite } from '../../engine';
import { type Place, prefab, type Spec } from '../../engine/layout';
import { comp, node, spine } from '../../engine/specs';
import { bubble, picture, rich, touchArea } from '../../widgets/kit';
import type { guideentityfinger } from './guideentityfinger';

/** Covers every screen. */
const FAR = 2600;
/** Where the speaker's portrait stands, relative to her speech box. */
const ACTOR = [150, -16] as const;
/**
 * Sliced, so that the frame's corners keep their shape when layOut sizes it to the lit area plus
 * 16.
 */
const stretched = (path: string, place: Place): Spec<Sprite> => ({ place, main: 'Sprite', components: { Sprite: { path, type: 'sliced' } } });

/**
 * btn_rect passes the start of a touch on, and node_shield beneath lets it through only inside the
 * target.
 */
export default prefab<guideentityfinger>('prefab/guide/guideentityfinger', {
  node_show: node({ size: [720, 1280] }),
  node_shield: touchArea({ in: 'node_show', size: [FAR, FAR] }),
  node_finger: node({ in: 'node_show' }),
  // low enough that what lies around the target can still be read
  mask_click: comp<Graphics>('Graphics', {}, node({ in: 'node_finger', opacity: 125 })),
  mask_bg: stretched('ui/guide/frame', { in: 'node_finger' }),
  mask_bg2: picture('ui/guide/ring', { in: 'node_finger', size: [200, 200], opacity: 0 }),
  btn_rect: node({ in: 'node_finger' }),
  sp_finger: spine('spine/ui_finger/ui_finger', { in: 'node_finger', animation: 'wait' }),

  node_tip: node({ in: 'node_show', active: false }),
  /** The portrait, below the tail of the speech box. */
  actor_ground: picture('ui2/common3/common3_1601', { in: 'node_tip', at: ACTOR, size: [120, 120] }),
  img_actor: picture('icon/pet/pet_10034', { in: 'node_tip', at: ACTOR, size: [94, 94] }),
  actor_frame: picture('ui/photo/frame_01', { in: 'node_tip', at: ACTOR, size: [120, 120] }),
  img_frame: bubble({ in: 'node_tip', at: [0, 106], size: [570, 136], anchor: [0.5, 0.58], tail: 'down' }),
  rich_desc: rich('paper', { in: 'node_tip', at: [10, 106], size: [490, 80], anchor: [0.5, 0.5], align: 'center', color: '#4c3a17' }),
});
