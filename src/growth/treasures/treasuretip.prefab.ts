/*
 * Lays out the pop-up for one treasure: icon, stars and description on top, two attribute sheets
 * below, then the price and the way to pay it. Small helpers build both sheets from a single top
 * edge, so that their inner parts stay aligned.
 */
import { prefab } from '../../engine/layout';
import { button, numbered, paper, popup, text, type Words } from '../../widgets/kit';
import { costItem, icon } from '../../widgets/pieces';
import { attrLines, starRow } from '../pieces/parts';
import type { treasuretip } from './treasuretip';

const sheet = (y: number) => paper({ box: [62, y, 596, 112] });
const head = (y: number, words: Words) => text('paper', { box: [86, y + 10, 230, 40], align: 'left', text: words });
const whom = (y: number) => text('paperSoft', { box: [320, y + 10, 314, 40], align: 'right' });
const lines = (y: number) => attrLines({ box: [86, y + 56, 548, 44], count: 2, columns: 2 });
/**
 * Top edges of the two sheets. They are 122 apart and a sheet is 112 high, which leaves a gap of
 * 10.
 */
const [ALL, ONLY] = [476, 598];
/**
 * Both buttons take this same place, which works because treasuretip shows at most one of them at
 * a time.
 */
const ACTION = [400, 852, 250, 88] as const;

export default prefab<treasuretip>('prefab/treasure/treasuretip', {
  ...popup({ box: [40, 270, 640, 720], title: '' }),
  icon: icon({ box: [76, 330, 124, 124] }),
  stars: starRow({ box: [226, 334, 180, 34] }, 36, true),
  text_desc: text('body', { box: [226, 378, 424, 76], align: 'left', wrap: 'fit' }),
  sheet_all: sheet(ALL),
  head_all: head(ALL, 'treasureBaseAttributes'),
  text_all: whom(ALL),
  attrs_all: lines(ALL),
  sheet_only: sheet(ONLY),
  head_only: head(ONLY, 'treasureHeroBonus'),
  text_only: whom(ONLY),
  attrs_only: lines(ONLY),
  text_cost: text('head', { box: [70, 728, 400, 44], align: 'left', font: 30 }),
  cost: numbered(2, i => costItem({ box: [76 + 164 * i, 782, 130, 176] })),
  btn_active: button('primary', { box: ACTION, text: 'merge' }),
  btn_upgrade: button('primary', { box: ACTION, text: 'starUpTreasure' }),
  text_note: text('soft', { box: [410, 800, 240, 130], text: 'improveUnderTreasures', wrap: 'fit' }),
  text_full: text('head', { box: [110, 820, 500, 60], text: 'treasureAllStarsReached' }),
});
