/*
 * Lays out one row of the guild ranking: place, emblem, name above leader, and the member count at
 * the right.
 */
import { prefab } from '../../engine/layout';
import { paper, picture, text } from '../../widgets/kit';
import { RIVAL_ROW, rankPlace } from '../../widgets/ranks/parts';
import type { guildrankcell } from './guildrankcell';

/**
 * ground_own has the same box as ground, and guildrankcell switches only the gold one; RIVAL_ROW
 * sizes both papers and the cell itself, which keeps them equal.
 */
export default prefab<guildrankcell>(
  'prefab/guild/guildrankcell',
  {
    ground: paper({ box: [0, 0, ...RIVAL_ROW] }),
    ground_own: paper({ box: [0, 0, ...RIVAL_ROW], gold: true }),
    place: rankPlace({ box: [8, 14, 96, 88] }),
    img_symbol: picture('', { box: [104, 14, 88, 88] }),
    text_name: text('paper', { box: [202, 20, 300, 36], align: 'left', font: 27 }),
    text_leader: text('paperSoft', { box: [202, 62, 300, 32], align: 'left' }),
    text_title_members: text('paperSoft', { box: [504, 22, 108, 32], text: 'guildMembers' }),
    text_members: text('paper', { box: [504, 58, 108, 36] }),
  },
  { size: RIVAL_ROW },
);
