// Widgets of heroes for layouts.
import type { Place, Spec } from '../../engine/layout';
import { use } from '../../engine/specs';
import { paper, popup, text, type Words, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { HeroEntryName } from '../entries';
import type { layer_upgrade } from '../growth/layer_upgrade';
import type { halostrip } from '../halostrip';
import type { heroentry } from '../heroentry';
import type { teamslots } from '../team/teamslots';
import type { camptabs } from './camptabs';
import type { herosummary } from './herosummary';

/** The side length at which a tile is drawn. */
const TILE = 112;
/** A thing that a hero has, on a tile so wide: heroEntry('artifact', { at: [0, 0], width: 96 }). */
export const heroEntry = (entry: HeroEntryName, { width = TILE, ...place }: Place & { width?: number }): Spec<heroentry> =>
  use<heroentry>('prefab/team/heroentry', { ...place, scale: width / TILE, props: { entry } });
export const haloStrip = (o: Place): Spec<halostrip> => use<halostrip>('prefab/team/halostrip', o);
/** The six places of the team, 680 wide. */
export const teamSlots = (o: Place): Spec<teamslots> => use<teamslots>('prefab/team/teamslots', o);
/** Tabs for all camps and for each of the four; 420 wide. */
export const campTabs = (o: Place): Spec<camptabs> => use<camptabs>('prefab/team/camptabs', o);
/** A hero in full: attributes, skills and story, on a page that scrolls from y 812 to 1250 and holds to a seam at 1000. */
export const heroPage = (): Spec<layer_upgrade> => use<layer_upgrade>('prefab/team/layer_upgrade', {});
/** A hero in short: who he is, how strong, what he can do; 500 by 180. */
export const heroSummary = (o: Place): Spec<herosummary> => use<herosummary>('prefab/team/herosummary', o);

/** A pop-up that chooses a hero for one place: who stands there now, camps, and a list of rows 628 by 184. */
export const chooserParts = (cell: string, whenEmpty: Words) => ({
  ...popup({ box: [20, 96, 680, 1136], title: 'chooseHero', close: 'returnBtn' }),
  text_now: text('soft', { box: [50, 146, 500, 30], align: 'left', text: 'currentHero' }),
  now: paper({ box: [46, 180, 628, 184], gold: true }),
  text_no: text('paperSoft', { box: [46, 250, 628, 44], text: whenEmpty, font: 26 }),
  node_petInfo: heroSummary({ box: [46, 180, 628, 184] }),
  tabs: campTabs({ box: [150, 378, 420, 72] }),
  well: well({ box: [34, 458, 652, 750] }),
  list: list(cell, { box: [46, 468, 628, 730], gap: 8 }),
});
