/*
 * Lays out the list of damage shares and the row that it repeats. The row is as wide as the list,
 * 596, and six rows of 112 with gaps of 6 take 702 of its 712. The notice for an empty list lies
 * in the same area, and statistica switches it on or off.
 */
import { prefab } from '../../../engine/layout';
import { bar, paper, popup, text } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import { bare, slot } from './skillparts';
import type { statistica } from './statistica';
import type { statisticacell } from './statisticacell';

/**
 * Shared by the list and the prefab below, which have to name the same path.
 */
const CELL = 'prefab/minigame/gather/tips/statisticacell';

export default [
  prefab<statistica>('prefab/minigame/gather/tips/statistica', {
    ...popup({ box: [40, 240, 640, 800], title: 'nightRunDamage' }),
    lv_skill: list(CELL, { box: [62, 300, 596, 712], gap: 6 }),
    node_none: bare(text('soft', { box: [110, 620, 500, 40], text: 'noDamageDealtYet', font: 26 })),
  }),
  prefab<statisticacell>(
    CELL,
    {
      ground: paper({ size: [596, 112] }),
      icon: slot('large', { box: [12, 8, 96, 96] }),
      text_name: text('paper', { box: [124, 12, 440, 34], align: 'left' }),
      bar_share: bar('gold', { box: [124, 50, 394, 22], onPaper: true }),
      text_share: text('paper', { in: 'bar_share', at: [0, -26], font: 22 }),
    },
    { size: [596, 112] },
  ),
];
