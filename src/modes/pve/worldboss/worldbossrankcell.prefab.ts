/*
 * Lays out a ranking row for players and guilds alike: the shared rival parts, a large guild
 * picture on the left, and a small one with two lines of text on the right.
 */
import { prefab } from '../../../engine/layout';
import { picture, text } from '../../../widgets/kit';
import { RIVAL_ROW, rivalParts } from '../../../widgets/ranks/parts';
import type { worldbossrankcell } from './worldbossrankcell';

export default prefab<worldbossrankcell>(
  'prefab/worldboss/worldbossrankcell',
  {
    ...rivalParts(232),
    img_guild: picture('', { box: [106, 16, 84, 84] }),
    img_symbol: picture('', { box: [438, 20, 40, 40] }),
    text_guild: text('paperSoft', { box: [480, 18, 138, 44], align: 'left', font: 21 }),
    text_level: text('paperSoft', { box: [440, 66, 176, 32], align: 'left', font: 21 }),
  },
  { size: RIVAL_ROW },
);
