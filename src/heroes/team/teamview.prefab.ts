/*
 * Lays out the team screen from top to bottom: title, halo and the six places, then the large
 * figure between two columns of entries, his name on an ink plate, and a panel with his values and
 * the main buttons. The keys must match the fields of teamview, which fills them; the others are
 * scenery and captions. Small helpers place the columns and the pairs of caption and value, so
 * that a whole group moves together.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { smallKeepsake } from '../../growth/keepsakes/pieces/parts';
import { button, disc, inkPlate, mark, panel, paper, picture, scene, shade, text, touchArea, type Words } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import { haloStrip, heroEntry, teamSlots } from '../pieces/parts';
import type { teamview } from './teamview';

/**
 * heroEntry turns this into a scale, 86 / 112 or about 0.77, so the whole tile shrinks and not
 * just its frame.
 */
const WIDTH = 86;
/** Tiles down both sides of the figure: the left ones clear of the widest flags, the right ones of the chat button. */
const tile = (x: number, row: number) => ({ at: [x, 360 - 95 * row] as const, width: WIDTH });
/**
 * Rows count from 0 at the top, 95 apart: row 0 lies at y 360, row 4 at 360 - 380 = -20.
 */
const left = (row: number) => tile(-284, row);
/**
 * This column stands 40 nearer to the middle than the left one. Its row 4 holds the keepsake and
 * the glow behind it, which share one position and have to move together.
 */
const right = (row: number) => tile(244, row);
/**
 * Takes the same x and y as its value. The caption is aligned right and ends at x + 164, the value
 * starts at x + 174: for x 60 that is 224 and 234, the same edges as those of the power line
 * above.
 */
const name = (words: Words, x: number, y: number) => text('paperSoft', { box: [x, y, 164, 32], align: 'right', text: words });
const value = (x: number, y: number) => text('paper', { box: [x + 174, y, 126, 32], align: 'left', font: 27 });

/**
 * grade_ground and grade_text lie in img_grade, so hiding or scaling that node in teamview takes
 * both along. node_spine and pet_holy_eft_node share one position, which keeps the adornment on
 * the figure; shift both or neither.
 */
export default prefab<teamview>(
  'prefab/team/teamview',
  {
    scenery: scene('dusk'),
    shade_top: shade('top'),
    title: text('title', { box: [24, 18, 150, 56], text: 'lineUp', align: 'left', font: 42 }),
    halo: haloStrip({ at: [-52, 594] }),
    btn_recomand: button('secondary', { box: [546, 18, 154, 56], text: 'getStronger', font: 22 }),
    slots: teamSlots({ at: [0, 490] }),

    img_ring: picture('', { box: [150, 250, 420, 420] }),
    shadow: mark('shadow', { box: [240, 650, 240, 50] }),
    node_spine: node({ at: [0, -34] }),
    pet_holy_eft_node: node({ at: [0, -34] }),
    btn_pet: touchArea({ box: [170, 260, 380, 400] }),
    img_grade: node({ at: [0, 384] }),
    grade_ground: inkPlate({ in: 'img_grade', at: [0, 0], size: [210, 40] }),
    grade_text: text('gain', { in: 'img_grade', at: [0, 0], size: [170, 30], text: 'heroUpgradeReady' }),
    btn_say: disc({ box: [178, 596, 60, 60], icon: 'ui/sign/public_speaker' }),

    equip1: heroEntry('equip1', left(0)),
    equip2: heroEntry('equip2', left(1)),
    equip3: heroEntry('equip3', left(2)),
    equip4: heroEntry('equip4', left(3)),
    node_gangqi: heroEntry('gangqi', left(4)),
    btn_shenbing: heroEntry('shenbing', right(0)),
    btn_artifact: heroEntry('artifact', right(1)),
    node_holy: heroEntry('holy', right(2)),
    btn_heartlaw: heroEntry('heartlaw', right(3)),
    eft_special: mark('glow', { at: right(4).at, size: [146, 146] }),
    specialequip_icon: smallKeepsake({ at: right(4).at }),

    ink: inkPlate({ box: [110, 706, 500, 66] }),
    img_camp: picture('', { box: [138, 714, 50, 50] }),
    label_name: text('proper', { box: [196, 714, 170, 50], align: 'left', font: 30 }),
    img_quality: picture('', { box: [366, 716, 46, 46] }),
    label_stage: text('name', { box: [418, 720, 170, 38], align: 'left' }),

    panel: panel({ box: [14, 790, 692, 362], curls: 'top' }),
    paper: paper({ box: [34, 812, 652, 200], hill: true }),
    power_name: text('paperSoft', { box: [60, 826, 164, 44], align: 'right', text: 'powerLabel' }),
    label_power: text('paper', { box: [234, 826, 170, 44], align: 'left', font: 34 }),
    label_job: text('paper', { box: [420, 826, 250, 44] }),
    hp_name: name('teamHp', 60, 886),
    label_hp: value(60, 886),
    atk_name: name('teamAttack', 380, 886),
    label_atk: value(380, 886),
    def1_name: name('teamOuterDefence', 60, 942),
    label_def1: value(60, 942),
    def2_name: name('teamInnerDefence', 380, 942),
    label_def2: value(380, 942),

    btn_handbook: button('secondary', { box: [38, 1036, 196, 90], text: 'heroes' }),
    point_list: redPoint({ in: 'btn_handbook', at: [86, 34] }),
    btn_formation: button('secondary', { box: [250, 1036, 196, 90], text: 'positions' }),
    btn_change: button('primary', { box: [462, 1036, 220, 90], text: 'change' }),
  },
  { seam: [220, 700] },
);
