/*
 * Describes the tree of nodes that makes up the screen of a run, and the components that sit on
 * its root. One record lists the nodes by key, with `in` naming a parent; the next hands some of
 * them to the systems through part(), along with layouts to load by path. The fields of gatherview
 * bear the same names as their keys, so renaming a node means changing the key, its uses in `in`
 * and part(), and the field together.
 */
import type { Node } from '../../engine';
import { type AnySpec, layoutAt, type Place, part, prefab, type Spec } from '../../engine/layout';
import { node, spine, sprite, use } from '../../engine/specs';
import { C } from '../../rules/colours';
import { disc, inkPlate, picture, pictureButton, sign, text, type Words } from '../../widgets/kit';
import type { gatherview } from './gatherview';
import type { gatherbossbar } from './hud/gatherbossbar';

/** A picture of which the class only moves the node. */
const moved = (path: string, place: Place): Spec<Node> => ({ place, components: picture(path, place).components });
/**
 * An empty node under node_battle, so whatever a system puts into it moves and zooms with the
 * battlefield and not with the screen.
 */
const layer = () => node({ in: 'node_battle' });
/** The settings of a hidden template that a system copies. */
const stock = { active: false } as const;

/**
 * A hidden label for the numbers that rise from a hit or a cure. The outline is merged into the
 * Label settings that text() has made; without the inner spread it would replace them and lose the
 * font and colour. label_cirt, for one, gets size 42 and an edge 5 wide.
 */
function number(font: number, color: string, edge: string): AnySpec {
  const label = text('num', { ...stock, font, color });
  return { ...label, components: { Label: { ...label.components.Label, outline: { color: edge, width: 5 } } } };
}
/**
 * Both banners share one place in node_redBox and start active themselves; the box around them is
 * what hides them. showRedBox then turns on one and turns off the other, so they don't overlap.
 */
const warning = (words: Words) =>
  node({
    in: 'node_redBox',
    at: [0, 330],
    inner: { ink: inkPlate({ size: [620, 120] }), words: text('title', { size: [500, 90], text: words, font: 64, color: C.short }) },
  });

/**
 * Parts marked as stock, and those with active set to false, start out of sight. Among the latter,
 * showRedBox, flashHurt, roleLevelUp and showBossHpBar in gatherview turn on node_redBox,
 * img_hurt, node_lvup and node_hp when they are needed.
 */
export default prefab<gatherview>(
  'prefab/minigame/gather/gatherview',
  {
    node_mask: node(),
    node_map: node(),
    node_battle: node(),
    img_light: moved('ui/gather/light', { in: 'node_battle', size: [900, 900] }),
    node_dead: layer(),
    node_di: layer(),
    node_eftBtm: layer(),
    node_entity: layer(),
    node_eftTop: layer(),
    node_hurt: layer(),
    node_label: layer(),
    img_dark: moved('ui/gather/dark', { size: [720, 1280] }),
    img_hurt: moved('ui/gather/hurt', { size: [720, 1280], active: false }),

    img_di: picture('ui/gather/shadow', { ...stock, size: [100, 30] }),
    item_arrow: picture('ui/gather/pointer', stock),
    team_arrow: node({ ...stock, inner: { arrow: sprite('ui/gather/pointer'), label: text('tiny', { at: [0, -46] }) } }),
    label_hurt: number(28, '#fff4d2', C.line),
    label_cure: number(32, C.gain, '#12351f'),
    label_cirt: number(42, '#ffc94a', '#6a1c1c'),

    node_control: node({ at: [0, -300] }),
    img_controlBg: moved('ui/gather/hud/stick', { in: 'node_control', size: [220, 220] }),
    img_controlFg: moved('ui/gather/hud/knob', { in: 'node_control', size: [92, 92] }),

    node_redBox: node({ active: false }),
    spine_warn: spine('spine/eft_night_alarm/eft_night_alarm', { in: 'node_redBox' }),
    battle_boss: warning('greatFoeNears'),
    battle_chao: warning('wolvesAttack'),
    node_lvup: node({
      at: [0, -170],
      active: false,
      inner: { ink: inkPlate({ size: [560, 64] }), text: text('head', { size: [460, 46], text: 'nightWalksPayOff' }) },
    }),

    btn_pause: pictureButton('ui/gather/hud/pause', { box: [14, 18, 72, 72], hold: 'top' }),
    label_time: text('power', { box: [260, 16, 200, 54], font: 46, active: false, hold: 'top' }),
    label_time_pro: text('name', { box: [240, 72, 240, 32], active: false, hold: 'top' }),
    swords: sign('crossed_swords', { box: [560, 32, 44, 44], hold: 'top' }),
    text_kill: text('power', { box: [610, 32, 100, 44], text: '0', align: 'left', hold: 'top' }),
    btn_speed: disc({ box: [470, 18, 72, 72], active: false, hold: 'top' }),
    label_speed: text('num', { in: 'btn_speed', size: [60, 34] }),
    node_hp: use<gatherbossbar>('prefab/minigame/gather/gatherbossbar', { box: [50, 112, 620, 44], active: false, hold: 'top' }),
  },
  {
    components: {
      gathercontrol: {
        node_map: part('node_map'),
        node_di: part('node_di'),
        node_eftBtm: part('node_eftBtm'),
        node_entity: part('node_entity'),
        node_eftTop: part('node_eftTop'),
      },
      rolesystem: { prefab_role: layoutAt('prefab/minigame/gather/role'), team_arrow: part('team_arrow') },
      enemysystem: { img_di: part('img_di'), prefab_enemy_hulan: layoutAt('prefab/minigame/gather/enemy/hulan') },
      collidersystem: {},
      eftsystem: {
        node_dead: part('node_dead'),
        node_label: part('node_label'),
        node_hurt: part('node_hurt'),
        label_hurt: part('label_hurt'),
        label_cure: part('label_cure'),
        label_cirt: part('label_cirt'),
        prefab_deadeft: layoutAt('prefab/minigame/gather/deadeft'),
        prefab_warnbox: layoutAt('prefab/minigame/gather/warn/box'),
        prefab_warncircle: layoutAt('prefab/minigame/gather/warn/circle'),
        prefab_warnsector: layoutAt('prefab/minigame/gather/warn/sector'),
      },
      itemsystem: { node_item: layoutAt('prefab/minigame/gather/battleitem'), item_arrow: part('item_arrow') },
      bulletsystem: {},
      teamsyncsystem: {},
      interruptions: {},
      // makes it a view to the rest of the game
      baseview: {},
    },
  },
);
