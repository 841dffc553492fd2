// Widgets of heroes for layouts.
import type { Place, Spec } from '../../engine/layout';
import { use } from '../../engine/specs';
import type { entryname } from '../entries';
import type { layer_upgrade } from '../growth/layer_upgrade';
import type { halostrip } from '../halostrip';
import type { heroentry } from '../heroentry';
import type { herosummary } from '../team/herosummary';
import type { teamslots } from '../team/teamslots';
import type { camptabs } from './camptabs';

/** Edge of a tile as it is drawn. */
const TILE = 112;
/** A thing that a hero has, on a tile so wide: heroEntry('artifact', { at: [0, 0], width: 96 }). */
export const heroEntry = (entry: entryname, { width = TILE, ...place }: Place & { width?: number }): Spec<heroentry> =>
  use<heroentry>('prefab/team/heroentry', { ...place, scale: width / TILE, props: { entry } });
export const haloStrip = (o: Place): Spec<halostrip> => use<halostrip>('prefab/team/halostrip', o);
/** The six places of the team, 680 wide. */
export const teamSlots = (o: Place): Spec<teamslots> => use<teamslots>('prefab/team/teamslots', o);
/** Everybody, or one of the four camps; 420 wide. */
export const campTabs = (o: Place): Spec<camptabs> => use<camptabs>('prefab/team/camptabs', o);
/** A hero in full: attributes, skills and story, on a page that scrolls from y 812 to 1250 and holds to a seam at 1000. */
export const heroPage = (): Spec<layer_upgrade> => use<layer_upgrade>('prefab/team/layer_upgrade', {});
/** A hero in short: who he is, how strong, what he can do; 500 by 180. */
export const heroSummary = (o: Place): Spec<herosummary> => use<herosummary>('prefab/team/herosummary', o);
