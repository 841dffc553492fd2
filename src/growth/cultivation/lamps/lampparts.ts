// What the screen of the lamps is made of.
import { node } from '../../../engine/specs';
import { bar, button, house, inkPlate, mark, numbered, panel, picture, plate, scene, text, touchArea, well } from '../../../widgets/kit';
import { list, titleBar } from '../../../widgets/pieces';

/** Six lights in an arc above the lamp. */
const level = (i: number) => {
  const angle = ((180 - 18 - i * 28.8) * Math.PI) / 180;
  return {
    ...touchArea({ at: [Math.round(250 * Math.cos(angle)), Math.round(170 * Math.sin(angle))], size: [92, 96] }),
    inner: {
      img_lamp: picture('ui/home/lantern', { at: [0, 16], size: [64, 72] }),
      bar: bar('gold', { at: [0, -28], size: [76, 14] }),
      Label: text('tiny', { at: [0, -46], size: [90, 24] }),
    },
  };
};

const bonus = () => ({
  ...plate({ box: [280, 400, 160, 76], scale: 0 }),
  inner: { text_attr: text('tiny', { size: [146, 68], lineHeight: 22, wrap: 'fit' }) },
});

const LAMPS = 12;
const onChain = (i: number) => ({ box: [64 + 52 * i, 250, 20, 23], hold: 'top' }) as const;
/** A small lantern below the list, for each lamp that is reached; the last glows and has its name. */
const chainMark = (i: number) => ({
  ...picture('ui/home/lantern', onChain(i)),
  inner: { Img_point: mark('glow', { size: [70, 70] }), Text_name: text('tiny', { at: [0, -26], size: [140, 26] }) },
});

/** On tall phones the lamp stays in the middle: its four tasks need no more room. */
export const seam = [290, 702] as const;

/** The parts of the lamps' screen, in front of one of the game's sceneries. */
export const lampParts = (ground: Parameters<typeof scene>[0]) => ({
  scenery: scene(ground),
  node_top: titleBar(),
  ground: well({ box: [14, 104, 692, 142] }),
  lv_icon: list('prefab/godtask/lampcell', { box: [22, 110, 676, 130], horizontal: true }),
  // the whole chain, faintly: one lantern alone would tell nothing
  chain: numbered(LAMPS, i => picture('ui/home/lantern', { ...onChain(i), opacity: 70 })),
  img_pointList: numbered(LAMPS, chainMark),
  glow: mark('glow', { box: [190, 330, 340, 340] }),
  img_lamp: house('lamp', { box: [240, 382, 240, 268] }),
  node_levels: node({
    box: [360, 520, 0, 0],
    inner: { level_1: level(0), level_2: level(1), level_3: level(2), level_4: level(3), level_5: level(4), level_6: level(5) },
  }),
  ink: inkPlate({ box: [180, 636, 360, 56] }),
  text_name: text('proper', { box: [200, 636, 320, 56], font: 36 }),
  panel: panel({ box: [14, 708, 692, 552], curls: 'top' }),
  text_tips_1: text('body', { box: [68, 726, 430, 36], align: 'left', color: '#ffe3a0' }),
  btn_attr: button('secondary', { box: [524, 718, 154, 52], text: 'viewMore' }),
  img_max: inkPlate({ box: [30, 586, 660, 46] }),
  text_max: text('name', { in: 'img_max', box: [60, 592, 600, 32], font: 22 }),
  list_taskItem: list('prefab/godtask/lamptaskcell', { box: [40, 782, 640, 472], gap: 6 }),
  img_attr2: bonus(),
  img_attr1: bonus(),
});
