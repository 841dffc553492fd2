/*
 * Lays out the reward tip that ends a raid fight or a sweep, on top of the shared victory pieces.
 * The chest picture starts out empty, and guildcopywintip fills it, the bar and the list when it
 * receives a result.
 */
import { victory } from '../../../battle/result/pieces';
import { prefab } from '../../../engine/layout';
import { divider, panel, picture, text } from '../../../widgets/kit';
import { rewards, tapToContinue } from '../../../widgets/pieces';
import type { guildcopywintip } from './guildcopywintip';
import { chestBar } from './parts';

/**
 * Takes node_team out, so everything else of the victory pieces is spread into the prefab.
 * node_skel, which the component plays, isn't placed below and so has to come from there.
 */
const { node_team: _, ...word } = victory('guildRaidSpoils');

/**
 * The path is the one RESULT_TIP holds in raidbattle.ts, so the two must change together.
 */
export default prefab<guildcopywintip>('prefab/guild/guildcopywintip', {
  ...word,
  img_chest: picture('', { box: [280, 410, 160, 160] }),
  panel: panel({ box: [24, 610, 672, 372], curls: true }),
  chests: chestBar({ box: [64, 640, 600, 72] }),
  text_tip: text('head', { box: [200, 722, 320, 50], text: 'rewards', font: 38 }),
  divider: divider({ box: [150, 770, 420, 16] }),
  sv_drop: rewards({ box: [40, 800, 640, 160], isCentred: true }),
  text_continue: tapToContinue(1033),
});
