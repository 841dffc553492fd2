/*
 * Lays out the Library map: scenery, four wings and the title bar. The wings get no box, since
 * artifactcopyview sets their positions when it loads.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { numbered, scene } from '../../../widgets/kit';
import { titleBar } from '../../../widgets/pieces';
import type { artifactcopyitem } from './artifactcopyitem';
import type { artifactcopyview } from './artifactcopyview';

export default prefab<artifactcopyview>('prefab/artifact/artifactcopyview', {
  scenery: scene('hub_4'),
  wing: numbered(4, () => use<artifactcopyitem>('prefab/artifact/artifactcopyitem')),
  node_top: titleBar(),
});
